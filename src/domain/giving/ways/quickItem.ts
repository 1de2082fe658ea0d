import { legacyStrings } from '../../../localization/legacyStrings';
import { projectTypesPaidThroughID } from '../../../services/paidThrough';
import type { Id } from '../../../services/records/replies';
import { roundMoney } from '../../../theme/format';
import type { DonationTable, Problem } from '../donation';
import { basketLine, type Line, lineTotal } from '../giving';
import { planFigures } from '../instalments';
import { addQuickDonationToBasket } from './quickDonation';

const { contributionProject, seasonalProject, sponsorshipsProject } = projectTypesPaidThroughID;

/** What lists hand over to be given to at once. Some of them write numbers as text. */
export interface QuickItem {
  ItemId?: Id;
  PaidThroughId?: Id;
  /** 2: a project that begins with a fixed first payment; 1: one that takes no more than it needs. */
  TypeId?: Id;
  CountryId?: Id;
  AccountTypeId?: Id;
  /** 1: a project that isn't founded yet. */
  IsNew?: Id | boolean;
  CampaignId?: Id;
  ItemTitle?: string;
  ItemDiscription?: string;
  AmountRemaining?: Id;
  PaidAmount?: Id;
  /** Of a unit, or of a month. */
  FixedPrice?: Id;
  /** Of a unit, where nothing is fixed. */
  Amount?: Id;
  /** The most that can be given; -1 where nothing is too much. */
  maxVlue?: Id;
  minValue?: Id;
  totalCost?: Id;
  /** 2: a fifth of its cost founds it. */
  IsProject?: Id;
  FurnishingCost?: Id;
  MotivatorID?: number;
}

/** Where the donor has found the item, for the charity's records. */
export interface QuickOrigin {
  parentScreen?: string;
  screen?: string;
  searchQuery?: string;
}

export interface QuickChoices {
  /** Set freely. */
  amount: number;
  count: number;
  period: 'monthly' | 'yearly';
  hasFurnishing: boolean;
  inNameOf: string;
  projectName: string;
}

const is = (value: Id | boolean | undefined, wanted: number): boolean => Number(value) === wanted;
const isSet = (value: Id | undefined): boolean => Number(value) > 0;

const NO_PERIOD = 1719;

/** How the donor sets what is given. */
export function wayOf({ PaidThroughId, TypeId, ItemId, FixedPrice, Amount }: QuickItem): 'period' | 'units' | 'free' {
  if (isSet(FixedPrice) && is(PaidThroughId, sponsorshipsProject) && !is(TypeId, 2) && !is(ItemId, NO_PERIOD))
    return 'period';
  return (isSet(FixedPrice) && is(PaidThroughId, seasonalProject)) || isSet(Amount) ? 'units' : 'free';
}

/** A project of the donor's own, which gets a name. */
export const isFounded = ({ PaidThroughId, IsNew, TypeId }: QuickItem): boolean =>
  is(PaidThroughId, contributionProject) && is(IsNew, 1) && !is(TypeId, 1);

export const unitOf = ({ FixedPrice, Amount }: QuickItem): number =>
  [FixedPrice, Amount].map(Number).find(price => price > 0) ?? 0;

export const furnishingOf = ({ FurnishingCost }: QuickItem): number => Math.trunc(Number(FurnishingCost)) || 0;

const monthsOf = { monthly: 1, yearly: 12 } as const;

/** Riyals are given whole. */
const whole = (amount: number): number => Math.ceil(roundMoney(amount));

interface Limits {
  least?: number;
  most?: number;
}

/** A first payment that founds a project. */
function founding({ TypeId, FixedPrice, maxVlue, IsProject, totalCost }: QuickItem): Limits {
  if (is(TypeId, 2) && isSet(FixedPrice))
    return { least: whole(Number(FixedPrice)), most: isSet(maxVlue) ? Number(maxVlue) : undefined };
  if (is(IsProject, 2) && isSet(totalCost))
    return { least: whole(planFigures(Number(totalCost)).deposit), most: Number(totalCost) };
  return {};
}

/** Nobody gives more than is still needed. */
const rest = ({ AmountRemaining }: QuickItem, applies: boolean): Limits =>
  applies && isSet(AmountRemaining) ? { most: Number(AmountRemaining) } : {};

const restOfProject = (item: QuickItem): Limits =>
  rest(item, is(item.PaidThroughId, contributionProject) && is(item.IsNew, 0));

const limited = (amount: number, { least = amount, most = Number.POSITIVE_INFINITY }: Limits): number =>
  Math.min(Math.max(amount, least), most);

