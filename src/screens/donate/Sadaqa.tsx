import { AmountBlock } from '../../components/giving/AmountBlock';
import AmountCard from '../../components/giving/AmountCard';
import { CountBlock } from '../../components/giving/CountBlock';
import { DonationPage } from '../../components/giving/DonationPage';
import { GiftBlock } from '../../components/giving/GiftBlock';
import { Introduction } from '../../components/giving/Introduction';
import { useDonation } from '../../components/giving/useDonation';
import { useSadaqaVisit } from '../../components/giving/useSadaqaVisit';
import { donationTypes } from '../../domain/common/kinds';
import { type SadaqaCategory, sadaqaOnce } from '../../domain/giving/ways/sadaqa';
import { pick } from '../../localization/pick';
import { projectTypesPaidThroughID } from '../../services/paidThrough';

const { contributionProject, generalProject, seasonalProject, urgentCases } = projectTypesPaidThroughID;

const kinds: Partial<Record<number, string>> = {
  [generalProject]: 'General donations',
  [contributionProject]: 'Projects',
  [seasonalProject]: 'Seasonal Projects',
  [urgentCases]: 'Assistance',
};

/** A sadaqa that is given once. */
export default function Sadaqa({ item }: { item: SadaqaCategory }) {
  const donation = useDonation(sadaqaOnce(item));
  const hasPrice = Boolean(item.Amount);
  const back = useSadaqaVisit({
    category: item,
    pageName: hasPrice ? 'AddToBasket fixed amounts Sadaka' : 'AddToBasket Sadaka',
    kind: kinds[Number(item.PaidThroughId)] ?? 'Donations',
    isRecurrent: false,
  });
  const title = pick(item, 'CategoryName');
  return (
    <DonationPage
      donation={donation}
      picture={item.BackgroundImage}
      title={title}
      onBack={back}
      showsEndAfter={donation.choices.amount}
    >
      <Introduction title={title} text={item.Description} />
      {hasPrice ? (
        <>
          <AmountCard amount={item.Amount} type={donationTypes.seasonal} />
          <CountBlock {...donation} title={item.Title || undefined} />
        </>
      ) : (
        <AmountBlock {...donation} />
      )}
      <GiftBlock {...donation} />
    </DonationPage>
  );
}
