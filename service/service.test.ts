/*
 * Exercises a running service over HTTP, from a guest's first donation to receipts, saved cards
 * and lost answers. The helpers build on each other: `give` puts a line in a basket, `signIn`
 * stores a token in the shared client, and `payOnPage` reads a payment page and returns a function
 * that submits it. Faults are set through `control` just before the request that they are meant
 * for, and `control.state()` shows what was really paid.
 */
import { afterAll, beforeEach, describe, expect, test } from 'vitest';
import { type SavedCardOrder, signOrder } from '../src/domain/checkout/savedCardOrder';
import { readSettings } from './settings.ts';
import { startService, type TestClient } from './testClient.ts';

/**
 * Started once for the whole file, so the tests share its state, its faults and the signed-in
 * donor.
 */
const client: TestClient = await startService();
const { call, control, address } = client;

// Counts such as one payment hold only from an empty start. The reset also drops faults that a
// test left waiting, and signing out keeps one test's token from the next.
beforeEach(() => {
  control.reset();
  client.signIn(null);
});
afterAll(() => client.close());

interface Reply {
  Succeed: boolean;
  BasketIds: string;
  TempDonorId: number;
  Message: string;
}
type Basket = { BasketId: number; Amount: number; ItemTitleEn: string }[];

/**
 * The amount is missing on purpose: `give` adds it, with the basket's id, to each request.
 */
const water = {
  ItemId: 40001,
  PaidThroughId: 4,
  AccountTypeId: 311,
  CountryId: 101,
  Months: 1,
  Count: 1,
  IsNew: '0',
  DonorId: 0,
};

/**
 * A `TempDonorId` of 0 starts a new guest basket; the id in the reply must go into later calls to
 * add to the same one. Fields in `more` come last and so replace those of `water`.
 */
const give = async (TempDonorId: number, Amount: number, more = {}) =>
  (await call<Reply>('api/Basket/InsertForUnregisteredDonor', { ...water, TempDonorId, Amount, ...more })).body;

async function signIn(username: string, password: string) {
  const reply = await call<{ Data: { Token: string; DonorId: number } }>('api/Account/UserNameLoginNew', {
    username,
    password,
    languageId: '2',
  });
  // From here on the client's calls go out as this donor, until `signIn(null)`.
  client.signIn(reply.body.Data.Token);
  return reply.body.Data.DonorId;
}

const amal = () => signIn('amal', 'Amal-2024!');

/** Fills in the form of a payment page, as a donor would in a browser. */
async function payOnPage(page: string, number: string) {
  const html = await (await fetch(address + page)).text();
  const checkout = /name="checkout" value="([^"]+)"/.exec(html)?.[1] ?? '';
  const action = /action="\/([^"]+)"/.exec(html)?.[1] ?? '';
  // Each call submits the same checkout again, which is how a second press of the button is
  // played. The redirect is not followed, so that the tests can read its `location`.
  const send = () =>
    fetch(address + action, { method: 'POST', body: new URLSearchParams({ checkout, number }), redirect: 'manual' });
  return { html, send };
}

test('what is added to a donation keeps its own name in the basket', async () => {
  // The title sent is 'Meals' while 'Meals for a family' is expected, so the basket's name can't
  // have been copied from the request.
  const addOn = { ItemId: 2001, PaidThroughId: 3, AccountTypeId: 1207, ItemTitle: 'Meals', Remarks: 'Add On' };
  const { TempDonorId } = await give(0, 25, addOn);
  const { body } = await call<Basket>(`api/Basket/GetUnregisteredDonorBasket?TempDonorId=${TempDonorId}`);
  expect(body.map(({ ItemTitleEn }) => ItemTitleEn)).toEqual(['Meals for a family']);
});

describe('what a request must prove', () => {
  const home = 'api/Donation/AdsPopUp?languageId=2';
  test.each([
    ['another token', { Auth: 'a'.repeat(64) + '0'.repeat(32) }],
    ['a digest of another id', { KTH: 'a'.repeat(64) }],
    ['another key', { Key: 'abc' }],
    ['another program', { 'User-Agent': 'curl/8' }],
  ])('%s is refused', async (_, headers) => {
    // The same request passes without the changed header, so the 401 that follows can only come
    // from that header.
    expect((await call(home)).status).toBe(200);
    expect((await call(home, undefined, headers)).status).toBe(401);
  });

  test('a donor sees nobody else’s basket', async () => {
    const donorId = await amal();
    expect((await call(`api/DonorBasket/GetDonorBasket?DonorId=${donorId}`)).status).toBe(200);
    // Amal is the first fixed account and the next id is Khalid's, so this refusal concerns a
    // donor who exists, not an unknown number.
    expect((await call(`api/DonorBasket/GetDonorBasket?DonorId=${donorId + 1}`)).status).toBe(401);
    client.signIn(null);
    expect((await call(`api/DonorBasket/GetDonorBasket?DonorId=${donorId}`)).status).toBe(401);
  });
});

