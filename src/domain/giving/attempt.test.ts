import { beforeEach, describe, expect, test } from 'vitest';
import type { Fault } from '../../../service/faults';
import { connectedApp } from '../../store/serviceStore';
import { createTestStore } from '../../store/testStore';
import { createAttempt } from './attempt';
import { cartPropChanged, learnBasket } from './basket';
import { giftSetter } from './gifts';
import { addOnLine, basketLine } from './giving';
import { AddProductToBasketAction, AddSadakaToBasketAction } from './inserts';

const { service, startApp } = connectedApp();
beforeEach(() => service.control.reset());

const INSERT = 'api/Basket/InsertForUnregisteredDonor';
const READ = 'api/Basket/GetUnregisteredDonorBasket';
const DELETE = 'api/Basket/Delete';

const well = { ItemId: 40001, AccountTypeId: 311, PaidThroughId: 4, CountryId: 101 };
const [meals, books] = [25, 15].map((amount, index) =>
  addOnLine({ DonationPackageItemId: 2001 + index, Name: `${amount}`, TotalAmount: amount, AccountTypeId: 7 }, amount),
) as [ReturnType<typeof addOnLine>, ReturnType<typeof addOnLine>];

/** A guest's page on which 75 QAR are given, with two add-ons; its presses belong together. */
async function openPage() {
  const app = await startApp({ stack: ['MainPage', 'DonationDetails', 'AddToBasket'] });
  await app.dispatch(learnBasket());
  const attempt = createAttempt();
  const basket = () => (service.control.state().baskets as { amount: number }[]).map(({ amount }) => amount);
  return {
    ...app,
    basket,
    give: (Amount = 75, lines = [meals, books]) =>
      app.dispatch(AddProductToBasketAction(basketLine({ ...well, Amount }), { attempt, addOns: { lines } })),
    said: () => app.toasts.splice(0).map(({ title }) => title),
    page: () => app.routes().at(-1)?.name,
  };
}

const ADDED = 'Added successfully';
const FAILED = 'ِAdd failed';
const UNSURE = "We can't tell yet if it was added";
const NOT_ALL = 'Not all of it was added';
const PART = 'A part of it is in your basket';
const whole = [15, 25, 75];
const sorted = (amounts: number[]) => amounts.toSorted((a, b) => a - b);

describe('the donor hears what the basket holds, and a further press ends what the first one began', () => {
  const lost = { status: 504 };
  test.each<[string, Partial<Fault>[], said: string[], basket: number[]]>([
    ['all goes well', [], [ADDED], whole],
    ['the answer to the donation is lost', [{}, {}, { ...lost, carryOut: true }], [ADDED], whole],
    ['the answer to an add-on is lost', [{ ...lost, carryOut: true }], [ADDED], whole],
    ['all answers are lost', [{ ...lost, carryOut: true, times: 3 }], [ADDED], whole],
    ['the donation is lost', [{}, {}, lost], [FAILED], []],
    ['an add-on is lost', [lost], [FAILED], []],
    ['the donation is refused', [{}, {}, { message: 'Complete' }], [FAILED], []],
    ['an add-on is refused', [{ message: 'Complete' }], [ADDED, NOT_ALL], whole.filter(amount => amount !== 25)],
    [
      'the donation is refused, and its add-ons can not be taken out',
      [{}, {}, { message: 'Complete' }, { path: DELETE, message: 'No' }],
      [FAILED, PART],
      [15, 25],
    ],
    [
      'answers are lost, and the basket can not be read',
      [{}, {}, { ...lost, carryOut: true }, { path: READ, ...lost }],
      [UNSURE],
      whole,
    ],
    ['the donation and the basket are lost', [{}, {}, lost, { path: READ, ...lost }], [UNSURE], [15, 25]],
  ])('%s', async (_what, faults, said, basket) => {
    const page = await openPage();
    for (const fault of faults) service.control.fail({ path: INSERT, ...fault });
    await page.give();
    expect([page.said(), sorted(page.basket())]).toEqual([said, basket]);
    const isOver = said.includes(ADDED);
    expect(page.page()).toBe(isOver ? 'DonationDetails' : 'AddToBasket');
    if (isOver) return;

    await page.give();
    expect([page.said(), sorted(page.basket()), page.getState().cart.cartNumber]).toEqual([[ADDED], whole, 3]);
  });
});

test('what an earlier press has put in, and the donor has changed since, goes out again', async () => {
  const page = await openPage();
  service.control.fail({ path: INSERT, status: 504, carryOut: true });
  service.control.fail({ path: READ, status: 504 });
  await page.give(75, []);
  expect([page.said(), page.basket()]).toEqual([[UNSURE], [75]]);
  await page.give(50, [books]);
  expect([page.said(), sorted(page.basket()), page.getState().cart.cartNumber]).toEqual([[ADDED], [15, 50], 2]);
});

