/*
 * Supplies the tag, person and honour rows for a cause card. They are drawn from their props
 * alone, without state, and the tags get their words and colours from tagsOf.
 */
import { StyleSheet } from 'react-native';
import { appStrings } from '../../localization/strings';
import type { DonationItem } from '../../services/records/catalogue';
import { Box, Text } from '../../theme/kit';
import { Icon } from '../Icon';
import { Chip } from './Chip';
import { tagsOf } from './card';

/**
 * Keyed by background colour: two tags of one item with the same background would clash as React
 * keys.
 */
export const Tags = ({ item }: { item: DonationItem }) => (
  <Box flexDirection="row" flexWrap="wrap" style={styles.tags}>
    {tagsOf(item).map(({ text, color, background }) => (
      <Chip key={background} text={text} color={color} backgroundColor={background} />
    ))}
  </Box>
);

/**
 * With an Age of 7 the first text is 7 and the yearOld words; with none it keeps the words alone.
 * The box between the texts is a divider one point wide.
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

const styles = StyleSheet.create({ tags: { gap: 6 } });
