/*
 * Builds the donation page for every kind of cause from one frame and a set of blocks chosen by
 * how the amount is set. The page's params and the cause in the store are merged into one cause,
 * from which the donation state is made. The blocks, the ring and the frame all work on that one
 * donation: they read its choices and change them through `choose`. Reporting, the celebration and
 * the advance payment are derived from the cause and the donation, so the cause has to be worked
 * out first.
 */
import { type ComponentType, type ReactNode, useCallback, useEffect, useState } from 'react';
import { TermsAndConditions } from '../../components/form/TermsAndConditions';
import { termsPages } from '../../components/form/termsPages';
import { AddOnsBlock } from '../../components/giving/AddOnsBlock';
import { AmountBlock } from '../../components/giving/AmountBlock';
import AmountCard from '../../components/giving/AmountCard';
import { CountBlock } from '../../components/giving/CountBlock';
import { DonationPage } from '../../components/giving/DonationPage';
import { GiftBlock } from '../../components/giving/GiftBlock';
import { ProductCard } from '../../components/giving/ProductCard';
import { ProjectForm } from '../../components/giving/ProjectForm';
import { useBeginning } from '../../components/giving/useBeginning';
import { type Donation, useDonation } from '../../components/giving/useDonation';
import { Divider } from '../../components/page/Divider';
import { HeaderWithPhoto } from '../../components/page/HeaderWithPhoto';
import { linkButton } from '../../components/share/useShare';
import { donationTypes, type KindRow, kindRow } from '../../domain/common/kinds';
import { canPayByInstalments, planFigures } from '../../domain/giving/instalments';
import { type Cause, type CauseSource, causeOf } from '../../domain/giving/ways/cause';
import { type Choices, causeDonation } from '../../domain/giving/ways/causeDonation';
import { useAppSelector } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { money } from '../../localization/money';
import { pick } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import { Celebration } from './Celebration';
import { SponsorshipAmount } from './SponsorshipAmount';
import { SponsorshipRing } from './SponsorshipRing';

/**
 * Adds to the source of the cause what affects the look of the page alone.
 */
interface AddToBasketParams extends CauseSource {
  /** 1: the product itself stands in place of its amount. */
  productCardType?: number;
  /** No gift can be made of it; the page can be shared instead. */
  hideGift?: boolean;
}

/**
 * The same three values go to each entry of `blocks`, so the page can call any of them without
 * knowing which one it has.
 */
interface BlocksProps {
  cause: Cause;
  params: AddToBasketParams;
  donation: Donation<Choices>;
}

/** What the donor should know of the price before giving. */
function Price({ cause: { kind, record, title, amount }, params }: BlocksProps) {
  // The order of these checks matters: a general donation has no price to show, even if a product
  // card is asked for.
  if (kind === donationTypes.general) return null;
  // `Number` lets the text "1" count like the number 1, and an absent value becomes NaN, which
  // differs from 1 and leads to the amount card. An amount of 0 shows no card.
  if (Number(params.productCardType) !== 1) return amount > 0 && <AmountCard type={kind} amount={amount} />;
  return (
    <ProductCard
      imageUrl={record.Image}
      title={title}
      subtitle={pick(record, 'ContryName') ?? record.ContryNameEn}
      countryId={record.CountryId}
      price={amount}
    />
  );
}

/**
 * Agreement is kept among the donation's choices and not in local state, so the rest of the
 * donation can read it.
 */
const GeneralTerms = ({ choices, choose }: Donation<Choices>) => (
  <TermsAndConditions
    text1={appStrings.addToBasket.agreeToThe.trim()}
    text2={appStrings.addToBasket.termsConditions}
    url={termsPages.general}
    value={choices.hasAgreed}
    onChange={hasAgreed => choose({ hasAgreed })}
  />
);

/** Most kinds differ only in the block that sets the amount. */
const around = (Setter: ComponentType<Pick<Donation<Choices>, 'choices' | 'choose'>>) => (props: BlocksProps) => (
  <>
    <Price {...props} />
    <Setter {...props.donation} />
    <AddOnsBlock {...props.donation} />
    {!props.params.hideGift && <GiftBlock {...props.donation} />}
  </>
);

/** The blocks of the page, by how the donor sets the amount. */
const blocks: Record<KindRow['choice'], (props: BlocksProps) => ReactNode> = {
  // A whole project has no separate price card and no gift block, so `hideGift` changes nothing
  // among its blocks. The form comes first, then the add-ons.
  whole: ({ donation }) => (
    <>
      <ProjectForm {...donation} />
      <AddOnsBlock {...donation} />
    </>
  ),
  free: around(AmountBlock),
  units: around(CountBlock),
  // A sponsorship leaves out the price, add-ons and gift; its terms must be agreed to on the page
  // itself.
  monthly: ({ donation }) => (
    <Box gap="l">
      <SponsorshipAmount {...donation} />
      <Divider />
      <GeneralTerms {...donation} />
    </Box>
  ),
};