test('a donor who has left the page hears how it ended, and stays where they are', async () => {
  const page = await openPage();
  const giving = page.give(75, []);
  page.dispatch((_dispatch, _getState, { navigation }) => navigation.navigate('CartPage1'));
  await giving;
  expect([page.said(), page.page(), page.basket()]).toEqual([[ADDED], 'CartPage1', [75]]);
});

describe('a donor who goes on before the answer has come, and gives the same sum once more, gives twice', () => {
  const sadaqa = { CategoryId: 503, PaidThroughId: 3, PopupType: -1 };
  const late = { delayMs: 200 };
  const unsure = { status: 504, carryOut: true };
  test.each<[string, Fault[], said: string[]]>([
    ['while it is on its way', [{ path: INSERT, ...late }], [ADDED, ADDED]],
    [
      'after it was lost',
      [
        { path: INSERT, ...unsure },
        { path: READ, status: 504 },
      ],
      [UNSURE, ADDED],
    ],
  ])('%s', async (_when, faults, said) => {
    const page = await openPage();
    for (const fault of faults) service.control.fail(fault);
    const first = page.give(75, []);
    if (said[0] === UNSURE) await first;
    else await expect.poll(page.basket).toEqual([75]);
    await page.dispatch(AddSadakaToBasketAction(sadaqa, 75, { attempt: createAttempt() }));
    await first;
    // What follows a donation has ended, too.
    await new Promise(ended => setTimeout(ended, 100));
    expect([page.said(), page.basket()]).toEqual([said, [75, 75]]);
  });

  test('to the same cause', async () => {
    const page = await openPage();
    service.control.fail({ path: INSERT, ...late });
    const first = page.give(75, []);
    await expect.poll(page.basket).toEqual([75]);
    await page.dispatch(AddProductToBasketAction(basketLine({ ...well, Amount: 75 }), {}));
    await first;
    await new Promise(ended => setTimeout(ended, 100));
    expect([page.said(), page.basket()]).toEqual([
      [ADDED, ADDED],
      [75, 75],
    ]);
  });
});

describe('a donor who comes back from the checkout', () => {
  async function goAndPay() {
    const page = await openPage();
    const attempt = createAttempt();
    const pay = (Amount: number) =>
      page.dispatch(AddProductToBasketAction(basketLine({ ...well, Amount }), { attempt, payNow: true }));
    await pay(75);
    return { ...page, pay, ids: () => String(Object(page.routes().at(-1)?.params).ids) };
  }

  test.each([
    ['without having paid', 75],
    ['for another sum', 50],
  ])('%s pays for one donation', async (_why, amount) => {
    const page = await goAndPay();
    await page.pay(amount);
    expect([page.basket(), page.getState().cart.cartNumber]).toEqual([[amount], 1]);
    expect(page.routes().at(-1)?.params).toMatchObject({ amount });
  });

  test('gives anew once the first donation is paid', async () => {
    const page = await goAndPay();
    await page.dispatch((_dispatch, _getState, { api }) => api.DeleteFromBasketWithDonor(page.ids()));
    const paid = page.ids();
    await page.pay(75);
    expect(page.basket()).toEqual([75]);
    expect(page.ids()).not.toBe(paid);
  });

  test('is led to what may still be charged, not to a second payment; another sum leaves it alone', async () => {
    const page = await goAndPay();
    const charged = page.ids();
    page.dispatch(cartPropChanged('underWay', { [charged]: Date.now() + 60_000 }));
    await page.pay(75);
    expect([page.ids(), page.basket()]).toEqual([charged, [75]]);
    await page.pay(50);
    expect(page.basket()).toEqual([75, 50]);
  });

  test('hears when the basket can not tell what became of it', async () => {
    const page = await goAndPay();
    service.control.fail({ path: READ, status: 504, times: 2 });
    await page.pay(75);
    expect([page.said(), page.basket()]).toEqual([[UNSURE], [75]]);
  });
});

test('a donation of an earlier day does not pass for one that was lost', async () => {
  const page = await openPage();
  await page.give(75, []);
  page.said();
  page.dispatch(cartPropChanged('lastRead', undefined));
  page.dispatch(cartPropChanged('namedIds', []));
  service.control.fail({ path: INSERT, status: 504 });
  await page.give(75, []);
  expect([page.said(), page.basket()]).toEqual([[FAILED], [75]]);
});

const noor = {
  RecieverName: 'Noor',
  RecieverMobileNumber: '33123456',
  RecieverCountryCode: '974',
  Message: '',
  hideAmountValue: true,
  DonorName: 'Amal',
  DonorMobileNumber: '33654321',
  DonorCountryCode: '974',
};

