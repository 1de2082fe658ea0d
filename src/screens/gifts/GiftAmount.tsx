import { useEffect } from 'react';
import { AmountBlock } from '../../components/giving/AmountBlock';
import { DonationPage } from '../../components/giving/DonationPage';
import { GiftBlock } from '../../components/giving/GiftBlock';
import { useBeginning } from '../../components/giving/useBeginning';
import { useDonation } from '../../components/giving/useDonation';
import { Header } from '../../components/page/Header';
import { giftDonation } from '../../domain/giving/ways/giftDonation';
import { useBack } from '../../hooks/useBack';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { inLanguage } from '../../platform/reports';
import { sessionRecording } from '../../platform/sessionRecording';
import type { GeneralGiftAccount } from '../../services/records/gifts';
import { AccountCard } from './AccountCard';
import type { Road } from './road';

const PAGE = 'Gift Set Amount';

/** Tells marketing that a gift begins. */
function useStartReport(name: string) {
  const begin = useBeginning();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each thing that is given
  useEffect(() => begin({ name, category: 'Gift' }), [name]);
}

interface GiftAmountProps extends Road {
  item: GeneralGiftAccount;
}

/** How much the gift is worth. For whom it is, the gift form asks next, unless that is known. */
export default function GiftAmount({ item, to, hasGift }: GiftAmountProps) {
  const { navigate } = useNavigation();
  const back = useBack(PAGE);
  const donation = useDonation(giftDonation(item), { keepsGift: hasGift });
  const { form, donation: name } = donation.gift;
  const texts = appStrings.giftStrings;
  useScreenVisit(PAGE);
  useStartReport(item.Name);

  function goOn() {
    sessionRecording.logEvent('custom_call_to_action', {
      pageName: inLanguage(`${PAGE}_{language}`),
      action: texts.next,
    });
    navigate('Gift', { donation: name, to });
  }
  return (
    <DonationPage
      donation={form ? donation : { ...donation, give: goOn }}
      header={<Header onBack={back} title={texts.sendAGift} />}
      total={{ caption: texts.totalCost, leadsOn: !form }}
    >
      <AccountCard {...item} height={120} />
      <AmountBlock {...donation} title={texts.setGiftAmount} />
      {form && <GiftBlock {...donation} />}
    </DonationPage>
  );
}
