import { createHmac } from 'node:crypto';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Wallet } from '../../platform/wallet';
import type { CardPaymentReply } from '../../services/records/payment';
import { settings } from '../../settings';
import { createTestStore, type TestParts } from '../../store/testStore';
import { type CheckoutVisit, openCheckout, sumToPay } from './checkout';
import { loadFailureMessage } from './failure';
import { type MethodId, methodIds } from './methods';
import type { CheckoutParams, Phase } from './till';

beforeEach(() => void vi.useFakeTimers({ now: 1_800_000_000_000 }));
afterEach(() => void vi.useRealTimers());

const BASKET = [12, 34, 56].map(BasketId => ({ BasketId, Amount: 50, IsAvailable: true }));
const ROUTE = 'ChoosePayementMethod';

const later = <Value>(milliseconds: number, value: Value) =>
  new Promise<Value>(done => setTimeout(() => done(value), milliseconds));

interface Visit extends Pick<TestParts, 'api' | 'kept'> {
  params?: CheckoutParams;
  isGuest?: boolean;
  device?: 'android' | 'ios';
  wallet?: { canPay?: () => Promise<boolean>; token?: string; pay?: Wallet['pay'] };
}

/** A donor who has come from the basket to the checkout, with the whole stack beneath. */
async function visit({ api = {}, kept, params, isGuest = false, device = 'android', wallet = {} }: Visit = {}) {
  const basket = vi.fn(async () => [...BASKET]);
  const answers = {
    EncryptDonor: async () => 'a+b/c=',
    GetDonorFourDigitCredit: async () => ({ fourDigitCredit: '4242' }),
    GetDonorFavPaymentMethod: async () => ({ IsSuccess: true, Data: { PaymentTypeId: 8 } }),
    PayOnlyByCreditCard: async () => ({ IsSuccess: false }),
    GetDonorBasket: basket,
    GetUnregisteredDonorBasket: basket,
    baseURL: 'https://service.example/',
    ...api,
  };
  const store = createTestStore({
    api: answers,
    kept,
    stack: ['MainPage', 'CartPage1', ROUTE],
    wait: milliseconds => new Promise(done => setTimeout(done, milliseconds)),
    device: { os: device, getUniqueId: async () => 'd1' },
  });
  store.dispatch({ type: 'LOGIN_PROP_CHANGED', prop: isGuest ? 'tempDonorId' : 'donorId', value: isGuest ? 9 : 4711 });
  const opened: string[] = [];
  const sheetEnds: boolean[] = [];
  const outside = {
    wallet: {
      isAvailable: true,
      canPay: wallet.canPay ?? (async () => true),
      pay:
        wallet.pay ??
        (async () => ({
          token: wallet.token ?? 'wallet token',
          complete: async (isPaid: boolean) => void sheetEnds.push(isPaid),
        })),
    },
    openOutside: async (address: string) => void opened.push(address),
  };
  const open = (more?: CheckoutParams) => {
    const checkout = store.dispatch(openCheckout({ amount: 100, ids: ',12,34', ...params, ...more }, outside));
    checkout.start();
    return checkout;
  };
  const checkout = open();
  await vi.advanceTimersByTimeAsync(10);
  const route = () => store.routes().at(-1);
  return {
    checkout,
    open,
    store,
    basket,
    opened,
    sheetEnds,
    route,
    names: () => store.routes().map(({ name }) => name),
  };
}

const pass = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);

async function payBySavedCard(checkout: CheckoutVisit) {
  checkout.pick(methodIds.savedCard);
  void checkout.pay();
  await pass(0);
}

/** How the checkout stands when the donor comes back to it after a while. */
async function phaseAfter(milliseconds: number, checkout: CheckoutVisit) {
  await pass(milliseconds);
  void checkout.check();
  await pass(0);
  return checkout.get().phase;
}

/** Leaves the page above the checkout. */
async function goBack(store: Awaited<ReturnType<typeof visit>>['store'], checkout: CheckoutVisit) {
  store.dispatch((_dispatch, _getState, { navigation }) => navigation.goBack());
  await phaseAfter(0, checkout);
}

const paid: CardPaymentReply = { success: 'true', transId: 77, donationAmount: 100 };

test('the service gets a signed order of exactly what the donor has chosen', async () => {
  const PayByCreditCard = vi.fn(async (_token: string) => paid);
  const { checkout, names, route, store } = await visit({ api: { PayByCreditCard } });
  await payBySavedCard(checkout);
  await pass(2000);

  const [header, claims, signature] = (PayByCreditCard.mock.calls[0]?.[0] ?? '').split('.');
  const expected = createHmac('sha256', settings.savedCardSecret ?? '')
    .update(`${header}.${claims}`)
    .digest('base64url');
  expect(signature).toBe(expected);
  const { iss, exp, additional } = JSON.parse(Buffer.from(claims ?? '', 'base64url').toString());
  expect({ iss, exp }).toEqual({ iss: 'https://service.example', exp: 1_800_000_000_010 + 1000 });
  expect(JSON.parse(additional)).toMatchObject({ DonorId: 4711, DonationAmount: 100, donationIds: ',12,34' });

  expect(names()).toEqual(['MainPage', 'CartPage1', 'DonationInvoice']);
  expect(route()?.params).toMatchObject({ item: { ReceiptId: 77 } });
  expect(store.reports).toContainEqual(['attribution.trackEvent', 'cardPayment']);
});

test('what has been paid waits no more, so that the same again is a new donation; the rest still waits', async () => {
  const waiting = (id: string) => ({ purposes: [id], lines: [{ key: id, amount: 50, reply: { BasketIds: id } }] });
  const { checkout, store } = await visit({
    api: { PayByCreditCard: async () => paid },
    kept: { waitingDonations: JSON.stringify([waiting('12'), waiting('56')]) },
  });
  await payBySavedCard(checkout);
  await pass(2000);
  expect(JSON.parse(store.device.get('waitingDonations') ?? '')).toEqual([waiting('56')]);
});