describe('a gift that fails is tried again, its line is not', () => {
  const GIFT = 'api/Gift/CreateNewGift';
  const NOT_YET = 'In your basket, but not a gift yet';
  const GIFT_UNSURE = "We can't tell yet if it became a gift";
  const lostWithBasket = [
    { status: 504, carryOut: true },
    { path: READ, status: 504 },
  ];

  interface Held {
    baskets: { basketId: number; amount: number }[];
    gifts: { basketIds: number[]; to: string }[];
  }

  async function openGift(faults: Partial<Fault>[]) {
    const page = await openPage();
    const attempt = createAttempt();
    for (const fault of faults) service.control.fail({ path: GIFT, ...fault });
    return {
      ...page,
      /** What is there to be paid for: the amount, and who gets it. */
      held() {
        const { baskets, gifts } = service.control.state() as unknown as Held;
        return baskets.map(({ basketId, amount }) => [
          amount,
          gifts.find(({ basketIds }) => basketIds.includes(basketId))?.to,
        ]);
      },
      giveTo(gift?: typeof noor) {
        page.dispatch(giftSetter('giftDetails', gift));
        return page.dispatch(AddProductToBasketAction(basketLine({ ...well, Amount: 75 }), { attempt, gift }));
      },
    };
  }

  test.each<[string, Partial<Fault>[], string]>([
    ['refused', [{ message: 'Wrong number' }], NOT_YET],
    ['lost', [{ status: 504 }], NOT_YET],
    ['sent, but its answer lost', [{ status: 504, carryOut: true }], ADDED],
    ['sent, but its answer lost and the basket unreadable', lostWithBasket, GIFT_UNSURE],
  ])('%s', async (_what, faults, said) => {
    const page = await openGift(faults);
    await page.giveTo(noor);
    expect(page.said()).toEqual([said]);
    if (said !== ADDED) {
      await page.giveTo(noor);
      expect(page.said()).toEqual([ADDED]);
    }
    expect(page.held()).toEqual([[75, 'Noor +974 33123456']]);
    expect(page.page()).toBe('MainPage');
  });

  test.each([
    ['somebody else', { ...noor, RecieverName: 'Sara' }, 'Sara +974 33123456'],
    ['nobody', undefined, undefined],
  ])('until the donor turns to %s', async (_whom, next, receiver) => {
    const page = await openGift(lostWithBasket);
    await page.giveTo(noor);
    await page.giveTo(next);
    expect(page.said()).toEqual([GIFT_UNSURE, ADDED]);
    expect(page.held()).toEqual([[75, receiver]]);
  });

  test('and a late answer neither takes nor becomes the gift that is filled in by then', async () => {
    const page = await openGift([]);
    service.control.fail({ path: INSERT, delayMs: 50 });
    const giving = page.giveTo(noor);
    const next = { ...noor, RecieverName: 'Sara' };
    page.dispatch(giftSetter('giftDetails', next));
    await giving;
    expect(page.held()).toEqual([[75, 'Noor +974 33123456']]);
    expect(page.getState().gift.giftDetails).toBe(next);
  });
});

describe('a network that sends a record twice', () => {
  const line = (BasketId: number, changes = {}) => ({ BasketId, ItemId: 40001, Amount: 75, ...changes });

  /** A basket that is read a few times, and gives one answer to an addition. */
  async function give(baskets: object[][], answer: object) {
    const removed: unknown[] = [];
    const store = createTestStore({
      stack: ['MainPage', 'AddToBasket'],
      api: {
        GetNewTempDonorId: async () => 900,
        GetUnregisteredDonorBasket: async () => baskets.shift(),
        InsertWithValidationOrUnregisteredDonor: async () => answer,
        DeleteFromBasketWithDonor: async (ids: unknown) => {
          removed.push(ids);
          return { Result: true };
        },
      },
    });
    await store.dispatch(learnBasket());
    await store.dispatch(AddProductToBasketAction(basketLine({ ...well, Amount: 75 }), {}));
    return { ...store, removed };
  }

  test('leaves one line; older ones, other ones and later ones stay', async () => {
    const after = [line(1), line(7, { ItemId: 8 }), line(8), line(9), line(10), line(6, { Amount: 50 })];
    const { removed, getState } = await give([[line(1)], after], { Succeed: true, BasketIds: '9' });
    await expect.poll(() => removed).toEqual([',8']);
    expect(getState().cart.cartNumber).toBe(5);
  });

  test.each<[string, object[], string]>([
    ['is our own', [line(1), line(2)], ADDED],
    ['is an older one', [line(1)], FAILED],
  ])('hears of a double, which %s', async (_whose, after, said) => {
    const { toasts } = await give([[line(1)], after], { Succeed: false, IsDublicated: true });
    expect(toasts.map(({ title }) => title)).toEqual([said]);
  });
});
