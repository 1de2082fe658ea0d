import { countryIdOf, itemIdOf, unitPriceOf } from '../../domain/common/item';
import { donationTypes, type KindRow, kindRow } from '../../domain/common/kinds';
import { addOnLines } from '../../domain/giving/addOnLines';
import type { AddOnChoice } from '../../domain/giving/addOns';
import { basketLine, type Line, type LineChanges, lineTotal } from '../../domain/giving/giving';
import type { MarketingSource } from '../../domain/giving/insertReports';
import type { ReportedLine } from '../../domain/giving/inserts';
import { pick } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import type { DonationItem, ProjectItem } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import { roundMoney } from '../../theme/format';

/** Fields that some lists and links add to a record. */
interface Extras {
  image?: string;
  GACategory?: string;
  CampaignName?: string;
  TemplateName?: string;
  AddOnId?: number;
}
export type ListedItem = DonationItem & Extras;
export type LoadedItem = ProjectItem & Extras;
type AnyItem = Omit<ListedItem & LoadedItem, 'IsNew'> & Pick<DonationItem, 'IsNew'>;

export interface AddToBasketParams {
  /** The kind of donation. Links bring it, and the motivator, as texts. */
  DonationType?: Id;
  /** The row of a list. Without it the cause is the one whose page was loaded. */
  item?: ListedItem;
  itemDetails?: LoadedItem;
  listingItem?: Pick<ListedItem, 'CategoryNameEn' | 'SponsoredName' | 'TitleEn' | 'InsiderTexonomy'>;
  MotivatorID?: Id;
  /** 1: the product itself stands in place of its amount. */
  productCardType?: number;
  /** No gift can be made of it; the page can be shared instead. */
  hideGift?: boolean;
}

/** Where a list and a details record keep the same thing. */
const spellings = {
  listed: {
    title: ({ TitleAr }: AnyItem) => TitleAr,
    projectName: ({ CategoryNameAr }: AnyItem) => CategoryNameAr,
    remaining: ({ AmountRemaining }: AnyItem) => AmountRemaining,
    whole: ({ DefaultAmount }: AnyItem) => DefaultAmount,
    unit: unitPriceOf,
    isNew: ({ IsNew }: AnyItem) => IsNew ?? '0',
  },
  loaded: {
    title: ({ AccountName }: AnyItem) => AccountName,
    projectName: ({ TemplateName }: AnyItem) => TemplateName,
    remaining: ({ RemainingAmount }: AnyItem) => RemainingAmount,
    whole: ({ Amount }: AnyItem) => Amount,
    unit: ({ DefaultAmount }: AnyItem) => DefaultAmount,
    isNew: ({ IsNew }: AnyItem) => String(IsNew || 0),
  },
};

const amounts = { whole: 'whole', free: 'remaining', units: 'unit', monthly: 'whole' } as const;

/** What a donation page is about. */
export interface Cause {
  kind: number;
  record: AnyItem;
  title: string;
  image?: string;
  /** The price of a unit, of a month or of the whole project; what is still needed where the donor sets the amount. */
  amount: number;
  /** What every basket line for it says. */
  line: LineChanges & Pick<ReportedLine, 'countryName' | 'categoryName'>;
  product: MarketingSource;
}

export function causeOf(params: AddToBasketParams, loaded: LoadedItem | null): Cause {
  const { item, itemDetails, listingItem, MotivatorID } = params;
  const kind = Number(params.DonationType);
  const read = item ? spellings.listed : spellings.loaded;
  const record = (item ?? itemDetails ?? loaded ?? {}) as AnyItem;
  const identity = {
    ItemId: itemIdOf(record) ?? 0,
    PaidThroughId: record.PaidThroughId ?? 0,
    CountryId: countryIdOf(record) as number | undefined,
    CampaignId: record.CampaignId || 0,
    ItemTitle: read.title(record),
    ProjectName: read.projectName(record),
  };
  const countryName = record.ContryNameEn ?? record.CountryNameEn ?? record.CountryName;
  const categoryName = record.CategoryNameEn ?? record.CategoryName;
  return {
    kind,
    record,
    title: (item && pick(item, 'Title')) || read.title(record) || '',
    image: item ? item.image : record.Image,
    amount: Number(read[amounts[kindRow(kind)?.choice ?? 'free']](record)) || 0,
    line: {
      ...identity,
      AccountTypeId: record.AccountTypeId,
      IsNew: read.isNew(record),
      ItemDiscription: record.TitleAr,
      AmountRemaining: read.remaining(record),
      MotivatorID: MotivatorID === undefined ? undefined : Number(MotivatorID),
      countryName,
      categoryName,
    },
    product: {
      ...identity,
      CountryName: countryName,
      CategoryName: categoryName ?? listingItem?.CategoryNameEn,
      SponsoredName: record.SponsoredName ?? listingItem?.SponsoredName,
      TitleEn: record.TitleEn ?? (item ? item.ItemTitleEn : record.ItemTitle) ?? listingItem?.TitleEn ?? 'productName',
      Image: record.Image ?? 'imageUrl',
      InsiderTexonomy: record.InsiderTexonomy ?? listingItem?.InsiderTexonomy,
      CampaignName: record.CampaignName ?? '',
    },
  };
}

