import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { follow, startApp } from './app';

const app = startApp();

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a new donor chooses Arabic, and the whole app runs from right to left', async () => {
  const page = await app.open('en');
  await page.route('**/AdsPopUp**', route => route.fulfill({ body: '{}' }));
  await button(page, 'العربية').click();
  await button(page, 'الرئيسية').waitFor();
  const home = await button(page, 'الرئيسية').boundingBox();
  const profile = await button(page, 'الملف الشخصي').boundingBox();
  expect(home?.x).toBeGreaterThan(profile?.x ?? Number.NaN);
  expect(await page.evaluate(() => document.documentElement.lang)).toBe('ar');
});

test('a start that fails can be tried again', async () => {
  const page = await app.openAgain('en');
  await button(page, 'Home').waitFor();
  await page.route('**/Getappinfo**', route => route.abort(), { times: 1 });
  await page.reload();
  await page.getByText('Halvera could not start').waitFor();
  await button(page, 'Try again').click();
  await button(page, 'Home').waitFor();
});

test('without a connection the app says so, and goes on where it was', async () => {
  const page = await app.openAgain('en');
  await button(page, 'Profile').click();
  await page.context().setOffline(true);
  await page.getByText('Sorry, there is no Internet connection').waitFor();
  await page.context().setOffline(false);
  await page.getByText('Sorry, there is no Internet connection').waitFor({ state: 'detached' });
  expect(await button(page, 'Profile').getAttribute('aria-selected')).toBe('true');
});

test('links open pages and tabs from anywhere', async () => {
  const page = await app.openAgain('en');
  await button(page, 'Home').waitFor();
  await follow(page, 'halvera://DeleteAccount');
  await button(page, 'Home').waitFor({ state: 'hidden' });
  await follow(page, 'halvera://Cart');
  await button(page, 'Cart').waitFor();
  expect(await button(page, 'Cart').getAttribute('aria-selected')).toBe('true');
});

test('an old version has to be updated when the charity says so', async () => {
  const page = await app.openAgain('en');
  await page.route('**/GetHVAppHomePageInfo**', async route => {
    const answer = await route.fetch();
    const info = await answer.json();
    Object.assign(info.AppInitialInfo.Data.GeneralData, {
      HV_Android_Mobile_Must_Update: '1',
      HV_Mobile_Must_Update_Title_En: 'A new Halvera is here',
    });
    await route.fulfill({ response: answer, json: info });
  });
  await page.evaluate(() => localStorage.setItem('store.version', '99.0.0'));
  await page.reload();
  await page.getByRole('alertdialog', { name: 'A new Halvera is here' }).waitFor();
  await page.keyboard.press('Escape');
  await button(page, 'Update Now').click();
  const told = await page.evaluate(() => window.halveraReports.map(({ service, name }) => `${service}.${name}`));
  expect(told).toContain('store.openPage');
  expect(await page.getByRole('alertdialog').isVisible()).toBe(true);
});
