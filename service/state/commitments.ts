import { type Item, PAID_THROUGH } from '../data/items.ts';
import { needs } from '../data/sponsorships.ts';
import { DAY } from '../dates.ts';
import type { Settled } from './baskets.ts';
import type { Receipt } from './payments.ts';

export interface Sponsorship {
  id: number;
  donorId: number;
  item: Item;
  monthly: number;
  /** Months that are due, as the donor reads them. */
  late: string[];
  needIds: number[];
  since: number;
}

/** A payment that repeats. */
export interface Deduction {
  id: number;
  donorId: number;
  item: Item;
  sponsorshipId?: number;
  amount: number;
  /** As in a basket line. */
  period: number;
  paymentTypeId: number;
  isActive: boolean;
  since: number;
  payments: number;
}

/** A project that the donor has given whole or helped to fund. */
export interface OwnProject {
  donorId: number;
  item: Item;
  name: string;
  inNameOf: string;
  paid: number;
  /** 0 waiting to start, 1 in progress, 2 completed. */
  status: number;
  since: number;
}

/** The month that lies so many months back, such as "11/2026". */
function monthBefore(now: number, back: number): string {
  const date = new Date(now);
  date.setUTCDate(1);
  date.setUTCMonth(date.getUTCMonth() - back);
  return `${date.getUTCMonth() + 1}/${date.getUTCFullYear()}`;
}

