/*
 * Takes guests through giving by card, and through what can go wrong on the way: leaving the card
 * page, tapping twice, and links that ask for a window of their own. Each test opens a phone of
 * its own, drives it by the texts on the screen, and judges by those texts, by the payments or by
 * the calls to native modules.
 */
import { expect, test } from 'vitest';
import { well } from '../e2e/links';
import { BANK } from '../service/faults';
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
  // The array must match in length too, so this also proves that one tap through the checkout made
  // one payment. A guest has the donor id 0.
  expect(app.payments()).toMatchObject([{ amount: 50, donorId: 0 }]);
});

test.each(['android', 'ios'] as const)('on %s who goes back from the card page can pay, but not twice', async os => {
  const donor = app.open(os);
  const { CartStrings, kit, checkout } = appStrings;
  await donor.start();
  await donor.giveToWell('50');
  await donor.press(appStrings.authStrings.skip);
  // Each visit ends by closing the page, and the next begins with `proceed`. So the basket must
  // still be payable after a plain look, after links to other apps, and after a page that failed
  // or ended.
  for (const look of [
    () => donor.browse(),
    async () => (await donor.browse()).follow('tel:+97444444444'),
    async () => (await donor.browse()).follow('bank://approve'),
    async () => {
      await donor.browse('failure');
      await donor.sees(kit.failedToLoad);
      await donor.missing(/error/i);
    },
    async () => {
      await donor.browse('end');
      await donor.sees(kit.failedToLoad);
      await donor.settles();
    },
  ]) {
    await donor.press(CartStrings.proceed);
    await look();
    await donor.press(kit.close);
  }
  await donor.press(CartStrings.proceed);
  // The bank answers a second late, so that closing the page falls between sending the card and
  // the answer. The app can't know the outcome then and has to say that it is unsure.
  app.control.fail({ path: BANK, delayMs: 1000 });
  await donor.sendCard('half', 'about:blank');
  await donor.press(kit.close);
  await donor.sees(checkout.unsure);
  // One payment in all: the late one arrives, and the five visits before it paid nothing.
  await expect.poll(app.payments, { timeout: timeLeft() }).toHaveLength(1);
});

test.each(['android', 'ios'] as const)('on %s a second tap touches nothing that has just come', async os => {
  const donor = app.open(os);
  await donor.start();
  donor.follow(well);
  await donor.pressTwice(appStrings.projects.donateNow);
  await donor.fill(appStrings.addToBasket.otherAmount, '50');
  await donor.sees('50 QAR');
  // Two double taps are to go back two steps, not four.
  await donor.pressTwice(appStrings.kit.back);
  await donor.pressTwice(appStrings.kit.back);
  await donor.press('A well');
  await donor.sees('Water');
});

test('on android a link of a web page that wants a window of its own opens in the same one', async () => {
  const donor = app.open('android');
  await donor.start();
  await donor.giveToWell('50');
  await donor.press(appStrings.authStrings.skip);
  await donor.press(appStrings.CartStrings.proceed);
  const opened = () => donor.calls.filter(call => call.startsWith('RNCWebView.injectJavaScript'));
  // The script address goes first: if it were let through, it would stand before the web address
  // in the list, and the comparison would fail.
  for (const targetUrl of ['javascript:alert(1)', 'https://example.org/'])
    await donor.happen('RNCWebView', 'topOpenWindow', { targetUrl });
  await expect
    .poll(opened, { timeout: timeLeft() })
    .toEqual(['RNCWebView.injectJavaScript(location.href = "https://example.org/")']);
});
