import { useState } from 'react';
import { Animated, Easing, type LayoutChangeEvent, View } from 'react-native';
import { lineTexts } from '../../checkout/line';
import { Icon } from '../../components/Icon';
import { MovingView } from '../../components/MovingView';
import { prefersStillness } from '../../components/motion';
import { Touch } from '../../components/Touch';
import { appStrings } from '../../localization/strings';
import type { BasketLine } from '../../services/records/basket';
import { amountWithCama } from '../../theme/format';
import { Box, Text } from '../../theme/kit';

const FOLD_TIME = 250;

export interface SummaryGroup {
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
    <Box flexDirection="row" justifyContent="space-between" gap="m" paddingStart="l" paddingTop="s" opacity={0.5}>
      <Text variant="Caption_1_Regular" flexShrink={1}>
        {line.DonationPeriodTypeId ? `${period} - ${description}` : description}
      </Text>
      <Text variant="Caption_1_Regular">
        {amountWithCama(line.Amount)} {appStrings.CartStrings.qar}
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
    const duration = prefersStillness() ? 0 : FOLD_TIME;
    // A height only moves inside JavaScript.
    Animated.timing(progress, {
      toValue: isOpen ? 0 : 1,
      duration,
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
        <Text variant="title_3_Meduim">
          {amountWithCama(total)}{' '}
          <Text variant="Caption_1_Regular" opacity={0.5}>
            {appStrings.CartStrings.qar}
          </Text>
        </Text>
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