/** Tells of each visit, and gives the name under which the page is reported. */
function useReports({ kind, product }: Cause): string {
  // The same name serves the visit reports and, through the return value, the back button, so both
  // are filed under one page.
  const pageName = `AddToBasket ${kindRow(kind)?.reports.page}`;
  const begin = useBeginning();
  useScreenVisits(pageName);
  // Runs on focus of the screen, so coming back to the page reports a beginning again. Absent
  // texts are sent as the word "null", and the taxonomy is split at its commas: "a,b" becomes two
  // entries.
  useScreenFocus(() =>
    begin({
      name: product.TitleEn ?? 'null',
      category: product.CategoryName ?? 'null',
      isRecurrent: kind === donationTypes.sponsorship,
      taxonomy: product.InsiderTexonomy?.split(',') ?? ['null'],
    }),
  );
  return pageName;
}

/** Celebrates a donor who gives three times what a sponsorship costs. */
function useCelebration({ kind, amount }: Cause, monthlyAmount: number) {
  // For a sponsorship of 100 this holds at exactly 300, not at 299 or 301. The check for a
  // positive amount is needed because 3 * 0 would match a monthly amount of 0.
  const isReached = kind === donationTypes.sponsorship && amount > 0 && monthlyAmount === 3 * amount;
  // Kept apart from `isReached`, because the celebration has to end while the amount still stands
  // at three times the cost.
  const [isShown, setShown] = useState(false);
  // The effect runs when `isReached` changes. After the celebration has ended it stays away until
  // the donor leaves the triple amount and returns to it: 300, 400, 300 celebrates twice.
  useEffect(() => setShown(isReached), [isReached]);
  // A stable function, so `Celebration` does not get a new `onEnd` with each render of the page.
  const end = useCallback(() => setShown(false), []);
  return isShown && <Celebration onEnd={end} />;
}

/** How little a large project takes to begin. */
const advanceOf = ({ kind }: Cause, total: number) =>
  kind === donationTypes.privateProject && canPayByInstalments(total)
    ? [{ title: appStrings.InstallemntStrings.payementAtLeast, detail: money(planFigures(total).deposit) }]
    : undefined;

const shareButton = ({ item }: AddToBasketParams) => linkButton(item ? `${item.ShareLink ?? ''}&seas=true` : '');

/** The page on which a donor gives to any cause. */
export default function AddToBasket(params: AddToBasketParams) {
  const loaded = useAppSelector(({ project }) => project.projectItem);
  // The cause draws on both the params the page was opened with and the record in the store, so a
  // change in either works its way through everything below.
  const cause = causeOf(params, loaded);
  const donation = useDonation(causeDonation(cause));
  // `useReports` runs inside this call and reports the visit; its result is the page name that
  // `useBack` needs.
  const back = useBack(useReports(cause));
  // Follows the monthly amount in the donation's choices, which the ring at the top sets together
  // with the stars.
  const celebration = useCelebration(cause, donation.choices.monthlyAmount);
  // Undefined for a kind that has no row; the page then keeps its header and total but draws no
  // blocks.
  const choice = kindRow(cause.kind)?.choice;
  const isSponsorship = cause.kind === donationTypes.sponsorship;
  // The celebration is a sibling after the page, not one of its blocks. The total starts unfolded
  // for a private project, where `advanceOf` may add the smallest first payment; that detail
  // follows the donation's total as it changes, not the listed price.
  return (
    <>
      <DonationPage
        donation={donation}
        header={
          <HeaderWithPhoto
            title={cause.title}
            image={cause.image}
            backgroundColor={isSponsorship ? 'PrimaryLight' : 'White'}
            onBack={back}
            buttons={params.hideGift ? [shareButton(params)] : []}
          />
        }
        top={
          isSponsorship && (
            <SponsorshipRing
              amount={cause.amount}
              onChange={(monthlyAmount, stars) => donation.choose({ monthlyAmount, stars })}
            />
          )
        }
        total={{
          details: advanceOf(cause, donation.total),
          startsOpen: cause.kind === donationTypes.privateProject,
        }}
        showsEndAfter={donation.choices.period}
      >
        {choice && blocks[choice]({ cause, params, donation })}
      </DonationPage>
      {celebration}
    </>
  );
}
