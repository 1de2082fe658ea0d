import { expect, test } from 'vitest';
import type { Fault } from '../service/faults';
import { appStrings, type Language } from '../src/localization/strings';
import { type Gift, gifts, startApp } from './app';
import { cards, donorAt } from './donor';

const app = startApp();
const { control, basket, payments } = app;

async function atCheckout(lines: readonly Gift[], language?: Language) {
  const donor = await app.openBasket(lines, language);
  await donor.press(appStrings.CartStrings.checkout);
  return donor;
}

/** Goes on to pay without an account. */
async function asGuest(lines: readonly Gift[], language?: Language) {
  const donor = await atCheckout(lines, language);
  await donor.press(appStrings.authStrings.skip);
  return donor;
}

/** Amal is about to pay 600 QAR with her saved card. */
async function atSavedCard(language?: Language) {
  const donor = await atCheckout([gifts.sadaqa, gifts.orphan], language);
  await donor.signIn();
  await donor.sees('XXXX - 4242');
  return donor;
}

test.each<Language>(['en', 'ar'])('a guest pays with a new card, after a refused one (%s)', async language => {
  const donor = await asGuest([gifts.sadaqa, gifts.well], language);
  await donor.choose('newCreditCard');
  await donor.payByCard(cards.refused);
  await donor.press(appStrings.CartStrings.ReturnCheckout);
  expect(payments()).toEqual([]);

  await donor.press(appStrings.CartStrings.proceed);
  await donor.payByCard();
  await donor.seesReceipt();
  expect(payments()).toMatchObject([{ amount: 200, donorId: 0, lines: [{ itemId: 1201 }, { itemId: 40001 }] }]);
  expect(basket()).toEqual([]);

  const purchases = await donor.page.evaluate(() =>
    window.halveraReports.filter(({ service, name }) => service === 'attribution' && name === 'purchase'),
  );
  expect(purchases.map(({ details }) => details)).toEqual([{ revenue: 200 }]);
  await donor.press(appStrings.CartStrings.homePage);
  await donor.sees(appStrings.bottomTabBar.AllSections);
});

test.each<Language>(['en', 'ar'])('a donor signs in on the way and pays with the saved card (%s)', async language => {
  const donor = await atSavedCard(language);
  await donor.press(appStrings.CartStrings.DonateNow);
  await donor.seesReceipt();
  expect(payments()).toMatchObject([{ amount: 600, donorId: 610001 }]);
});

test('a double tap, and a page opened while the answer is late, charge the card once', async () => {
  control.fail({ path: 'api/donations/PayByCreditCard', delayMs: 2000 });
  const donor = await atSavedCard();
  await donor.control('button', appStrings.CartStrings.DonateNow).dblclick();
  await donor.sees(appStrings.CartStrings.Donating);
  await donor.follow('Recommandation');
  await donor.seesReceipt();
  expect(payments()).toHaveLength(1);
});

test.each<[string, Partial<Fault>]>([
  ['was charged', { status: 504, carryOut: true }],
  // A browser repeats a request whose connection breaks, and hears that there is nothing left to pay.
  ['was charged before the connection broke', { silence: 'drop', carryOut: true }],
  ['was not charged', { status: 504 }],
])('after a lost answer the basket tells whether the card %s', async (_case, fault) => {
  control.fail({ path: 'api/donations/PayByCreditCard', ...fault });
  const donor = await atSavedCard();
  await donor.press(appStrings.CartStrings.DonateNow);
  await donor.sees(appStrings.checkout.unknownOutcome);
  await donor.press(appStrings.CartStrings.ReturnCheckout);
  if (fault.carryOut) await donor.sees(appStrings.checkout.gone);
  else {
    await donor.press(appStrings.CartStrings.DonateNow);
    await donor.seesReceipt();
  }
  expect(payments()).toHaveLength(1);
  expect(basket()).toEqual([]);
});

test('an app that is closed while paying opens on an empty basket', async () => {
  control.fail({ path: 'api/donations/PayByCreditCard', silence: 'hang', carryOut: true });
  const donor = await atSavedCard();
  await donor.press(appStrings.CartStrings.DonateNow);
  await donor.sees(appStrings.CartStrings.Donating);
  await donor.page.reload();
  await donor.sees(appStrings.CartStrings.cartEmpty);
  expect(payments()).toHaveLength(1);
});

test('a removed line is neither shown nor paid for', async () => {
  const donor = await app.openBasket([gifts.sadaqa, gifts.well]);
  const { mouse } = donor.page;
  const well = donor.page.getByText('An artesian well');
  const line = await well.boundingBox();
  if (!line) throw new Error('The well is not in the basket');
  await mouse.move(line.x + 150, line.y + 10);
  await mouse.down();
  await mouse.move(line.x - 150, line.y + 10, { steps: 10 });
  await mouse.up();
  await donor.press(/^Remove: An artesian well/);
  await well.waitFor({ state: 'detached' });

  await donor.press(appStrings.CartStrings.checkout);
  await donor.press(appStrings.authStrings.skip);
  await donor.choose('newCreditCard');
  await donor.payByCard();
  await donor.seesReceipt();
  expect(payments()).toMatchObject([{ amount: 100, lines: [{ itemId: 1201 }] }]);
});

test('a guest pays by wallet in four taps', async () => {
  const donor = await asGuest([gifts.sadaqa]);
  await donor.press(/Google Pay/);
  await donor.press(appStrings.checkout.pay);
  await donor.seesReceipt();
  expect(payments()).toMatchObject([{ amount: 100 }]);
});

test('the debit-card page leads back to the receipt, and the checkout left open takes no second payment', async () => {
  const donor = await asGuest([gifts.sadaqa]);
  const opened = donor.page.waitForEvent('popup');
  await donor.choose('DebitCard');
  const bank = await opened;
  await donor.payByCard(cards.accepted, bank);
  await bank.getByRole('link', { name: 'Back to the app' }).click();
  await donorAt(bank).seesReceipt();

  await donor.press(appStrings.checkout.checkBasket);
  await donor.sees(appStrings.checkout.gone);
  expect(payments()).toMatchObject([{ amount: 100 }]);
});

test('a link to a receipt of nothing thanks nobody, and leads home', async () => {
  const donor = await app.openAgain('en', 'receipt/123/1/50');
  await donor.sees(appStrings.checkout.noReceipt);
  expect(await donor.page.getByText(appStrings.CartStrings.receiptNo).count()).toBe(0);
  await donor.press(appStrings.CartStrings.homePage);
  await donor.sees(appStrings.bottomTabBar.AllSections);
});
