import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { Fault } from '../../../../service/faults';
import type { MarketingProduct } from '../../../platform/marketing';
import { connectedApp } from '../../../store/serviceStore';
import { submitLogin } from '../../account/signIn';
import { endSession } from '../../session/ended';
import { getNewTempDonorId, loginPropChanged } from '../../session/session';
import { cartPropChanged, fetchCart } from '../basket';
import { addOnLine, basketLine } from '../giving';
import { AddProductToBasketAction, AddSadakaToBasketAction } from '../inserts';
import { createAttempt } from './attempt';

const { service, startApp } = connectedApp();
beforeEach(() => service.control.reset());

const INSERT = 'api/Basket/InsertForUnregisteredDonor';
const READ = 'api/Basket/GetUnregisteredDonorBasket';
const DELETE = 'api/Basket/Delete';

/** The service has added a record, and doesn't say as which line. */
const nameless = { body: JSON.stringify({ Succeed: true, ItemId: 40001 }), carryOut: true };

/** The basket is read while a record is sent, and again when the answer is lost: this lets one look pass. */
const oneLook = { path: READ };

const well = { ItemId: 40001, AccountTypeId: 311, PaidThroughId: 4, CountryId: 101 };
const [meals, books] = [25, 15].map((amount, index) =>
  addOnLine({ DonationPackageItemId: 2001 + index, Name: `${amount}`, TotalAmount: amount, AccountTypeId: 7 }, amount),
) as [ReturnType<typeof addOnLine>, ReturnType<typeof addOnLine>];

const addOnProduct = ({ ItemId, Amount }: typeof meals) => ({ id: `add-on ${ItemId}`, price: Number(Amount) });

/**
 * A guest's page on which 75 QAR are given, with two add-ons; its presses belong together. Unless the guest is new, the
 * basket may hold something.
 */
async function openPage(isNew = false) {
  const app = await startApp({ stack: ['MainPage', 'DonationDetails', 'AddToBasket'], endSession });
  await app.dispatch(getNewTempDonorId());
  if (!isNew) app.dispatch(loginPropChanged('isBasketNew', false));
  const attempt = createAttempt();
  const basket = () => (service.control.state().baskets as { amount: number }[]).map(({ amount }) => amount);
  return {
    ...app,
    basket,
    give: (Amount = 75, lines = [meals, books], payNow = false) =>
      app.dispatch(
        AddProductToBasketAction(basketLine({ ...well, Amount }), {
          attempt,
          payNow,
          addOns: { lines, product: addOnProduct },
        }),
      ),
    /** What the basket holds, by what marketing has been told. */
    reported() {
      const held = new Map<unknown, number | undefined>();
      for (const [name, told] of app.reports) {
        const { id, price } = Object(told) as MarketingProduct;
        if (name === 'marketing.addedToBasket') held.set(id, price);
        if (name === 'marketing.removedFromBasket') held.delete(told);
      }
      return [...held.values()].map(Number);
    },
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
    ['what got through seems refused', [{}, {}, { status: 403, body: '', carryOut: true }], [ADDED], whole],
    ['an add-on is refused', [{ message: 'Complete' }], [ADDED, NOT_ALL], whole.filter(amount => amount !== 25)],
    [
      'the donation is refused, and its add-ons can not be taken out',
      [{}, {}, { message: 'Complete' }, { path: DELETE, message: 'No' }],
      [FAILED, PART],
      [15, 25],
    ],
    [
      'answers are lost, and the basket can not be read',
      [{}, {}, { ...lost, carryOut: true }, oneLook, oneLook, { path: READ, ...lost }],
      [UNSURE],
      whole,
    ],
    [
      'the donation and the basket are lost',
      [{}, {}, lost, oneLook, oneLook, { path: READ, ...lost }],
      [UNSURE],
      [15, 25],
    ],
    [
      'nothing gets through',
      [
        { ...lost, times: 2 },
        { path: READ, ...lost, times: 2 },
      ],
      [UNSURE],
      [],
    ],
  ])('%s', async (_what, faults, said, basket) => {
    const page = await openPage();
    for (const fault of faults) service.control.fail({ path: INSERT, ...fault });
    await page.give();
    expect([page.said(), sorted(page.basket())]).toEqual([said, basket]);
    const isOver = said.includes(ADDED);
    expect(page.page()).toBe(isOver ? 'DonationDetails' : 'AddToBasket');
    if (isOver) return expect(sorted(page.reported())).toEqual(basket);

    await page.give();
    expect([page.said(), sorted(page.basket()), page.getState().cart.cartNumber]).toEqual([[ADDED], whole, 3]);
    expect(sorted(page.reported())).toEqual(whole);
  });
});

