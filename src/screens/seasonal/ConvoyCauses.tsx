import { StyleSheet } from 'react-native';
import { FastDonationButton } from '../../components/cause/FastDonationButton';
import { ProgressBarAmount } from '../../components/cause/ProgressBarAmount';
import { Icon } from '../../components/Icon';
import { CampaignCausesPage } from '../../components/list/CampaignCausesPage';
import { Picture } from '../../components/Picture';
import { Header } from '../../components/page/Header';
import { deeplinkRoutes } from '../../components/share/shareItem';
import { useBack } from '../../hooks/useBack';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { inLanguage } from '../../platform/reports';
import { sessionRecording } from '../../platform/sessionRecording';
import type { ConvoyStatistics, DonationIcon } from '../../services/records/catalogue';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { type GivenConvoy, placesOf } from './givenConvoy';
import { useTileLink } from './useCampaignShare';

const PAGE = 'Convoy List';

interface ConvoyCausesProps {
  item: ConvoyStatistics & GivenConvoy;
  /** The tile of the campaign. */
  icon: DonationIcon;
}

/** What one convoy takes along: its causes, by kind. */
export default function ConvoyCauses({ item, icon }: ConvoyCausesProps) {
  const { navigate } = useNavigation();
  const back = useBack(PAGE);
  const share = useTileLink(icon, `${deeplinkRoutes.pageByTabIndex}${icon.CategoryId}`);
  useScreenVisit(PAGE);

  function give() {
    sessionRecording.logEvent('convoy Fast Donation BTN');
    navigate('ConvoysAddToBasket', { convoyDetails: item });
  }
  return (
    <CampaignCausesPage
      kind="convoy"
      campaign={{ id: item.CampaignId ?? 0, motivatorId: item.MotivatorId }}
      onlyCards
      pageName={inLanguage(`${PAGE}_{language}`)}
      bar={(_design, filter) => (
        <Header backgroundColor="White" zIndex={1} onBack={back} buttons={filter ? [share, filter] : [share]} />
      )}
      header={<Summary convoy={item} />}
      floating={
        <Box position="absolute" bottom={65} start={24} end={24} alignItems="center" pointerEvents="box-none">
          <FastDonationButton onPress={give} />
        </Box>
      }
      endSpace={132}
    />
  );
}

const Summary = ({ convoy }: { convoy: ConvoyStatistics }) => (
  <Box paddingHorizontal="l" paddingVertical="m" gap="m" backgroundColor="White" style={styles.summary}>
    <Box flexDirection="row" gap="m">
      <Picture source={convoy.ImageLink} contentFit="cover" transition={150} style={styles.picture} />
      <Box flex={1} gap="s" justifyContent="center">
        <Text variant="title_2_Meduim" accessibilityRole="header">
          {convoy.Name}
        </Text>
        <Text variant="bodyRegular" color="Muted">
          {placesOf(convoy)}
        </Text>
        <Box flexDirection="row" alignItems="center" gap="s">
          <Text variant="title_3_SemiBold" color="Tertiary03_700">
            {convoy.TotalCompleted}
          </Text>
          <Icon name="truck" size={20} color="Tertiary03_700" />
          <Text variant="Caption_2_Regular" color="Tertiary03_700">
            {appStrings.campain.Completed}
          </Text>
        </Box>
      </Box>
    </Box>
    <ProgressBarAmount
      paidAmount={convoy.CurrentAmount ?? 0}
      totalAmount={convoy.TotalCampaignUnitAmount ?? 0}
      DonorsCount={convoy.DonorsCount}
      height={8}
      overRideStyleSelected
    />
  </Box>
);

const styles = StyleSheet.create({
  summary: { borderBottomWidth: 1, borderBottomColor: Colors.LightStrock },
  picture: { width: 96, height: 96, borderRadius: 12, backgroundColor: Colors.Gray_3 },
});
