import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { follow, startApp } from './app';

const app = startApp();

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
const wait = (milliseconds: number) => new Promise(over => setTimeout(over, milliseconds));

test('of two receipts, the one asked for last stays, even if the first comes later', async () => {
  const page = await app.openAgain('en');
  await page.route('**/ThanksDonationSuccess**', async route => {
    const number = new URL(route.request().url()).searchParams.get('CheckOutId');
    if (number === '111') await wait(1500);
    await route.fulfill({ json: { Success: true, Data: [{ ReceiptNo: number, TotalAmount: 50 }] } });
  });
  await button(page, 'Search').waitFor();
  await follow(page, 'halvera://receipt/111/1/50');
  await page.getByText('Receipt', { exact: true }).waitFor();
  await follow(page, 'halvera://receipt/222/1/50');
  await page.getByText('Receipt No. : 222').waitFor();
  await wait(2000);
  expect(await page.getByText('Receipt No. : 222').isVisible()).toBe(true);
});

test('a sheet goes when it is drawn down more than halfway; one that leads on is found again as it was', async () => {
  const page = await app.openAgain('en', '?link=halvera://campaign/701');
  const home = page.getByRole('menuitem', { name: 'Go to home page' });
  const drawDown = async (distance: number) => {
    await page.mouse.move(180, 650);
    await page.mouse.down();
    await page.mouse.move(180, 650 + distance, { steps: 10 });
    await page.mouse.up();
    await wait(500);
  };
  await button(page, 'More options').click();
  await home.waitFor();
  await wait(400);
  await drawDown(40);
  expect(await home.isVisible()).toBe(true);
  await drawDown(140);
  expect(await home.isVisible()).toBe(false);

  await button(page, '2 More').click();
  const search = page.getByPlaceholder('Search').filter({ visible: true });
  await search.fill('Mal');
  await button(page, 'Mali').last().click();
  await search.waitFor({ state: 'hidden' });
  await button(page, 'Back').click();
  await search.waitFor();
  expect(await search.inputValue()).toBe('Mal');
});
