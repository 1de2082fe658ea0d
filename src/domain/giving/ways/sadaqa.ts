import { appStrings } from '../../../localization/strings';
import { roundMoney } from '../../../theme/format';
import type { DonationTable } from '../donation';
import type { SadakaItem } from '../insertReports';
import { AddSadakaToBasketAction } from '../inserts';

/** A sadaqa of the home page. */
export interface SadaqaCategory extends SadakaItem {
  TotalCost?: number;
  AmountPaid?: number;
  AmountRemaining?: number;
}

/** Given once: any amount, or so many units where the category has a price. */
export function sadaqaOnce(category: SadaqaCategory): DonationTable<{ amount: number; count: number }> {
  const unit = category.Amount ?? 0;
  const price = (choices: { amount: number; count: number }) =>
    unit ? roundMoney(unit * choices.count) : choices.amount;
  return {
    choices: { amount: 0, count: 0 },
    price,
    parts: ({ count }) => (unit ? count : 0),
    give: (choices, press) =>
      AddSadakaToBasketAction(category, price(choices), { countryId: category.CountryID, ...press }),
  };
}

const anyAmount = (category: SadaqaCategory, countryId?: number): DonationTable<{ amount: number }> => ({
  choices: { amount: 0 },
  price: ({ amount }) => amount,
  give: ({ amount }, press) => AddSadakaToBasketAction(category, amount, { countryId, ...press }),
});

/** Given again and again, in the rhythm of the category. It goes wherever the charity needs it. */
export const periodicSadaqa = (category: SadaqaCategory) => anyAmount(category);

/** As much as the donor owes. */
export const zakat = (category: SadaqaCategory) => anyAmount(category, category.CountryID);

const periods = { 3: 'daily', 4: 'weekly', 5: 'monthly', 6: 'friday', 8: 'mondayThu' } as const;

/** How often a periodic sadaqa is given. */
export const periodOf = ({ PopupType }: SadaqaCategory): string =>
  appStrings.addToBasket[periods[PopupType as keyof typeof periods] ?? 'daily'];
