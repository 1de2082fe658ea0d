import { describe, expect, test } from 'vitest';
import { deviceStorage } from '../../platform/keyValueStore';
import type { BasketInsertRequest } from '../../services/records/basket';
import { createTestStore, homeInfo, type TestParts } from '../../store/testStore';
import { addOnLine, basketLine } from './giving';
import {
  AddAdahyToBasket,
  AddProductToBasketAction,
  AddProjectInstalmentToBasket,
  AddSadakaToBasketAction,
  type ProductOptions,
} from './inserts';
import { createAttempt } from './press/attempt';
import { finishDonation } from './press/finishDonation';
import { insertLines } from './press/lines';
import { addQuickDonationToBasket } from './ways/quickDonation';

const water = { ItemId: 40001, PaidThroughId: 4, CountryId: 101 };
const meal = { DonationPackageItemId: 7, Name: 'A meal', TotalAmount: 25 };
const gift = {
  RecieverName: 'Noor',
  RecieverMobileNumber: '33123456',
  RecieverCountryCode: '974',
  Message: 'For you',
  hideAmountValue: true,
  DonorName: 'Amal',
  DonorMobileNumber: '33654321',
  DonorCountryCode: '974',
};

/** A basket that numbers its lines from 5 on, and answers otherwise to those that a test names by their item. */
function openStore({ answers = {}, kept, ...parts }: TestParts & { answers?: Record<number, object> } = {}) {
  const posted: BasketInsertRequest[] = [];
  const gifts: unknown[] = [];
  async function insert(_path: 0 | 1, line: BasketInsertRequest) {
    posted.push(line);
    return answers[Number(line.ItemId)] ?? { Succeed: true, BasketIds: String(4 + posted.length) };
  }
  const store = createTestStore({
    kept,
    stack: ['MainPage', 'DonationDetails', 'AddToBasket'],
    ...parts,
    api: {
      GetNewTempDonorId: async () => 900,
      InsertWithValidationOrUnregisteredDonor: insert,
      CreateNewGift: async (record: unknown) => {
        gifts.push(record);
        return { IsSuccess: true };
      },
      ...parts.api,
    },
  });
  return {
    ...store,
    posted,
    gifts,
    signIn: () => store.dispatch({ type: 'LOGIN_PROP_CHANGED', prop: 'donorId', value: 4711 }),
    top: () => store.routes().at(-1),
    badge: () => store.getState().cart.cartNumber,
  };
}

describe('what a donor sees is what the checkout charges', () => {
  const withMeal = (amount: number): ProductOptions => ({ addOns: { lines: [addOnLine(meal, amount)] } });
  test.each<[string, Partial<BasketInsertRequest>, ProductOptions, number, string]>([
    ['an amount', { Amount: 75 }, {}, 75, '5'],
    ['an amount in text', { Amount: '22.50' }, {}, 22.5, '5'],
    ['three units', { Amount: 50, Count: 3 }, {}, 150, '5'],
    ['a unit without a count', { Amount: 50, Count: undefined }, {}, 50, '5'],
    ['a year of months', { Amount: 75, Months: 12 }, {}, 900, '5'],
    ['units and an add-on', { Amount: 50, Count: 3 }, withMeal(25), 175, '6,,5'],
    ['an add-on alone', { Amount: 0 }, withMeal(25), 25, '6,,5'],
    ['fractions', { Amount: 0.1 }, withMeal(0.2), 0.3, '6,,5'],
  ])('%s', async (_, changes, options, amount, ids) => {
    for (const form of [undefined, gift]) {
      const store = openStore();
      store.signIn();
      await store.dispatch(
        AddProductToBasketAction(basketLine({ ...water, ...changes }), { ...options, payNow: true, gift: form }),
      );
      expect(store.top()).toMatchObject({ name: 'ChoosePayementMethod', params: { amount, ids } });
      expect(store.posted).toHaveLength(options.addOns ? 2 : 1);
      expect(store.gifts).toHaveLength(form ? 1 : 0);
    }
  });

  test('three sacrifices with an add-on, as a gift', async () => {
    const api = { AddAdahyToBasket: async () => ({ Result: true, BasketIds: '40' }) };
    const store = openStore({ api });
    store.signIn();
    const addOns = { lines: [addOnLine(meal, 50)] };
    await store.dispatch(AddAdahyToBasket(900, 12, 3, 101, { payNow: true, gift, addOns }));
    expect(store.top()?.params).toEqual({ amount: 2750, ids: '40,,5' });
    expect(store.gifts).toEqual([expect.objectContaining({ DonationId: '40', HideAmount: 1, RecieverName: 'Noor' })]);
  });

  test('a year from the quick-donation page', async () => {
    const store = openStore();
    await store.dispatch(
      addQuickDonationToBasket(basketLine({ ...water, PaidThroughId: 1, Amount: 300, Months: 12 }), { payNow: true }),
    );
    expect(store.top()).toMatchObject({ name: 'LoginMainPage', params: { amount: 3600, ids: '5', isSkip: false } });
  });

  test('a project whose furnishing the service has priced anew', async () => {
    const store = openStore({ answers: { 40001: { Succeed: true, BasketIds: '5', Amount: '8490.00' } } });
    const line = basketLine({ ...water, Amount: 7990, IncludeFurnishingCost: true, FurnishingCost: 400 });
    await store.dispatch(addQuickDonationToBasket(line, { payNow: true }));
    expect(store.top()?.params).toMatchObject({ amount: 8490 });
  });

  test('a gift from the quick-donation page', async () => {
    const store = openStore();
    store.signIn();
    await store.dispatch(addQuickDonationToBasket(basketLine({ ...water, Amount: 300 }), { gift }));
    expect(store.gifts).toEqual([expect.objectContaining({ DonationId: '5', RecieverName: 'Noor' })]);
  });
});

