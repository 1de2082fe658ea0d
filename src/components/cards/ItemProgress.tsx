import { isCountedInUnits } from '../../donations/item';
import type { DonationItem } from '../../services/records/catalogue';
import { ProgressBarAmount } from '../progress/ProgressBarAmount';
import { ProgressItemAmount } from '../progress/ProgressItemAmount';

/** How far an item has come: in units where it has some, else in money. */
export function ItemProgress({ item, height }: { item: DonationItem; height: number }) {
  const { AmountPaid = 0, AmountRemaining = 0 } = item;
  const progress = { paidAmount: AmountPaid, totalAmount: AmountPaid + AmountRemaining, height };
  return isCountedInUnits(item) ? (
    <ProgressItemAmount {...item} {...progress} />
  ) : (
    <ProgressBarAmount DonorsCount={item.DonorsCount} {...progress} />
  );
}
