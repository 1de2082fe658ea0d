import { beforeEach, expect, test, vi } from 'vitest';
import type { Fault } from '../../../service/faults';
import { wait } from '../../platform/wait';
import type { BasketLine } from '../../services/records/basket';
import { act } from '../../store/run';
import { connectedApp } from '../../store/serviceStore';
import { createTestStore } from '../../store/testStore';
import { beginSession, submitLogin } from '../account/signIn';
import { loginPropChanged } from '../session/session';
import { loadBasket } from './basket';
import { basketLine, type LineChanges } from './giving';
import { sponsorOnce } from './joinedBaskets';
import { insertLines } from './press/lines';
import { sendOff } from './sentOrders';

const { service, startApp } = connectedApp();
beforeEach(() => service.control.reset());

const lookIn = act(loadBasket);

const child = (ItemId: number, Amount: number): LineChanges => ({ ItemId, Amount, PaidThroughId: 1, IsNew: 1 });
const well = (Amount: number): LineChanges => ({ ItemId: 40001, Amount, PaidThroughId: 4 });

async function openPhone(...lines: LineChanges[]) {
  const app = await startApp();
  return { ...app, add: () => app.dispatch(insertLines(lines.map(line => basketLine(line)))) };
}

/** Amal has chosen two children and a well. On another phone, where nobody is signed in yet, she chooses again. */
async function chooseAgain(...lines: LineChanges[]) {
  const [first, second] = [await openPhone(child(80001, 900), child(80002, 901), well(50)), await openPhone(...lines)];
  await first.dispatch(submitLogin('amal', 'Amal-2024!'));
  const { ids } = await first.add();
  await second.add();
  return { ...second, ids };
}

const again = [child(80001, 950), child(80003, 951), well(60)];
const once = [50, 60, 901, 950, 951];
const twice = [50, 60, 900, 901, 950, 951];

const lost = { status: 504 };
const MERGE = 'api/Basket/UpdateDonorBasket';
const READ = 'api/DonorBasket/GetDonorBasket';
const DELETE = 'api/Basket/Delete';

test.each<[string, left: number[], fault?: Fault]>([
  ['all goes well', once],
  ['the baskets are joined later', once, { path: MERGE, ...lost, times: 2 }],
  ['the answer to the removal is lost', once, { path: DELETE, ...lost, carryOut: true }],
  ['the removal is lost', once, { path: DELETE, ...lost }],
  ['nobody knows what the guest has chosen', twice, { path: 'api/Basket/GetUnregisteredDonorBasket', ...lost }],
  ['nobody knows at first what the donor had chosen', once, { path: READ, ...lost }],
])('a child that is chosen again before the sign-in is sponsored once, and nothing else goes: %s', async (...row) => {
  const [, left, fault] = row;
  const { dispatch } = await chooseAgain(...again);
  if (fault) service.control.fail(fault);
  await dispatch(submitLogin('amal', 'Amal-2024!'));
  // Whoever looks into the basket or pays never meets both.
  const lines = await dispatch(lookIn());
  expect(lines?.map(({ Amount }) => Amount).sort((a, b) => a - b)).toEqual(left);
});

test('a line that may still be charged stays', async () => {
  const { dispatch, ids } = await chooseAgain(...again);
  await dispatch(act(sendOff)(ids, 'bank'));
  await dispatch(submitLogin('amal', 'Amal-2024!'));
  expect(await dispatch(lookIn())).toHaveLength(twice.length);
});

test('a service that keeps silent about the guest keeps nobody out', async () => {
  const api = { GetUnregisteredDonorBasket: () => new Promise(() => {}) };
  const store = createTestStore({ api });
  store.dispatch(loginPropChanged('tempDonorId', '900'));
  await store.dispatch(beginSession({ token: 'T', donorId: 7, fullname: 'Amal' }, 'userName'));
  expect(store.getState().auth.donorId).toBe(7);
});

test('a basket that keeps silent is soon given up: nobody can look into it or pay before', async () => {
  vi.useFakeTimers();
  const isOver = vi.fn();
  const api = { GetDonorBasket: () => new Promise(() => {}) };
  const store = createTestStore({ api, wait });
  void store.dispatch(sponsorOnce([{ BasketId: 1 } as BasketLine])).then(isOver);
  await vi.advanceTimersByTimeAsync(10_000);
  vi.useRealTimers();
  expect(isOver).toHaveBeenCalled();
});

test('only a sponsorship of the same person makes room, and only for one that can be paid', async () => {
  const person = { ItemId: 80001, PaidForId: 80001, PaidThroughId: 1, IsNew: '1', IsAvailable: true };
  const chosen = [
    { ...person, BasketId: 1 },
    { ...person, ItemId: 80002, PaidForId: 80002, BasketId: 2 },
  ];
  const kept = [
    { ...person, BasketId: 3, IsNew: '0' },
    { ...person, BasketId: 4, IsGift: true },
    { ...person, BasketId: 5, PaidThroughId: 4 },
    { ...person, BasketId: 6, PaidForId: 80003 },
    { ...person, BasketId: 7, ItemId: 80002, PaidForId: 80002 },
  ];
  const joined = [chosen[0], { ...chosen[1], IsAvailable: false }, ...kept, { ...person, BasketId: 8 }];
  const DeleteFromBasket = vi.fn(async () => ({ Result: true }));
  const api = { GetDonorBasket: async () => joined, DeleteFromBasket };
  await createTestStore({ api, wait }).dispatch(sponsorOnce(chosen as BasketLine[]));
  expect(DeleteFromBasket).toHaveBeenCalledExactlyOnceWith(',8');
});
