import { StyleSheet } from 'react-native';
import { FastDonationButton } from '../../components/cause/FastDonationButton';
import { IconButton } from '../../components/IconButton';
import { EmptyResults } from '../../components/list/EmptyResults';
import { DetailPage } from '../../components/page/DetailPage';
import { Heading } from '../../components/page/Heading';
import { useBasketButton } from '../../components/page/useBasketButton';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { loadConvoyCampaign } from '../../domain/catalogue/campaigns';
import { useAppDispatch } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useLoaded } from '../../hooks/useLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { inLanguage } from '../../platform/reports';
import { sessionRecording } from '../../platform/sessionRecording';
import type { ConvoyCampaign, ConvoyStatistics, DonationIcon } from '../../services/records/catalogue';
import { Box, Text } from '../../theme/kit';
import { ConvoyRow, ConvoyRowSkeleton } from './ConvoyRow';
import { ConvoyTotals } from './ConvoyTotals';
import { convoyCampaignOf } from './campaignTile';
import { useTileLink } from './useCampaignShare';

interface ConvoysProps {
  item: DonationIcon;
}

const PAGE = 'Convoys Details';

/** A campaign of convoys: how far all of them have come together, and each on its own. */
export default function Convoys({ item }: ConvoysProps) {
  const { id, name, about, picture, addOnId, link } = convoyCampaignOf(item);
  const dispatch = useAppDispatch();
  const { navigate } = useNavigation();
  const campaign = useLoaded(() => dispatch(loadConvoyCampaign(id)), { ages: true });
  const basket = useBasketButton(inLanguage(`Campaign Details_{language}_${name}`));
  const share = useTileLink(item, link);
  useScreenVisits(PAGE);

  function open(convoy: ConvoyStatistics) {
    sessionRecording.logEvent('Convoy', { Name: convoy.Name, id: convoy.CampaignId });
    navigate('ConvoysList', { item: { ...convoy, AddOnId: addOnId }, icon: item });
  }
  /** The donor needn't wait for the figures: the donation page finds out for itself what it gives to. */
  function give() {
    sessionRecording.logEvent('convoy Fast Donation BTN');
    navigate('ConvoysAddToBasket', { convoyDetails: { ...campaign.data, AddOnId: addOnId }, campaignId: id });
  }
  return (
    <DetailPage
      head="convoys"
      picture={picture}
      title={name}
      onBack={useBack(PAGE)}
      buttons={[basket, share]}
      foot={
        <Box alignItems="center" pointerEvents="box-none" style={styles.floating}>
          <FastDonationButton onPress={give} />
        </Box>
      }
    >
      <Introduction
        name={name}
        about={about}
        ink={picture ? 'White' : 'Black'}
        onShowMore={
          campaign.state === 'waiting'
            ? undefined
            : () => navigate('ConvoysInformation', { convoy: campaign.data, item })
        }
      />
      {/* Words need the white ground below the picture; the figures have a card of their own. */}
      {campaign.state === 'failed' && <Box height={24} />}
      <WhenLoaded page={campaign} waiting={<Figures />} failure={{ isPart: true }}>
        {data => (
          <Figures campaign={data}>
            {data.ConvoyCollectionStatisticsList?.length ? (
              data.ConvoyCollectionStatisticsList.map(convoy => (
                <ConvoyRow key={convoy.CampaignId} convoy={convoy} onOpen={() => open(convoy)} onGive={give} />
              ))
            ) : (
              <EmptyResults isPart title={appStrings.seasonCampaigns.noConvoys} />
            )}
          </Figures>
        )}
      </WhenLoaded>
    </DetailPage>
  );
}

interface IntroductionProps {
  name?: string;
  about?: string;
  ink: 'White' | 'Black';
  onShowMore?: () => void;
}

/** Stands on the lower part of the picture. */
const Introduction = ({ name, about, ink, onShowMore }: IntroductionProps) => (
  <Box paddingHorizontal="l">
    <Box flexDirection="row" alignItems="center" minHeight={44}>
      <Heading variant="large_3_SemiBold" color={ink} numberOfLines={2} flex={1}>
        {name}
      </Heading>
      {onShowMore && (
        <IconButton icon="info" size={20} color={ink} label={appStrings.campain.AboutCampaign} onPress={onShowMore} />
      )}
    </Box>
    <Text variant="bodyRegular" color={ink} numberOfLines={2}>
      {about}
    </Text>
  </Box>
);

/** Without a campaign it shows what is on its way. */
const Figures = ({ campaign, children }: { campaign?: ConvoyCampaign; children?: React.ReactNode }) => (
  <>
    <ConvoyTotals campaign={campaign} />
    <Box paddingHorizontal="l" gap="l">
      <Heading>{appStrings.campain.Convoys}</Heading>
      {campaign ? children : <ConvoyRowSkeleton />}
    </Box>
  </>
);

const styles = StyleSheet.create({ floating: { marginBottom: 65 } });
