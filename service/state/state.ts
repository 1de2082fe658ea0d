import type { Ciphers } from '../../src/services/ciphers.ts';
import { earlierReceipts } from '../data/history.ts';
import { createItems } from '../data/items.ts';
import type { ServiceSettings } from '../settings.ts';
import { type Account, createAccounts, createCodes, FIRST_DONOR } from './accounts.ts';
import { createBaskets } from './baskets.ts';
import { createCommitments } from './commitments.ts';
import { createGifts } from './gifts.ts';
import { createMirel } from './mirel.ts';
import { createPayments, type Receipt } from './payments.ts';

interface World {
  settings: ServiceSettings;
  ciphers: Ciphers;
  now: () => number;
  /** Ends when the bank has answered; nothing when it does so at once. */
  askBank: () => Promise<unknown> | undefined;
}

/** All that the charity remembers, until the service stops. */
export function createState(world: World) {
  const items = createItems();
  /** Pending collections of goods, by donor. */
  const collections = new Map<number, number>();
  /** Homes to which a cash collector was called. */
  const visits: { donorId: number; longitude: number; latitude: number }[] = [];
  const messages: { to: string; userName: string; password?: string }[] = [];
  let lastId = 31_000;
  const accounts = createAccounts(world.settings.aesKey);
  // Guests of an earlier run keep the ids that their phones remember.
  const baskets = createBaskets(Math.floor(world.now() / 1000));
  const commitments = createCommitments(items, FIRST_DONOR, world.now);
  const gifts = createGifts(accounts.byId(FIRST_DONOR) as Account, world.now);
  const mirel = createMirel(items, FIRST_DONOR);
  const past = {
    items,
    sponsorships: commitments.sponsorships(FIRST_DONOR),
    projects: commitments.projects(FIRST_DONOR),
  };
  const payments = createPayments(baskets, world, earlierReceipts(past, FIRST_DONOR, world.now()), receipt => {
    for (const { item, amount } of receipt.lines) {
      if (item && !item.isPrivate && !item.sponsored) {
        item.paid += amount;
        item.donors += 1;
      }
    }
    commitments.follow(receipt);
    gifts.follow(receipt);
    mirel.follow(receipt);
  });

  return {
    ...world,
    items,
    accounts,
    codes: createCodes(),
    baskets,
    payments,
    commitments,
    gifts,
    mirel,
    /** Messages that have been read, by donor and message. */
    opened: new Set<string>(),
    collections,
    visits,
    /** Sign-in details that were sent by e-mail or SMS. */
    messages,
    nextId: () => ++lastId,
    item: (id: number, paidThroughId?: number) =>
      items.find(item => item.id === id && (!paidThroughId || item.paidThroughId === paidThroughId)),
    report: () => ({
      baskets: baskets.all().map(({ item: _, ...line }) => line),
      payments: payments.report().receipts.map(briefly),
      declined: payments.report().declined,
      collections: [...collections],
      visits,
      messages,
      gifts: gifts.report(),
      campaigns: mirel.report(),
    }),
  };
}

const briefly = ({ lines, ...receipt }: Receipt) => ({
  ...receipt,
  lines: lines.map(({ basketId, itemId, amount, count, owner, settles }) => ({
    basketId,
    itemId,
    amount,
    count,
    owner,
    settles,
  })),
});

export type State = ReturnType<typeof createState>;