test('a double tap pays once, even from a second visit while the first payment runs', async () => {
  const PayByCreditCard = vi.fn(() => later(3000, paid));
  const { checkout, open } = await visit({ api: { PayByCreditCard, GetDonorBasket: async () => [] } });
  await payBySavedCard(checkout);
  void checkout.pay();
  const second = open();
  await pass(10);
  await payBySavedCard(second);
  await pass(10_000);
  expect(PayByCreditCard).toHaveBeenCalledTimes(1);
  expect(second.get().phase).toBe('gone');
});

test('a refused card leaves the checkout as it was; the next attempt begins anew', async () => {
  const PayByCreditCard = vi.fn(async () => ({ success: 'false', message: 'No funds' }));
  const { checkout, names, route, store } = await visit({ api: { PayByCreditCard } });
  await payBySavedCard(checkout);
  expect(checkout.get()).toMatchObject({ progress: 'refused', sheet: 'progress' });
  await pass(2000);
  expect(names()).toEqual(['MainPage', 'CartPage1', ROUTE, 'DonationsFailed']);
  expect(route()?.params).toMatchObject({ errorMsg: 'No funds' });
  expect(checkout.get()).toMatchObject({ phase: 'open', sheet: undefined });

  await goBack(store, checkout);
  void checkout.pay();
  await pass(0);
  expect(PayByCreditCard).toHaveBeenCalledTimes(2);
});

const MINUTE = 60_000;

test.each<[string, (time: number) => typeof BASKET | undefined, phases: Phase[]]>([
  ['was never sent', () => [...BASKET], ['unsure', 'unsure', 'open']],
  ['was charged at once', () => [], ['gone', 'gone', 'gone']],
  [
    'was charged, which a bad minute later makes no doubt of',
    time => (time < MINUTE ? [] : undefined),
    ['gone', 'gone', 'gone'],
  ],
  ['is charged after three minutes', time => (time < 3 * MINUTE ? [...BASKET] : []), ['unsure', 'gone', 'gone']],
  ['cannot be told by the basket either', () => undefined, ['unsure', 'unsure', 'unsure']],
])(
  'after a lost answer nobody pays again before it is certain that the first order %s',
  async (_case, left, phases) => {
    const PayByCreditCard = vi.fn(async () => undefined);
    const began = Date.now();
    const api = { PayByCreditCard, GetDonorBasket: async () => left(Date.now() - began) };
    const { checkout, names, open } = await visit({ api });
    await payBySavedCard(checkout);
    expect(checkout.get().progress).toBe('unknown');

    const seen: Phase[] = [];
    for (const wait of [5000, 4 * MINUTE, MINUTE]) {
      seen.push(await phaseAfter(wait, checkout));
      if (seen.at(-1) !== 'unsure') continue;
      // Neither here, nor on a second visit, nor while the basket is looked into.
      const second = open();
      for (const visited of [checkout, second]) void visited.pay();
      await pass(10);
      expect([checkout.get().phase, second.get().phase]).toEqual(['unsure', 'unsure']);
    }
    expect(seen).toEqual(phases);
    expect(PayByCreditCard).toHaveBeenCalledTimes(1);
    expect(names().at(-1)).toBe(ROUTE);
  },
);

test.each<[string, kept: object, phases: Phase[]]>([
  ['was dated by the phone’s clock, as older versions did', { until: 1 }, ['unsure', 'unsure', 'open']],
  ['was dated by a clock that ran ahead', { sentAt: 9_999_999_999_999 }, ['unsure', 'unsure', 'open']],
  ['went out an hour ago', { sentAt: 1_800_000_000_000 - 60 * MINUTE }, ['open', 'open', 'open']],
])('an order from before the start that %s counts as new where its time is unknown', async (_case, time, phases) => {
  const sentOrders = JSON.stringify([{ ids: ',12', by: 'bank', ...time }]);
  let isAnswered = false;
  const { checkout } = await visit({
    kept: { sentOrders },
    api: {
      now: () => (isAnswered ? Date.now() : undefined),
      async GetDonorBasket() {
        isAnswered = true;
        return BASKET;
      },
    },
  });
  const seen = [checkout.get().phase];
  for (const wait of [4 * MINUTE, 2 * MINUTE]) seen.push(await phaseAfter(wait, checkout));
  expect(seen).toEqual(phases);
});

test.each([
  ['a phone’s clock that jumps', 60 * MINUTE],
  ['one that is set back', -60 * MINUTE],
  ['a service that names whole seconds', 0],
])('%s makes no order in doubt an old one', async (_case, jump) => {
  const PayByCreditCard = vi.fn(async () => undefined);
  const began = performance.now();
  let step = 0;
  const now = () => 1_800_000_000_000 + performance.now() - began - step;
  const { checkout } = await visit({ api: { PayByCreditCard, now } });
  await payBySavedCard(checkout);
  vi.setSystemTime(Date.now() + jump);
  step = 1000;
  for (const [wait, phase] of [
    [3000, 'unsure'],
    [4 * MINUTE, 'unsure'],
    [MINUTE, 'open'],
  ] as const)
    expect(await phaseAfter(wait, checkout)).toBe(phase);
});

test('a donation that was charged without an answer says nothing of another one', async () => {
  let basket = BASKET;
  const api = { PayByCreditCard: async () => undefined, GetDonorBasket: async () => basket };
  const { checkout, open } = await visit({ api });
  await payBySavedCard(checkout);
  await pass(2000);
  expect(checkout.get().phase).toBe('unsure');
  basket = BASKET.slice(2);
  const both = open({ amount: 150, ids: ',12,34,56' });
  await pass(10);
  expect(both.get().phase).toBe('changed');
});

