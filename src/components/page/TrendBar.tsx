/*
 * Draws a sideways row of shortcuts from the store, with placeholders until they arrive. Each
 * shortcut picks its picture, colour and target by whether its StoryId is among the urgent ones. A
 * press is logged first and then leads on. The row takes no props and is memoized, so a parent
 * that renders again does not redraw it.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useAppSelector } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { sessionRecording } from '../../platform/sessionRecording';
import type { SuggestedLink } from '../../services/records/startUp';
import { shortcutsOf } from '../../store/selectors';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { Icon } from '../Icon';
import { Looping } from '../motion/Looping';
import { Picture } from '../Picture';
import { SideScroll } from '../SideScroll';
import { Touch } from '../Touch';
import { Skeleton } from './Skeleton';

/** Entries that lead to the urgent projects, whatever their link says. */
const urgentStories: readonly unknown[] = [22667, 22668];

/**
 * Over the 1400 ms of a round the star grows to 1.25 at 700 ms and is back at 1 by the end, so the
 * next round starts without a jump.
 */
const pulse = { at: [0, 0.5, 1], scale: [1, 1.25, 1] };

const NewMark = () => (
  <Looping loop={pulse} duration={1400} style={styles.mark}>
    <Icon name="star" size={12} color="White" filled />
  </Looping>
);

const LinkPicture = ({ ImageFullUrl, IsNew }: SuggestedLink) => (
  <Box width={56} height={56}>
    <Picture source={ImageFullUrl} style={styles.picture} contentFit="cover" />
    {IsNew && <NewMark />}
  </Box>
);

const UrgentPicture = () => (
  <Box style={[styles.picture, styles.urgent]} alignItems="center" justifyContent="center">
    <Icon name="warning" size={26} color="Primary" />
  </Box>
);

function Shortcut(link: SuggestedLink) {
  const { navigate, openLink } = useNavigation();
  // The comparison is strict: the number 22667 matches, the text "22667" would not.
  const isUrgent = urgentStories.includes(link.StoryId);
  function open() {
    sessionRecording.logEvent('fast Icon', { 'icon Name': link.Title });
    // An urgent entry's Url is not used. For the others the whole link goes along as the page.
    if (isUrgent) navigate('UrgentProject');
    else openLink(link.Url, { page: link });
  }
  // The label is wider than its cell: 80 in 72 sticks out by 4 on both sides, which leaves 4 of
  // the gap of 12 between two neighbours.
  return (
    <Touch width={isUrgent ? 74 : 72} alignItems="center" onPress={open}>
      {isUrgent ? <UrgentPicture /> : <LinkPicture {...link} />}
      <Text
        variant="Caption_1_Regular"
        color={isUrgent ? 'Primary' : 'Black'}
        width={80}
        marginTop="s"
        textAlign="center"
        numberOfLines={1}
      >
        {link.Title}
      </Text>
    </Touch>
  );
}

const Placeholders = () => (
  <Box flexDirection="row" paddingStart="l" style={{ gap: 28 }}>
    {[0, 1, 2].map(place => (
      <Box key={place} alignItems="center" gap="s">
        <Skeleton width={56} height={56} radius={20} />
        <Skeleton width={70} height={10} />
      </Box>
    ))}
  </Box>
);

/** The charity's own shortcuts: what it wants donors to see today. */
export const TrendBar = memo(() => {
  const links = useAppSelector(shortcutsOf);
  // Missing links mean still waiting; an empty list means there is nothing to show, and the row
  // takes no room.
  if (!links) return <Placeholders />;
  if (links.length === 0) return null;
  // The key joins StoryId and Url, so entries that share one of them still differ by the other.
  return (
    <SideScroll contentContainerStyle={styles.row}>
      {links.map(link => (
        <Shortcut key={`${link.StoryId}${link.Url}`} {...link} />
      ))}
    </SideScroll>
  );
});

/**
 * The first picture begins at 24: 16 of padding plus half of the 16 by which the 72 wide cell
 * exceeds it.
 */
const styles = StyleSheet.create({
  // A cell is wider than its picture, which stands in line with the page's titles.
  row: { paddingHorizontal: 16, gap: 12 },
  picture: { width: 56, height: 56, borderRadius: 20 },
  urgent: { borderWidth: 2, borderColor: Colors.Primary, backgroundColor: Colors.PrimaryLight },
  mark: {
    position: 'absolute',
    end: -4,
    bottom: -4,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.Additional_4,
    borderWidth: 2,
    borderColor: Colors.White,
  },
});
