/*
 * Checks which method a donor begins with and which ones are offered, by changing one circumstance
 * at a time from a usual donor who has everything.
 */
import { expect, test } from 'vitest';
import { type Circumstances, favouriteMethod, methodIds, offeredMethods } from './methods';

const usual: Circumstances = { isInReview: false, hasWallet: true, savedCard: '4242' };
const { newCard, savedCard, debitCard, cash, wallet } = methodIds;

// Types 10, 11 and undefined have no entry, so they mean the wallet, or a new card without one.
// Review wins over any habit.
test.each<[number | undefined, Partial<Circumstances>, number]>([
  [1, {}, cash],
  [8, {}, savedCard],
  [8, { savedCard: undefined }, newCard],
  [9, {}, debitCard],
  [10, {}, wallet],
  [undefined, {}, wallet],
  [11, { hasWallet: false }, newCard],
  [8, { isInReview: true }, debitCard],
])('who pays most by %s, under %o, begins with method %i', (favourite, changes, method) => {
  expect(favouriteMethod(favourite, { ...usual, ...changes })).toBe(method);
});

test('reviewers of the store see neither wallet nor saved card', () => {
  expect(offeredMethods(usual)).toEqual([wallet, newCard, savedCard, debitCard, cash]);
  expect(offeredMethods({ ...usual, isInReview: true })).toEqual([newCard, debitCard, cash]);
});