test('an order in doubt is remembered while its lines are on their way into another basket', async () => {
  let basket = BASKET;
  const PayByCreditCard = vi.fn(async () => undefined);
  const { checkout, open } = await visit({ api: { PayByCreditCard, GetDonorBasket: async () => basket } });
  await payBySavedCard(checkout);
  await pass(2000);
  basket = [];
  void checkout.check();
  await pass(10);
  expect(checkout.get().phase).toBe('gone');
  basket = BASKET;
  const next = open();
  await pass(10);
  await payBySavedCard(next);
  expect(next.get().phase).toBe('unsure');
  expect(PayByCreditCard).toHaveBeenCalledTimes(1);
});

test('a basket that a guest’s lines have not reached does not tell that they were paid', async () => {
  const { checkout, store } = await visit({
    api: { PayByCreditCard: async () => undefined, GetDonorBasket: async () => [] },
  });
  store.device.set('tempDonorId', '900');
  await payBySavedCard(checkout);
  for (const wait of [2000, 10 * MINUTE]) expect(await phaseAfter(wait, checkout)).toBe('unsure');
  store.device.delete('tempDonorId');
  expect(await phaseAfter(0, checkout)).toBe('gone');
});

test('a payment that is refused while a guest’s lines are on their way to the donor has failed, and can be tried again', async () => {
  let lines: typeof BASKET = [];
  const PayByCreditCard = vi.fn(async () =>
    lines.length > 0 ? paid : { success: 'false', message: 'Not in your basket' },
  );
  const { checkout, names, route, store } = await visit({
    api: { PayByCreditCard, GetDonorBasket: async () => lines },
  });
  store.device.set('tempDonorId', '900');
  await payBySavedCard(checkout);
  await pass(2000);
  expect(route()).toMatchObject({ name: 'DonationsFailed', params: { errorMsg: 'Not in your basket' } });
  await goBack(store, checkout);
  expect(checkout.get().phase).toBe('open');
  lines = BASKET;
  void checkout.pay();
  await pass(2000);
  expect(names().at(-1)).toBe('DonationInvoice');
});

test('nobody is charged who has left before the order went out', async () => {
  const PayByCreditCard = vi.fn(async () => paid);
  const { checkout, store } = await visit({ api: { PayByCreditCard, MergeDonorBasket: () => later(1000, {}) } });
  store.device.set('tempDonorId', '900');
  await payBySavedCard(checkout);
  store.dispatch((_dispatch, _getState, { navigation }) => navigation.goBack());
  await pass(5000);
  expect(PayByCreditCard).not.toHaveBeenCalled();
  expect(store.toasts).toEqual([]);
});

test('who has closed the debit card’s page unpaid says so, and pays in another way; a link may be an old one', async () => {
  const api = { GetFailedCheckoutMessage: async () => ({ Message: 'Declined' }) };
  const { checkout, opened, store } = await visit({ api });
  checkout.pick(methodIds.debitCard);
  void checkout.pay();
  await pass(0);
  expect(await store.dispatch(loadFailureMessage('90'))).toBe('Declined');
  expect(await phaseAfter(0, checkout)).toBe('outside');
  await checkout.notPaid();
  expect(checkout.get().phase).toBe('open');
  void checkout.pay();
  await pass(0);
  expect(opened).toHaveLength(2);
});

test('a card that is refused for one donation says nothing of another that the bank still works on', async () => {
  const PayByCreditCard = vi.fn<() => Promise<CardPaymentReply | undefined>>(async () => undefined);
  const { checkout, open, store } = await visit({ api: { PayByCreditCard } });
  await payBySavedCard(checkout);
  await pass(2000);

  PayByCreditCard.mockResolvedValue({ success: 'false', message: 'No funds' });
  const other = open({ amount: 50, ids: ',56' });
  await pass(10);
  await payBySavedCard(other);
  await pass(2000);
  await store.dispatch(loadFailureMessage('90'));
  expect(other.get().phase).toBe('open');

  await goBack(store, checkout);
  const again = open();
  await pass(10);
  for (const { get, pay } of [checkout, again]) {
    expect(get().phase).toBe('unsure');
    void pay();
  }
  await pass(1000);
  expect(PayByCreditCard).toHaveBeenCalledTimes(2);
});

test('an app that was closed while the bank worked remembers it', async () => {
  const before = await visit({ api: { PayByCreditCard: () => new Promise(() => {}) } });
  await payBySavedCard(before.checkout);
  const PayByCreditCard = vi.fn();
  const { checkout } = await visit({ api: { PayByCreditCard }, kept: Object.fromEntries(before.store.device) });
  await payBySavedCard(checkout);
  expect(checkout.get().phase).toBe('unsure');
  expect(PayByCreditCard).not.toHaveBeenCalled();
});

test.each<[string, () => Promise<typeof BASKET | undefined>, Phase]>([
  // Some networks repeat a request: the second is refused, for what the first has paid.
  ['the lines have left it', async () => [], 'gone'],
  ['nobody can read it', async () => undefined, 'unsure'],
])('a refusal is none as long as the basket does not confirm it: %s', async (_case, GetDonorBasket, phase) => {
  const PayByCreditCard = async () => ({ success: 'false', message: 'Your basket has changed' });
  const { checkout, names } = await visit({ api: { PayByCreditCard, GetDonorBasket } });
  await payBySavedCard(checkout);
  await pass(2000);
  expect(names().at(-1)).toBe(ROUTE);
  expect(checkout.get().phase).toBe(phase);
});

test('a refusal waits for the basket, and is told as soon as that can be read', async () => {
  const baskets = [undefined, undefined, BASKET];
  const { checkout, names, store } = await visit({
    api: {
      PayByCreditCard: async () => ({ success: 'false', message: 'No funds' }),
      GetDonorBasket: async () => baskets.shift(),
    },
  });
  await payBySavedCard(checkout);
  await pass(2000);
  expect([checkout.get().phase, store.toasts]).toEqual(['unsure', []]);
  expect([await phaseAfter(0, checkout), names().at(-1)]).toEqual(['open', ROUTE]);
  expect(store.toasts).toMatchObject([{ message: 'No funds' }]);
});

