import { useState } from 'react';
import { Animated, Easing, type LayoutChangeEvent, View } from 'react-native';
import { Icon } from '../../components/Icon';
import { Money } from '../../components/Money';
import { MovingView } from '../../components/motion/MovingView';
import { prefersStillness } from '../../components/motion/motion';
import { Touch } from '../../components/Touch';
import { lineTexts } from '../../domain/checkout/line';
import { money } from '../../localization/money';
import type { BasketLine } from '../../services/records/basket';
import { Box, Text } from '../../theme/kit';

const FOLD_TIME = 250;

interface SummaryGroup {
  total: number;
  dataCart: readonly BasketLine[];
}

interface AccordionProps {
  title: string;
  value: SummaryGroup;
  /** The lines are known, and can be unfolded. */
  fromCart: boolean;
}

/** Points the other way once the section is open. */
const Chevron = ({ progress }: { progress: Animated.Value }) => {
  const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '-180deg'] });
  return (
    <MovingView style={{ transform: [{ rotate }] }}>
      <Icon name="chevronDown" size={16} />
    </MovingView>
  );
};

function Line({ line }: { line: BasketLine }) {
  const { description, period } = lineTexts(line);
  return (
    <Box flexDirection="row" justifyContent="space-between" gap="m" paddingStart="l" paddingTop="s">
      <Text variant="Caption_1_Regular" color="Muted" flexShrink={1}>
        {[line.DonationPeriodTypeId && period, description].filter(Boolean).join(' - ')}
      </Text>
      <Text variant="Caption_1_Regular" color="Muted">
        {money(line.Amount)}
      </Text>
    </Box>
  );
}

/** One kind of donation in the summary: its total, and the lines behind it. */
export function Accordion({ title, value: { total, dataCart }, fromCart }: AccordionProps) {
  const [progress] = useState(() => new Animated.Value(0));
  const [isOpen, setOpen] = useState(false);
  const [height, setHeight] = useState(0);

  function toggle() {
    // A height only moves inside JavaScript.
    Animated.timing(progress, {
      toValue: isOpen ? 0 : 1,
      duration: prefersStillness() ? 0 : FOLD_TIME,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    }).start();
    setOpen(!isOpen);
  }
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);

  return (
    <Box>
      <Touch
        onPress={toggle}
        disabled={!fromCart}
        aria-expanded={fromCart ? isOpen : undefined}
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        minHeight={44}
      >
        <Box flexDirection="row" alignItems="center" gap="s" flexShrink={1}>
          {fromCart && <Chevron progress={progress} />}
          <Text variant="bodyRegular">{title}</Text>
        </Box>
        <Money amount={total} variant="title_3_Meduim" small="Caption_1_Regular" />
      </Touch>
      <MovingView
        aria-hidden={!isOpen}
        style={{ overflow: 'hidden', height: progress.interpolate({ inputRange: [0, 1], outputRange: [0, height] }) }}
      >
        <View onLayout={measure} style={{ position: 'absolute', top: 0, start: 0, end: 0, paddingBottom: 16 }}>
          {dataCart.map(line => (
            <Line key={line.BasketId} line={line} />
          ))}
        </View>
      </MovingView>
    </Box>
  );
}
