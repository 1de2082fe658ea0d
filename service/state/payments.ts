import { randomUUID } from 'node:crypto';
import type { Both } from '../language.ts';
import { type Baskets, isAvailable, type Line, money, type Owner, readIds, sum } from './baskets.ts';

/** How it was paid; the numbers are the charity's payment types. */
export const METHODS: Record<number, Both> = {
  1: ['نقدًا', 'Cash'],
  8: ['بطاقة ائتمان', 'Credit card'],
  9: ['بطاقة الخصم', 'Debit card'],
  10: ['Apple Pay', 'Apple Pay'],
  11: ['Google Pay', 'Google Pay'],
};

export interface Receipt {
  checkoutId: number;
  receiptNo: number;
  donorId: number;
  paymentTypeId: number;
  at: number;
  amount: number;
  lines: Line[];
}

export interface PaymentOrder {
  ids: string;
  /** What the payer agreed to; nothing else is ever charged. */
  amount: number;
  paymentTypeId: number;
  /** 0 for a guest. */
  donorId: number;
  /** Why the card is not charged, when it is not. */
  refused?: 'card' | 'cancelled';
}

const REASONS = {
  basket: [
    'تغيّرت محتويات صندوق التبرع. راجعه ثم حاول مرة أخرى.',
    'Your basket has changed. Please look it over and try again.',
  ],
  amount: [
    'لا يطابق المبلغ ما في صندوق التبرع. لم يُخصم شيء.',
    'The amount is not that of your basket. Nothing was charged.',
  ],
  gone: [
    'اكتمل أحد المشاريع في صندوق التبرع. لم يُخصم شيء.',
    'One of the causes in your basket is complete. Nothing was charged.',
  ],
  card: [
    'رفض البنك البطاقة. لم يُخصم شيء، ويمكنك المحاولة ببطاقة أخرى.',
    'The bank declined the card. Nothing was charged; you can try another card.',
  ],
  cancelled: ['ألغيت الدفع. لم يُخصم شيء.', 'You have cancelled the payment. Nothing was charged.'],
} satisfies Record<string, Both>;

interface Declined {
  checkoutId: number;
  reason: Both;
}

export type Outcome = { receipt: Receipt } | { declined: Declined };

const isGuest = (owner: Owner) => owner.startsWith('guest');

export function createPayments(
  baskets: Baskets,
  { now, askBank }: { now: () => number; askBank: () => Promise<unknown> | undefined },
  earlier: Receipt[],
  onPaid: (receipt: Receipt) => void,
) {
  const receipts: Receipt[] = [];
  const declined: Declined[] = [];
  /** Of the payment pages that stand open. */
  const checkouts = new Map<string, PaymentOrder>();
  const outcomes = new Map<string, Promise<Outcome>>();
  let lastCheckout = 9_100_000;
  let lastReceipt = 1_448_000;

  /** The lines that the payer may pay for: a donor's own, or a guest's. */
  function payable({ ids, donorId }: Pick<PaymentOrder, 'ids' | 'donorId'>): Line[] {
    const wanted = readIds(ids);
    return baskets
      .all()
      .filter(
        ({ basketId, owner }) => wanted.includes(basketId) && (donorId ? owner === `donor ${donorId}` : isGuest(owner)),
      );
  }

  function problem(order: PaymentOrder, lines: Line[]): Both | undefined {
    const oneBasket = new Set(lines.map(({ owner }) => owner)).size === 1;
    if (!oneBasket || lines.length !== new Set(readIds(order.ids)).size) return REASONS.basket;
    if (!lines.every(isAvailable)) return REASONS.gone;
    if (sum(lines) !== money(order.amount) || order.amount <= 0) return REASONS.amount;
    return order.refused && REASONS[order.refused];
  }

  async function pay(order: PaymentOrder): Promise<Outcome> {
    const lines = payable(order);
    const reason = problem(order, lines);
    const bank = reason ? undefined : askBank();
    if (bank) await bank;
    const checkoutId = ++lastCheckout;
    if (reason) {
      const refusal = { checkoutId, reason };
      declined.push(refusal);
      return { declined: refusal };
    }
    const { donorId, paymentTypeId } = order;
    const receipt = {
      checkoutId,
      receiptNo: ++lastReceipt,
      donorId,
      paymentTypeId,
      at: now(),
      amount: sum(lines),
      lines,
    };
    receipts.push(receipt);
    const [{ owner }] = lines as [Line];
    baskets.remove(
      owner,
      lines.map(({ basketId }) => basketId),
    );
    onPaid(receipt);
    return { receipt };
  }

  /**
   * Pays what a signature, a wallet's token or a page stands for once, however often it comes: a second press, or a
   * request that the client has sent again by itself, hears what became of the first.
   */
  function payOnce(proof: string, order: () => PaymentOrder): Promise<Outcome> {
    const outcome = outcomes.get(proof) ?? pay(order());
    outcomes.set(proof, outcome);
    return outcome;
  }

  return {
    payable,
    payOnce,
    problem: (order: PaymentOrder) => problem(order, payable(order)),

    openCheckout(order: PaymentOrder): string {
      const key = randomUUID();
      checkouts.set(key, order);
      return key;
    },

    finishCheckout(key: string, refused: PaymentOrder['refused']): Promise<Outcome> | undefined {
      const order = checkouts.get(key);
      return order && payOnce(key, () => ({ ...order, refused }));
    },

    receipt: (checkoutId: number) => [...earlier, ...receipts].find(receipt => receipt.checkoutId === checkoutId),
    declined: (checkoutId: number) => declined.find(entry => entry.checkoutId === checkoutId),
    of: (donorId: number) => [...earlier, ...receipts].filter(receipt => receipt.donorId === donorId),
    report: () => ({ receipts, declined }),
  };
}