test.each([
  ['brings the receipt', paid, ['MainPage', 'CartPage1', 'DonationInvoice'], 'unsure'],
  ['that refuses lets the donor pay again', { success: 'false' }, ['MainPage', 'CartPage1', ROUTE], 'open'],
])('no answer within a minute is a lost one; a late one %s', async (_case, answer, left, phase) => {
  const { checkout, names, store } = await visit({ api: { PayByCreditCard: () => later(70_000, answer) } });
  await payBySavedCard(checkout);
  await pass(62_000);
  expect(checkout.get().phase).toBe('unsure');
  expect(await phaseAfter(8000, checkout)).toBe(phase);
  expect(names()).toEqual(left);
  const outcomes = store.reports.map(([, event]) => event).filter(event => String(event).startsWith('purchase '));
  expect(outcomes).toEqual(answer === paid ? ['purchase completed'] : []);
});

test('a late refusal counts by a look into the basket that begins after it', async () => {
  let lines = BASKET;
  const { checkout } = await visit({
    api: { PayByCreditCard: () => later(70_000, { success: 'false' }), GetDonorBasket: () => later(5000, lines) },
  });
  await payBySavedCard(checkout);
  expect(await phaseAfter(68_000, checkout)).toBe('unsure');
  // What got through has paid; a network has sent it twice, and the second answer refuses.
  lines = [];
  expect(await phaseAfter(6000, checkout)).toBe('unsure');
  expect(await phaseAfter(6000, checkout)).toBe('gone');
});

test.each([methodIds.savedCard, methodIds.wallet])('an answer that says nothing is none (%d)', async method => {
  const nothing = async () => ({});
  const { checkout, names } = await visit({ api: { PayByCreditCard: nothing, initiateWalletPayment: nothing } });
  checkout.pick(method);
  void checkout.pay();
  await pass(3000);
  expect([checkout.get().phase, names().at(-1)]).toEqual(['unsure', ROUTE]);
});

test.each<[string, object, message: unknown, opens: string]>([
  ['a payment', paid, expect.stringContaining('has arrived'), 'DonationInvoice'],
  ['a refusal', { success: 'false', message: 'No funds' }, 'No funds', 'CartPage1'],
])('a donor who has gone back in the middle hears of %s, and keeps the page', async (_case, answer, message, opens) => {
  const getDonationInvoice = async () => ({ Data: [{ ReceiptNo: 5, TotalAmount: 100 }] });
  const { checkout, names, store } = await visit({
    api: { PayByCreditCard: () => later(1000, answer), getDonationInvoice },
  });
  await payBySavedCard(checkout);
  store.dispatch((_dispatch, _getState, { navigation }) => navigation.goBack());
  checkout.leave();
  await pass(4000);
  const purchases = store.reports.filter(([name, event]) => name === 'attribution.trackEvent' && event === 'purchase');
  expect(purchases.map(([, , details]) => details)).toEqual(answer === paid ? [{ revenue: 100 }] : []);
  expect(names()).toEqual(['MainPage', 'CartPage1']);
  expect(store.toasts).toMatchObject([{ message }]);
  store.toasts[0]?.onPress?.();
  expect(names().at(-1)).toBe(opens);
});

test('the card page is followed to its first result, and no further', async () => {
  const { checkout, names, route, store } = await visit({ params: { amount: 0.1 + 9.95, ids: ',12&x=1' } });
  checkout.pick(methodIds.newCard);
  void checkout.pay();
  await pass(0);
  const page = checkout.get().cardPage;
  expect(page?.address).toBe(
    `${settings.cardPaymentUrl}en/creditcard/index?amount=10.05&donationIds=,12%26x%3D1&donorid=a%2Bb%2Fc%3D&isRecurrent=false`,
  );
  page?.follow('https://bank.example/3d-secure');
  page?.follow('https://site.example/en/creditcard/paymentsuccessgateway?checkOutId=88&lang=en#top');
  page?.follow('https://site.example/en/creditcard/paymentsuccessgateway?checkOutId=89');
  page?.follow('https://site.example/en/creditcard/paymentfailedgateway?checkoutId=90');
  await pass(1000);
  expect(names()).toEqual(['MainPage', 'CartPage1', 'DonationInvoice']);
  expect(route()?.params).toEqual({ item: { ReceiptId: '88' }, isPaidHere: true });
  expect(store.reports.filter(([, name]) => name === 'purchase completed')).toHaveLength(1);
  expect(checkout.get()).toMatchObject({ phase: 'paid', cardPage: undefined });
});

test.each<[string, boolean, Phase]>([
  ['as it was has charged nothing', false, 'open'],
  ['after the form was sent may still charge the card', true, 'unsure'],
])('a card page that is closed %s', async (_case, isSent, phase) => {
  const { checkout, basket, names } = await visit({ isGuest: true });
  checkout.pick(methodIds.newCard);
  void checkout.pay();
  await pass(0);
  if (isSent) checkout.get().cardPage?.submit();
  checkout.get().cardPage?.close();
  await pass(0);
  expect(basket).toHaveBeenCalled();
  expect(checkout.get()).toMatchObject({ phase, cardPage: undefined });
  expect(names().at(-1)).toBe(ROUTE);
});

test('a bank that asks for its code takes its time: nothing can be paid anew soon after the answer', async () => {
  const { checkout } = await visit();
  checkout.pick(methodIds.newCard);
  void checkout.pay();
  await pass(0);
  const page = checkout.get().cardPage;
  page?.submit();
  await pass(4 * MINUTE);
  page?.submit();
  await pass(4 * MINUTE + 50_000);
  page?.close();
  for (const [wait, phase] of [
    [0, 'unsure'],
    [MINUTE, 'unsure'],
    [4 * MINUTE, 'open'],
  ] as const)
    expect(await phaseAfter(wait, checkout)).toBe(phase);
});

