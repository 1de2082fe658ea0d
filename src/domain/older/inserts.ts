import { legacyStrings } from '../../localization/legacyStrings';
import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { PaidThroughId } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import type { Family, Stem } from '../../store/family';
import type { Call, Fields } from '../../store/request';
import type { Run } from '../../store/run';
import { tell } from '../common/toasts';
import {
  costOf,
  hasAnyFlag,
  hasSuccess,
  type InsertReply,
  joinedIdsOf,
  type Line,
  lineTotal,
  plainLine,
  postLine,
} from '../giving/giving';
import {
  instalmentRecord,
  type MirelContribution,
  type MirelDonation,
  mirelCampaignRecord,
  mirelContributionRecord,
  recordBasis,
  sacrificeRecord,
  seasonalRecord,
} from '../giving/insertRecords';
import { needsAccount } from '../giving/needsAccount';
import { finishDonation } from '../giving/press/finishDonation';
import { ITEM_INSERT, insertLine } from '../giving/press/insertLine';
import { insertLines } from '../giving/press/lines';
import { press } from '../giving/press/press';
import { insertRequestName, trackingRemark } from '../giving/trackingRemark';

const { contributionProject, generalProject, seasonalProject, sponsorshipsProject } = projectTypesPaidThroughID;

/** How an older page ends a donation. */
interface Way {
  payNow: boolean;
  /** What the donation is worth, where the answer does not say it. */
  total: number;
  paidThroughId: PaidThroughId;
  /** Where this isn't said, the kind of donation decides. */
  mustSignIn?: boolean;
  /** Leaves the page after an addition to the basket. */
  leaves?: boolean;
}

const tellRefusal = (run: Run, reply?: InsertReply) => tell(run, reply?.Message || legacyStrings.anErrorOcuured);

const endingOf = (run: Run, { paidThroughId, mustSignIn, leaves }: Omit<Way, 'payNow' | 'total'>) => ({
  signIn: {
    PaidThroughId: paidThroughId,
    isSkip: !(mustSignIn ?? needsAccount({ PaidThroughId: paidThroughId })),
  },
  thank: () => tell(run, legacyStrings.itemAddedToBasketSuccessfully),
  closes: leaves ? 1 : 0,
});

interface Row<Args extends unknown[]> {
  accepts?: (reply: InsertReply) => boolean;
  payload?: (reply: InsertReply) => Fields;
  way: (args: Args) => Way;
}

const olderInsert = <Args extends unknown[]>(
  types: Stem | Family,
  call: Call<Args, InsertReply>,
  { accepts, payload, way }: Row<NoInfer<Args>>,
) =>
  insertLine(types, call, {
    accepts,
    press: (...args) => way(args),
    // No page that donors could come back to gives in these ways.
    purposes: () => [],
    key: (...args) => args,
    mark: (...args) => ({ amount: way(args).total }),
    payload: (_run, reply) => payload?.(reply) ?? {},
    ending(run, reply, ...args) {
      const chosen = way(args);
      return {
        amount: costOf(reply.Data ?? {}, chosen.total),
        ids: joinedIdsOf(reply.Data ?? reply),
        ...endingOf(run, chosen),
      };
    },
    failed: (run, reply) => tellRefusal(run, reply),
  });

const SACRIFICE = 'ADD_Adahy_TOBASKET_FETCH';

type Instalment = Parameters<typeof instalmentRecord>[1];

const AddProjectInstalmentToBasket = olderInsert(
  'AddPAYMENTINSTALLMENTSTOBASKET_FETCH',
  run => (plan: Instalment, _payNow: boolean) => run.api.AddProjectInstalmentToBasket(instalmentRecord(run, plan)),
  {
    accepts: hasSuccess,
    way: ([{ Deposit }, payNow]) => ({ payNow, total: Deposit, paidThroughId: contributionProject }),
  },
);

type FastSadaka = Pick<Line, 'ItemId' | 'Remarks' | 'Amount' | 'AccountTypeId'> &
  Partial<Pick<Line, 'IsMonthly' | 'CampaignId'>>;