describe('several lines at once', () => {
  const lines = [1, 2, 3].map(ItemId => basketLine({ ItemId, PaidThroughId: 3, Amount: ItemId * 100 }));

  test('a refused line in the middle is neither charged, counted nor reported', async () => {
    const store = openStore({ answers: { 2: { Succeed: false, Message: 'Complete' } } });
    const reported: unknown[] = [];
    const inserted = await store.dispatch(
      insertLines(lines, { onAccepted: (_run, { ItemId }) => void reported.push(ItemId) }),
    );
    expect(inserted).toMatchObject({ amount: 400, ids: ',5,7', refused: [{ Message: 'Complete' }] });
    expect(store.badge()).toBe(2);
    expect(reported).toEqual([1, 3]);
  });

  test.each([
    ['no answer', undefined],
    ['a refusal', { Success: false, Message: 'Later' }],
  ])('a guest who gets %s for an id posts nothing that would belong to nobody', async (_what, id) => {
    const store = openStore({ api: { GetNewTempDonorId: async () => id } });
    expect(await store.dispatch(insertLines(lines))).toMatchObject({ loss: 'missing', ids: '' });
    expect([store.posted, store.device.size]).toEqual([[], 0]);
  });

  test('a package is paid by a guest without a sign-in', async () => {
    const store = openStore();
    const charge = await store.dispatch(insertLines(lines));
    await store.dispatch(finishDonation({ ...charge, payNow: true, signIn: null }));
    expect(store.top()).toEqual({ name: 'ChoosePayementMethod', params: { amount: 600, ids: ',5,6,7' } });
  });
});