test('support for the app is paid with the donation, added once, and left out when the basket refuses it', async () => {
  let isRefused = false;
  const InsertWithValidationOrUnregisteredDonor = vi.fn(async () =>
    isRefused ? { Succeed: false } : { Succeed: true, BasketIds: '56', Amount: 50 },
  );
  const PayByCreditCard = vi.fn(async (_token: string) => ({ success: 'false' }));
  const { checkout, store } = await visit({ api: { InsertWithValidationOrUnregisteredDonor, PayByCreditCard } });
  const order = (call: number) => {
    const claims = PayByCreditCard.mock.calls[call]?.[0].split('.')[1] ?? '';
    const { DonationAmount, donationIds } = JSON.parse(
      JSON.parse(Buffer.from(claims, 'base64url').toString()).additional,
    );
    return [DonationAmount, donationIds];
  };

  for (const amount of [10, 50, 50, 50]) checkout.toggleSupport(amount);
  expect(sumToPay(checkout.get())).toBe(150);
  await payBySavedCard(checkout);
  await pass(2000);
  await goBack(store, checkout);
  void checkout.pay();
  await pass(2000);
  await goBack(store, checkout);
  expect([order(0), order(1)]).toEqual([
    [150, ',12,34,56'],
    [150, ',12,34,56'],
  ]);
  expect(InsertWithValidationOrUnregisteredDonor).toHaveBeenCalledTimes(1);

  isRefused = true;
  checkout.toggleSupport(5);
  void checkout.pay();
  await pass(2000);
  expect(order(2)).toEqual([100, ',12,34']);
  expect(sumToPay(checkout.get())).toBe(100);
  expect(store.toasts.map(({ title }) => title)).toEqual([expect.stringContaining("couldn't be added")]);
});

test('what comes back every month is asked about once, where the method cannot deduct it', async () => {
  const { checkout, opened } = await visit({ params: { ReccurentAmount: 50 } });
  checkout.pick(methodIds.debitCard);
  void checkout.pay();
  await pass(0);
  expect(checkout.get().sheet).toBe('recurring');
  checkout.closeSheet();
  await pass(0);
  expect(checkout.get().phase).toBe('open');

  void checkout.pay();
  await pass(0);
  checkout.payAnyway();
  checkout.payAnyway();
  await pass(600);
  expect(opened).toEqual([
    `${settings.debitPaymentUrl}en/qa/donation/MobileCheckout?donationIds=,12,34&donorid=4711&auth=a%2Bb%2Fc%3D&type=2&IsNewApp=true`,
  ]);
  expect(checkout.get()).toMatchObject({ phase: 'outside', sheet: undefined });
});

const cannotSay = () => later(300, true).then(() => Promise.reject(new Error('No services')));

test.each<[string, Visit['wallet'], Visit['params']?]>([
  ['a question was answered', {}, { ReccurentAmount: 50 }],
  ['the phone knows of a card', { canPay: () => later(300, true) }],
  ['the phone knows of none', { canPay: () => later(300, false) }],
  ['the phone has failed', { canPay: cannotSay }],
])('the wallet neither opens nor fails over another page, where the donor is before %s', async (...row) => {
  const [, wallet, params] = row;
  const pay = vi.fn(async () => undefined);
  const { checkout, names, store } = await visit({ params, wallet: { pay, ...wallet } });
  checkout.pick(methodIds.wallet);
  void checkout.pay();
  await pass(0);
  checkout.payAnyway();
  store.dispatch((_dispatch, _getState, { navigation }) => navigation.goBack());
  await pass(1000);
  expect([pay.mock.calls, store.toasts, names(), checkout.get().phase]).toEqual([
    [],
    [],
    ['MainPage', 'CartPage1'],
    'open',
  ]);
});

const lost = async () => undefined;
const no = async () => ({ IsSuccess: false, Message: 'Not now' });
const fail = () => Promise.reject(new Error('No connection'));
const monthly = BASKET.map(line => ({ ...line, IsRecurrent: true }));

test.each<[string, Visit['api'], isRecurrent: boolean | undefined, kept?: Visit['kept']]>([
  ['the service says so by now', { PayOnlyByCreditCard: async () => ({ IsSuccess: true }) }, true],
  ['the service says no by now', {}, false],
  ['only the basket tells', { PayOnlyByCreditCard: lost, GetDonorBasket: async () => monthly }, true],
  ['nobody says', { PayOnlyByCreditCard: lost, GetDonorBasket: lost }, undefined],
  [
    'the service says no to the question itself',
    { PayOnlyByCreditCard: no, GetDonorBasket: async () => monthly },
    true,
  ],
  ['it may not know a guest’s lines yet', { GetDonorBasket: async () => monthly }, true, { tempDonorId: '900' }],
  ['nor does the basket hold them', { GetDonorBasket: async () => [] }, undefined, { tempDonorId: '900' }],
])('whether it comes back every month is found out before it is paid: %s', async (...row) => {
  const [, api, isRecurrent, kept] = row;
  // With it the question about the lines gets lost, too.
  const { checkout, opened, store } = await visit({ api: { GetDonorFourDigitCredit: fail, ...api }, kept });
  for (const method of [methodIds.debitCard, methodIds.newCard]) {
    checkout.pick(method);
    void checkout.pay();
    await pass(0);
    expect(checkout.get().sheet).toBe(isRecurrent && method === methodIds.debitCard ? 'recurring' : undefined);
    checkout.closeSheet();
    await pass(0);
    await checkout.notPaid();
  }
  expect(checkout.get().cardPage?.address.split('isRecurrent=')[1]).toBe(isRecurrent?.toString());
  expect([opened.length, store.toasts.length]).toEqual([
    Number(isRecurrent === false),
    isRecurrent === undefined ? 2 : 0,
  ]);
});

