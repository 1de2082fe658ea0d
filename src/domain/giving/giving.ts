import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { BasketInsertReply, BasketInsertRequest } from '../../services/records/basket';
import type { DonationAddOn } from '../../services/records/catalogue';
import type { Run } from '../../store/run';
import { basketOwner } from '../../store/selectors';
import { roundMoney } from '../../theme/format';

/** By this the charity tells gifts from other donations to the same accounts and persons. */
export const GIFT_MOTIVATOR = 20108;

/** What the checkout charges, and for which basket lines. */
export interface Charge {
  /** In QAR. */
  amount: number;
  /** Joined by ","; empty places among them mean nothing. */
  ids: string;
}

export const noCharge: Charge = { amount: 0, ids: '' };

type SessionField = 'IsIOS' | 'Version' | 'DonorId' | 'TempDonorId';

/** A basket line as a page builds it: whose it is, the session tells when the line is posted. */
export type Line = Omit<BasketInsertRequest, SessionField>;

type Needed = 'ItemId' | 'PaidThroughId';
export type LineChanges = Partial<Line> & Pick<Line, Needed>;

/** A line with the fields that all of them have. */
export const plainLine = (changes: LineChanges): Line => ({
  IsNew: '0',
  CampaignId: 0,
  Count: 1,
  ItemTitle: '',
  ItemDiscription: '',
  AmountRemaining: 0,
  MobileDBId: '',
  ...changes,
});

/** A donation once, in the name of a benefactor who stays unnamed. */
export const basketLine = (changes: LineChanges): Line =>
  plainLine({
    Months: 1,
    Remarks: '',
    IncludeFurnishingCost: false,
    InNameOfType: 2,
    InNameOf: 'فاعل خير',
    FurnishingCost: 0,
    ...changes,
  });

/** What a donor adds to a donation is a line of its own. */
export const addOnLine = (addOn: DonationAddOn, amount: number): Line =>
  basketLine({
    ItemId: addOn.DonationPackageItemId,
    PaidThroughId: projectTypesPaidThroughID.generalProject,
    CountryId: addOn.CountryId,
    Amount: amount,
    AccountTypeId: addOn.AccountTypeId,
    IsNew: true,
    ItemTitle: addOn.Name,
    ItemDiscription: addOn.Name,
    Remarks: 'Add On',
    InNameOf: '',
    MotivatorID: addOn.MotivatorId,
    ProjectName: 'Add On',
    CountryName: addOn.CountryName,
  });

/** The account of donations that keep the app going. */
export const SUPPORT_ACCOUNT = 1737;

/** The line of such a donation. */
export const supportLine = (amount: number, motivatorId = 35312): Line => ({
  ItemId: SUPPORT_ACCOUNT,
  Amount: amount,
  CountryId: 613,
  IsNew: '1',
  PaidThroughId: projectTypesPaidThroughID.generalProject,
  MotivatorID: motivatorId,
  Months: 1,
  Count: 1,
  AccountTypeId: SUPPORT_ACCOUNT,
  CampaignId: 0,
  IsRegular: 1,
  IsRecurrent: 0,
});

const YEAR = 12;

type Worth = Pick<Line, 'Amount' | 'Months' | 'IncludeFurnishingCost' | 'FurnishingCost'> & { Count?: number };

/**
 * What a line is worth: its amount is that of one unit, or of one month of a yearly donation. Furnishing comes on top of
 * a donation, and is none by itself.
 */
export function lineTotal({ Amount = 0, Count = 1, Months, IncludeFurnishingCost, FurnishingCost = 0 }: Worth): number {
  const given = Number(Amount) * Count * (Number(Months) === YEAR ? YEAR : 1);
  return roundMoney(given && IncludeFurnishingCost ? given + FurnishingCost : given);
}

export type InsertReply = Partial<BasketInsertReply>;

export const isAccepted = ({ Succeed, Result }: InsertReply) => Boolean(Succeed || Result);
/** The newer requests have a flag of their own; one or two answer with either. */
export const hasSuccess = ({ Success }: InsertReply) => Boolean(Success);
export const hasAnyFlag = ({ Succeed, Result, Success }: InsertReply) => Boolean(Succeed || Result || Success);

export const joinedIdsOf = ({ BasketIds, BasketId }: InsertReply) => String(BasketIds || BasketId || '');

/** The ids in a text that may have empty places. */
export const idsIn = (ids: string): string[] => ids.split(',').filter(Boolean);

/** What a donation costs: the service says it; else what was posted counts. */
export const costOf = ({ Amount }: { Amount?: number }, posted: number): number => roundMoney(Amount ?? posted);

/** An empty place stands between a donation's ids and those of its add-ons, which begin with a comma. */
export const joinCharges = (donation: Charge, addOns: Charge): Charge => ({
  amount: roundMoney(donation.amount + addOns.amount),
  ids: addOns.ids ? `${donation.ids},${addOns.ids}` : donation.ids,
});

/** Completes a line with what the session holds at this moment. */
export function completed({ api, getState }: Run, line: Line): BasketInsertRequest {
  const { DonorId, TempDonorId } = basketOwner(getState());
  return { ...line, IsIOS: api.isIOS, Version: api.currentVersion, DonorId, TempDonorId };
}

/** Posts one line to the basket of the donor or guest whose session it is. */
export function postLine(run: Run, line: Line) {
  const record = completed(run, line);
  return run.api.InsertWithValidationOrUnregisteredDonor(record.DonorId ? 0 : 1, record);
}
