import { AmountBlock } from '../../components/giving/AmountBlock';
import { DonationPage } from '../../components/giving/DonationPage';
import { useDonation } from '../../components/giving/useDonation';
import { EmptyResults } from '../../components/list/EmptyResults';
import { WordDivider } from '../../components/page/Divider';
import { HeaderWithPhoto } from '../../components/page/HeaderWithPhoto';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { campaignDonation, partsOfSum } from '../../domain/giving/ways/packages';
import { useBack } from '../../hooks/useBack';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import type { CampaignFastDonation, FastDonationPackageItem } from '../../services/records/catalogue';
import { PackageCards } from './PackageCards';
import { PartsPanel } from './PackageParts';
import { usePackages } from './usePackages';

interface PageProps {
  campaign: CampaignFastDonation;
  selection: readonly FastDonationPackageItem[];
  select: (selection: FastDonationPackageItem[]) => void;
  onClose: () => void;
}

function Page({ campaign, selection, select, onClose }: PageProps) {
  const donation = useDonation(campaignDonation(campaign, selection));
  const { ChooseAmount, ChooseAmountDescription, Or, TotalDonation } = appStrings.campain;
  const hasPackages = Boolean(campaign.FastDonationPackages?.length);
  const { amount } = donation.choices;
  // The selection takes the place of the sum, which doesn't come back once that has been given.
  if (selection.length > 0 && amount > 0) donation.choose({ amount: 0 });
  return (
    <DonationPage
      donation={donation}
      header={<HeaderWithPhoto title={campaign.Title} image={campaign.ImgUrl} onClose={onClose} />}
      total={{ caption: TotalDonation, panel: <PartsPanel parts={partsOfSum(campaign, selection, amount)} /> }}
    >
      {hasPackages ? (
        <>
          <PackageCards campaign={campaign} onGive={whole => donation.give(true, { whole })} />
          <WordDivider word={Or} />
          <AmountBlock
            title={ChooseAmount}
            text={ChooseAmountDescription}
            choices={donation.choices}
            choose={({ amount = 0 }) => {
              donation.choose({ amount });
              select([]);
            }}
          />
        </>
      ) : (
        <EmptyResults />
      )}
    </DonationPage>
  );
}

const pageName = 'Fast donation Campaign';

/** Gives to a whole campaign at once: a package, the donor's own, or a sum that is split over what is needed most. */
export default function CampaignDonation({ campaign }: { campaign?: CampaignFastDonation }) {
  const { page, ...selection } = usePackages(campaign);
  const close = useBack(pageName);
  useScreenVisits(pageName);
  // Without a campaign of its own the page shows the one that was asked for last, be it by another page.
  return (
    <WhenLoaded page={page} onBack={close}>
      {loaded => <Page key={loaded.Title} campaign={loaded} onClose={close} {...selection} />}
    </WhenLoaded>
  );
}
