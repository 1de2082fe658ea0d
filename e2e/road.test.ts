import type { Page } from 'playwright-core';
import { beforeEach, expect, test } from 'vitest';
import { type Language, startApp } from './app';
import { donorAt } from './donor';

const app = startApp();
const { control } = app.service;
beforeEach(() => control.reset());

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

const roads: Record<Language, { language: string; tile: string; card: RegExp; amount: string; donate: string }> = {
  en: { language: 'English', tile: 'A well', card: /^Donate Now: /, amount: 'Other amount', donate: 'Donate' },
  ar: { language: 'العربية', tile: 'بئر', card: /^تبرع الآن: /, amount: 'مبالغ أخرى', donate: 'تبرع' },
};

test.each<[Language, typed: string]>([
  ['en', '50'],
  ['ar', '٥٠'],
])('a new donor gives within a minute and ten taps, without an account (%s)', async (language, typed) => {
  const page = await app.open(language);
  const taps = await countTaps(page);
  const road = roads[language];
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const donor = donorAt(page, language);

  await press(road.language);
  await press(road.tile);
  await page.getByRole('button', { name: road.card }).first().click();
  const amount = page.getByLabel(road.amount);
  await amount.click();
  await amount.fill(typed);
  await press(road.donate);
  await donor.press('skip');
  await donor.chooses('newCard');
  await donor.fillsInCard('4242 4242 4242 4242');
  await donor.reads('receipt');

  expect(control.state().payments).toMatchObject([{ amount: 50, donorId: 0, lines: [{ amount: 50 }] }]);
  expect(control.state().baskets).toEqual([]);
  expect(await taps()).toBe(10);
});
