/*
 * Draws the sections of the home page. The theme number of a section is looked up with `themeOf`,
 * and the theme settles its title, its arrangement and the component that draws its tiles.
 * `ThemeSelector` starts with the first two sections and adds the rest once `useSecondDrawing`
 * returns true. `Section` filters the tiles, leaves itself out when it has nothing to show, and
 * hands the faces the `open` function from `useTileTap`.
 */
import { type ComponentType, memo, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Heading } from '../../../components/page/Heading';
import { SideScroll } from '../../../components/SideScroll';
import { useSecondDrawing } from '../../../hooks/useSecondDrawing';
import type { DonationClassification } from '../../../services/records/catalogue';
import { Colors } from '../../../theme/colors';
import { Box } from '../../../theme/kit';
import {
  BannerTile,
  ChipTile,
  ColourTile,
  CountryTile,
  LineTile,
  MoreCountries,
  PictureTile,
  SquareTile,
  StoryTile,
  type TileProps,
} from './TileFaces';
import { type Theme, themeOf } from './themes';
import { isShown } from './tiles';
import { CaseTile, UrgentCasesHead } from './UrgentCases';
import { type Host, useTileTap } from './useTileTap';

/**
 * The `Record` type keeps this complete: a new value of `Theme['tile']` doesn't compile until it
 * has a component here.
 */
const faces: Record<Theme['tile'], ComponentType<TileProps>> = {
  colour: ColourTile,
  chip: ChipTile,
  line: LineTile,
  banner: BannerTile,
  story: StoryTile,
  picture: PictureTile,
  square: SquareTile,
  case: CaseTile,
  country: CountryTile,
};

interface HostProps extends Host {
  /** Opens the page's list of all countries, where it has one. */
  setModalVisible?: (isVisible: boolean) => void;
}

/**
 * The `allCases` head is tested first, so it appears even without a name. Other themes need both
 * `hasTitle` and a name. A card's heading adds no padding, as `frame` already gives it.
 */
const Title = ({ theme, name }: { theme: Theme; name?: string }) => {
  if (theme.extra === 'allCases') return <UrgentCasesHead title={name} />;
  if (!theme.hasTitle || !name) return null;
  return (
    <Heading
      variant="title_1_SemiBold"
      marginBottom="m"
      paddingHorizontal={theme.arrangement === 'card' ? undefined : 'l'}
    >
      {name}
    </Heading>
  );
};

/**
 * Each arrangement but `row` is looked up in `styles` by its own name, so a new one needs a style
 * of that name.
 */
const Arrangement = ({ of, children }: { of: Theme['arrangement']; children: ReactNode }) => {
  // Shares what three pictures leave free among four gaps: the start, two between columns, and the
  // end. A window 360 wide gives (360 - 276) / 4 = 21.
  const gap = (useWindowDimensions().width - 3 * PICTURE) / 4;
  return of === 'row' ? (
    <SideScroll contentContainerStyle={styles.row}>{children}</SideScroll>
  ) : (
    <View style={[styles[of], of === 'threes' && { paddingStart: gap, columnGap: gap }]}>{children}</View>
  );
};

/**
 * `memo` compares props by identity, so a parent that passes a new function at each render makes
 * every section render again.
 */
const Section = memo(
  ({ classification, setModalVisible, ...host }: HostProps & { classification: DonationClassification }) => {
    // Stands before the early returns because React needs the same hooks in the same order at each
    // render.
    const open = useTileTap(classification, host);
    const theme = themeOf(classification.DonationClassificationThemeId);
    if (!theme) return null;
    // The faces get this unfiltered list, since a wide button looks in it for the map tile that
    // `isShown` leaves out.
    const tiles = classification.DonationCategories ?? [];
    const shown = tiles.filter(tile => isShown(tile, theme.tile));
    const showCountries = theme.extra === 'allCountries' ? setModalVisible : undefined;
    // A section without tiles still appears when it can offer the list of countries.
    if (shown.length === 0 && !showCountries) return null;
    const Face = faces[theme.tile];
    return (
      <Box style={theme.arrangement === 'card' && styles.frame}>
        <Title theme={theme} name={classification.DonationClassificationName} />
        <Arrangement of={theme.arrangement}>
          {shown.map((tile, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: several tiles may lead to one category
            <Face key={`${place} ${tile.CategoryId}`} tile={tile} tiles={tiles} open={open} />
          ))}
          {showCountries && <MoreCountries onPress={() => showCountries(true)} />}
        </Arrangement>
      </Box>
    );
  },
);

interface ThemeSelectorProps extends HostProps {
  themeData: readonly DonationClassification[];
}

/** Sections have no number of their own, and several may lack a title. */
const keyOf = ({ DonationClassificationName, DonationCategories }: DonationClassification) =>
  `${DonationClassificationName}${DonationCategories?.[0]?.CategoryId}`;

/** As many sections as a screen shows at most before it is scrolled. */
const FIRST = 2;

/** The sections that the service has chosen, each in the layout that it asks for. */
export function ThemeSelector({ themeData, ...host }: ThemeSelectorProps) {
  const isWhole = useSecondDrawing();
  return (
    <Box gap="xl">
      {(isWhole ? themeData : themeData.slice(0, FIRST)).map(classification => (
        <Section key={keyOf(classification)} classification={classification} {...host} />
      ))}
    </Box>
  );
}

const MARGIN = 24;
const PICTURE = 92;

/**
 * `threes` has no side padding here because it depends on the window's width, and `card` has none
 * because `frame` surrounds it.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: MARGIN, gap: 16 },
  pairs: { flexDirection: 'row', flexWrap: 'wrap', paddingStart: MARGIN, gap: 16 },
  threes: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 24 },
  stack: { paddingHorizontal: MARGIN, gap: 16 },
  card: { gap: 20 },
  frame: {
    marginHorizontal: MARGIN,
    padding: 20,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Colors.Gray_2,
  },
});
