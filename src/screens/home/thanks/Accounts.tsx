import { StyleSheet } from 'react-native';
import { Icon } from '../../../components/Icon';
import { inkOn } from '../../../components/list/tabColors';
import { SvgSupportedImage } from '../../../components/SvgSupportedImage';
import { Touch } from '../../../components/Touch';
import { useNavigation } from '../../../hooks/useNavigation';
import { pick } from '../../../localization/pick';
import { appStrings } from '../../../localization/strings';
import type { ContributedAccount } from '../../../services/records/payment';
import { alpha, Colors } from '../../../theme/colors';
import { amountWithCama } from '../../../theme/format';
import { Box, Text } from '../../../theme/kit';
import { deeds, wordsOf } from './thanks';

/** The charity speaks to the donor, and leads on to everything that can be given to. */
export function Message({ account }: { account: ContributedAccount }) {
  const { openLink } = useNavigation();
  const ground = account.AdsColor || Colors.Secondary;
  const ink = inkOn(ground);
  return (
    <Touch
      marginHorizontal="l"
      padding="l"
      gap="m"
      overflow="hidden"
      borderRadius="sheet"
      style={{ backgroundColor: ground }}
      onPress={() => {
        deeds.message(account);
        openLink(account.ViewAllDeepLink);
      }}
    >
      <Box style={styles.heart} aria-hidden>
        <Icon name="heart" size={190} color={ink} filled />
      </Box>
      <Box style={[styles.chip, { backgroundColor: alpha(Colors[ink], 0.16) }]}>
        <Text variant="Caption_1_Meduim" color={ink} numberOfLines={1}>
          {account.AppearAs}
        </Text>
      </Box>
      <Text variant="title_1_SemiBold" color={ink}>
        {pick(account, 'AdsDescription')}
      </Text>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        <Text variant="bodyMeduim" color={ink}>
          {appStrings.Recommendation.DonateNow}
        </Text>
        <Box style={styles.arrow}>
          <Icon name="arrowForward" size={20} />
        </Box>
      </Box>
    </Touch>
  );
}

/** What came of an account that the donor has given to, or what one more donation does there. */
export function Account({ account }: { account: ContributedAccount }) {
  const { openLink } = useNavigation();
  const { Beneficiary, Donate, HelpMore } = appStrings.Recommendation;
  return (
    <Touch
      style={[styles.account, { backgroundColor: account.MobIconColor || Colors.Primary_100 }]}
      padding="m"
      borderRadius="card"
      overflow="hidden"
      onPress={() => {
        deeds.account(account);
        openLink(account.MobileDeepLink);
      }}
    >
      <SvgSupportedImage source={account.WebIcon} style={styles.picture} />
      <Text variant="title_3_SemiBold" numberOfLines={1}>
        {account.AppearAs}
      </Text>
      <Text variant="bodyRegular" numberOfLines={3} marginTop="ss">
        {wordsOf(account)}
      </Text>
      <Box flex={1} />
      {!account.General && (
        <Box flexDirection="row" alignItems="center" gap="ss" marginBottom="s" style={styles.beside}>
          <Icon name="people" size={18} />
          <Text variant="title_1_SemiBold" flexShrink={1}>
            {amountWithCama(account.DivisionResult)} <Text variant="Caption_1_Regular">{Beneficiary.trim()}</Text>
          </Text>
        </Box>
      )}
      <Box flexDirection="row" alignItems="center" gap="ss">
        <Text variant="bodyMeduim">{account.General ? Donate : HelpMore}</Text>
        <Icon name="chevronForward" size={16} />
      </Box>
    </Touch>
  );
}

const PICTURE = 110;

const styles = StyleSheet.create({
  heart: { position: 'absolute', top: -24, end: -36, opacity: 0.08 },
  chip: { alignSelf: 'flex-start', maxWidth: '100%', paddingHorizontal: 12, paddingVertical: 4, borderRadius: 12 },
  arrow: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: Colors.White,
  },
  account: { width: 260, minHeight: 202 },
  picture: { position: 'absolute', end: 0, bottom: 0, width: PICTURE, height: PICTURE, opacity: 0.9 },
  beside: { marginEnd: PICTURE - 16 },
});
