import { type Item, PAID_THROUGH, remaining } from '../data/items.ts';
import type { Both } from '../language.ts';

/** A basket belongs to a donor or to a guest. */
export type Owner = `donor ${number}` | `guest ${number}`;

/** What a payment does for a sponsorship that the donor already has. */
export interface Settled {
  sponsorshipId: number;
  kind: 'late' | 'ahead' | 'gift' | 'needs';
  amount: number;
  /** Paid ahead. */
  months?: number;
  lateMonths?: string[];
  needIds?: number[];
}

export interface Line {
  basketId: number;
  owner: Owner;
  item?: Item;
  itemId: number | string;
  paidThroughId: number;
  accountTypeId: number;
  countryId: number;
  campaignId: number;
  title: Both;
  description: Both;
  picture: string;
  /** All of it, in QAR: every piece and every month. */
  amount: number;
  count: number;
  /** 0 once, 3 daily, 4 weekly, 5 monthly, 6 every Friday, 8 Monday and Thursday. */
  period: number;
  yearly: boolean;
  isNew: boolean;
  isGift: boolean;
  isMirel: boolean;
  projectName: string;
  inNameOf: string;
  /** One for each sponsorship, where the line starts none. */
  settles?: Settled[];
}

export type NewLine = Omit<Line, 'basketId' | 'owner'>;

export const ONCE = 0;

/** What a line is where nothing else is said: one piece, given once. */
export const plainLine = {
  campaignId: 0,
  count: 1,
  period: ONCE,
  yearly: false,
  isNew: false,
  isGift: false,
  isMirel: false,
  projectName: '',
  inNameOf: '',
};

/** Halves of a dirham never travel. */
export const money = (amount: number) => Math.round((amount + Number.EPSILON) * 100) / 100;

export const sum = (lines: Pick<Line, 'amount'>[]) => money(lines.reduce((total, { amount }) => total + amount, 0));

/** Ids as the app joins them: commas may stand in front, behind or twice. */
export const readIds = (text: string) => text.split(',').map(Number).filter(Boolean);

const FUNDED_TOGETHER: number[] = [PAID_THROUGH.project, PAID_THROUGH.case];

/** Nobody can give to what is complete. */
export const isAvailable = ({ item }: Line) =>
  !item || item.isPrivate || !FUNDED_TOGETHER.includes(item.paidThroughId) || remaining(item) > 0;

export function createBaskets(firstGuest: number) {
  let lines: Line[] = [];
  let lastId = 500_000;
  let lastGuest = firstGuest;

  const of = (owner: Owner) => lines.filter(line => line.owner === owner);

  return {
    of,
    all: () => lines,
    newGuest: () => ++lastGuest,

    add(owner: Owner, line: NewLine): Line {
      const added = { ...line, amount: money(line.amount), basketId: ++lastId, owner };
      lines.push(added);
      return added;
    },

    /** The ids that were in this basket and are gone now. */
    remove(owner: Owner, ids: number[]): number[] {
      const gone = of(owner).filter(({ basketId }) => ids.includes(basketId));
      lines = lines.filter(line => !gone.includes(line));
      return gone.map(({ basketId }) => basketId);
    },

    merge(from: Owner, into: Owner) {
      for (const line of of(from)) line.owner = into;
    },
  };
}

export type Baskets = ReturnType<typeof createBaskets>;
