import { isRTL } from '../../platform/layoutDirection';
import type { DonationItem, PaidThroughId } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';

interface ItemIdentity {
  ItemId?: Id;
  PaidForId?: Id;
  CountryId?: Id;
  ContryId?: Id;
  PaidThroughId?: PaidThroughId;
  CampaignId?: number;
}

/** The id of an item: 0 and an empty text count as absent. */
export const itemIdOf = (item: { ItemId?: Id; PaidForId?: Id }): Id | undefined => item.ItemId || item.PaidForId;

/** Lists spell the country's field in two ways. */
export const countryIdOf = (item: { CountryId?: Id; ContryId?: Id }): Id | undefined => item.CountryId || item.ContryId;

/** By what every page knows an item. */
export const identityOf = (item: ItemIdentity) => ({
  ItemId: itemIdOf(item) ?? 0,
  PaidThroughId: item.PaidThroughId ?? 0,
  CountryId: countryIdOf(item) as number | undefined,
  CampaignId: item.CampaignId || 0,
});

/** The price of one unit: each list names it its own way. */
export const unitPriceOf = (item: Pick<DonationItem, 'DefaultPrice' | 'Price' | 'DefaultAmount'>): number | undefined =>
  item.DefaultPrice || item.Price || item.DefaultAmount;

/** Anything but money: meals, sheep, blankets. */
export const isCountedInUnits = ({ UnitID }: { UnitID?: number }): boolean => Boolean(UnitID) && UnitID !== 1;

export const unitNameOf = (item: Pick<DonationItem, 'UnitNameAR' | 'UnitNameEn'>): string =>
  (isRTL ? item.UnitNameAR : item.UnitNameEn) ?? '';
