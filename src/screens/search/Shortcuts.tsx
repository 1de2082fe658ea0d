/*
 * Draws two groups of shortcuts for the search page: a sideways row of coloured icon tiles, and a
 * line of wider cards. Both are built from constant lists, whose order is the order on the screen.
 * Each group calls `useOpening` once with its own event name, then passes every entry through the
 * function it gets back to obtain a title and a press handler. A press first logs the event and
 * then follows a deep link made from the entry's tile number.
 */
import { StyleSheet } from 'react-native';
import type { IconName } from '../../assets/icons';
import { Icon } from '../../components/Icon';
import { IconTile } from '../../components/IconTile';
import { inkOn } from '../../components/list/tabColors';
import { Heading } from '../../components/page/Heading';
import { SideScroll } from '../../components/SideScroll';
import { deeplinkRoutes } from '../../components/share/shareItem';
import { Touch } from '../../components/Touch';
import { useNavigation } from '../../hooks/useNavigation';
import { legacyStrings } from '../../localization/legacyStrings';
import { sessionRecording } from '../../platform/sessionRecording';
import { wholeWords } from '../../platform/wholeWords';
import { Box, Text } from '../../theme/kit';

interface Shortcut {
  /**
   * Serves as the key of the title in `legacyStrings` and as the React key, so it must be unique
   * within its list and have a text there.
   */
  name: 'projects' | 'sadakatAndKafarat' | 'assistanceCases' | 'sponsorshipText' | 'gifts' | 'feMirel';
  icon: IconName;
  /**
   * The type checks only the leading `#`. It fills the tile or card; in the tiles the icon's
   * colour is also derived from it through `inkOn`.
   */
  color: `#${string}`;
  /** Of the tile that the home page has for it. */
  tileId: number;
}

const sections: readonly Shortcut[] = [
  { name: 'projects', icon: 'building', color: '#074C83', tileId: 537 },
  { name: 'sadakatAndKafarat', icon: 'giveHand', color: '#43C0B9', tileId: 509 },
  { name: 'assistanceCases', icon: 'people', color: '#38A4C3', tileId: 571 },
  { name: 'sponsorshipText', icon: 'child', color: '#FDB933', tileId: 512 },
];

/**
 * These cards share one line in equal widths, without scrolling, so every further entry makes all
 * of them narrower.
 */
const initiatives: readonly Shortcut[] = [
  { name: 'gifts', icon: 'gift', color: '#FEEFF1', tileId: 514 },
  { name: 'feMirel', icon: 'heart', color: '#ECF9F8', tileId: 539 },
];

/** Opens a shortcut's tile, and reports it under its name. */
function useOpening(event: string) {
  // The hook runs here, once for each group. The function returned below calls no hooks, which is
  // why the groups may call it inside `map`.
  const { openLink } = useNavigation();
  return ({ name, tileId }: Shortcut) => ({
    title: legacyStrings[name].trim(),
    onPress() {
      // The report carries the text as it is stored, while the title on the screen is trimmed. It
      // is also in the current language, not the fixed `name`.
      sessionRecording.logEvent(event, { Section_name: legacyStrings[name] });
      // The tile number is appended directly to the route: the entry with tile 537 opens
      // `pageByTabIndex` followed by 537.
      openLink(`${deeplinkRoutes.pageByTabIndex}${tileId}`);
    },
  });
}

/** What the charity collects for, in its large fields. */
export function DonationSections() {
  const opening = useOpening('Search_DonationSections');
  return (
    <Box gap="m">
      <Heading paddingHorizontal="l">{legacyStrings.donationSection}</Heading>
      <SideScroll contentContainerStyle={styles.sections}>
        {sections.map(section => {
          const { title, onPress } = opening(section);
          return (
            <Touch key={section.name} onPress={onPress} width={80} alignItems="center" gap="s" style={wholeWords}>
              <IconTile
                icon={section.icon}
                size={64}
                color={inkOn(section.color)}
                style={{ backgroundColor: section.color, borderRadius: 20 }}
              />
              <Text variant="Caption_1_Meduim" textAlign="center">
                {title}
              </Text>
            </Touch>
          );
        })}
      </SideScroll>
    </Box>
  );
}

/** Other ways to give. */
export function Initiatives() {
  const opening = useOpening('Search_others');
  return (
    <Box paddingHorizontal="l" gap="m">
      <Heading>{legacyStrings.initiatives}</Heading>
      <Box flexDirection="row" gap="m">
        {initiatives.map(initiative => {
          const { title, onPress } = opening(initiative);
          return (
            <Touch
              key={initiative.name}
              onPress={onPress}
              flex={1}
              flexDirection="row"
              alignItems="flex-end"
              justifyContent="space-between"
              height={88}
              padding="m"
              borderRadius="card"
              style={{ backgroundColor: initiative.color }}
            >
              <Text variant="title_3_Meduim">{title}</Text>
              <Box alignSelf="flex-start" padding="s" borderRadius="m" backgroundColor="White">
                <Icon name={initiative.icon} color="Primary" />
              </Box>
            </Touch>
          );
        })}
      </Box>
    </Box>
  );
}

/**
 * Given to the scroller's content and not to its frame, so the tiles can slide to the screen's
 * edge while the first and last keep their margin.
 */
const styles = StyleSheet.create({ sections: { paddingHorizontal: 16, gap: 4 } });
