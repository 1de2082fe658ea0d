/*
 * Draws one person in the list of sponsorships, and the skeletons that stand in for such rows. A
 * row keeps no state: the checkbox, the wide middle and the menu button each report to the caller
 * through a callback. Chips below the country tell what is owed and how many needs are open, and
 * are worked out from the person's record at each render.
 */
import { StyleSheet } from 'react-native';
import { Chip } from '../../components/cause/Chip';
import { Country } from '../../components/cause/Country';
import { Checkbox } from '../../components/form/Checkbox';
import { IconButton } from '../../components/IconButton';
import { Money } from '../../components/Money';
import { Skeleton } from '../../components/page/Skeleton';
import { Touch } from '../../components/Touch';
import { ALL_MONTHS, needsOf, shareOf } from '../../domain/commitments/sponsorshipPayments';
import { controlName } from '../../localization/controlName';
import { money } from '../../localization/money';
import { pick } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import type { sponsoredItem } from '../../services/records/commitments';
import { Box, Text } from '../../theme/kit';
import { countryOf } from './about';
import { Portrait } from './Portrait';

interface SponsoredRowProps {
  /**
   * The whole record is needed, since the chips count its arrears and needs themselves.
   */
  person: sponsoredItem;
  /** Only while the donor selects. */
  tick?: { value: boolean; onChange: () => void };
  /**
   * Called from the wide middle even while the donor selects; only the checkbox calls
   * `tick.onChange`. A caller who wants a tap on the row to tick it has to arrange that here.
   */
  onOpen: () => void;
  onMenu: () => void;
}

/** What waits for the donor, in a few words. */
function Due({ person }: { person: sponsoredItem }) {
  const { overdue, needs } = appStrings.sponsorships;
  const arrears = shareOf('arrears', person, { months: ALL_MONTHS });
  const wanted = needsOf(person).length;
  // With nothing due the box is left out too, and its top margin with it. With arrears of 0 and
  // two needs the code goes on and draws the second chip alone. The comparisons with zero below
  // matter: `arrears && …` would yield a bare 0, which React Native refuses to draw outside a
  // `Text`.
  if (!arrears && !wanted) return null;
  return (
    <Box flexDirection="row" flexWrap="wrap" gap="ss" marginTop="ss">
      {arrears > 0 && <Chip text={`${overdue} ${money(arrears)}`} color="Primary" backgroundColor="Primary_200" />}
      {wanted > 0 && <Chip text={`${needs} ${wanted}`} color="Secondary" backgroundColor="Secondary_200" />}
    </Box>
  );
}

/** Somebody whom the donor sponsors. */
export function SponsoredRow({ person, tick, onOpen, onMenu }: SponsoredRowProps) {
  // May be missing, hence the empty label for the checkbox. It also goes into the label of the
  // menu button, so that a screen reader can tell one row's menu from the next.
  const name = pick(person, 'TypeName');
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      minHeight={100}
      paddingVertical="xs"
      paddingStart={tick ? 's' : 'l'}
      paddingEnd="s"
      borderColor="LightStrock"
      style={styles.row}
    >
      {tick && <Checkbox style={{ margin: 0 }} label={name ?? ''} {...tick} />}
      <Touch onPress={onOpen} flex={1} flexDirection="row" alignItems="center" gap="xs">
        <Portrait image={person.Image} size={56} isWaiting={person.HasLates || person.HasNeeds} />
        <Box flex={1} gap="ss">
          <Text variant="title_3_Meduim" numberOfLines={1}>
            {name}
          </Text>
          <Text variant="Caption_1_Regular" color="Muted" numberOfLines={1}>
            {pick(person, 'Description')}
          </Text>
          <Country isSmall {...countryOf(person)} />
          <Due person={person} />
        </Box>
      </Touch>
      <Box alignItems="flex-end">
        <IconButton icon="more" label={controlName(appStrings.kit.menu, name)} onPress={onMenu} />
        <Money amount={person.DefaultPrice} variant="bodyMeduim" small="Caption_1_Regular" paddingEnd="m" />
      </Box>
    </Box>
  );
}

/**
 * The numbers serve only as keys; how many there are decides how many rows are drawn, here seven.
 */
const SHOWN = [1, 2, 3, 4, 5, 6, 7];

/**
 * Repeats the measures of `SponsoredRow`: a height of 100, a portrait of 56 with radius 28, and
 * the same line below. Change them together, or the list jumps when the real rows arrive.
 */
export const SponsoredSkeletons = () => (
  <Box>
    {SHOWN.map(place => (
      <Box
        key={place}
        flexDirection="row"
        alignItems="center"
        height={100}
        paddingHorizontal="l"
        gap="xs"
        borderColor="LightStrock"
        style={styles.row}
      >
        <Skeleton width={56} height={56} radius={28} />
        <Box flex={1} gap="s">
          <Skeleton width={150} height={18} />
          <Skeleton width={110} height={12} />
          <Skeleton width={90} height={12} />
        </Box>
        <Skeleton width={56} height={16} />
      </Box>
    ))}
  </Box>
);

/**
 * Shared by rows and skeletons; a hairline is the thinnest line that the screen can draw.
 */
const styles = StyleSheet.create({ row: { borderBottomWidth: StyleSheet.hairlineWidth } });
