/*
 * Turns a basket line into the texts shown for it: how often it is paid, its names in the reading
 * direction's language, and what each part of its amount comes to.
 */
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import type { BasketLine } from '../../services/records/basket';
import { amountWithCama } from '../../theme/format';

const YEAR = 12;

/**
 * The names are functions, so appStrings is read when one is asked for, not when the module loads.
 */
const periods: Partial<Record<number, () => string>> = {
  3: () => appStrings.CartStrings.Daily,
  4: () => appStrings.CartStrings.Weekly,
  5: () => appStrings.CartStrings.Monthly,
  6: () => appStrings.CartStrings.EvreyFirday,
  8: () => appStrings.addToBasket.mondayThu,
};

/** How often a line is paid; nothing for a period without a name. */
export const returnRecurentType = (period: number | undefined, isYearly: boolean | undefined): string | undefined =>
  isYearly ? appStrings.CartStrings.Yearly : periods[Number(period)]?.();

export const lineTexts = (line: BasketLine) => ({
  title: isRTL ? line.ItemTitle : line.ItemTitleEn,
  description: isRTL ? line.ItemDiscription : line.ItemDiscriptionEn,
  country: isRTL ? line.CountryNameAr : line.CountryNameEn,
  period: isRTL ? line.DonationPeriodTypeAr : line.DonationPeriodTypeEn,
});

/** What a line is made of: twelve months, or several pieces. */
export function partTexts({ Amount, Count = 1, IsMonths12 }: BasketLine): string[] {
  // Zeros are dropped, so nothing divides by zero. Each count divides the whole Amount: 1200 with
  // IsMonths12 and Count 3 gives 12 parts of 100, then 3 of 400.
  const counts = [IsMonths12 ? YEAR : 0, Number(Count) > 1 ? Number(Count) : 0].filter(Boolean);
  return counts.map(count => {
    const part = `${amountWithCama(Amount / count)} ${appStrings.addToBasket.QAR}`;
    return isRTL ? `${part} - ${count}X` : `${count}X - ${part}`;
  });
}