test.each([
  [methodIds.newCard, 9.99, false],
  [methodIds.newCard, 10, true],
  [methodIds.wallet, 9.99, false],
  [methodIds.cash, 999.99, false],
  [methodIds.cash, 1000, true],
])('method %i takes %d QAR: %s', async (method, amount, isTaken) => {
  const { checkout, names } = await visit({ params: { amount }, wallet: { pay: async () => undefined } });
  checkout.pick(method);
  void checkout.pay();
  await pass(0);
  expect(Boolean(checkout.get().cardPage) || names().at(-1) === 'OrderHomeCollector').toBe(isTaken);
});

test.each([
  ['android', { ApplePayToken: '', GooglePayToken: 'wallet token', PaymentTypeId: 11 }],
  ['ios', { ApplePaytoken: 'wallet token', GooglePayToken: '', PaymentTypeId: 10 }],
] as const)('the wallet of %s pays, and its sheet hears the outcome', async (device, fields) => {
  const initiateWalletPayment = vi.fn(async () => ({ IsSuccess: true, Data: { CheckoutId: 99 } }));
  const { checkout, names, sheetEnds } = await visit({ device, isGuest: true, api: { initiateWalletPayment } });
  expect(checkout.get().method).toBe(methodIds.wallet);
  void checkout.pay();
  await pass(2000);
  expect(initiateWalletPayment).toHaveBeenCalledExactlyOnceWith({
    DonorId: 0,
    DonationIds: ',12,34',
    DonationAmount: 100,
    ...fields,
  });
  expect(sheetEnds).toEqual([true]);
  expect(names()).toEqual(['MainPage', 'CartPage1', 'DonationInvoice']);
});

test.each<[string, Visit, object]>([
  [
    'refused',
    { api: { initiateWalletPayment: async () => ({ IsSuccess: false, Data: { ErrorMessage: 'No' } }) } },
    { errorMessage: 'No' },
  ],
  ['without a token', { wallet: { token: '' } }, { errorMessage: 'Donation Failed' }],
  ['not set up', { wallet: { canPay: async () => false } }, { errorMessage: 'Please set up Google Pay on your phone' }],
])('after a wallet payment that is %s, the donor can pay in another way', async (_case, parts, shown) => {
  const { checkout, route, store } = await visit(parts);
  checkout.pick(methodIds.wallet);
  void checkout.pay();
  await pass(0);
  expect(route()).toMatchObject({ name: 'GoogleApplePayDonationsFailed', params: shown });
  await goBack(store, checkout);
  expect(checkout.get().phase).toBe('open');
});

test.each<[string, Wallet['pay'], said: number]>([
  ['that the donor closes', async () => undefined, 0],
  ['that fails', () => Promise.reject(new Error('No services')), 1],
])('a wallet %s charges nothing, and only a failure is told', async (_case, pay, said) => {
  const { checkout, names, store } = await visit({ wallet: { pay } });
  checkout.pick(methodIds.wallet);
  void checkout.pay();
  await pass(0);
  expect([checkout.get().phase, names().at(-1), store.toasts.length]).toEqual(['open', ROUTE, said]);
});

test('the donor’s own choice outlasts defaults that come late; a guest is asked nothing', async () => {
  const slow = await visit({
    api: { GetDonorFavPaymentMethod: () => later(500, { IsSuccess: true, Data: { PaymentTypeId: 9 } }) },
  });
  slow.checkout.pick(methodIds.cash);
  await pass(1000);
  expect(slow.checkout.get().method).toBe(methodIds.cash);

  const GetDonorFavPaymentMethod = vi.fn();
  const guest = await visit({
    isGuest: true,
    wallet: { canPay: async () => false },
    api: { GetDonorFavPaymentMethod },
  });
  expect(guest.checkout.get()).toMatchObject({ method: methodIds.newCard, isCardOnly: null });
  expect(GetDonorFavPaymentMethod).not.toHaveBeenCalled();
});

test('the payment page is told who pays, not that the service refused to say so', async () => {
  const answers = [{ Success: false, Message: 'Later' }, 'donor'];
  const { checkout } = await visit({ api: { EncryptDonor: async () => answers.shift() } });
  checkout.pick(methodIds.newCard);
  void checkout.pay();
  await pass(0);
  expect(checkout.get().cardPage?.address).toContain('donorid=donor&');
});

test('each payment page gets a new name of who pays; the last one serves while the service is silent', async () => {
  const answers: (string | undefined)[] = ['opening', 'first', 'second'];
  const { checkout, opened } = await visit({ api: { EncryptDonor: async () => answers.shift() } });
  checkout.pick(methodIds.debitCard);
  for (let press = 0; press < 3; press++) {
    void checkout.pay();
    await pass(1000);
    await checkout.notPaid();
  }
  expect(opened.map(address => new URL(address).searchParams.get('auth'))).toEqual(['first', 'second', 'second']);
});

test('no payment page opens for a donor who has left before its address was known', async () => {
  const { checkout, opened, store } = await visit({ api: { EncryptDonor: () => later(500, 'donor') } });
  checkout.pick(methodIds.debitCard);
  void checkout.pay();
  await pass(100);
  store.dispatch((_dispatch, _getState, { navigation }) => navigation.goBack());
  await pass(1000);
  expect([checkout.get().phase, opened]).toEqual(['open', []]);
});

test.each([0, 1000])(
  'who signs in above a checkout that is %d ms old is not charged as the guest before',
  async age => {
    const payers = ['guest', 'donor'];
    const { checkout, store } = await visit({
      isGuest: true,
      api: { EncryptDonor: () => later(500, payers.shift()) },
    });
    await pass(age);
    store.device.delete('encryptDonor');
    store.dispatch({ type: 'LOGIN_PROP_CHANGED', prop: 'donorId', value: 4711 });
    await pass(1000);
    expect(store.device.get('encryptDonor')).toBeUndefined();

    checkout.pick(methodIds.newCard);
    void checkout.pay();
    await pass(1000);
    expect(checkout.get().cardPage?.address).toContain('donorid=donor&');
  },
);

