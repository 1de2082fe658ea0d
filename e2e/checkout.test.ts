import { beforeEach, expect, test } from 'vitest';
import type { Fault } from '../service/faults';
import { follow, type Language, startApp } from './app';
import { type Gift, gifts, openBasket } from './basket';
import { donorAt } from './donor';

const app = startApp();
const { control } = app.service;
beforeEach(() => control.reset());

async function donorWith(lines: readonly Gift[], language: Language = 'en') {
  const page = await app.open(language);
  await openBasket(page, lines);
  const donor = donorAt(page, language);
  await donor.press('checkout');
  return { page, ...donor };
}

const amal = ['amal', 'Amal-2024!'] as const;

/** Amal is about to pay 600 QAR with her saved card. */
async function atSavedCard() {
  const donor = await donorWith([gifts.sadaqa, gifts.orphan]);
  await donor.signsIn(...amal);
  await donor.sees('XXXX - 4242');
  return donor;
}

interface Payment {
  amount: number;
  donorId: number;
  lines: { itemId: number }[];
}
const payments = () => control.state().payments as Payment[];
const basket = () => control.state().baskets as unknown[];

test.each<Language>(['en', 'ar'])('a guest pays with a new card, after a refused one (%s)', async language => {
  const donor = await donorWith([gifts.sadaqa, gifts.well], language);
  await donor.press('skip');
  await donor.chooses('newCard');
  await donor.fillsInCard('4000 0000 0000 0002');
  await donor.press('back');
  expect(payments()).toEqual([]);

  await donor.press('proceed');
  await donor.fillsInCard('4242 4242 4242 4242');
  await donor.reads('receipt');
  expect(payments()).toMatchObject([{ amount: 200, donorId: 0, lines: [{ itemId: 1201 }, { itemId: 40001 }] }]);
  expect(basket()).toEqual([]);

  const purchases = await donor.page.evaluate(() =>
    window.halveraReports.filter(({ service, name }) => service === 'attribution' && name === 'purchase'),
  );
  expect(purchases.map(({ details }) => details)).toEqual([{ revenue: 200 }]);
  await donor.press('home');
  await donor.reads('tabs');
});

test.each<Language>(['en', 'ar'])('a donor signs in on the way and pays with the saved card (%s)', async language => {
  const donor = await donorWith([gifts.sadaqa, gifts.orphan], language);
  await donor.signsIn(...amal);
  await donor.press('donateNow');
  await donor.reads('receipt');
  expect(payments()).toMatchObject([{ amount: 600, donorId: 610001 }]);
});

test('a double tap, and a page opened while the answer is late, charge the card once', async () => {
  control.fail({ path: 'api/donations/PayByCreditCard', delayMs: 2000 });
  const donor = await atSavedCard();
  await donor.page.getByRole('button', { name: 'Donate now' }).dblclick();
  await donor.sees('Donating…');
  await follow(donor.page, 'halvera://Recommandation');
  await donor.reads('receipt');
  expect(payments()).toHaveLength(1);
});

test.each<[string, Partial<Fault>, string]>([
  ['was charged', { status: 504, carryOut: true }, 'These donations have left your basket'],
  // A browser repeats a request whose connection breaks, and hears that there is nothing left to pay.
  [
    'was charged before the connection broke',
    { silence: 'drop', carryOut: true },
    'These donations have left your basket',
  ],
  ['was not charged', { status: 504 }, 'Donate now'],
])('after a lost answer the basket tells whether the card %s', async (_case, fault, next) => {
  control.fail({ path: 'api/donations/PayByCreditCard', ...fault });
  const donor = await atSavedCard();
  await donor.press('donateNow');
  await donor.sees("We don't know yet whether you have paid");
  await donor.press('back');
  await donor.sees(next);
  if (!fault.carryOut) {
    await donor.press('donateNow');
    await donor.reads('receipt');
  }
  expect(payments()).toHaveLength(1);
  expect(basket()).toEqual([]);
});

test('an app that is closed while paying opens on an empty basket', async () => {
  control.fail({ path: 'api/donations/PayByCreditCard', silence: 'hang', carryOut: true });
  const donor = await atSavedCard();
  await donor.press('donateNow');
  await donor.sees('Donating…');
  await donor.page.reload();
  await donor.reads('empty');
  expect(payments()).toHaveLength(1);
});

test('a removed line is neither shown nor paid for', async () => {
  const page = await app.open('en');
  await openBasket(page, [gifts.sadaqa, gifts.well]);
  const donor = donorAt(page);
  const line = await page.getByText('An artesian well').boundingBox();
  if (!line) throw new Error('The well is not in the basket');
  await page.mouse.move(line.x + 150, line.y + 10);
  await page.mouse.down();
  await page.mouse.move(line.x - 150, line.y + 10, { steps: 10 });
  await page.mouse.up();
  await page.getByRole('button', { name: /^Remove: An artesian well/ }).click();
  await page.getByText('An artesian well').waitFor({ state: 'detached' });

  await donor.press('checkout');
  await donor.press('skip');
  await donor.chooses('newCard');
  await donor.fillsInCard('4242 4242 4242 4242');
  await donor.reads('receipt');
  expect(payments()).toMatchObject([{ amount: 100, lines: [{ itemId: 1201 }] }]);
});

test('a guest pays by wallet in four taps', async () => {
  const donor = await donorWith([gifts.sadaqa]);
  await donor.press('skip');
  await donor.page.getByRole('button', { name: 'Pay with Google Pay' }).click();
  await donor.page.getByRole('button', { name: 'Pay', exact: true }).click();
  await donor.reads('receipt');
  expect(payments()).toMatchObject([{ amount: 100 }]);
});

test('the debit-card page leads back to the receipt, and the checkout left open takes no second payment', async () => {
  const donor = await donorWith([gifts.sadaqa]);
  await donor.press('skip');
  const opened = donor.page.waitForEvent('popup');
  await donor.chooses('debitCard');
  const bank = await opened;
  await donor.fillsInCard('4242 4242 4242 4242', bank);
  await bank.getByRole('link', { name: 'Back to the app' }).click();
  await donorAt(bank).reads('receipt');

  await donor.press('check');
  await donor.sees('These donations have left your basket');
  expect(payments()).toMatchObject([{ amount: 100 }]);
});

test('a link to a receipt of nothing thanks nobody, and leads home', async () => {
  const page = await app.open('en');
  await openBasket(page, []);
  await page.goto(new URL('/?link=halvera://receipt/123/1/50', page.url()).href);
  const donor = donorAt(page);
  await donor.sees("The receipt isn't here yet");
  expect(await page.getByText('Receipt No.').count()).toBe(0);
  await donor.press('home');
  await donor.reads('tabs');
});
