/*
 * Turns a zakat tile into the two shapes that other code takes: a donation table, whose chosen
 * amount is both the price and what goes into the basket, and a product for marketing with its
 * amounts as text.
 */
import { getInsiderProductId } from '../../domain/common/productIdentity';
import type { DonationTable } from '../../domain/giving/donation';
import type { SadakaItem } from '../../domain/giving/insertReports';
import { AddSadakaToBasketAction } from '../../domain/giving/inserts';
import { pick } from '../../localization/pick';
import type { MarketingProduct } from '../../platform/marketing';

/** A category of zakat; few of them have amounts of their own. */
export type ZakatTile = SadakaItem & { TotalCost?: number; AmountPaid?: number; AmountRemaining?: number };

/** Zakat of any amount, once. */
export const zakatDonation = (tile: ZakatTile): DonationTable<{ amount: number }> => ({
  identity: String(tile.CategoryId),
  choices: { amount: 0 },
  price: ({ amount }) => amount,
  // The country of the tile comes first, so a countryId within press would replace it.
  give: ({ amount }, press) => AddSadakaToBasketAction(tile, amount, { countryId: tile.CountryID, ...press }),
});

/**
 * An undefined amount is reported as "0".
 */
const text = (amount = 0) => String(amount);

export function zakatProduct(tile: ZakatTile): MarketingProduct {
  const { Amount, TotalCost, AmountPaid, AmountRemaining } = tile;
  // Stands in where the tile has no AmountRemaining: a TotalCost of 500 with 200 paid gives 300.
  // With either of them undefined it stays undefined and ends as "0".
  const missing = TotalCost !== undefined && AmountPaid !== undefined ? TotalCost - AmountPaid : undefined;
  return {
    id: getInsiderProductId(tile),
    name: pick(tile, 'CategoryName'),
    taxonomy: ['Zakah'],
    image: tile.Image ?? tile.ImagePath ?? 'imageUrl',
    price: Amount ?? TotalCost ?? 0,
    attributes: {
      total_amount: text(TotalCost),
      paid_amount: text(AmountPaid),
      remaining_amount: text(AmountRemaining ?? missing),
    },
  };
}