/** While the donor types: a small number may still grow. */
export const asTyped = (item: QuickItem, amount: number): number =>
  limited(amount, { ...founding(item), least: undefined });

/** Once the donor has done with the field. */
export const asLeft = (item: QuickItem, amount: number): number =>
  limited(limited(amount, founding(item)), rest(item, is(item.TypeId, 1)));

/** What is wrong with an amount, and the one that takes its place. */
function amountProblem(item: QuickItem, amount: number): Problem<QuickChoices> | undefined {
  const {
    fastDonation: title,
    donationAmountCouldntBeLessThan20OfProjectTotalCost: tooLittle,
    donationAmountCouldntBeMoreThanProjectTotalCost: tooMuch,
  } = legacyStrings;
  const given = limited(limited(amount, founding(item)), restOfProject(item));
  return given === amount
    ? undefined
    : { title, message: given > amount ? tooLittle : tooMuch, instead: { amount: given } };
}

const priceOf = (item: QuickItem, { amount, count, period }: QuickChoices): number =>
  ({
    period: () => roundMoney(unitOf(item) * monthsOf[period]),
    units: () => whole(unitOf(item) * count),
    free: () => amount,
  })[wayOf(item)]();

const isNewOf = (item: QuickItem): string => String(Number(item.IsNew) || 0);

function lineOf(item: QuickItem, choices: QuickChoices): Line {
  const { CampaignId, TypeId, ItemTitle } = item;
  const months = wayOf(item) === 'period' ? monthsOf[choices.period] : 1;
  return basketLine({
    ItemId: item.ItemId ?? 0,
    PaidThroughId: Number(item.PaidThroughId),
    CountryId: Number(item.CountryId) || undefined,
    Months: months,
    Amount: priceOf(item, choices) / months,
    AccountTypeId: item.AccountTypeId || item.ItemId,
    IsNew: isSet(CampaignId) ? (is(TypeId, 1) ? '0' : '1') : isNewOf(item),
    CampaignId: Number(CampaignId) || 0,
    ItemTitle,
    ItemDiscription: item.ItemDiscription,
    AmountRemaining: Number(item.AmountRemaining) || 0,
    IncludeFurnishingCost: choices.hasFurnishing,
    FurnishingCost: choices.hasFurnishing ? furnishingOf(item) : 0,
    ...(choices.inNameOf && { InNameOf: choices.inNameOf }),
    ProjectName: choices.projectName || ItemTitle,
    MotivatorID: item.MotivatorID,
  });
}

/** How the line came about. The charity's systems read it by its marks. */
function remarkOf(item: QuickItem, line: Line, { parentScreen, screen, searchQuery }: QuickOrigin, isDonor: boolean) {
  const sent = {
    ItemId: line.ItemId,
    PaidThroughId: line.PaidThroughId,
    CountryId: line.CountryId,
    Months: line.Months,
    Amount: line.Amount,
    FurnishingCost: line.FurnishingCost,
    inNameOfType: line.InNameOfType,
    inNameOf: line.InNameOf,
    projectName: line.ProjectName,
    AccountTypeId: line.AccountTypeId,
    IsNew: isNewOf(item),
    CampaignId: line.CampaignId,
  };
  return [
    `|PS|${parentScreen || 'NA'}`,
    `|LS|${screen || 'NA'}_QuickDonationModal`,
    `|SC|${searchQuery || 'NONE'}`,
    `|DO|${JSON.stringify({ Details: item.ItemTitle || 'NA' })}`,
    `|SO|${JSON.stringify(sent)}`,
    `|RQ|${isDonor ? 'DonorBasket/InsertWithValidation' : 'Basket/InsertForUnregisteredDonor'}`,
  ].join('');
}

/** A quick donation to a listed item, by what the list tells of it. */
export const quickItemDonation = (item: QuickItem, origin: QuickOrigin = {}): DonationTable<QuickChoices> => ({
  choices: {
    // What is left to pay need not be whole.
    amount: limited(whole(unitOf(item)), restOfProject(item)),
    count: 1,
    period: 'monthly',
    hasFurnishing: false,
    inNameOf: '',
    projectName: '',
  },
  price: choices => lineTotal(lineOf(item, choices)),
  problem: choices => (wayOf(item) === 'free' ? amountProblem(item, choices.amount) : undefined),
  give: (choices, press) =>
    addQuickDonationToBasket(lineOf(item, choices), {
      ...press,
      remarkOf: (line, isDonor) => remarkOf(item, line, origin, isDonor),
    }),
});
