/*
 * Holds the components that draw a single tile, one for each look except that of urgent cases, and
 * the closing tile of the countries. They share `TileProps` and report a press through `open`, so
 * where it leads is settled elsewhere. Chip and line tiles also read the section's whole list: the
 * former to learn whether it is the closing circle, the latter to find a map to put beside its
 * button.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Icon } from '../../../components/Icon';
import { SvgSupportedImage } from '../../../components/SvgSupportedImage';
import { Touch } from '../../../components/Touch';
import { useAppSelector } from '../../../hooks/store';
import { pick } from '../../../localization/pick';
import { appStrings } from '../../../localization/strings';
import { isRTL } from '../../../platform/layoutDirection';
import type { DonationIcon } from '../../../services/records/catalogue';
import { Colors } from '../../../theme/colors';
import { getCountryFlag } from '../../../theme/format';
import { Box, Text } from '../../../theme/kit';
import { ImageResizer } from './ImageResizer';
import { hasPicture, lineKind, mapOf, saysMore } from './tiles';
import type { OpenTile } from './useTileTap';

/**
 * `ThemeSelector` picks a face by name and renders it without knowing which it is, so each has to
 * accept this one shape.
 */
export interface TileProps {
  tile: DonationIcon;
  /** All tiles of the section. */
  tiles: readonly DonationIcon[];
  /**
   * Takes the item to open and, where that isn't the pressed tile itself, the tile as a second
   * argument, as in `open(map, tile)`.
   */
  open: OpenTile;
}

const nameOf = (tile: DonationIcon) => pick(tile, 'CategoryName');

/** A decoration of the season that straddles the upper edge of a tile. */
function Decoration() {
  // Without a picture in the store nothing is drawn. The box is 40 high and begins 20 above the
  // tile, so half lies on each side of the edge, and `pointerEvents` lets presses through to the
  // tile. The picture is used as it comes in right-to-left layouts and mirrored in the others.
  const picture = useAppSelector(({ globalData }) => globalData.MobileHomeImage?.IconImagePath);
  if (!picture) return null;
  return (
    <Box position="absolute" top={-20} start={0} end={0} height={40} alignItems="center" pointerEvents="none">
      <SvgSupportedImage source={picture} style={[styles.decoration, !isRTL && { transform: [{ scaleX: -1 }] }]} />
    </Box>
  );
}

/**
 * Two tiles fill a line of the `pairs` arrangement: 64 is the margin of 24 at the start, the gap
 * of 16 and another 24 left at the end. A window 390 wide gives (390 - 64) / 2 = 163 for each.
 */
export const ColourTile = ({ tile, open }: TileProps) => (
  <Touch
    width={(useWindowDimensions().width - 64) / 2}
    height={140}
    padding="m"
    justifyContent="space-between"
    style={[styles.rounded, { backgroundColor: tile.BackgroundColor }]}
    onPress={() => open(tile)}
  >
    <Box style={styles.name}>
      <Text variant="title_3_Meduim" numberOfLines={2} style={{ color: tile.Color }}>
        {nameOf(tile)}
      </Text>
    </Box>
    <Box flexDirection="row" justifyContent="space-between" alignItems="flex-end">
      <SvgSupportedImage source={tile.ImagePath} style={styles.icon} />
      <Box style={styles.arrow}>
        <Icon name="arrowForward" size={12} />
      </Box>
    </Box>
    <Decoration />
  </Touch>
);

/**
 * The outer box is as high as a chip, which centres the smaller circle on the line of chips.
 */
const MoreCircle = ({ tile, open }: TileProps) => (
  <Box height={80} justifyContent="center" paddingEnd="s">
    <Touch style={styles.moreCircle} onPress={() => open(tile)}>
      <Text variant="Caption_1_Regular" style={{ color: Colors.Tertiary03_700 }}>
        {appStrings.kit.others}
      </Text>
    </Touch>
  </Box>
);