test('where the basket can not tell either, the donor looks into it, and gives again only after that', async () => {
  const page = await openPage();
  service.control.fail({ path: INSERT, status: 504, carryOut: true });
  service.control.fail({ path: READ, status: 504, times: 2 });
  for (const [said, basket] of [
    [UNSURE, [75]],
    [UNSURE, [75]],
    [ADDED, [75, 75]],
  ]) {
    await page.give(75, []);
    expect([page.said(), page.basket()]).toEqual([[said], basket]);
  }
});

test('what a new guest gives first is found again, whatever else is lost with its answer: nothing else can be there', async () => {
  const page = await openPage(true);
  service.control.fail({ path: INSERT, status: 504, carryOut: true });
  service.control.fail({ path: READ, status: 504 });
  for (const said of [UNSURE, ADDED]) {
    await page.give(75, []);
    expect([page.said(), page.basket()]).toEqual([[said], [75]]);
  }
});

test.each([
  ['how it ended', false, ADDED, expect.any(String)],
  ['that there is something to pay, and how much', true, 'Added to your basket', '75 QAR. Tap here to pay.'],
])('a donor who has left the page hears %s, and stays where they are', async (_what, payNow, said, message) => {
  const page = await openPage();
  const giving = page.give(75, [], payNow);
  page.dispatch((_dispatch, _getState, { navigation }) => navigation.navigate('CartPage1'));
  await giving;
  expect(page.toasts.at(-1)?.message).toEqual(message);
  expect([page.said(), page.page(), page.basket()]).toEqual([[said], 'CartPage1', [75]]);
});

