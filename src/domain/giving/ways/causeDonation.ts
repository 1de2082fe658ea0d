import { act, type Run } from '../../../store/run';
import { roundMoney } from '../../../theme/format';
import { donationTypes, type KindRow, kindRow } from '../../common/kinds';
import { getInsiderProductId } from '../../common/productIdentity';
import { type DonationTable, oneLine } from '../donation';
import { basketLine, type Line } from '../giving';
import type { LinesOptions } from '../press/lines';
import type { Cause } from './cause';
import { noProject, openTerms, type ProjectChoices, projectForm } from './ownProject';

export interface Choices extends ProjectChoices {
  /** Set freely. */
  amount: number;
  count: number;
  /** How a sponsorship is paid; nothing until the donor has chosen. */
  period?: 'monthly' | 'yearly';
  /** Of a sponsorship; the donor may give more than its price. */
  monthlyAmount: number;
  stars: number;
}

const firstChoices = ({ amount }: Cause): Choices => ({
  amount: 0,
  count: 1,
  monthlyAmount: amount,
  stars: 1,
  ...noProject,
});

const monthsOf = { monthly: 1, yearly: 12 } as const;

/** What a sponsorship costs when a year is paid at once. */
export const yearlyAmount = (monthly: number): number => roundMoney(monthsOf.yearly * monthly);

type Way = Pick<DonationTable<Choices>, 'parts' | 'problem' | 'rules'> & {
  /** What the donor's choice writes into the basket line. */
  line(choices: Choices, cause: Cause): Partial<Line>;
};

/** How each way to set the amount becomes a donation. */
const ways: Record<KindRow['choice'], Way> = {
  whole: {
    line: ({ projectName, inNameOf }, { amount }) => ({
      Amount: amount,
      AmountRemaining: 0,
      ProjectName: projectName,
      InNameOf: inNameOf,
      IsNew: '1',
    }),
    ...projectForm,
  },
  free: {
    line: ({ amount }, { kind }) => ({ Amount: amount, seasonal: kind === donationTypes.general }),
  },
  units: {
    line: ({ count }, { amount }) => ({ Amount: amount, Count: count }),
    parts: ({ count }) => count,
  },
  monthly: {
    line: ({ period, monthlyAmount }) => ({ Amount: monthlyAmount, Months: monthsOf[period ?? 'monthly'], IsNew: 1 }),
    parts: ({ period }) => monthsOf[period ?? 'monthly'],
    problem: openTerms,
  },
};

/** An add-on is reported with the cause that it was given beside. */
export const addOnReports = ({ record, product }: Pick<Cause, 'record' | 'product'>): LinesOptions => ({
  onAccepted({ sessionRecording }, line) {
    sessionRecording.logEvent('Add On addTobasket', {
      productName: line.ItemTitle,
      countryId: line.CountryId,
      CountryName: line.CountryName,
      Amount: line.Amount,
      ParentCategoryType: record.TagAccountNameLevel1,
      ParentSubCategoryType: record.TagCategoryTypeName,
    });
  },
  product: line => ({
    id: getInsiderProductId(line),
    name: line.ItemTitle,
    taxonomy: product.InsiderTexonomy?.split(','),
    image: product.Image ?? 'imageUrl',
    price: Number(line.Amount),
    attributes: {
      category_name: product.CategoryName || undefined,
      country_name: product.CountryName || undefined,
      country_id: Number(product.CountryId) || undefined,
      campaign_id: Number(product.CampaignId) || undefined,
      campaign_name: product.CampaignName || undefined,
    },
  }),
});

/** A donor who gives more for a sponsored person than is asked for. */
function reportRaise({ sessionRecording }: Run, { record }: Cause, { monthlyAmount, stars }: Choices): void {
  if (monthlyAmount <= (record.DefaultPrice ?? monthlyAmount)) return;
  sessionRecording.logEvent('sponsorship_amount_slider', {
    sponsorshipCategory: record.CategoryNameEn ?? record.CategoryNameAr,
    subCategory: record.GACategory,
    countryName: record.ContryNameEn ?? record.ContryNameAr,
    countryId: record.CountryId,
    categoryId: record.CategoryId,
    starCount: stars,
    amount: monthlyAmount,
  });
}

/** A donation to any cause, by its kind. */
export function causeDonation(cause: Cause): DonationTable<Choices> {
  const { kind, record, line, product } = cause;
  const isSponsorship = kind === donationTypes.sponsorship;
  const way = ways[kindRow(kind)?.choice ?? 'free'];
  const { price, give } = oneLine<Choices>(
    choices => basketLine({ seasonal: false, ...line, ...way.line(choices, cause) }),
    { product },
  );
  return {
    choices: firstChoices(cause),
    parts: way.parts,
    problem: way.problem,
    rules: way.rules,
    // A sponsorship is worth nothing before the donor has chosen how to pay it.
    price: choices => (isSponsorship && !choices.period ? 0 : price(choices)),
    addOns: isSponsorship ? undefined : { packageId: record.AddOnId, reports: addOnReports(cause) },
    give: act((run, choices, press) => {
      if (isSponsorship) reportRaise(run, cause, choices);
      return run.dispatch(give(choices, press));
    }),
  };
}
