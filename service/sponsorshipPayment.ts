/*
 * Turns a request to pay for existing sponsorships into one basket line. `sponsorshipPayment`
 * picks the donor's sponsorships by id, `settled` works out kind and amount for each, and the sum
 * becomes the line's amount. The line keeps these parts in `settles`, which `isPaidTwice` compares
 * with what the basket already holds.
 */
import { type Fields, Refusal, textOf } from './ask.ts';
import { PAID_THROUGH, pictureAddress } from './data/items.ts';
import { needs } from './data/sponsorships.ts';
import type { Both } from './language.ts';
import { type Line, type NewLine, plainLine, readIds, type Settled, sum } from './state/baskets.ts';
import type { Sponsorship } from './state/commitments.ts';

const titles: Record<Settled['kind'], Both> = {
  late: ['متأخرات الكفالة', 'Overdue sponsorship'],
  ahead: ['دفع مسبق للكفالة', 'Sponsorship in advance'],
  gift: ['هبة للمكفول', 'A gift to the sponsored'],
  needs: ['احتياجات المكفول', 'Needs of the sponsored'],
};

/**
 * Other condition types, or none, count as late months.
 */
const kinds: Partial<Record<number, Settled['kind']>> = { 2: 'ahead', 3: 'gift' };

/** What a line does for one of its sponsorships; the charity knows what its months and needs cost. */
function settled({ id, monthly, late, needIds }: Sponsorship, body: Fields): Settled {
  const months = Number(body.Months) || 0;
  const wanted = readIds(String(body.NeedId ?? ''));
  const lateMonth = textOf(body.LateMonth) || undefined;
  // Chosen needs win over the condition type.
  const kind = wanted.length ? 'needs' : (kinds[Number(body.SponsorshipConditionType)] ?? 'late');
  if (kind === 'gift') return { sponsorshipId: id, kind, amount: Number(body.Amount) };
  if (kind === 'ahead') return { sponsorshipId: id, kind, amount: monthly * months, months };
  if (kind === 'needs') {
    // A need counts only if it was asked for and is open for this sponsorship; other ids drop out
    // silently.
    const chosen = needs.filter(need => wanted.includes(need.id) && needIds.includes(need.id));
    const amount = sum(chosen.map(({ cost }) => ({ amount: cost })));
    return { sponsorshipId: id, kind, amount, needIds: chosen.map(need => need.id) };
  }
  // A named month picks just that one, and negative `Months` picks the last. With three late
  // months at 200 each, `Months` of -1 costs 200 and no `Months` costs 600.
  const due = lateMonth ? late.filter(month => month === lateMonth) : months < 0 ? late.slice(-1) : late;
  return { sponsorshipId: id, kind, amount: monthly * due.length, lateMonths: due };
}

export const settlesSponsorship = (body: Fields) =>
  Boolean(body.SponsorshipConditionType || body.NeedId || body.LateMonth);

/** Months, gifts and needs of sponsorships that the donor already has. */
export function sponsorshipPayment(own: Sponsorship[], body: Fields): NewLine {
  const sponsorships = own.filter(({ id }) => readIds(String(body.ItemId)).includes(id));
  const [first] = sponsorships;
  // Finding fewer sponsorships than were asked for refuses the whole payment, not only the missing
  // ones.
  if (!first || sponsorships.length < readIds(String(body.ItemId)).length)
    throw new Refusal(200, 'This sponsorship is not yours');
  // Each sponsorship gets the full request, so a gift of 50 to two of them costs 100. The kind
  // depends on the request alone, so the first one's kind holds for all.
  const settles = sponsorships.map(one => settled(one, body));
  const { kind } = settles[0] as Settled;
  const amount = sum(settles);
  // Written this way round so that an amount that is not a number is refused too.
  if (!(amount > 0)) throw new Refusal(200, 'There is nothing to pay');
  const names = (side: 0 | 1) => sponsorships.map(({ item }) => item.title[side]).join(side ? ', ' : '، ');
  return {
    ...plainLine,
    item: first.item,
    itemId: sponsorships.map(({ id }) => id).join(','),
    paidThroughId: PAID_THROUGH.sponsorship,
    accountTypeId: first.item.accountTypeId,
    countryId: first.item.countryId,
    title: titles[kind],
    description: [names(0), names(1)],
    picture: pictureAddress(first.item),
    amount,
    isGift: kind === 'gift' || kind === 'needs',
    settles,
  };
}

/**
 * A missing list overlaps with nothing, which is why gifts, having neither months nor needs, can
 * be repeated.
 */
const overlap = (one: readonly unknown[] = [], other: readonly unknown[] = []) =>
  one.some(each => other.includes(each));

/** Nobody pays the same month or need twice; a gift can be given again. */
export const isPaidTwice = (basket: Line[], { settles = [] }: NewLine): boolean =>
  basket
    .flatMap(line => line.settles ?? [])
    .some(held =>
      settles.some(
        wanted =>
          wanted.sponsorshipId === held.sponsorshipId &&
          ((wanted.kind === 'ahead' && held.kind === 'ahead') ||
            overlap(wanted.lateMonths, held.lateMonths) ||
            overlap(wanted.needIds, held.needIds)),
      ),
    );
