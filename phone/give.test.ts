import { expect, test } from 'vitest';
import { BANK, type Fault } from '../service/faults';
import { appStrings } from '../src/localization/strings';
import { phones } from './app';
import { timeLeft } from './patience';

const app = phones();

test.each([
  ['android', 'en'],
  ['android', 'ar'],
  ['ios', 'en'],
  ['ios', 'ar'],
] as const)('on %s a guest gives by card (%s)', async (os, language) => {
  const donor = app.open(os, language);
  await donor.start();
  await donor.giveToWell('50');
  await donor.press(appStrings.authStrings.skip);
  await donor.press(appStrings.CartStrings.proceed);
  await donor.payByCard();
  await donor.seesReceipt();
  expect(await donor.roomUnder(appStrings.CartStrings.homePage)).toBeGreaterThanOrEqual(0);
  expect(app.payments()).toMatchObject([{ amount: 50, donorId: 0 }]);
});

test.each(['android', 'ios'] as const)('on %s who goes back from the card page can pay, but not twice', async os => {
  const donor = app.open(os);
  const { CartStrings, kit, checkout } = appStrings;
  await donor.start();
  await donor.giveToWell('50');
  await donor.press(appStrings.authStrings.skip);
  for (const look of [
    () => donor.browse(),
    async () => (await donor.browse()).leave('tel:+97444444444'),
    async () => {
      await donor.browse('failure');
      await donor.sees(kit.failedToLoad);
      await donor.missing(/error/i);
    },
  ]) {
    await donor.press(CartStrings.proceed);
    await look();
    await donor.press(kit.close);
  }
  await donor.press(CartStrings.proceed);
  app.control.fail({ path: BANK, delayMs: 1000 });
  await donor.sendCard('half');
  await donor.press(kit.close);
  await donor.sees(checkout.unsure);
  await expect.poll(app.payments, { timeout: timeLeft() }).toHaveLength(1);
});

test('on android a link of a web page that wants a window of its own opens in the same one', async () => {
  const donor = app.open('android');
  await donor.start();
  await donor.giveToWell('50');
  await donor.press(appStrings.authStrings.skip);
  await donor.press(appStrings.CartStrings.proceed);
  const opened = () => donor.calls.filter(call => call.startsWith('RNCWebView.injectJavaScript'));
  for (const targetUrl of ['javascript:alert(1)', 'https://example.org/'])
    await donor.happen('RNCWebView', 'topOpenWindow', { targetUrl });
  await expect
    .poll(opened, { timeout: timeLeft() })
    .toEqual(['RNCWebView.injectJavaScript(location.href = "https://example.org/")']);
});

test.each(['android', 'ios'] as const)('on %s a donor signs in on the way, and pays with the saved card', async os => {
  const donor = app.open(os);
  await donor.start();
  await donor.giveToWell('50');
  await donor.signIn();
  await donor.press(appStrings.CartStrings.DonateNow);
  await donor.seesReceipt();
  expect(app.payments()).toMatchObject([{ amount: 50, donorId: 610001 }]);
});

/** What becomes of the answer to an order, what the donor reads then, and how often the card was charged. */
const answers: [string, Partial<Fault>, told: () => string, charged: 0 | 1][] = [
  ['the line breaks', { silence: 'drop', carryOut: true }, () => appStrings.checkout.gone, 1],
  ['the answer is lost on its way', { status: 504, carryOut: true }, () => appStrings.checkout.gone, 1],
  ['the order is lost', { status: 504 }, () => appStrings.checkout.unsure, 0],
  ['the answer is late', { delayMs: 2000 }, () => appStrings.CartStrings.donationReceipt, 1],
  ['the bank refuses', { message: 'This card is blocked' }, () => 'This card is blocked', 0],
];

test.each((['android', 'ios'] as const).flatMap(os => answers.map(answer => [os, ...answer] as const)))(
  'on %s a donor hears what the charity knows of a saved card when %s',
  async (os, _what, fault, told, charged) => {
    const donor = app.open(os);
    await donor.start();
    await donor.giveToWell('50');
    await donor.signIn();
    app.control.fail({ path: 'api/donations/PayByCreditCard', ...fault });
    await donor.press(appStrings.CartStrings.DonateNow);
    await donor.sees(told());
    // A receipt is a page of its own, which a screen reader reads anyway.
    if (told() !== appStrings.CartStrings.donationReceipt) await donor.hears(told());
    expect(app.payments()).toHaveLength(charged);
  },
);
