import { isRTL } from '../../platform/layoutDirection';
import type { DonationItem } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';

/** The id of an item: 0 and an empty text count as absent. */
export const itemIdOf = (item: { ItemId?: Id; PaidForId?: Id }): Id | undefined => item.ItemId || item.PaidForId;

/** Lists spell the country's field in two ways. */
export const countryIdOf = (item: { CountryId?: Id; ContryId?: Id }): Id | undefined => item.CountryId || item.ContryId;

/** The price of one unit: each list names it its own way. */
export const unitPriceOf = (item: Pick<DonationItem, 'DefaultPrice' | 'Price' | 'DefaultAmount'>): number | undefined =>
  item.DefaultPrice || item.Price || item.DefaultAmount;

/** Anything but money: meals, sheep, blankets. */
export const isCountedInUnits = ({ UnitID }: { UnitID?: number }): boolean => Boolean(UnitID) && UnitID !== 1;

export const unitNameOf = (item: Pick<DonationItem, 'UnitNameAR' | 'UnitNameEn'>): string =>
  (isRTL ? item.UnitNameAR : item.UnitNameEn) ?? '';