describe('a guest', () => {
  // The lines come to 120.25 + 2 × 30 = 180.25, the amount that the payment page is asked for. The
  // list of ids starts with a comma, so its first place is empty.
  async function basketOfTwo() {
    const first = await give(0, 120.25);
    const second = await give(first.TempDonorId, 30, { Count: 2 });
    const sealed = (await call<string>('api/Account/EncryptDonor?id=900001')).body;
    return { guest: first.TempDonorId, ids: `,${first.BasketIds},${second.BasketIds}`, sealed };
  }

  test('pays two lines once, however often the button is pressed, and holds a receipt', async () => {
    const { guest, ids, sealed } = await basketOfTwo();
    const page = await payOnPage(
      `en/creditcard/index?amount=180.25&donationIds=${ids}&donorid=${sealed}&isRecurrent=null`,
      '4242 4242 4242 4242',
    );
    // Both submissions are under way together. They must end at the same receipt, with one payment
    // between them.
    const [once, twice] = await Promise.all([page.send(), page.send()]);
    const reached = once.headers.get('location') ?? '';
    expect(reached).toContain('/creditcard/paymentsuccessgateway?checkOutId=');
    expect(twice.headers.get('location')).toBe(reached);

    const receipt = await call<{ Data: { TotalAmount: number }[] }>(
      `api/donation/ThanksDonationSuccess?CheckOutId=${reached.split('=')[1]}&LangId=2`,
      undefined,
      { EncryptedCheckoutId: '0' },
    );
    // The second line shows 60: its amount of 30 times its count of 2.
    expect(receipt.body.Data.map(line => line.TotalAmount)).toEqual([120.25, 60]);
    expect((await call<Basket>(`api/Basket/GetUnregisteredDonorBasket?TempDonorId=${guest}`)).body).toEqual([]);
    expect(control.state().payments).toHaveLength(1);
  });

  test('is told why a card was refused, and keeps the basket', async () => {
    const { guest, ids, sealed } = await basketOfTwo();
    const page = await payOnPage(
      `en/creditcard/index?amount=180.25&donationIds=${ids}&donorid=${sealed}&isRecurrent=null`,
      '4000 0000 0000 0002',
    );
    const reached = (await page.send()).headers.get('location') ?? '';
    expect(reached).toContain('/creditcard/paymentfailedgateway?checkoutId=');
    const reason = await call<{ Message: string }>(
      `api/Donations/GetFailedCheckoutMessage?checkoutId=${reached.split('=')[1]}&languageId=2`,
      {},
    );
    expect(reason.body.Message).toContain('declined');
    // Both lines are still there, so the guest can try again with another card.
    expect((await call<Basket>(`api/Basket/GetUnregisteredDonorBasket?TempDonorId=${guest}`)).body).toHaveLength(2);
  });

  test.each([
    ['another amount', (ids: string) => `amount=100&donationIds=${ids}`],
    ['a line that is not there', (ids: string) => `amount=180.25&donationIds=${ids},1`],
  ])('cannot pay %s', async (_, query) => {
    const { ids, sealed } = await basketOfTwo();
    expect((await fetch(`${address}en/creditcard/index?${query(ids)}&donorid=${sealed}&isRecurrent=null`)).status).toBe(
      409,
    );
  });
});