test.each([
  ['a line has left it', BASKET.slice(1)],
  ['others have completed a cause', [{ ...BASKET[0], IsAvailable: false }, ...BASKET.slice(1)]],
  ['a donation has another amount', [{ ...BASKET[0], Amount: 60 }, ...BASKET.slice(1)]],
])(
  'a basket that has changed meanwhile is told, and nobody is asked to pay for the rest unseen: %s',
  async (_case, basket) => {
    const refused = async () => ({ success: 'false', message: 'Your basket has changed' });
    const { checkout, route, store } = await visit({
      api: { PayByCreditCard: refused, GetDonorBasket: async () => basket },
    });
    await payBySavedCard(checkout);
    await pass(2000);
    expect(route()?.params).toMatchObject({ errorMsg: 'Your basket has changed' });
    expect(store.getState().cart.dataSelected).toEqual(basket);
    await goBack(store, checkout);
    expect(checkout.get().phase).toBe('changed');
  },
);

test.each<[string, MethodId]>([
  ['saved card', methodIds.savedCard],
  ['wallet', methodIds.wallet],
  ['debit card', methodIds.debitCard],
])('a donor whose session has ended signs in again, and pays where they were: %s', async (_way, method) => {
  let hasEnded = false;
  const PayByCreditCard = vi.fn(async () => paid);
  /** As the client does before anybody hears of the refusal. */
  const tellStore = () => store.dispatch({ type: 'LOGIN_PROP_CHANGED', prop: 'hasEnded', value: hasEnded });
  const { checkout, opened, route, store } = await visit({
    api: {
      PayByCreditCard,
      initiateWalletPayment: async () => ({ IsSuccess: false, Message: 'Please sign in again' }),
      async GetDonorBasket() {
        if (hasEnded) tellStore();
        return hasEnded ? undefined : BASKET;
      },
      async GetDonorFourDigitCredit() {
        if (hasEnded) throw Object.assign(new Error('Unknown donor'), { response: { status: 401 } });
        return { fourDigitCredit: '4242' };
      },
      EncryptDonor: async () => undefined,
    },
  });
  checkout.pick(method);
  hasEnded = true;
  void checkout.pay();
  await pass(1000);
  expect([checkout.get().phase, opened, PayByCreditCard.mock.calls]).toEqual(['signedOut', [], []]);

  checkout.signIn();
  expect(route()).toMatchObject({ name: 'LoginMainPage', params: { navigateToCurrentScreenAfterAuthSuccess: true } });
  await goBack(store, checkout);
  expect(checkout.get().phase).toBe('signedOut');
  hasEnded = false;
  tellStore();
  expect([await phaseAfter(0, checkout), store.toasts]).toEqual(['open', []]);
});

test('a donor whose session has ended is no guest: no wallet opens before they have signed in again', async () => {
  const pay = vi.fn(async () => undefined);
  const api = { GetDonorFourDigitCredit: fail, PayOnlyByCreditCard: lost, GetDonorBasket: lost };
  const { checkout, store } = await visit({ api, wallet: { pay } });
  store.dispatch({ type: 'LOGIN_PROP_CHANGED', prop: 'hasEnded', value: true });
  checkout.pick(methodIds.wallet);
  void checkout.pay();
  await pass(0);
  expect([checkout.get().phase, pay.mock.calls]).toEqual(['signedOut', []]);
});

test('a payment in doubt is known to the donor who signs in again, here or after another start', async () => {
  let hasEnded = false;
  const tellStore = () => store.dispatch({ type: 'LOGIN_PROP_CHANGED', prop: 'hasEnded', value: hasEnded });
  const PayByCreditCard = vi.fn(async () => {
    hasEnded = true;
    tellStore();
  });
  const { checkout, store } = await visit({
    api: { PayByCreditCard, GetDonorBasket: async () => (hasEnded ? undefined : BASKET) },
  });
  await payBySavedCard(checkout);
  await pass(3000);
  expect(checkout.get().phase).toBe('signedOut');
  hasEnded = false;
  tellStore();
  expect(await phaseAfter(0, checkout)).toBe('unsure');
  const later = await visit({ kept: Object.fromEntries(store.device) });
  expect(later.checkout.get().phase).toBe('unsure');
  expect(PayByCreditCard).toHaveBeenCalledTimes(1);
});

test.each([
  ['another', '1111', methodIds.savedCard],
  ['none', null, methodIds.newCard],
])(
  'a saved card that was replaced from elsewhere by %s is shown before anything is charged',
  async (_card, digits, method) => {
    const PayByCreditCard = vi.fn(async () => paid);
    const cards = ['4242', digits];
    const { checkout, store } = await visit({
      api: { PayByCreditCard, GetDonorFourDigitCredit: async () => ({ fourDigitCredit: cards.shift() }) },
    });
    await payBySavedCard(checkout);
    expect(checkout.get()).toMatchObject({ phase: 'open', sheet: undefined, savedCard: digits ?? undefined, method });
    expect(PayByCreditCard).not.toHaveBeenCalled();
    expect(store.toasts).toHaveLength(1);
  },
);

test('a guest’s lines that the sign-in could not hand over reach the donor before the payment', async () => {
  const MergeDonorBasket = vi.fn(async () => ({ status: 200 }));
  const PayByCreditCard = vi.fn(async () => paid);
  const { checkout, store } = await visit({ api: { MergeDonorBasket, PayByCreditCard } });
  store.device.set('tempDonorId', '900');
  await payBySavedCard(checkout);
  expect(MergeDonorBasket).toHaveBeenCalledExactlyOnceWith('900', 4711);
  expect(MergeDonorBasket.mock.invocationCallOrder).toEqual([
    expect.toSatisfy(at => at < (PayByCreditCard.mock.invocationCallOrder[0] ?? 0)),
  ]);
});

