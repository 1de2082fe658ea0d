/*
 * Supplies the small rows a card is put together from: tags, place, person and honour. They are
 * drawn from their props alone, without state. An isSmall flag switches the place and person rows
 * to smaller text, and the place row to a smaller flag as well.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { appStrings } from '../../localization/strings';
import type { DonationItem } from '../../services/records/catalogue';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { Chip } from '../cause/Chip';
import { Icon } from '../Icon';
import { type Place, tagsOf } from './card';

/**
 * The background colour is the React key, so the tags of one item need backgrounds that differ.
 * The row wraps, and maxWidth keeps a long tag from growing wider than the row.
 */
export const Tags = ({ item }: { item: DonationItem }) => (
  <Box flexDirection="row" flexWrap="wrap" style={styles.tags}>
    {tagsOf(item).map(({ text, color, background }) => (
      <Chip key={background} text={text} color={color} backgroundColor={background} maxWidth="100%" />
    ))}
  </Box>
);

/**
 * The recycling key empties the image when the flag changes, so a reused row doesn't show the last
 * flag while the new one loads. Shrinking lets a long name be cut to its one line.
 */
export const PlaceLine = ({ place, isSmall = false }: { place: Place; isSmall?: boolean }) => (
  <Box flexDirection="row" alignItems="center" flexShrink={1}>
    <Image
      source={place.flag}
      recyclingKey={place.flag}
      contentFit="cover"
      style={isSmall ? styles.smallFlag : styles.flag}
    />
    <Text variant={isSmall ? 'Caption_1_Regular' : 'bodyRegular'} numberOfLines={1} marginStart="s" flexShrink={1}>
      {place.name}
    </Text>
  </Box>
);

/**
 * An age of 0 is still shown, since ?? replaces only null and undefined; those leave just the
 * words after it.
 */
export const PersonLine = ({ item, isSmall = false }: { item: DonationItem; isSmall?: boolean }) => {
  const variant = isSmall ? 'Caption_1_Regular' : 'bodyRegular';
  return (
    <Box flexDirection="row" alignItems="center">
      <Text variant={variant}>{`${item.Age ?? ''} ${appStrings.projects.yearOld}`}</Text>
      <Box width={1} height={12} marginHorizontal="s" backgroundColor="Gray_1" />
      <Text variant={variant}>{item.Gender}</Text>
    </Box>
  );
};

/** Tells in whose honour a campaign raises money. */
export const HonourBadge = ({ name }: { name?: string }) => (
  <Box
    flexDirection="row"
    alignItems="center"
    alignSelf="flex-start"
    paddingHorizontal="s"
    paddingVertical="ss"
    backgroundColor="Tertiary03_100"
    borderRadius="s"
  >
    <Icon name="heart" size={14} color="Tertiary03_700" />
    <Text variant="Caption_1_Regular" numberOfLines={2} marginStart="ss" flexShrink={1}>
      {`${appStrings.projects.inMirelOf} ${name ?? ''}`}
    </Text>
  </Box>
);

// White flags need an edge on a white card.
const flagEdge = { borderWidth: StyleSheet.hairlineWidth, borderColor: Colors.Gray_1, backgroundColor: Colors.Gray_3 };

const styles = StyleSheet.create({
  tags: { gap: 6 },
  flag: { width: 24, height: 16, borderRadius: 3, ...flagEdge },
  smallFlag: { width: 20, height: 14, borderRadius: 2, ...flagEdge },
});
