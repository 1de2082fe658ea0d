import { beforeEach, expect, test } from 'vitest';
import type { Fault } from '../../../service/faults';
import { connectedApp } from '../../store/serviceStore';
import { createAttempt } from './press/attempt';
import { addSuggestion, removeSuggestion } from './suggestions';

const { service, startApp } = connectedApp();
beforeEach(() => service.control.reset());

const water = { AccountTypeId: 1211, DefaultCountryId: 613, AppearAs: 'The water fund' };
const lines = () => (service.control.state().baskets as { amount: number }[]).map(({ amount }) => amount);

/** A guest looks at what the charity suggests. */
async function openPage() {
  const app = await startApp();
  const attempt = createAttempt();
  return {
    add: (isFirst = true) => app.dispatch(addSuggestion(water, attempt, isFirst)),
    remove: (ids: string) => app.dispatch(removeSuggestion(water, ids)),
    said: () => app.toasts.splice(0).map(({ title }) => title),
    counted: () => app.getState().cart.cartNumber,
  };
}

const INSERT = { path: 'api/Basket/InsertForUnregisteredDonor' };
const READ = { path: 'api/Basket/GetUnregisteredDonorBasket' };
const DELETE = { path: 'api/Basket/Delete' };
const lost = { status: 504 };

const THANKS = 'Thank you for your great generosity!';
const FAILED = 'ِAdd failed';
const UNSURE = "We can't tell yet if it was added";

test.each<[string, Fault[], said: string, inBasket: number[]]>([
  ['is taken', [], THANKS, [50]],
  ['is refused', [{ ...INSERT, message: 'Complete' }], FAILED, []],
  ['is lost on its way', [{ ...INSERT, ...lost }], FAILED, []],
  ['is taken, but its answer lost', [{ ...INSERT, ...lost, carryOut: true }], THANKS, [50]],
  [
    'and the basket are lost',
    [
      { ...INSERT, ...lost, carryOut: true },
      { ...READ, ...lost },
    ],
    UNSURE,
    [50],
  ],
])('one tap gives once, also when its line %s; the next ends what it began', async (_what, faults, said, inBasket) => {
  const page = await openPage();
  for (const fault of faults) service.control.fail(fault);
  const ids = await page.add();
  expect([page.said(), lines(), Boolean(ids)]).toEqual([[said], inBasket, said === THANKS]);
  if (ids) return;
  expect(await page.add()).toBeTruthy();
  expect([page.said(), lines(), page.counted()]).toEqual([[THANKS], [50], 1]);
});

test.each<[string, Fault[], isGone: boolean, inBasket: number]>([
  ['is taken out', [], true, 1],
  ['must stay', [{ ...DELETE, message: 'It is being paid' }], false, 2],
  ['is taken out, but the answer lost', [{ ...DELETE, ...lost, carryOut: true }], true, 1],
  [
    'is on its way, and the basket lost',
    [
      { ...DELETE, ...lost },
      { ...READ, ...lost },
    ],
    false,
    2,
  ],
])('of two lines, one %s', async (_what, faults, isGone, inBasket) => {
  const page = await openPage();
  const first = (await page.add()) ?? '';
  await page.add(false);
  expect(page.said()).toEqual([THANKS]);
  for (const fault of faults) service.control.fail(fault);
  expect([await page.remove(first), lines().length, page.counted()]).toEqual([isGone, inBasket, inBasket]);
  expect(page.said()).toHaveLength(isGone ? 0 : 1);
});
