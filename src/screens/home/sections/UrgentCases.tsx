/*
 * Draws the section of urgent cases: a head with a siren and a button to all cases, and a tile
 * with a case's number, name, picture and time left. `ThemeSelector` puts the head in place of the
 * plain title for a theme whose `extra` is `allCases`. Days are worked out by the helpers in
 * `tiles`, and a press hands `open` an item built by `caseItem`. A few labels are written here in
 * both languages and chosen by layout direction.
 */
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Icon } from '../../../components/Icon';
import { SvgSupportedImage } from '../../../components/SvgSupportedImage';
import { TextButton } from '../../../components/TextButton';
import { Touch } from '../../../components/Touch';
import { useNavigation } from '../../../hooks/useNavigation';
import { pick } from '../../../localization/pick';
import { appStrings } from '../../../localization/strings';
import { isRTL } from '../../../platform/layoutDirection';
import { Colors } from '../../../theme/colors';
import { Box, Text } from '../../../theme/kit';
import type { TileProps } from './TileFaces';
import { caseItem, daysText, remainingDays } from './tiles';

const ALL_CASES = 'halvera://pageByTabIndex/571';

/**
 * The order of the paths matters: the lighter half is painted over the dome, and the highlight
 * over both.
 */
const SirenIcon = () => (
  <Svg width={24} height={24} viewBox="0 0 24 24" aria-hidden>
    <Path d="M5 18.5a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2V21H5Z" fill="#4A5568" />
    <Path d="M7 16.5V13a5 5 0 0 1 10 0v3.5Z" fill="#E5394B" />
    <Path d="M7 16.5V13a5 5 0 0 1 5-5v8.5Z" fill="#F56A78" />
    <Path d="M12 11.2v2.6" stroke="#FFD9DD" strokeWidth={1.8} strokeLinecap="round" />
    <Path
      d="M12 2.5V5M5.2 5.2 7 7m11.8-1.8L17 7M2.5 12H5m14 0h2.5"
      stroke="#E5394B"
      strokeWidth={1.7}
      strokeLinecap="round"
    />
  </Svg>
);

/**
 * The title takes all free width, which keeps the button at the far end. Without a title the siren
 * and the button still show.
 */
export function UrgentCasesHead({ title }: { title?: string }) {
  const { openLink } = useNavigation();
  return (
    <Box flexDirection="row" alignItems="center" gap="s" paddingHorizontal="l" marginBottom="m">
      <SirenIcon />
      <Text variant="title_1_SemiBold" accessibilityRole="header" flex={1}>
        {title}
      </Text>
      <TextButton title={appStrings.projects.viewAll} leadsOn onPress={() => openLink(ALL_CASES)} />
    </Box>
  );
}

/**
 * The clock is read while drawing and there is no timer, so the count changes only when the tile
 * is drawn again.
 */
function RemainingTime({ end }: { end?: string }) {
  const days = remainingDays(end, Date.now());
  // Tests for undefined and not for a falsy value, because 0 is a real count: a case that ended 36
  // hours ago shows its 0 days, while one without an end date shows nothing.
  if (days === undefined) return null;
  return (
    <Box flexDirection="row" alignItems="center" gap="s">
      <Icon name="clock" size={20} />
      <Box>
        <Text variant="Caption_1_Meduim">{daysText(days)}</Text>
        <Text variant="Caption_2_Regular">{isRTL ? 'الوقت المتبقي' : 'Remaining time'}</Text>
      </Box>
    </Box>
  );
}

/**
 * The item opened takes its number from `AssistanceItemId`, not from the tile's own `ItemId`: with
 * 88 and 1 it opens 88. The fallback colour uses `||`, so it covers an empty string as well as a
 * missing one.
 */
export function CaseTile({ tile, open }: TileProps) {
  return (
    <Touch
      minWidth={187}
      maxWidth={260}
      padding="m"
      borderRadius="card"
      style={{ backgroundColor: tile.BackgroundColor || '#EFECFA' }}
      onPress={() => open(caseItem(tile), tile)}
    >
      <Box flexDirection="row" justifyContent="space-between" gap="s">
        <Box flexShrink={1}>
          <Text variant="Caption_2_Regular">{isRTL ? 'حالة رقم٫' : 'Case No.'}</Text>
          <Text variant="title_3_Meduim">{tile.AssistanceCaseId}</Text>
          <Text variant="Caption_2_Regular" numberOfLines={2}>
            {pick(tile, 'CategoryName')}
          </Text>
        </Box>
        <SvgSupportedImage source={tile.ImagePath} style={styles.picture} />
      </Box>
      <Box style={styles.divider} />
      <RemainingTime end={tile.MarketingEndDate} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  picture: { width: 48, height: 48 },
  divider: { height: 1, marginVertical: 16, backgroundColor: Colors.Black, opacity: 0.1 },
});
