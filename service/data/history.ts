import { DAY } from '../dates.ts';
import { type Line, plainLine, sum } from '../state/baskets.ts';
import type { OwnProject, Sponsorship } from '../state/commitments.ts';
import type { Receipt } from '../state/payments.ts';
import { type Item, PAID_THROUGH, pictureAddress } from './items.ts';
import { createRandom } from './random.ts';

const MONTH = 30 * DAY;
const FORTNIGHT = 14 * DAY;

interface Past {
  items: Item[];
  sponsorships: Sponsorship[];
  projects: OwnProject[];
}

type Payment = Pick<Receipt, 'at' | 'paymentTypeId'> & { donations: [item: Item, amount: number][] };

/** The numbers of earlier payments count down from here. */
export const NEWEST_CHECKOUT = 9_000_000;

/** What a donor gave before the service began, the newest first. */
export function earlierReceipts({ items, sponsorships, projects }: Past, donorId: number, now: number): Receipt[] {
  const random = createRandom(donorId);
  const chosen = items.filter(item => !item.isPrivate && item.paidThroughId !== PAID_THROUGH.sponsorship);
  const occasional = Array.from({ length: 36 }, (_, index): Payment => {
    const item = random.pick(chosen);
    const amount = item.price || random.pick([25, 50, 100, 100, 250, 500]);
    return {
      at: now - (index + 0.4) * FORTNIGHT,
      paymentTypeId: random.pick([8, 8, 9, 10]),
      donations: [[item, amount]],
    };
  });
  const monthly = Array.from({ length: 30 }, (_, index): Payment => {
    const at = now - (index + 0.2) * MONTH;
    const running = sponsorships.filter(({ since, late }) => since < at && index >= late.length);
    return { at, paymentTypeId: 8, donations: running.map(({ item, monthly }) => [item, monthly]) };
  });
  const own = projects
    .filter(({ item }) => item.isPrivate)
    .map(({ since, item, paid }): Payment => ({ at: since, paymentTypeId: 9, donations: [[item, paid]] }));

  let lastLine = 0;
  const lineOf = ([item, amount]: [Item, number]): Line => ({
    ...plainLine,
    basketId: ++lastLine,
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
  });
  return [...occasional, ...monthly, ...own]
    .filter(({ donations }) => donations.length > 0)
    .sort((one, other) => other.at - one.at)
    .map(({ at, paymentTypeId, donations }, index) => {
      const lines = donations.map(lineOf);
      return {
        checkoutId: NEWEST_CHECKOUT - index,
        receiptNo: 1_440_000 - index,
        donorId,
        paymentTypeId,
        at,
        amount: sum(lines),
        lines,
      };
    });
}