/** Of a project of the donor's own. */
export interface ProjectNames {
  projectName: string;
  inNameOf: string;
}

export interface Choices extends ProjectNames {
  /** Set freely. */
  amount: number;
  count: number;
  /** How a sponsorship is paid; nothing until the donor has chosen. */
  period?: 'monthly' | 'yearly';
  /** Of a sponsorship; the donor may give more than its price. */
  monthlyAmount: number;
  stars: number;
  hasAgreed: boolean;
}

export const firstChoices = ({ amount }: Pick<Cause, 'amount'>): Choices => ({
  amount: 0,
  count: 1,
  monthlyAmount: amount,
  stars: 1,
  projectName: '',
  inNameOf: '',
  hasAgreed: false,
});

/** What a sponsorship costs when a year is paid at once. */
export const yearlyAmount = (monthly: number): number => roundMoney(12 * monthly);

type Change = (choices: Choices, cause: Cause) => Partial<Line>;

/** What the donor's choice writes into the basket line. */
const changes: Record<KindRow['choice'], Change> = {
  whole: ({ projectName, inNameOf }, { amount }) => ({
    Amount: amount,
    AmountRemaining: 0,
    ProjectName: projectName,
    InNameOf: inNameOf,
    IsNew: '1',
  }),
  free: ({ amount }, { kind }) => ({ Amount: amount, seasonal: kind === donationTypes.general }),
  units: ({ count }, { amount }) => ({ Amount: amount, Count: count }),
  monthly: ({ period, monthlyAmount }) => ({ Amount: monthlyAmount, Months: period === 'yearly' ? 12 : 1, IsNew: 1 }),
};

export function donationLine(cause: Cause, choices: Choices): ReportedLine {
  const choice = kindRow(cause.kind)?.choice;
  return basketLine({ seasonal: false, ...cause.line, ...(choice && changes[choice](choices, cause)) });
}

/** Nothing is worth anything before the donor has chosen how to pay a sponsorship. */
const isOpen = ({ kind }: Cause, { period }: Choices): boolean =>
  kindRow(kind)?.choice !== 'monthly' || period !== undefined;

/** What the donor is about to give, worked out from the very lines that will be posted. */
export function totalOf(cause: Cause, choices: Choices, addOns: readonly AddOnChoice[] = []): number {
  const lines = [donationLine(cause, choices), ...addOnLines(addOns)];
  return isOpen(cause, choices) ? roundMoney(lines.reduce((sum, line) => sum + lineTotal(line), 0)) : 0;
}

/** How many equal parts the total has; nothing where it is one sum, or a mixed one. */
export function partsOf({ kind }: Cause, { count, period }: Choices, addOns: readonly AddOnChoice[] = []): number {
  const choice = kindRow(kind)?.choice;
  if (choice === 'monthly') return period === 'yearly' ? 12 : 0;
  return choice === 'units' && count > 1 && addOnLines(addOns).length === 0 ? count : 0;
}

export type Block =
  'ring' | 'amount' | 'product' | 'projectForm' | 'amountPicker' | 'counter' | 'addOns' | 'gift' | 'period';

const blocksByChoice: Record<KindRow['choice'], readonly Block[]> = {
  whole: ['projectForm', 'addOns'],
  free: ['amount', 'amountPicker', 'addOns', 'gift'],
  units: ['amount', 'counter', 'addOns', 'gift'],
  monthly: ['ring', 'period'],
};

/** The blocks of the page, top to bottom. */
export function blocksOf(kind: number, { productCardType, hideGift }: AddToBasketParams = {}): Block[] {
  const choice = kindRow(kind)?.choice;
  const blocks = choice ? blocksByChoice[choice] : [];
  return blocks
    .filter(block => !(block === 'gift' && hideGift) && !(block === 'amount' && kind === donationTypes.general))
    .map(block => (block === 'amount' && Number(productCardType) === 1 ? 'product' : block));
}

export interface Problem {
  title: string;
  message: string;
}

/** The message tells what is missing; the empty field is only marked. */
const given = (name: string) => (name ? undefined : true);
export const projectRules = { projectName: given, inNameOf: given };

/** What keeps the donation back. */
export function problemOf(kind: number, choices: Choices): Problem | undefined {
  const { addToBasket } = appStrings;
  const choice = kindRow(kind)?.choice;
  if (choice !== 'whole' && choice !== 'monthly') return undefined;
  if (choice === 'whole' && !(choices.projectName && choices.inNameOf))
    return { title: addToBasket.announcementError, message: addToBasket.fillTheProjectDetails };
  if (choices.hasAgreed) return undefined;
  return { title: addToBasket.termsAndConditions, message: addToBasket.pleaseAgreeToTermsAndConditions };
}

/** One page for each cause, whatever copies of its record are handed over. */
export const identityOf = ({ kind, line }: Cause): string => [kind, line.PaidThroughId, line.ItemId].join();

export const addOnPackageOf = ({ kind, record }: Cause): Id | undefined =>
  blocksOf(kind).includes('addOns') ? record.AddOnId || undefined : undefined;
