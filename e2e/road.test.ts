import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { say } from '../service/language';
import { appStrings } from '../src/localization/strings';
import type { Language } from '../src/localization/texts';
import { startApp } from './app';

const app = startApp();

/** Counts every touch of the screen, in the card page too, and goes on after a restart of the app. */
async function countTaps(page: Page) {
  const count = () =>
    addEventListener('pointerdown', () => {
      sessionStorage.taps = Number(sessionStorage.taps ?? 0) + 1;
    });
  await page.addInitScript(count);
  await page.evaluate(count);
  return () => page.evaluate(() => Number(sessionStorage.taps));
}

test.each<[Language, name: string, typed: string]>([
  ['en', 'English', '50'],
  ['ar', 'العربية', '٥٠'],
])('a new donor gives within a minute and ten taps, without an account (%s)', async (language, name, typed) => {
  const donor = await app.open(language);
  const taps = await countTaps(donor.page);

  await donor.press(name);
  await donor.press(say(['بئر', 'A well'], language));
  await donor.press(new RegExp(`^${appStrings.projects.donate}: `));
  const amount = donor.field(appStrings.addToBasket.otherAmount);
  await amount.click();
  await amount.fill(typed);
  await donor.press(appStrings.addToBasket.donate);
  await donor.press(appStrings.authStrings.skip);
  await donor.choose('newCreditCard');
  await donor.payByCard();
  await donor.seesReceipt();

  expect(app.payments()).toMatchObject([{ amount: 50, donorId: 0, lines: [{ amount: 50 }] }]);
  expect(app.basket()).toEqual([]);
  expect(await taps()).toBe(10);
});