describe('one donation', () => {
  const line = basketLine({ ...water, Amount: 50 });

  test('two taps post one line, under cover until the end', async () => {
    const store = openStore();
    const taps = [line, line].map(each => store.dispatch(AddProductToBasketAction(each, {})));
    expect(store.getState().cart.cartPageLoading).toBe(true);
    await Promise.all(taps);
    expect(store.posted).toHaveLength(1);
    expect(store.getState().cart).toMatchObject({ cartNumber: 1, cartPageLoading: false });
    expect(store.routes().map(({ name }) => name)).toEqual(['MainPage', 'DonationDetails']);
    store.toasts[0]?.onPress?.();
    expect(store.top()?.name).toBe('CartPage1');
  });

  test.each([
    [
      ['MainPage', 'ProjectCardsPage', 'DonationDetails', 'AddToBasket'],
      ['MainPage', 'ProjectCardsPage'],
    ],
    [
      ['MainPage', 'ProjectCardsPage', 'AddToBasket'],
      ['MainPage', 'ProjectCardsPage'],
    ],
    [
      ['MainPage', 'AddToBasket', 'AddToBasket'],
      ['MainPage', 'AddToBasket'],
    ],
  ])('a gift in the basket closes its own page, and its cause: %j', async (stack, left) => {
    const store = openStore({ stack });
    store.signIn();
    await store.dispatch(AddProductToBasketAction(line, { gift }));
    expect(store.routes().map(({ name }) => name)).toEqual(left);
  });

  test('a refusal is told in the service’s words; the page stays, and nothing is reported as added', async () => {
    const store = openStore({ answers: { 40001: { Succeed: false, Message: 'Complete' } } });
    await store.dispatch(AddProductToBasketAction(line, { payNow: true }));
    expect(store.toasts).toMatchObject([{ type: 'error', message: 'Complete' }]);
    expect([store.top()?.name, store.badge()]).toEqual(['AddToBasket', 0]);
    expect(store.reports).not.toContainEqual(expect.arrayContaining(['marketing.addedToBasket']));
  });

  test('a guest gets an id first, and takes over the one that the service filed the line under', async () => {
    const store = openStore({ answers: { 40001: { Result: true, BasketIds: '5', TempDonorId: 901 } } });
    await store.dispatch(AddProductToBasketAction(line, { payNow: true }));
    expect(store.posted).toMatchObject([{ DonorId: 0, TempDonorId: '900', IsIOS: 'false', Version: '1.0.0' }]);
    expect([store.getState().auth.tempDonorId, store.device.get('tempDonorId')]).toEqual(['901', '901']);
    expect(store.top()).toMatchObject({ name: 'LoginMainPage', params: { amount: 50, ids: '5', isSkip: true } });
  });

  test('a device that keeps nothing does not cost a guest the donation', async () => {
    const storage = deviceStorage({
      get: async () => null,
      set: async () => Promise.reject(new Error('Full')),
      remove: async () => {},
    });
    const store = openStore({ storage, answers: { 40001: { Result: true, BasketIds: '5', TempDonorId: 901 } } });
    await store.dispatch(AddProductToBasketAction(line, { payNow: true }));
    expect(store.toasts).toEqual([]);
    expect(store.getState().auth.tempDonorId).toBe('901');
    expect(store.top()).toMatchObject({ name: 'LoginMainPage', params: { amount: 50, ids: '5' } });
  });

  test('once it is paid, a press gives anew, however deep its answer has named the line', async () => {
    let ids = 40;
    const attempt = createAttempt();
    const store = openStore({
      api: {
        AddProjectInstalmentToBasket: async () => ({ Success: true, Data: { Amount: 50, BasketIds: String(++ids) } }),
        GetUnregisteredDonorBasket: async () => [],
      },
    });
    const plan = { projectItem: {}, Deposit: 50, SelectedInstalmentMonth: 6, inNameOf: 'Noor', projectName: 'A well' };
    for (const id of ['41', '42']) {
      await store.dispatch(AddProjectInstalmentToBasket(plan, { attempt, payNow: true }));
      expect(store.top()?.params).toMatchObject({ ids: id, isSkip: false });
    }
  });

  test('names for analytics stay out of the posted line', async () => {
    const store = openStore();
    await store.dispatch(AddProductToBasketAction({ ...line, countryName: 'Niger', categoryName: 'Water' }, {}));
    expect(store.posted[0]).not.toHaveProperty('countryName');
    expect(store.reports).toContainEqual([
      'sessionRecording.logEvent',
      'add to cart',
      expect.objectContaining({ countryName: 'Niger', categoryName: 'Water', Amount: 50 }),
    ]);
  });
});

test('a sadaqa that needs an account asks a guest to sign in before anything is posted', async () => {
  const records: unknown[] = [];
  const insert = async (record: unknown) => {
    records.push(record);
    return { Success: true, BasketIds: '9' };
  };
  const store = openStore({ api: { InsertSeasonalDonation: insert } });
  const item = { CategoryId: 503, PaidThroughId: 3, PopupType: 5, IsMustLogin: true };
  await store.dispatch(AddSadakaToBasketAction(item, 20, { payNow: true }));
  expect(store.top()).toEqual({
    name: 'LoginMainPage',
    params: { isSkip: false, navigateToCurrentScreenAfterAuthSuccess: true },
  });
  expect(records).toEqual([]);

  store.signIn();
  await store.dispatch(AddSadakaToBasketAction(item, 20, { payNow: true }));
  expect(store.top()?.params).toEqual({ amount: 20, ids: '9', checkBoxCredit: true });
});

test('a sadaqa that names no country waits until the general one is known, and goes nowhere without it', async () => {
  const records: unknown[] = [];
  const answers = [undefined, homeInfo];
  const store = openStore({
    api: {
      GetHVAppHomePageInfo: async () => answers.shift(),
      GetUnregisteredDonorBasket: async () => [],
      async InsertSeasonalDonation(record: unknown) {
        records.push(record);
        return { Success: true, BasketIds: '9' };
      },
    },
  });
  const press = AddSadakaToBasketAction({ CategoryId: 503, PaidThroughId: 3, PopupType: -1 }, 20, { payNow: true });
  await store.dispatch(press);
  expect(records).toEqual([]);
  expect(store.toasts).toMatchObject([{ type: 'error' }]);
  await store.dispatch(press);
  expect(records).toMatchObject([{ CountryID: 613, Amount: 20 }]);
  expect(store.top()).toMatchObject({ name: 'LoginMainPage', params: { ids: '9' } });
});
