/*
 * Asks how much to give to a campaign, whether it's about to be created or exists already. The two
 * cases differ in where the names, the picture and the donation come from; after that both run
 * through the same page and the same `useDonation` state.
 */
import { AmountBlock } from '../../components/giving/AmountBlock';
import { DonationPage } from '../../components/giving/DonationPage';
import { Introduction } from '../../components/giving/Introduction';
import { useDonation } from '../../components/giving/useDonation';
import { contribution, firstDonation, hasBegun, type NewCampaign } from '../../domain/mirel/donations';
import { useBack } from '../../hooks/useBack';
import { appStrings } from '../../localization/strings';
import type { MirelCampaignDetails } from '../../services/records/mirel';

type MirelDonationProps = NewCampaign | { campaign: MirelCampaignDetails };

/** How much the donor gives to a campaign: one that begins with it, or one that is under way. */
export default function MirelDonation(to: MirelDonationProps) {
  // The presence of the `Data` key tells the two shapes apart and narrows the type, so a field of
  // that name must not be added to the other one.
  const isFirst = 'Data' in to;
  // An existing campaign that hasn't begun counts as beginning too, and shows the same note about
  // the least amount.
  const begins = isFirst || !hasBegun(to.campaign);
  const { ProjectName, InNameOf } = isFirst ? to : to.campaign;
  // The choice is made inside the argument, so the hook itself is called on every render in the
  // same order.
  const donation = useDonation(isFirst ? firstDonation(to) : contribution(to.campaign));
  const back = useBack(isFirst ? 'Create Mirel' : undefined);
  return (
    <DonationPage
      donation={donation}
      picture={isFirst ? to.file : to.campaign.DefaultAccountImage}
      title={ProjectName}
      onBack={back}
      showsEndAfter={donation.choices.amount}
    >
      <Introduction title={ProjectName} text={InNameOf && `${appStrings.projects.inhonorOf} ${InNameOf}`} />
      <AmountBlock {...donation} text={begins ? appStrings.CreateMirelStrings.payAtLeast : undefined} />
    </DonationPage>
  );
}
