/*
 * Draws the results of one search category as a heading with a see-all button over tappable rows,
 * and the grey placeholder shown in its stead. The category comes in whole and its items are drawn
 * in the order given, with no sorting or cutting here. Each row works out its own place and
 * amount, leaves the picture to a helper that chooses between a person and a photo, and hands its
 * item on to the donation page. The see-all press goes back to the caller, so this code doesn't
 * know where it leads.
 */
import { StyleSheet } from 'react-native';
import { Country } from '../../components/cause/Country';
import { pictureOf, placeOf } from '../../components/cause/card';
import { PersonPicture } from '../../components/cause/PersonPicture';
import { Money } from '../../components/Money';
import { Picture } from '../../components/Picture';
import { Heading } from '../../components/page/Heading';
import { Skeleton } from '../../components/page/Skeleton';
import { TextButton } from '../../components/TextButton';
import { Touch } from '../../components/Touch';
import { findProjTypeByPaidThroughId, getAmountPlaceholderText } from '../../domain/common/kinds';
import { useNavigation } from '../../hooks/useNavigation';
import { controlName } from '../../localization/controlName';
import { pick } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { FoundItem, SearchCategory } from '../../services/records/search';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';

interface SectionViewProps {
  /**
   * Its `donationsResult` may be undefined: the default of an empty list then leaves the heading
   * and button without rows.
   */
  category: SearchCategory;
  onSeeAll: () => void;
}

/** The best that a search has found in one category. */
export const SectionView = ({ category: { CategoryName, donationsResult = [] }, onSeeAll }: SectionViewProps) => (
  <Box backgroundColor="White" paddingHorizontal="l" paddingVertical="m">
    <Box flexDirection="row" alignItems="center" justifyContent="space-between">
      <Heading variant="title_1_SemiBold" flex={1}>
        {CategoryName}
      </Heading>
      <TextButton
        title={appStrings.search.seeAll}
        label={controlName(appStrings.search.seeAll, CategoryName)}
        onPress={onSeeAll}
        minWidth={44}
      />
    </Box>
    {donationsResult.map((item, at) => (
      <FoundRow key={`${item.PaidThroughId}-${item.ItemId}`} item={item} isFirst={at === 0} />
    ))}
  </Box>
);

/**
 * A sponsorship is shown as a drawn person on a coloured ground, and anything else by the item's
 * own image. Both take the same square, so the texts beside them line up from row to row.
 */
function Portrait({ item }: { item: FoundItem }) {
  const { person, background } = pictureOf(item);
  // The person is 56 high in a square of 61 and stands on its lower edge, centred; the rounded
  // corners clip what passes them.
  return item.PaidThroughId === projectTypesPaidThroughID.sponsorshipsProject ? (
    <Box style={styles.picture} alignItems="center" justifyContent="flex-end" backgroundColor={background}>
      <PersonPicture name={person} size={56} />
    </Box>
  ) : (
    <Picture source={item.Image} recyclingKey={item.Image} contentFit="cover" transition={150} style={styles.picture} />
  );
}

/**
 * The line above a row separates it from the one before, so the first goes without: five rows have
 * four lines.
 */
function FoundRow({ item, isFirst }: { item: FoundItem; isFirst: boolean }) {
  const { navigate } = useNavigation();
  // Without a place an empty box is still drawn, because `space-between` would move a lone amount
  // to the start of the line.
  const place = placeOf(item);
  // `||` and not `??`, so that a remaining amount of 0 also falls back: 0 remaining with a default
  // of 100 shows 100. If both are 0 or absent, the amount and its caption are left out.
  const amount = item.AmountRemaining || item.DefaultAmount;
  return (
    <Touch
      onPress={() => navigate('DonationDetails', { item })}
      flexDirection="row"
      gap="xs"
      paddingVertical="m"
      borderTopWidth={isFirst ? 0 : 1}
      borderColor="LightStrock"
    >
      <Portrait item={item} />
      <Box flex={1} justifyContent="space-between" gap="s">
        <Box gap="ss">
          <Text variant="bodyMeduim" numberOfLines={1}>
            {pick(item, 'Title')}
          </Text>
          <Text variant="Caption_1_Regular" color="Muted" numberOfLines={1}>
            {pick(item, 'TypeName')}
          </Text>
        </Box>
        <Box flexDirection="row" alignItems="flex-start" justifyContent="space-between" gap="s">
          {place ? <Country {...place} isSmall /> : <Box />}
          {amount ? (
            <Box alignItems="flex-end">
              <Money variant="bodyMeduim" small="Caption_1_Regular" amount={amount} />
              <Text variant="Caption_2_Regular" color="Muted">
                {getAmountPlaceholderText(findProjTypeByPaidThroughId(item))}
              </Text>
            </Box>
          ) : null}
        </Box>
      </Box>
    </Touch>
  );
}

/** Stands where the first category will be. */
export const SectionSkeleton = () => (
  <Box backgroundColor="White" marginTop="s" paddingHorizontal="l" paddingVertical="m">
    <Skeleton width={120} height={24} marginVertical="s" />
    {[0, 1, 2, 3, 4].map(place => (
      <Box key={place} flexDirection="row" gap="xs" paddingVertical="m">
        <Skeleton width={61} height={61} radius={16} />
        <Box flex={1} gap="s">
          <Skeleton height={20} width="80%" />
          <Skeleton height={14} width="40%" />
        </Box>
      </Box>
    ))}
  </Box>
);

/**
 * `SectionSkeleton` repeats the 61 and the radius of 16 by hand; change them together, or the rows
 * will shift when results arrive.
 */
const styles = StyleSheet.create({
  picture: { width: 61, height: 61, borderRadius: 16, overflow: 'hidden', backgroundColor: Colors.Gray_3 },
});
