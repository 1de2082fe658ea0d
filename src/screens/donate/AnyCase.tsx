/*
 * Lets the donor give an amount, and if they like a gift, to a cause that isn't tied to one
 * person. One donation object made from the anyCase way is handed to the page frame and spread
 * into both blocks, so all three work on the same choices.
 */
import { AmountBlock } from '../../components/giving/AmountBlock';
import { DonationPage } from '../../components/giving/DonationPage';
import { GiftBlock } from '../../components/giving/GiftBlock';
import { useDonation } from '../../components/giving/useDonation';
import { HeaderWithPhoto } from '../../components/page/HeaderWithPhoto';
import { anyCase } from '../../domain/giving/ways/anyCase';
import { useBack } from '../../hooks/useBack';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';

interface AnyCaseProps {
  /**
   * Both fields only dress the header. Without a Name the title falls back to the general text for
   * a fast donation.
   */
  convoyDetails?: { Name?: string; ImageLink?: string };
}

const pageName = 'Quick AddToBasket AssistanceCase';

/** Gives to people in need from above their list, without choosing one of them. */
export default function AnyCase({ convoyDetails }: AnyCaseProps) {
  // Call this once per page: a second call for one of the blocks would not be the donation that
  // the page frame holds.
  const donation = useDonation(anyCase);
  const back = useBack(pageName);
  useScreenVisits(pageName);
  return (
    <DonationPage
      donation={donation}
      header={
        <HeaderWithPhoto
          title={convoyDetails?.Name ?? appStrings.campain.FastDonation}
          image={convoyDetails?.ImageLink}
          onBack={back}
        />
      }
    >
      <AmountBlock {...donation} />
      <GiftBlock {...donation} />
    </DonationPage>
  );
}
