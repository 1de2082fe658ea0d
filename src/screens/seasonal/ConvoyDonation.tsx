import { useEffect } from 'react';
import { CauseGone } from '../../components/cause/CauseGone';
import { AddOnsBlock } from '../../components/giving/AddOnsBlock';
import { AmountBlock } from '../../components/giving/AmountBlock';
import { DonationPage } from '../../components/giving/DonationPage';
import { GiftBlock } from '../../components/giving/GiftBlock';
import { useBeginning } from '../../components/giving/useBeginning';
import { useDonation } from '../../components/giving/useDonation';
import { HeaderWithPhoto } from '../../components/page/HeaderWithPhoto';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { loadConvoyCampaign } from '../../domain/catalogue/campaigns';
import { useAppDispatch } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useLoaded } from '../../hooks/useLoaded';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { marketing } from '../../platform/marketing';
import type { Id } from '../../services/records/replies';
import { convoyDonation, type GivenConvoy, takesDonations } from './givenConvoy';

const PAGE = 'AddToBasket Convoy';

interface ConvoyDonationProps {
  /** Holds the add-ons alone when the donor was faster than the campaign's figures. */
  convoyDetails?: GivenConvoy;
  /** Of a campaign that can still be asked for. */
  campaignId?: Id;
}

/** The page on which a donor gives to a convoy, or to all of a campaign. */
export default function ConvoyDonation({ convoyDetails = {}, campaignId }: ConvoyDonationProps) {
  if (takesDonations(convoyDetails)) return <Page convoy={convoyDetails} />;
  if (!campaignId || convoyDetails.CampaignId) return <CauseGone />;
  return <LateCampaign id={campaignId} addOnId={convoyDetails.AddOnId} />;
}

function LateCampaign({ id, addOnId }: { id: Id; addOnId: GivenConvoy['AddOnId'] }) {
  const dispatch = useAppDispatch();
  const campaign = useLoaded(() => dispatch(loadConvoyCampaign(id)));
  return (
    <WhenLoaded page={campaign} onBack={useBack(PAGE)}>
      {data => (takesDonations(data) ? <Page convoy={{ ...data, AddOnId: addOnId }} /> : <CauseGone />)}
    </WhenLoaded>
  );
}

/** Marketing hears of it once, when the donor begins. */
function useReports({ Name }: GivenConvoy): void {
  const begin = useBeginning();
  useScreenVisits(PAGE);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what the donor began with
  useEffect(() => {
    marketing.logEvent('visit_page', { page_name: PAGE });
    begin({ name: Name ?? 'Convoy', category: 'Convoys' });
  }, []);
}

function Page({ convoy }: { convoy: GivenConvoy }) {
  const donation = useDonation(convoyDonation(convoy));
  const back = useBack(PAGE);
  useReports(convoy);
  return (
    <DonationPage
      donation={donation}
      header={<HeaderWithPhoto title={convoy.Name} image={convoy.ImageLink} onBack={back} />}
    >
      <AmountBlock {...donation} />
      <AddOnsBlock {...donation} />
      <GiftBlock {...donation} />
    </DonationPage>
  );
}