export const addFastDonationSadakaToBasket = olderInsert(
  ITEM_INSERT,
  run => (line: FastSadaka, _payNow: boolean) =>
    postLine(run, plainLine({ IsMonthly: false, ...line, PaidThroughId: generalProject, CountryId: 613, IsNew: '1' })),
  {
    payload: payload => ({ payload }),
    way: ([line, payNow]) => ({ payNow, total: lineTotal(line), paidThroughId: generalProject }),
  },
);

interface SponsoredPerson {
  SponsorshipId: Id;
  ItemId: Id;
  PaidThroughId: PaidThroughId;
  ContryId?: number;
  AccountTypeId?: Id;
  TitleAr?: string;
}

function giftLine(run: Run, person: SponsoredPerson, Amount: number): Line {
  const { SponsorshipId, PaidThroughId, ContryId, AccountTypeId } = person;
  const sent = { ItemId: SponsorshipId, PaidThroughId, CountryId: ContryId, Amount, AccountTypeId, IsNew: '0' };
  return plainLine({
    ...sent,
    IsGift: true,
    Remarks: trackingRemark({
      parentScreen: 'Kafalaty',
      screen: 'SponseredGift',
      details: `ItemId_${person.ItemId}_PaidThroughId_${PaidThroughId}_Title_${person.TitleAr}_SponsorshipId_${SponsorshipId}`,
      sent,
      request: insertRequestName(run),
    }),
  });
}

/** The same gift to each of several sponsored persons; it goes on only when all of them are in the basket. */
export const addSponseredGiftSadakaToBasket = press(
  async (run, people: SponsoredPerson[], amount: number, payNow: boolean) => {
    const lines = people.map(person => giftLine(run, person, amount));
    const { refused, loss, ...charge } = await run.dispatch(insertLines(lines));
    if (loss || refused.length) tellRefusal(run, refused[0]);
    else await run.dispatch(finishDonation({ ...charge, payNow, ...endingOf(run, { paidThroughId: generalProject }) }));
  },
);

const NOBODY_LEFT = 'غير متوفر مكفولين من هذه الفئة';

/** Sponsors as many people of a category as asked for; the service picks them. */
export const addToBasketFastDonationSponsorship = olderInsert(
  'ADDFASTDONATIONSPONSORSHIPTOBASKET_FETCH',
  ({ api }) =>
    async (_payNow: boolean, amount: number, count: number, categoryId: Id) => {
      const lines = await api.AddToBasketFastDonationSponsorship(amount, count, categoryId);
      if (!lines?.length) return { Message: NOBODY_LEFT };
      return { Succeed: true, BasketIds: lines.map(({ BasketId }) => BasketId).join(',') };
    },
  {
    payload: reply => ({ count: joinedIdsOf(reply).split(',').length }),
    way: ([payNow, amount, count]) => ({
      payNow,
      total: lineTotal({ Amount: amount, Count: count }),
      paidThroughId: sponsorshipsProject,
    }),
  },
);

type Deduction = Pick<
  Line,
  'DeductionEndDate' | 'DeductionPeriodTypeId' | 'ItemId' | 'Remarks' | 'Amount' | 'MotivatorID'
>;

export const addDeductionToBasket = olderInsert(
  'ADDDEDUCTIONTOBASKET_FETCH',
  run => (deduction: Deduction, _payNow: boolean, _leaves?: boolean) =>
    postLine(
      run,
      plainLine({
        ...deduction,
        IsForDeduction: true,
        PaidThroughId: generalProject,
        CountryId: 613,
        AccountTypeId: deduction.ItemId,
        IsNew: '1',
      }),
    ),
  {
    way: ([line, payNow, leaves]) => ({
      payNow,
      total: lineTotal(line),
      paidThroughId: generalProject,
      mustSignIn: true,
      leaves,
    }),
  },
);

interface Need {
  NeedsDetailsId: Id;
  SponsorshipId: Id;
  AccountTypeId: Id;
  CountryId: Id;
  Amount: number;
  PaidThroughId: PaidThroughId;
  Remarks: string;
  MotivatorId?: Id;
}