describe('a donor who goes on before the answer has come, and gives the same sum once more, gives twice', () => {
  const sadaqa = { CategoryId: 503, PaidThroughId: 3, PopupType: -1 };
  const late = { delayMs: 200 };
  const unsure = { status: 504, carryOut: true };
  test.each<[string, Fault[], said: string[]]>([
    ['while it is on its way', [{ path: INSERT, ...late }], [ADDED, ADDED]],
    ['after it was lost', [{ path: INSERT, ...unsure }, oneLook, { path: READ, status: 504 }], [UNSURE, ADDED]],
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
    expect([page.basket(), page.reported(), page.getState().cart.cartNumber]).toEqual([[amount], [amount], 1]);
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
    page.dispatch(cartPropChanged('sentOrders', [{ ids: charged, by: 'bank', sentAt: Date.now() }]));
    await page.pay(75);
    expect([page.ids(), page.basket(), page.said()]).toEqual([charged, [75], []]);
    service.control.fail({ path: INSERT, message: 'Complete' });
    await page.pay(50);
    expect([page.basket(), page.said()]).toEqual([[75], [PART, FAILED, PART]]);
    await page.pay(50);
    expect([page.basket(), page.said()]).toEqual([[75, 50], [PART]]);
  });

  test.each([
    ['was lost', { status: 504 }],
    ['names no line', nameless],
  ])(
    'for another sum finds the first still in the basket, as its answer %s: nobody can tell whose it is',
    async (_why, answer) => {
      const page = await openPage();
      const attempt = createAttempt();
      const pay = (Amount: number) =>
        page.dispatch(AddProductToBasketAction(basketLine({ ...well, Amount }), { attempt, payNow: true }));
      service.control.fail({ path: INSERT, ...answer, carryOut: true });
      await pay(75);
      const [line] = service.control.state().baskets as { basketId: number }[];
      expect(page.routes().at(-1)?.params).toMatchObject({ ids: String(line?.basketId) });
      await pay(75);
      await pay(50);
      expect([page.said(), page.basket()]).toEqual([[PART], [75, 50]]);
      expect(page.routes().at(-1)?.params).toMatchObject({ amount: 50 });
    },
  );

  test('is thanked, and pays from the basket, where neither the answer nor the basket names the line', async () => {
    const page = await openPage();
    for (const fault of [{ path: INSERT, ...nameless }, oneLook, { path: READ, status: 504 }])
      service.control.fail(fault);
    await page.give(75, [], true);
    expect([page.said(), page.page(), page.basket()]).toEqual([[ADDED], 'DonationDetails', [75]]);
  });

  test('gives a gift only where its line is known: the next press finds it', async () => {
    const page = await openPage();
    const attempt = createAttempt();
    const gift = {
      ...{ RecieverName: 'Noor', RecieverMobileNumber: '55667788', RecieverCountryCode: '974', Message: '' },
      ...{ DonorName: 'Amal', DonorMobileNumber: '33123456', DonorCountryCode: '974', hideAmountValue: false },
    };
    const gifts = () => (service.control.state().gifts as object[]).length;
    const before = gifts();
    const press = () => page.dispatch(AddProductToBasketAction(basketLine({ ...well, Amount: 75 }), { attempt, gift }));
    for (const fault of [{ path: INSERT, ...nameless }, oneLook, { path: READ, status: 504 }])
      service.control.fail(fault);
    await press();
    expect([page.said(), page.basket(), gifts()]).toEqual([[UNSURE], [75], before]);
    await press();
    expect([page.said(), page.basket(), gifts()]).toEqual([[ADDED], [75], before + 1]);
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
  service.control.fail({ path: INSERT, status: 504 });
  await page.give(75, []);
  expect([page.said(), page.basket()]).toEqual([[ADDED, UNSURE], [75]]);
  await page.give(75, []);
  expect([page.said(), page.basket()]).toEqual([[ADDED], [75, 75]]);
});

test('nor does what a guest has chosen, and a sign-in could not hand over at once', async () => {
  const page = await openPage();
  await page.give(75, []);
  service.control.fail({ path: 'api/Basket/UpdateDonorBasket', status: 504 });
  await page.dispatch(submitLogin('amal', 'Amal-2024!'));
  service.control.fail({ path: 'api/DonorBasket/InsertWithValidation', status: 504 });
  await page.give(75, []);
  expect([page.said(), page.basket()]).toEqual([[ADDED, UNSURE], [75]]);
});

test('nor does one that a donor had already chosen pass for what they gave as a guest, and was lost', async () => {
  const [other, page] = [await openPage(), await openPage()];
  await other.dispatch(submitLogin('amal', 'Amal-2024!'));
  other.dispatch((_dispatch, _getState, { navigation }) => navigation.navigate('AddToBasket', {}));
  await other.give(75, []);
  for (const fault of [{ path: INSERT, status: 504 }, oneLook, { path: READ, status: 504 }])
    service.control.fail(fault);
  await page.give(75, []);
  await page.dispatch(submitLogin('amal', 'Amal-2024!'));
  page.dispatch((_dispatch, _getState, { navigation }) => navigation.navigate('AddToBasket', {}));
  await page.give(75, []);
  expect([page.said(), page.basket()]).toEqual([[UNSURE, UNSURE], [75]]);
  await page.give(75, []);
  expect([page.said(), page.basket()]).toEqual([[ADDED], [75, 75]]);
});

test('what a guest gives while a sign-in is under way gets into the donor’s basket, too', async () => {
  const page = await openPage();
  const owners = () => (service.control.state().baskets as { owner: string }[]).map(({ owner }) => owner);
  await page.give(50, []);
  service.control.fail({ path: 'api/Basket/UpdateDonorBasket', delayMs: 500 });
  const signedIn = page.dispatch(submitLogin('amal', 'Amal-2024!'));
  await expect.poll(owners).toEqual(['donor 610001']);
  await page.give(75, []);
  expect(owners()).toEqual(['donor 610001', expect.stringContaining('guest')]);
  await signedIn;
  await page.dispatch(fetchCart());
  expect(owners()).toEqual(['donor 610001', 'donor 610001']);
});

describe('the same donor gives the same sum to the same cause from a second phone', () => {
  /** Both have opened the page before either gives. */
  async function takePhones() {
    const phones = await Promise.all([openPage(), openPage()]);
    for (const { dispatch } of phones) {
      await dispatch(submitLogin('amal', 'Amal-2024!'));
      dispatch((_dispatch, _getState, { navigation }) => navigation.navigate('AddToBasket', {}));
    }
    return phones;
  }

  test.each<[string, Partial<Fault> | undefined, said: string, basket: number[]]>([
    ['gets through', undefined, ADDED, [75, 75]],
    ['gets through, but its answer is lost', { status: 504, carryOut: true }, ADDED, [75, 75]],
    ['is lost', { status: 504 }, UNSURE, [75]],
  ])('when its request %s', async (_what, fault, said, basket) => {
    const [first, second] = await takePhones();
    await first.give(75, []);
    if (fault) service.control.fail({ path: 'api/DonorBasket/InsertWithValidation', ...fault });
    await second.give(75, []);
    expect([first.said(), second.said(), first.basket()]).toEqual([[ADDED], [said], basket]);
    if (said === ADDED) return;
    await second.give(75, []);
    expect([second.said(), second.basket()]).toEqual([[ADDED], [75, 75]]);
  });

  test('between a request that was lost and the next press', async () => {
    const [first, second] = await takePhones();
    service.control.fail({ path: 'api/DonorBasket/InsertWithValidation', status: 504 });
    await second.give(75, []);
    await first.give(75, []);
    expect([second.said(), first.said()]).toEqual([[FAILED], [ADDED]]);
    for (const [said, basket] of [
      [UNSURE, [75]],
      [ADDED, [75, 75]],
    ]) {
      await second.give(75, []);
      expect([second.said(), second.basket()]).toEqual([[said], basket]);
    }
  });
});

test('a donor whose session has ended hears so, signs in again, and gives from the same page', async () => {
  const page = await openPage();
  const signIn = () => page.dispatch(submitLogin('amal', 'Amal-2024!'));
  await signIn();
  page.dispatch((_dispatch, _getState, { navigation }) => navigation.navigate('AddToBasket', {}));
  for (const path of [
    'DonorBasket/InsertWithValidation',
    'DonorBasket/GetDonorBasket',
    'donations/GetDonorFourDigitCredit',
  ])
    service.control.fail({ path: `api/${path}`, status: 401, message: 'Please sign in again', times: 9 });
  await page.give(75, []);
  await vi.waitFor(() => expect(page.page()).toBe('LoginMainPage'));
  expect([page.said(), page.basket()]).toEqual([[FAILED, 'Your session has ended'], []]);

  service.control.reset();
  await signIn();
  page.dispatch((_dispatch, _getState, { navigation }) => navigation.navigate('AddToBasket', {}));
  await page.give(75, []);
  expect([page.said(), page.basket()]).toEqual([[ADDED], [75]]);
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
  const lostWithBasket = [{ status: 504, carryOut: true }, oneLook, { path: READ, status: 504 }];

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
      giveTo: (gift?: typeof noor, payNow = false) =>
        page.dispatch(AddProductToBasketAction(basketLine({ ...well, Amount: 75 }), { attempt, gift, payNow })),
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

  test('and one that comes back from the checkout is the same gift', async () => {
    const page = await openGift([]);
    await page.giveTo(noor, true);
    await page.giveTo(noor, true);
    expect([page.said(), page.held()]).toEqual([[], [[75, 'Noor +974 33123456']]]);
  });
});
