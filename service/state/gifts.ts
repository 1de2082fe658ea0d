import { earlierGifts, GENERAL, type GiftAccount, giftAccounts, type Person } from '../data/gifts.ts';
import { daysAgo } from '../dates.ts';
import type { Both } from '../language.ts';
import type { Account } from './accounts.ts';
import type { Receipt } from './payments.ts';

export interface Gift {
  id: number;
  /** Of the donor who sends it; 0 for a guest. */
  donorId: number;
  from: Person;
  to: Person;
  message: Both;
  hideAmount: boolean;
  basketIds: number[];
  amount: number;
  title: Both;
  account: Both;
  picture: string;
  /** The gift goes out with the payment. */
  isPaid: boolean;
  at: number;
}

const accountOf = (id: number) => giftAccounts.find(account => account.id === id) ?? (giftAccounts[0] as GiftAccount);

/** Gifts that the first donor has sent and received before. */
const earlier = (first: Account, now: number): Gift[] =>
  earlierGifts.map(({ person, isSent, accountId, amount, hideAmount = false, message, daysAgo: days }, index) => {
    const donor = { name: [first.fullName, first.fullName] as const, code: first.callingCode, number: first.mobile };
    const { name, scene } = accountOf(accountId);
    return {
      id: 7000 + earlierGifts.length - index,
      donorId: isSent ? first.donorId : 0,
      from: isSent ? donor : person,
      to: isSent ? person : donor,
      message,
      hideAmount,
      basketIds: [],
      amount,
      title: name,
      account: GENERAL,
      picture: `@/pictures/${scene}-${accountId}.png`,
      isPaid: true,
      at: daysAgo(now, days),
    };
  });

export function createGifts(first: Account, now: () => number) {
  let gifts = earlier(first, now());
  let lastId = 7100;

  return {
    /** A line goes to one person: what is said of it last counts. */
    add(gift: Omit<Gift, 'id' | 'at' | 'isPaid'>) {
      const isOther = ({ basketIds }: Gift) => !basketIds.some(id => gift.basketIds.includes(id));
      gifts = [{ ...gift, id: ++lastId, at: now(), isPaid: false }, ...gifts.filter(isOther)];
    },

    /** Who gives what to whom, since the service began. */
    report: () =>
      gifts
        .filter(({ basketIds }) => basketIds.length > 0)
        .map(({ donorId, from, to, message, hideAmount, amount, basketIds, isPaid }) => ({
          donorId,
          from: `${from.name[0]} +${from.code} ${from.number}`,
          to: `${to.name[0]} +${to.code} ${to.number}`,
          message: message[0],
          hideAmount,
          amount,
          basketIds,
          isPaid,
        })),

    /** Gifts go out with the payment. */
    follow({ lines }: Receipt) {
      for (const gift of gifts) gift.isPaid ||= lines.some(({ basketId }) => gift.basketIds.includes(basketId));
    },

    /** Sent and received, newest first. */
    of: ({ donorId, callingCode, mobile }: Account) =>
      gifts.filter(
        ({ isPaid, donorId: sender, to }) =>
          isPaid && (sender === donorId || (to.number === mobile && to.code === callingCode)),
      ),
  };
}