/**
 * A `ShapeTypeId` of 3 makes the circle only in the last place; the same number earlier in the
 * list gives an ordinary chip.
 */
export const ChipTile = (props: TileProps) => {
  const { tile, tiles, open } = props;
  if (saysMore(tile, tiles)) return <MoreCircle {...props} />;
  return (
    <Touch
      flexDirection="row"
      alignItems="center"
      gap="s"
      width={152}
      height={80}
      paddingHorizontal="xs"
      backgroundColor="Additional_3_Light"
      style={styles.rounded}
      onPress={() => open(tile)}
    >
      <SvgSupportedImage source={tile.ImagePath} style={styles.icon} />
      <Text variant="bodyMeduim" flex={1} numberOfLines={3}>
        {nameOf(tile)}
      </Text>
    </Touch>
  );
};

/**
 * The map has no line of its own but is repeated beside each wide button. Its press passes this
 * button's tile along, so the handler can tell which one it belongs to. Without a map the button
 * takes the full width.
 */
const WideButton = ({ tile, tiles, open }: TileProps) => {
  const map = mapOf(tiles);
  return (
    <Box flexDirection="row" gap="m">
      <Touch flex={1} style={styles.wideButton} onPress={() => open(tile)}>
        <Text variant="bodyMeduim" numberOfLines={1}>
          {nameOf(tile)}
        </Text>
      </Touch>
      {map && (
        <Touch label={nameOf(map)} width={48} style={styles.wideButton} onPress={() => open(map, tile)}>
          <Icon name="pin" color="Primary" />
        </Touch>
      )}
    </Box>
  );
};

/**
 * Whatever isn't a button is drawn as a line, so tiles of neither kind, such as the map, must be
 * filtered out beforehand, as `Section` does with `isShown`.
 */
export const LineTile = (props: TileProps) => {
  const { tile, open } = props;
  if (lineKind(tile) === 'button') return <WideButton {...props} />;
  return (
    <Touch flexDirection="row" alignItems="center" gap="m" onPress={() => open(tile)}>
      <SvgSupportedImage source={tile.ImagePath} style={styles.linePicture} />
      <Box flex={1} gap="ss">
        <Text variant="title_3_Meduim" numberOfLines={2}>
          {nameOf(tile)}
        </Text>
        <Text variant="bodyRegular" color="Muted" numberOfLines={3}>
          {tile.Description}
        </Text>
      </Box>
    </Touch>
  );
};

/**
 * The name goes in as `label` because no text is drawn. Keying by path mounts a new `ImageResizer`
 * when the picture changes, which drops the ratio measured from the old one. With 24 at each side,
 * a window 390 wide gives a picture 342 wide, and about 160 high until its own ratio is known.
 */
export const BannerTile = ({ tile, open }: TileProps) => (
  <Touch label={nameOf(tile)} onPress={() => open(tile)}>
    <ImageResizer
      key={tile.ImagePath}
      source={tile.ImagePath}
      imageHorizontalPadding={24}
      imageStyle={styles.rounded}
    />
  </Touch>
);

/**
 * The height is a minimum, so the tile can grow with its text up to the line limits.
 */
export const StoryTile = ({ tile, open }: TileProps) => (
  <Touch
    width={190}
    minHeight={213}
    padding="m"
    gap="m"
    borderWidth={1}
    borderColor="Gray_2"
    backgroundColor="White"
    style={styles.rounded}
    onPress={() => open(tile)}
  >
    <Box style={styles.storyPicture}>
      <SvgSupportedImage source={tile.ImagePath} style={styles.icon} />
    </Box>
    <Box gap="ss">
      <Text variant="title_3_Meduim" numberOfLines={3}>
        {nameOf(tile)}
      </Text>
      <Text variant="Caption_1_Regular" numberOfLines={4} color="Muted">
        {tile.Description}
      </Text>
    </Box>
  </Touch>
);

/**
 * The width has to agree with `PICTURE` in `ThemeSelector`, from which the gaps are worked out.
 * Wider tiles would eat into the gap at the end and then push the third onto the next line.
 */