export const addPelluQuickDonationToBasket = olderInsert(
  'ADD_Pellu_DONATION_TOBASKET_FETCH',
  run => (need: Need, _payNow: boolean) =>
    run.api.AddExternalSponsoredNeedsToBasket({ ...recordBasis(run, need.Remarks), ...need }),
  {
    accepts: hasSuccess,
    way: ([{ Amount, PaidThroughId }, payNow]) => ({
      payNow,
      total: Amount,
      paidThroughId: PaidThroughId,
      leaves: true,
    }),
  },
);

const mirelInsert = <Donation extends Pick<MirelDonation, 'Amount'>>(
  types: Stem,
  call: Call<[donation: Donation, payNow: boolean], InsertReply>,
) =>
  olderInsert(types, call, {
    accepts: hasSuccess,
    way: ([{ Amount }, payNow]) => ({ payNow, total: Amount, paidThroughId: contributionProject, leaves: true }),
  });

export const addMirelContributedToBasket = mirelInsert(
  'ADD_MiREL_CONTRIBUTED_TOBASKET_FETCH',
  run => (project: MirelContribution) => run.api.AddMirelContributedToBasket(mirelContributionRecord(run, project)),
);

export const addMirelSponsorToBasket = mirelInsert(
  'ADD_MiREL_SPONSOR_TOBASKET_FETCH',
  run => (project: MirelContribution & { InNameOfType: number; ProjectName: string; TotalCost: number }) =>
    run.api.AddMirelSponsorProjectToBasket({ ...recordBasis(run, 'Mirel Sponsor Project'), ...project }),
);

const addMirelCreateCampaignToBasket = mirelInsert(
  'ADD_MiREL_SPONSOR_TOBASKET_FETCH',
  run => (donation: MirelDonation) => run.api.AddMirelCreateCampaignToBasket(mirelCampaignRecord(run, donation)),
);

type Sacrifice = Pick<Line, 'IncludeAdhaSadaka' | 'CountryId' | 'Amount' | 'Count' | 'TypeName' | 'Remarks'>;

export const addAdahyToBasket = olderInsert(
  SACRIFICE,
  run => (sacrifice: Sacrifice, _payNow: boolean) =>
    postLine(
      run,
      plainLine({ ...sacrifice, ItemId: 1470, AccountTypeId: 1470, PaidThroughId: seasonalProject, IsNew: '1' }),
    ),
  { way: ([line, payNow]) => ({ payNow, total: lineTotal(line), paidThroughId: generalProject, mustSignIn: false }) },
);

export const addSeasonalDonationToBasket = olderInsert(
  SACRIFICE,
  run => async (categoryId: Id, amount: number, paidThroughId: PaidThroughId, _mustSignIn: boolean, _payNow: boolean) =>
    run.api.InsertSeasonalDonation(await seasonalRecord(run, { categoryId, amount, paidThroughId })),
  {
    accepts: hasAnyFlag,
    way: ([_category, total, _paidThrough, mustSignIn, payNow]) => ({
      payNow,
      total,
      paidThroughId: generalProject,
      mustSignIn,
      leaves: true,
    }),
  },
);

export const addNewAdahyToBasket = olderInsert(
  SACRIFICE,
  run => (ItemCost: number, AccountTypeId: Id, Count: number, CountryId: Id, _payNow: boolean) =>
    run.api.AddAdahyToBasket(sacrificeRecord(run, { ItemCost, AccountTypeId, Count, CountryId })),
  {
    accepts: hasAnyFlag,
    way: ([cost, _account, count, _country, payNow]) => ({
      payNow,
      total: lineTotal({ Amount: cost, Count: count }),
      paidThroughId: generalProject,
      mustSignIn: false,
      leaves: true,
    }),
  },
);

/** Older actions whose names newer ones have, too. */
export const olderInserts = { AddProjectInstalmentToBasket, addMirelCreateCampaignToBasket };