export function createCommitments(items: Item[], firstDonor: number, now: () => number) {
  const sponsorships: Sponsorship[] = [];
  const deductions: Deduction[] = [];
  const projects: OwnProject[] = [];
  let lastId = 88_000;

  function join(donorId: number, item: Item, monthly: number, since: number): Sponsorship {
    const sponsorship = { id: ++lastId, donorId, item, monthly, late: [], needIds: [], since };
    item.taken = true;
    sponsorships.push(sponsorship);
    return sponsorship;
  }

  /** The months are deducted. */
  function sponsor(donorId: number, item: Item, monthly: number, paymentTypeId: number, since = now()): Sponsorship {
    const sponsorship = join(donorId, item, monthly, since);
    const id = ++lastId;
    const payments = Math.max(1, Math.floor((now() - since) / (30 * DAY)));
    deductions.push({
      id,
      donorId,
      item,
      sponsorshipId: sponsorship.id,
      amount: monthly,
      period: 5,
      paymentTypeId,
      isActive: true,
      since,
      payments,
    });
    return sponsorship;
  }

  const of = (paidThroughId: number, isPrivate = false) =>
    items.filter(item => item.paidThroughId === paidThroughId && item.isPrivate === isPrivate && !item.inNameOf);

  /** A sponsorship that the first donor pays month by month, and now and then too late. */
  function helpByHand(item: Item, index: number) {
    const sponsorship = join(firstDonor, item, item.price, now() - (20 + ((index * 137) % 1500)) * DAY);
    const months = index % 3 ? 0 : 1 + (index % 5);
    sponsorship.late = Array.from({ length: months }, (_, month) => monthBefore(now(), months - month));
    sponsorship.needIds = index % 4 === 1 ? needs.slice(index % 5, (index % 5) + 3).map(({ id }) => id) : [];
  }

  const honouring = () => items.filter(item => item.paidThroughId === PAID_THROUGH.project && item.inNameOf);

  /** By card and by SMS; a few were stopped. */
  const deduct = (item: Item, index: number) =>
    deductions.push({
      id: ++lastId,
      donorId: firstDonor,
      item,
      amount: 50 + index * 25,
      period: 5,
      paymentTypeId: index % 2 ? 6 : 8,
      isActive: index % 3 !== 2,
      since: now() - (90 + index * 60) * DAY,
      payments: 3 + index * 2,
    });

  /** The first donor has given for years. */
  function begin() {
    const helped = of(PAID_THROUGH.sponsorship).filter(({ taken }) => taken);
    const waiting = of(PAID_THROUGH.sponsorship).filter(({ taken }) => !taken);
    [3, 11, 24, 47, 57].forEach((place, index) => {
      const item = waiting[place] as Item;
      const sponsorship = sponsor(firstDonor, item, item.price, index % 2 ? 0 : 8, now() - (200 + index * 170) * DAY);
      const months = [0, 2, 3, 1, 0][index] ?? 0;
      sponsorship.late = Array.from({ length: months }, (_, month) => monthBefore(now(), months - month));
      sponsorship.needIds = index % 2 ? [] : needs.slice(0, 3 - index / 2).map(({ id }) => id);
    });
    for (const [index, item] of helped.entries()) helpByHand(item, index);
    const own = (item: Item, index: number, paid: number, inNameOf = '') => {
      const since = now() - (20 + index * 45) * DAY;
      projects.push({ donorId: firstDonor, item, name: '', inNameOf, paid, status: index % 3, since });
    };
    // Every fourth is still being paid for.
    for (const [index, item] of of(PAID_THROUGH.project, true).slice(5, 28).entries())
      own(item, index, index % 4 === 1 ? item.price * 0.4 : item.price, 'محمد الكواري');
    const shared = [...of(PAID_THROUGH.project).slice(5, 27), ...honouring().slice(0, 4)];
    for (const [index, item] of shared.entries()) own(item, index, 100 + index * 75);
    const deducted = [...of(PAID_THROUGH.project).slice(5, 9), ...of(PAID_THROUGH.fund).slice(0, 3)];
    for (const [index, item] of deducted.entries()) deduct(item, index);
  }
  begin();

  function settle({ sponsorshipId, lateMonths = [], needIds = [] }: Settled) {
    const sponsorship = sponsorships.find(({ id }) => id === sponsorshipId);
    if (!sponsorship) return;
    sponsorship.late = sponsorship.late.filter(month => !lateMonths.includes(month));
    sponsorship.needIds = sponsorship.needIds.filter(id => !needIds.includes(id));
  }

  return {
    sponsorships: (donorId: number) => sponsorships.filter(entry => entry.donorId === donorId),
    deductions: (donorId: number) => deductions.filter(entry => entry.donorId === donorId),
    projects: (donorId: number) => projects.filter(entry => entry.donorId === donorId),
    /** By its number: the donor's own, else somebody's. */
    project: (id: number, donorId?: number) => {
      const found = projects.filter(({ item }) => item.id === id);
      return found.find(entry => entry.donorId === donorId) ?? found[0];
    },

    end(deduction: Deduction) {
      deduction.isActive = false;
      const place = sponsorships.findIndex(({ id }) => id === deduction.sponsorshipId);
      if (place < 0) return;
      deduction.item.taken = false;
      sponsorships.splice(place, 1);
    },

    /** What follows from a payment: new commitments, and old ones settled. */
    follow({ donorId, paymentTypeId, lines, at }: Receipt) {
      for (const line of lines) {
        line.settles?.forEach(settle);
        const { item, amount, count, period } = line;
        if (!item || line.settles || !donorId) continue;
        if (item.paidThroughId === PAID_THROUGH.sponsorship && line.isNew)
          sponsor(donorId, item, line.yearly ? amount / 12 : amount / count, paymentTypeId);
        else if (item.paidThroughId === PAID_THROUGH.project) {
          const own = projects.find(project => project.donorId === donorId && project.item === item);
          if (own && !line.isNew) own.paid += amount;
          else
            projects.unshift({
              donorId,
              item,
              name: line.projectName,
              inNameOf: line.inNameOf,
              paid: amount,
              status: 0,
              since: at,
            });
        } else if (period)
          deductions.push({
            id: ++lastId,
            donorId,
            item,
            amount,
            period,
            paymentTypeId,
            isActive: true,
            since: at,
            payments: 1,
          });
      }
    },
  };
}
