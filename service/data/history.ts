import { DAY } from '../dates.ts';
import { type Line, plainLine } from '../state/baskets.ts';
import type { Receipt } from '../state/payments.ts';
import { type Item, PAID_THROUGH, pictureAddress } from './items.ts';
import { createRandom } from './random.ts';

const FORTNIGHT = 14 * DAY;

/** What a donor gave before the service began: something every other week. */
export function earlierReceipts(items: Item[], donorId: number, now: number): Receipt[] {
  const random = createRandom(donorId);
  const chosen = items.filter(item => !item.isPrivate && item.paidThroughId !== PAID_THROUGH.sponsorship);
  return Array.from({ length: 36 }, (_, index): Receipt => {
    const item = random.pick(chosen);
    const amount = item.price || random.pick([25, 50, 100, 100, 250, 500]);
    const line: Line = {
      ...plainLine,
      basketId: index + 1,
      owner: `donor ${donorId}`,
      item,
      itemId: item.id,
      paidThroughId: item.paidThroughId,
      accountTypeId: item.accountTypeId,
      countryId: item.countryId,
      title: item.title,
      description: item.title,
      picture: pictureAddress(item),
      amount,
    };
    const at = now - (index + 0.4) * FORTNIGHT;
    return {
      checkoutId: 9_000_000 - index,
      receiptNo: 1_440_000 - index,
      donorId,
      paymentTypeId: random.pick([8, 8, 9, 10]),
      at,
      amount,
      lines: [line],
    };
  });
}