describe('a donor', () => {
  // The order matters: the line is given as a guest, then the donor signs in, and only then is the
  // guest's basket moved over. The line keeps its id through the move, so the payment can name the
  // id from the first reply.
  async function mergedBasket(username = 'amal', password = 'Amal-2024!') {
    const { TempDonorId, BasketIds } = await give(0, 75);
    const donorId = await signIn(username, password);
    await call(`api/Basket/UpdateDonorBasket?TempDonorId=${TempDonorId}&DonorId=${donorId}`);
    return { donorId, ids: BasketIds, guest: TempDonorId };
  }
  // The signed order travels in the `CTH` header and the body stays empty. Passing another secret
  // gives an order whose signature doesn't match.
  const payBySavedCard = (order: Omit<SavedCardOrder, 'country'>, secret = readSettings().savedCardSecret) =>
    call<{ success: string; message: string }>(
      'api/donations/PayByCreditCard?languageId=2',
      {},
      { CTH: signOrder({ ...order, country: 'QA' }, address, secret) },
    );

  test('finds the guest’s line after signing in, and pays it by saved card', async () => {
    const { donorId, ids, guest } = await mergedBasket();
    expect(
      (await call<Basket>(`api/DonorBasket/GetDonorBasket?DonorId=${donorId}`)).body.map(line => line.Amount),
    ).toEqual([75]);
    expect((await call<Basket>(`api/Basket/GetUnregisteredDonorBasket?TempDonorId=${guest}`)).body).toEqual([]);
    // The attempts run from wrong to right: a foreign signature gets 401, and 7.5 for a basket of
    // 75 is turned down in the body. The true order then pays, and repeating it fails because the
    // line is gone. One payment at the end shows that the failures left none.
    const order = { donorId, amount: 75, ids };
    expect((await payBySavedCard(order, 'another secret')).status).toBe(401);
    expect((await payBySavedCard({ ...order, amount: 7.5 })).body.success).toBe('false');
    expect((await payBySavedCard(order)).body.success).toBe('true');
    expect((await payBySavedCard(order)).body.success).toBe('false');
    expect(control.state().payments).toHaveLength(1);
  });

  test('finds the basket as it was until the bank has answered', async () => {
    const { donorId, ids } = await mergedBasket();
    const basket = async () => (await call<Basket>(`api/DonorBasket/GetDonorBasket?DonorId=${donorId}`)).body.length;
    // The bank takes 300 ms and the basket is read after 100, while the payment is still waiting.
    // A delay close to 100 would let the payment finish first and spoil the check.
    control.fail({ path: 'bank', delayMs: 300 });
    const paying = payBySavedCard({ donorId, amount: 75, ids });
    await new Promise(done => setTimeout(done, 100));
    expect(await basket()).toBe(1);
    expect((await paying).body.success).toBe('true');
    expect(await basket()).toBe(0);
  });

  test('pays once when the network repeats the order', async () => {
    const { donorId, ids } = await mergedBasket();
    // The delay holds one run at the bank while the repeated one starts, so the two overlap.
    control.fail({ path: 'bank', delayMs: 50 });
    control.fail({ path: 'api/donations/PayByCreditCard', isRepeated: true });
    expect((await payBySavedCard({ donorId, amount: 75, ids })).body.success).toBe('true');
    const { BasketIds } = await give(0, 20);
    control.fail({ path: 'api/Donations/PayByWallet', isRepeated: true });
    const order = {
      DonorId: 0,
      DonationIds: BasketIds,
      DonationAmount: 20,
      GooglePayToken: 'token',
      PaymentTypeId: 11,
    };
    expect((await call('api/Donations/PayByWallet?languageId=2', order)).body.IsSuccess).toBe(true);
    // `toMatchObject` also compares the length of arrays, so a third payment would fail the test.
    expect(control.state()).toMatchObject({ payments: [{ amount: 75 }, { amount: 20 }] });
  });

  test('with a card that the bank refuses pays nothing', async () => {
    // Khalid's saved card ends in 0002, like the card number refused on the payment page above.
    const { donorId, ids } = await mergedBasket('khalid', 'Khalid-2024!');
    const reply = await payBySavedCard({ donorId, amount: 75, ids });
    expect(reply.body).toMatchObject({ success: 'false', message: expect.stringContaining('declined') });
  });
});

test('a lost answer: the donation is in the basket all the same', async () => {
  const { TempDonorId } = await give(0, 10);
  // The service carries out the insert but cuts the connection, so the caller sees an error
  // although 20 is in the basket. The fault is used up by that request: the next gift, of 30, gets
  // its answer.
  control.fail({ path: 'api/Basket/InsertForUnregisteredDonor', silence: 'drop', carryOut: true });
  await expect(give(TempDonorId, 20)).rejects.toThrow();
  expect((await give(TempDonorId, 30)).Succeed).toBe(true);
  const basket = await call<Basket>(`api/Basket/GetUnregisteredDonorBasket?TempDonorId=${TempDonorId}`);
  expect(basket.body.map(line => line.Amount)).toEqual([10, 20, 30]);
});

test.each(['newappintro1', 'newappintroen1'])(
  'the logo at %s leads to a page and has every outline whole',
  async path => {
    interface Outline {
      ks?: { k: { v: unknown[]; i: unknown[]; o: unknown[] } };
    }
    const reply = await fetch(address + path);
    const { deepLink, jsonObject } = (await reply.json()) as {
      deepLink: string;
      jsonObject: { layers: { shapes: { it: Outline[] }[] }[] };
    };
    expect((await fetch(deepLink)).status).toBe(200);
    // Entries without `ks` fall away here, since an empty array adds nothing to `flatMap`.
    const outlines = jsonObject.layers.flatMap(({ shapes }) =>
      shapes.flatMap(({ it }) => it.flatMap(({ ks }) => ks ?? [])),
    );
    // Without this the loop below would pass on an empty list.
    expect(outlines.length).toBeGreaterThan(8);
    for (const { k } of outlines) expect([k.i.length, k.o.length]).toEqual([k.v.length, k.v.length]);
  },
);
