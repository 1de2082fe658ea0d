import type { MarketingProduct } from '../../../platform/marketing';
import type {
  CampaignFastDonation,
  FastDonationPackage,
  FastDonationPackageItem,
} from '../../../services/records/catalogue';
import { act, type Run } from '../../../store/run';
import type { AppAction } from '../../../store/store';
import { roundMoney } from '../../../theme/format';
import { getInsiderProductId } from '../../common/productIdentity';
import type { AddOnChoice } from '../addOns';
import type { DonationTable } from '../donation';
import { basketLine, type Line } from '../giving';
import { giveLines, type Press } from '../press/insertLine';

/** What one item of a package gets. */
export interface Part {
  item: FastDonationPackageItem;
  /** Shares of a sum are texts with two decimals. */
  amount: number | string;
}

/** One unit of each item. */
export const unitsOf = ({ DonationItems = [] }: FastDonationPackage): Part[] =>
  DonationItems.map(item => ({ item, amount: item.UnitPrice ?? 0 }));

/** A sum, split over the items by their percentages. */
const sharesOf = (campaignPackage: FastDonationPackage | undefined, amount: number): Part[] =>
  (campaignPackage?.DonationItems ?? []).map(item => ({
    item,
    amount: ((amount * (item.Percentage ?? 0)) / 100).toFixed(2),
  }));

/** What the donor has selected. */
export const selectedParts = (selection: readonly FastDonationPackageItem[]): Part[] =>
  selection.map(item => ({ item, amount: item.Total ?? 0 }));

const WHOLE = 'package donation';
const CUSTOM = 'Custom package donation';

const lineOf = ({ item, amount }: Part, isWhole: boolean): Line =>
  basketLine({
    ItemId: item.PaidForId,
    PaidThroughId: item.PaidThroughId,
    CountryId: item.CountryId,
    Amount: amount,
    AccountTypeId: item.AccountTypeId,
    IsNew: true,
    CampaignId: item.CampaignId,
    ItemTitle: item.AccountName,
    ItemDiscription: item.ItemDiscription,
    Remarks: isWhole ? `${WHOLE} ` : '',
    InNameOf: '',
    MotivatorID: 0,
    ProjectName: isWhole ? WHOLE : CUSTOM,
  });

const placeOf = (item: FastDonationPackageItem) => ({
  category_name: item.CategoryName ?? item.CategoryNameEn ?? '',
  country_id: Number(item.CountryId ?? item.ContryId) || undefined,
  country_name: item.CountryName ?? item.CountryNameEn ?? item.ContryNameEn,
  campaign_id: item.CampaignId ?? 0,
  campaign_name: item.CampaignName ?? '',
});

/** As marketing automation knows an item, viewed or given. */
export const packageProduct = (item: FastDonationPackageItem, amount: number | string): MarketingProduct => ({
  id: getInsiderProductId(item),
  name: item.AccountName ?? 'Campaign product',
  taxonomy: [item.Level1 ?? '', item.Level1 ?? ''],
  image: item.Image ?? 'imageUrl',
  price: Number(amount),
  attributes: { total_amount: String(amount), ...placeOf(item) },
});

type Selection = readonly FastDonationPackageItem[];

interface GivenParts {
  parts: readonly Part[];
  /** A package as it is, nothing that the donor has put together. */
  isWhole?: boolean;
}

/** What the parts come to, to the last dirham: that is what is charged. */
export const priceOf = (parts: readonly Part[]): number =>
  roundMoney(parts.reduce((sum, { amount }) => sum + Number(amount), 0));

/** The package that the donor composes. */
export const CustomFastDonationCampaign = (payload: FastDonationPackageItem[]): AppAction => ({
  type: 'COMPAIGN_CUSTOM_FAST_DONATION',
  payload,
});

/** What waits in the basket is offered no more; what the donor has chosen since stays. */
function letGo({ dispatch, getState }: Run, parts: readonly Part[]): void {
  const chosen = getState().fastDonationCompaignDetails.customFastDonationItem;
  if (chosen.every(entry => parts.some(({ item }) => item === entry))) dispatch(CustomFastDonationCampaign([]));
}

/** Gives to several items at once, each by a basket line of its own. */
const give = act((run, { parts, isWhole = false }: GivenParts, { payNow, attempt }: Press) => {
  const given = parts.filter(({ amount }) => Number(amount) > 0);
  const partOf = new Map(given.map(part => [lineOf(part, isWhole), part]));
  const product = (line: Line) => {
    const part = partOf.get(line);
    return part && packageProduct(part.item, part.amount);
  };
  run.analytics.logEvent('add_to_cart', { items: [{ item_name: isWhole ? WHOLE : CUSTOM }] });
  function closes(visit: Run) {
    visit.navigation.pop(1);
    letGo(visit, parts);
  }
  return run.dispatch(giveLines([...partOf.keys()], { payNow, attempt, product, closes }));
});

/** Of a sum, or of what the donor has selected in its place. */
export const partsOfSum = (
  { FastDonationPackages }: CampaignFastDonation,
  selection: Selection,
  amount: number,
): Part[] => (selection.length > 0 ? selectedParts(selection) : sharesOf(FastDonationPackages?.[0], amount));

interface CampaignChoices {
  amount: number;
  /** Given as it is, by a button of its own. */
  whole?: FastDonationPackage;
}

/** A quick donation to a campaign. */
export const campaignDonation = (
  campaign: CampaignFastDonation,
  selection: Selection,
): DonationTable<CampaignChoices> => ({
  choices: { amount: 0 },
  price: ({ amount }) => priceOf(partsOfSum(campaign, selection, amount)),
  give: ({ amount, whole }, press) =>
    give(whole ? { parts: unitsOf(whole), isWhole: true } : { parts: partsOfSum(campaign, selection, amount) }, press),
});

/** A package as its own page shows it: as it is, or as the donor has changed it. */
export const packageDonation = (given: GivenParts): DonationTable<object> => ({
  choices: {},
  price: () => priceOf(given.parts),
  give: (_choices, press) => give(given, press),
});

const isSame = (one: FastDonationPackageItem, other: FastDonationPackageItem) => one.$id === other.$id;

/** Every item, at the price of one unit. */
export const selectAll = ({ DonationItems = [] }: FastDonationPackage): FastDonationPackageItem[] =>
  DonationItems.map(item => ({ ...item, Total: item.UnitPrice }));

/** An item as a row that can be chosen, with its amount. */
export function choiceIn(selection: Selection, item: FastDonationPackageItem): AddOnChoice {
  const entry = selection.find(each => isSame(each, item));
  const addOn = {
    DonationPackageItemId: item.PaidForId,
    Name: item.AccountName ?? '',
    CountryName: item.CountryName,
    TotalAmount: item.UnitPrice,
  };
  return { addOn, isChosen: Boolean(entry), amount: entry?.Total ?? item.UnitPrice ?? 0 };
}

/** The selection once a row has changed. An item that is chosen anew comes last. */
export function reselect(
  selection: Selection,
  item: FastDonationPackageItem,
  { isChosen, amount }: Pick<AddOnChoice, 'isChosen' | 'amount'>,
): FastDonationPackageItem[] {
  if (!isChosen) return selection.filter(entry => !isSame(entry, item));
  const changed = { ...item, Total: amount };
  return selection.some(entry => isSame(entry, item))
    ? selection.map(entry => (isSame(entry, item) ? changed : entry))
    : [...selection, changed];
}