export const PictureTile = ({ tile, open }: TileProps) => (
  <Touch width={92} alignItems="center" gap="s" onPress={() => open(tile)}>
    <SvgSupportedImage source={tile.ImagePath} style={styles.picture} />
    <Text variant="Caption_1_Meduim" width={92} textAlign="center" numberOfLines={2}>
      {nameOf(tile)}
    </Text>
  </Touch>
);

/**
 * Only the square can be pressed. The name below is hidden from screen readers because the square
 * already carries it as its label.
 */
export const SquareTile = ({ tile, open }: TileProps) => (
  <Box width={92} gap="s">
    <Touch label={nameOf(tile)} backgroundColor="Gray_4" style={styles.square} onPress={() => open(tile)}>
      <SvgSupportedImage source={tile.ImagePath} style={styles.smallIcon} />
    </Touch>
    <Text variant="Caption_1_Meduim" textAlign="center" numberOfLines={2} aria-hidden>
      {nameOf(tile)}
    </Text>
  </Box>
);

export const CountryTile = ({ tile, open }: TileProps) => {
  const name = pick(tile, 'SearchCountryName');
  // A tile without a picture of its own shows its country's flag; a missing country number is
  // passed on as 0.
  const picture = hasPicture(tile) ? tile.ImagePath : getCountryFlag(tile.SearchCountryId ?? 0);
  return (
    <Touch label={name} width={72} gap="s" onPress={() => open(tile)}>
      <Box style={styles.country} backgroundColor="Natural_100">
        <Box style={styles.flag}>
          <SvgSupportedImage source={picture} style={styles.flagPicture} />
        </Box>
      </Box>
      <Text variant="Caption_1_Regular" textAlign="center" numberOfLines={2}>
        {name}
      </Text>
    </Touch>
  );
};

/**
 * Takes no tile, as it stands for none. It shares the width and the `country` box of `CountryTile`
 * to sit level with it, and the dashed border sets it apart.
 */
export const MoreCountries = ({ onPress }: { onPress?: () => void }) => (
  <Touch width={72} gap="s" onPress={onPress}>
    <Box style={[styles.country, { borderStyle: 'dashed' }]}>
      <Icon name="more" />
    </Box>
    <Text variant="Caption_1_Regular" textAlign="center">
      {appStrings.kit.others}
    </Text>
  </Touch>
);

/**
 * `as const` keeps the literal types; widened to `string`, the values wouldn't fit the style types
 * where this is spread.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * A flag is drawn 48 wide in a round window of 32 that clips it, so centring cuts 8 from each
 * side.
 */
const styles = StyleSheet.create({
  rounded: { borderRadius: 16 },
  /** On the narrowest phones a long word needs a part of the margin to stay whole. */
  name: { marginEnd: -10 },
  icon: { width: 40, height: 40 },
  smallIcon: { width: 32, height: 32 },
  storyPicture: { ...centred, width: 56, height: 56, borderRadius: 18, backgroundColor: Colors.Additional_2_Light },
  decoration: { width: 80, height: 40 },
  arrow: { ...centred, width: 24, height: 24, borderRadius: 12, backgroundColor: Colors.White },
  moreCircle: {
    ...centred,
    width: 56,
    height: 56,
    borderRadius: 28,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.Additional_3,
  },
  wideButton: { ...centred, height: 48, paddingHorizontal: 12, borderRadius: 12, backgroundColor: Colors.Gray_3 },
  linePicture: { width: 76, height: 76, borderRadius: 16 },
  picture: { width: 92, height: 92, borderRadius: 16 },
  square: { ...centred, height: 92, borderRadius: 16 },
  country: { ...centred, height: 72, borderRadius: 16, borderWidth: 1, borderColor: Colors.Secondary_200 },
  flag: { width: 32, height: 32, borderRadius: 16, overflow: 'hidden', alignItems: 'center' },
  flagPicture: { width: 48, height: 32 },
});
