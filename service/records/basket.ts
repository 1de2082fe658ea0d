/*
 * Flattens one basket line into a single record with its texts in Arabic and English side by side.
 * The line brings its own title, amount and picture; its item adds the headings and the sponsored
 * person's data. The item can be absent, so each use of it has a fallback.
 */
import { countryOf } from '../data/countries.ts';
import { PAID_THROUGH } from '../data/items.ts';
import type { Both } from '../language.ts';
import { isAvailable, type Line } from '../state/baskets.ts';
import { categoryName, kindName } from './items.ts';

/**
 * Arabic comes first in each pair and English second, and lineRecord relies on that order. Period
 * 0 must stay, as it is also the fallback.
 */
export const PERIODS: Record<number, Both> = {
  0: ['مرة واحدة', 'One time'],
  3: ['يوميًا', 'Daily'],
  4: ['أسبوعيًا', 'Weekly'],
  5: ['شهريًا', 'Monthly'],
  6: ['كل جمعة', 'Every Friday'],
  8: ['الاثنين والخميس', 'Mon & Thu'],
};

/** One line as the basket shows it. */
export function lineRecord(line: Line) {
  const { item, period } = line;
  const country = countryOf(line.countryId).name;
  // An id without an entry takes the name of period 0. Whether a line recurs is decided by period
  // > 0, not by this name.
  const periodName = PERIODS[period] ?? (PERIODS[0] as Both);
  // DonorId comes out of the owner's text: 'donor 12' gives 12, and an owner that starts otherwise
  // gives 0.
  return {
    BasketId: line.basketId,
    ItemId: line.itemId,
    PaidForId: line.itemId,
    PaidThroughId: line.paidThroughId,
    AccountTypeId: line.accountTypeId,
    CampaignId: line.campaignId,
    CategoryId: item?.sponsored?.categoryId ?? 0,
    Sex: item?.sponsored ? (item.sponsored.gender === 'M' ? 'Male' : 'Female') : '',
    ItemTitle: line.title[0],
    ItemTitleEn: line.title[1],
    ItemDiscription: line.description[0],
    ItemDiscriptionEn: line.description[1],
    Image: line.picture,
    CountryId: line.countryId,
    CountryNameAr: country[0],
    CountryNameEn: country[1],
    Amount: line.amount,
    Count: line.count,
    IsAvailable: isAvailable(line),
    IsRecurrent: period > 0,
    DonationPeriodTypeId: period,
    DonationPeriodTypeAr: periodName[0],
    DonationPeriodTypeEn: periodName[1],
    IsMonths12: line.yearly,
    IsGift: line.isGift,
    IsMirel: line.isMirel,
    ShowMirelIcon: line.isMirel,
    IsNew:
      line.isNew && (line.paidThroughId === PAID_THROUGH.project || line.paidThroughId === PAID_THROUGH.sponsorship)
        ? '1'
        : '0',
    IsCreditSavingRequired: period > 0,
    DonorId: line.owner.startsWith('donor') ? Number(line.owner.split(' ')[1]) : 0,
    InsiderTexonomy: item ? `${kindName(item)[1]},${categoryName(item)[1]}` : 'General donations',
    categoryName: item ? categoryName(item)[1] : 'General donations',
  };
}
