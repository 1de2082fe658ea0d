/*
 * Shows a donor's standing in the current season on a gradient banner, with links below it for
 * sharing and for reading about the season. The figures come from one dispatched request that
 * `useLoaded` runs, and its state steers the page: skeletons while it waits, a message with a
 * retry once it fails. The banner, the header and both links don't depend on the result, so they
 * stay usable in each state. Each figure is drawn by the same small card, which takes the loading
 * flag and the value separately.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { IconName } from '../../assets/icons';
import { Icon } from '../../components/Icon';
import { IconButton } from '../../components/IconButton';
import { SettingsItem } from '../../components/list/SettingsItem';
import { Divider } from '../../components/page/Divider';
import { FocusAwareStatusBar } from '../../components/page/FocusAwareStatusBar';
import { BarTitle, Header } from '../../components/page/Header';
import { PartMissing } from '../../components/page/PartMissing';
import { Skeleton } from '../../components/page/Skeleton';
import { tavrinDetails } from '../../domain/account/profile';
import { useAppDispatch } from '../../hooks/store';
import { useLoaded } from '../../hooks/useLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { arabicCount } from '../../localization/arabicCount';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import { trackScreen } from '../../platform/reports';
import { settings } from '../../settings';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { theme } from '../../theme/theme';

/**
 * `as const` keeps this a read-only tuple of three rather than an array of unknown length, so the
 * type still proves that the gradient has enough colours to blend.
 */
const banner = [Colors.Secondary, Colors.Primary, Colors.Additional_1] as const;

/**
 * Builds the caption of the season card. With no number yet, the bare label stands alone, so the
 * card keeps its line of text while loading or after a failure. Zero is a number here and is
 * written out. Arabic passes its word forms to `arabicCount`, as the noun changes with the count,
 * while the other layout puts the number before one fixed label: 5 gives "5 " and then the label.
 */
function daysLeft(days: number | undefined): string {
  if (days === undefined) return legacyStrings.dayLeft;
  return isRTL
    ? arabicCount(days, ['يوم متبقٍ', 'يومان متبقيان', 'أيام متبقية', 'يومًا متبقيًا'])
    : `${days} ${legacyStrings.dayLeft}`;
}

/** What the donor has earned this season by sharing the charity's projects. */
export default function Tavrin() {
  const { goBack, navigate } = useNavigation();
  const dispatch = useAppDispatch();
  // Both the dispatch result and its `Data` may be absent: the optional chaining then resolves to
  // undefined instead of throwing on a missing answer.
  const season = useLoaded(async () => (await dispatch(tavrinDetails()))?.Data);
  useScreenVisit('Tavrin');

  function openSeason() {
    trackScreen({ marketing: 'Current season details' });
    // The language part follows the layout direction, not a separate language setting. Nothing is
    // put between `siteUrl` and that part, so the setting has to end with a slash.
    const url = `${settings.siteUrl}${isRTL ? 'ar' : 'en'}/qa/tavrin`;
    navigate('WebView', { title: legacyStrings.detailsCurrentSeason, url });
  }
  const isLoading = season.state === 'waiting';
  // Before the data is there, the empty object makes all four values undefined, so the cards can
  // be drawn without checking for it first.
  const { DonorPoints, SeasonNumber, SeasonRemainingDays, DonorRank } = season.data ?? {};
  const texts = legacyStrings;
  return (
    <Box flex={1} backgroundColor="White">
      <FocusAwareStatusBar barStyle="light-content" />
      <ScrollView contentContainerStyle={{ paddingBottom: 40 }}>
        <LinearGradient colors={banner} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.banner}>
          <Header start={<IconButton icon="arrowBack" color="White" label={appStrings.kit.back} onPress={goBack} />}>
            <BarTitle color="White">{appStrings.donorPages.tavrin}</BarTitle>
          </Header>
          <Box padding="l" gap="m">
            <Figure icon="trophy" figure={DonorPoints} isLarge isLoading={isLoading} caption={texts.countPoint} />
            <Box flexDirection="row" gap="m">
              <Figure
                icon="calendar"
                label={texts.season}
                figure={SeasonNumber}
                isLoading={isLoading}
                caption={daysLeft(SeasonRemainingDays)}
              />
              <Figure icon="star" figure={DonorRank} isLoading={isLoading} caption={texts.order} />
            </Box>
          </Box>
        </LinearGradient>
        {season.state === 'failed' && (
          <PartMissing text={appStrings.donorPages.figuresMissing} onRetry={season.again} />
        )}
        <Box paddingHorizontal="l" paddingTop="m">
          <SettingsItem
            icon="share"
            caseSensitive
            title={texts.shareGood}
            subtitle={texts.collectPointDescription}
            action={() => navigate('All Sections')}
          />
          <Divider />
          <SettingsItem icon="info" caseSensitive title={texts.detailsCurrentSeason} action={openSeason} />
        </Box>
      </ScrollView>
    </Box>
  );
}

interface FigureProps {
  icon: IconName;
  /** Stands before the figure. */
  label?: string;
  /**
   * May be text or a number. A zero is shown as "0", because it is rendered inside a `Text` and
   * isn't tested for truth; undefined leaves the place empty.
   */
  figure?: ReactNode;
  caption: string;
  isLarge?: boolean;
  isLoading: boolean;
}

/**
 * The large card takes its natural height in the column, while small ones get `flex` 1 to share
 * their row equally. Each skeleton is lower than the row's minimum height (32 in 44, or 22 in 28),
 * so the row doesn't shrink while loading.
 */
const Figure = ({ icon, label, figure, caption, isLarge = false, isLoading }: FigureProps) => (
  <Box flex={isLarge ? undefined : 1} padding="m" gap="ss" borderRadius="card" backgroundColor="White">
    <Box flexDirection="row" alignItems="center" gap="s" minHeight={isLarge ? 44 : 28}>
      <Icon name={icon} size={isLarge ? 32 : 22} color="Primary" />
      {label && <Text variant="title_3_Meduim">{label}</Text>}
      {isLoading ? (
        <Skeleton width={isLarge ? 96 : 28} height={isLarge ? 32 : 22} />
      ) : (
        <Text variant={isLarge ? 'large_1_SemiBold' : 'title_1_SemiBold'}>{figure}</Text>
      )}
    </Box>
    <Text variant="bodyRegular" color="Muted">
      {caption}
    </Text>
  </Box>
);

const styles = StyleSheet.create({
  banner: { borderBottomStartRadius: theme.borderRadii.sheet, borderBottomEndRadius: theme.borderRadii.sheet },
});