test('paying does not wait for a donor’s habits, nor do late ones change the method', async () => {
  const { checkout, store } = await visit({
    api: { GetDonorFourDigitCredit: () => later(20_000, { fourDigitCredit: '4242' }) },
  });
  await pass(10_000);
  expect(store.getState().cart.loadingSupport).toBe(false);
  await pass(20_000);
  expect(checkout.get()).toMatchObject({ method: methodIds.wallet, savedCard: '4242' });
});

test('a donor reads of one way to pay, not of two in turn', async () => {
  const habit = { IsSuccess: true, Data: { PaymentTypeId: 9 } };
  const { checkout } = await visit({ api: { GetDonorFavPaymentMethod: () => later(500, habit) } });
  expect(checkout.get().method).toBeUndefined();
  await pass(500);
  expect(checkout.get().method).toBe(methodIds.debitCard);
});

test.each<[what: string, picked: MethodId | undefined, method: MethodId]>([
  ['suggested', undefined, methodIds.savedCard],
  ['offered beside what the donor has picked', methodIds.debitCard, methodIds.debitCard],
])('a saved card that could not be looked up is asked for again, and %s', async (_what, picked, method) => {
  const GetDonorFourDigitCredit = vi.fn(async () => ({ fourDigitCredit: '4242' })).mockRejectedValueOnce(new Error());
  const { checkout } = await visit({ api: { GetDonorFourDigitCredit } });
  expect(checkout.get()).toMatchObject({ isCardMissing: true, method: methodIds.wallet });
  if (picked) checkout.pick(picked);
  checkout.suggestAgain();
  await pass(0);
  expect(checkout.get()).toMatchObject({ isCardMissing: false, savedCard: '4242', method });
});

test('a saved card that was refused to a session that had ended is there once the donor has signed in again', async () => {
  let hasEnded = true;
  const tellStore = () => store.dispatch({ type: 'LOGIN_PROP_CHANGED', prop: 'hasEnded', value: hasEnded });
  const known = async <Answer>(answer: Answer) => {
    if (hasEnded) throw new Error('Unknown donor');
    return answer;
  };
  const { checkout, store } = await visit({
    api: {
      GetDonorFourDigitCredit: () => known({ fourDigitCredit: '4242' }),
      GetDonorBasket: () => known(BASKET).catch(() => void tellStore()),
      initiateWalletPayment: async () => ({ IsSuccess: false, Message: 'Please sign in again' }),
    },
  });
  void checkout.pay();
  expect(await phaseAfter(1000, checkout)).toBe('signedOut');
  hasEnded = false;
  tellStore();
  expect(await phaseAfter(0, checkout)).toBe('open');
  await pass(0);
  expect(checkout.get()).toMatchObject({ isCardMissing: false, method: methodIds.savedCard });
});

const byVoice: CheckoutParams = { ids: '', isFromSiriCommand: true, donationCategroyIdFrmSiri: 503 };

test.each([
  ['is told', { Success: true, BasketIds: '61' }],
  ['got lost', undefined],
])('only the donor’s press puts a spoken donation into the basket, once, when the answer %s', async (_what, answer) => {
  const lines = [...BASKET];
  const InsertSeasonalDonation = vi.fn(() => {
    lines.push({ BasketId: 61, Amount: 100, IsAvailable: true });
    return later(300, answer);
  });
  const { checkout } = await visit({
    params: byVoice,
    api: { InsertSeasonalDonation, GetDonorBasket: async () => [...lines] },
  });
  await pass(60_000);
  expect(checkout.get()).toMatchObject({ phase: 'open', amount: 100, ids: '' });
  expect(InsertSeasonalDonation).not.toHaveBeenCalled();
  checkout.pick(methodIds.newCard);
  for (let press = 0; press < 2; press++) {
    void checkout.pay();
    await pass(1000);
    expect(checkout.get().cardPage?.address).toContain('donationIds=61&');
    checkout.get().cardPage?.close();
    await pass(1000);
  }
  expect(InsertSeasonalDonation).toHaveBeenCalledTimes(1);
});

test('what is asked for again by voice, after the app has died in doubt, is charged once; once it is paid, it is given anew', async () => {
  let lines: typeof BASKET = [];
  let last = 60;
  const paidFor: string[] = [];
  const api = {
    async InsertSeasonalDonation() {
      lines.push({ BasketId: ++last, Amount: 100, IsAvailable: true });
      return { Success: true, BasketIds: String(last) };
    },
    GetDonorBasket: async () => [...lines],
    async PayByCreditCard(token: string) {
      const claims = JSON.parse(Buffer.from(token.split('.')[1] ?? '', 'base64url').toString());
      paidFor.push(JSON.parse(claims.additional).donationIds);
      return last > 61 ? paid : undefined;
    },
  };
  let kept = {};
  async function ask(later = 0) {
    vi.setSystemTime(Date.now() + later);
    const { checkout, store } = await visit({ params: byVoice, api, kept });
    await payBySavedCard(checkout);
    await pass(2000);
    kept = Object.fromEntries(store.device);
    return checkout.get().phase;
  }
  expect([await ask(), await ask(), paidFor]).toEqual(['unsure', 'unsure', ['61']]);
  // The bank can't charge the first order any more.
  expect([await ask(10 * MINUTE), paidFor]).toEqual(['unsure', ['61', '61']]);
  lines = [];
  expect([await ask(), await ask(), await ask()]).toEqual(['gone', 'paid', 'paid']);
  expect(paidFor.slice(2)).toEqual(['62', '63']);
});

test('what is asked for again by voice while nobody can look into the basket is put in once', async () => {
  const InsertSeasonalDonation = vi.fn();
  const PayByCreditCard = vi.fn(async () => paid);
  const { checkout } = await visit({
    params: byVoice,
    kept: { spokenDonation: '503 100=61' },
    api: { InsertSeasonalDonation, PayByCreditCard, GetDonorBasket: lost },
  });
  await payBySavedCard(checkout);
  expect([InsertSeasonalDonation, PayByCreditCard].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
});
