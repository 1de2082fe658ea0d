/*
 * Lets a donor tick areas in a list and shows the picks as a row of slots above it. Both views
 * draw from the same picks and change them through the same toggle, so they can't disagree. The
 * back button asks first if there are picks, since they live only in this component's state and
 * are lost with it.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Icon } from '../../components/Icon';
import { IconTile } from '../../components/IconTile';
import { Divider } from '../../components/page/Divider';
import { Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { SideScroll } from '../../components/SideScroll';
import { useSheet } from '../../components/sheet/Sheet';
import { YesNoSheet } from '../../components/sheet/YesNoSheet';
import { TextButton } from '../../components/TextButton';
import { Touch } from '../../components/Touch';
import { useNavigation } from '../../hooks/useNavigation';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { areas, MOST, togglePick } from './areas';

interface SlotsProps {
  /**
   * Its length also decides how many dashed places follow. If MOST were 5, two picks would cut
   * areas from 2 to 5 and leave three places; the areas cut out lend nothing but their ids as
   * keys.
   */
  picks: readonly number[];
  onTakeBack: (id: number) => void;
}

/** The picks in their order, and the places that are left. */
const Slots = ({ picks, onTakeBack }: SlotsProps) => (
  <SideScroll contentContainerStyle={styles.slots}>
    {picks.map(pick => {
      // A pick is only an id, so its title is looked up among the areas.
      const title = areas.find(({ id }) => id === pick)?.title;
      return (
        <Touch key={pick} label={`Remove ${title}`} onPress={() => onTakeBack(pick)} width={64} height={96}>
          <Box style={styles.slot} backgroundColor="Natural_300">
            <Icon name="closeCircle" color="Primary" />
          </Box>
          <Text variant="Caption_2_Regular" textAlign="center" numberOfLines={2} marginTop="ss">
            {title}
          </Text>
        </Touch>
      );
    })}
    {areas.slice(picks.length, MOST).map(({ id }) => (
      <Box key={`free ${id}`} style={[styles.slot, styles.free]} />
    ))}
  </SideScroll>
);

/** Lets the donor pick the fields that matter most to them. Nothing is kept beyond the page. */
export default function Favourites() {
  const { goBack } = useNavigation();
  const [picks, setPicks] = useState<readonly number[]>([]);
  // Opened by the back button when something is picked; a yes there goes back, just as the button
  // does at once when nothing is picked.
  const leaving = useSheet();
  // Works from the current picks rather than those of the last drawing, so two quick taps both
  // count. A tap on a filled slot comes here too, with an id that is already picked.
  const toggle = (id: number) => setPicks(current => togglePick(current, id));
  // The first child of the scroll view, with the count and the slots, sticks to the top. Its white
  // background is needed there: without it the rows would show through as they scroll beneath. A
  // row's checked state and its icon both come from whether picks holds its id.
  return (
    <LightPage>
      <Header
        onBack={() => (picks.length > 0 ? leaving.open() : goBack())}
        end={<TextButton title="Save" paddingHorizontal="s" />}
      />
      <ScrollView stickyHeaderIndices={[0]} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <Box backgroundColor="White" gap="m" paddingBottom="xl">
          <Box flexDirection="row" alignItems="center" justifyContent="space-between" paddingHorizontal="l">
            <Text variant="title_2_SemiBold" accessibilityRole="header">
              My Favorite
            </Text>
            <Text variant="Caption_1_Meduim">{`${picks.length} / ${MOST}`}</Text>
          </Box>
          <Slots picks={picks} onTakeBack={toggle} />
          <Divider />
        </Box>
        <Text variant="title_2_Meduim" accessibilityRole="header" paddingHorizontal="l">
          Select Your Favorite
        </Text>
        {areas.map(({ id, title }) => (
          <Touch
            key={id}
            accessibilityRole="checkbox"
            aria-checked={picks.includes(id)}
            label={title}
            onPress={() => toggle(id)}
            flexDirection="row"
            alignItems="center"
            gap="m"
            paddingHorizontal="l"
            paddingVertical="s"
          >
            <IconTile icon="heart" size={56} backgroundColor="Natural_300" />
            <Box flex={1}>
              <Text variant="bodyMeduim">{title}</Text>
              <Text variant="Caption_1_Regular" color="Muted">
                Projects
              </Text>
            </Box>
            <Icon name={picks.includes(id) ? 'checkCircle' : 'plus'} color="Primary" />
          </Touch>
        ))}
      </ScrollView>
      <YesNoSheet {...leaving.props} question="Leave and drop your picks?" onYes={goBack} />
    </LightPage>
  );
}

/**
 * A free place takes the slot's size and corners and adds only its border and background, so the
 * row keeps its shape as places fill.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: 100 },
  slots: { paddingHorizontal: 20, gap: 12 },
  slot: { width: 60, height: 60, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  free: { borderWidth: 1, borderStyle: 'dashed', borderColor: Colors.Natural_400, backgroundColor: Colors.Natural_100 },
});
