import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { follow, startApp } from './app';

const app = startApp();

const popUp = { StoryId: 41, MobileImageFullUrl: '/pictures/tall-ramadan-en.png', IsSplashScreen: false };

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

test.each([
  ['en', ['Current Campaigns', 'Give now', 'Urgent cases', 'Give by country', 'Close to you'], 'Sponsorships'],
  ['ar', ['الحملات الحالية', 'تبرع الآن', 'حالات عاجلة', 'تبرع حسب البلد', 'قريبًا منك'], 'الكفالات'],
] as const)('home shows its sections in %s, and a tile opens its page', async (language, sections, tile) => {
  const page = await app.openAgain(language);
  for (const name of sections) await heading(page, name).waitFor();
  const banners = await page
    .locator('img[src*="/pictures/wide-"]')
    .evaluateAll(images => images.map(image => image.getAttribute('src')));
  expect(banners.length).toBeGreaterThan(0);
  expect(banners.filter(address => !address?.endsWith(`-${language}.png`))).toEqual([]);

  await button(page, tile).first().click();
  await heading(page, sections[0]).waitFor({ state: 'hidden' });
  await page.getByText(tile, { exact: true }).last().waitFor();
});

test('a campaign that follows another on the same page shows its own content and ways to give', async () => {
  const page = await app.openAgain('en');
  await heading(page, 'Give now').waitFor();
  // The first campaign's packages come late; the second has none.
  await page.route('**/CampaignFastDonation**', async route => {
    if (!/CampaignId=701/i.test(route.request().url())) return route.fulfill({ json: { FastDonationPackages: [] } });
    await new Promise(resolve => setTimeout(resolve, 1500));
    await route.continue();
  });
  await follow(page, 'halvera://campaign/701');
  await heading(page, 'A drop of life').waitFor();
  await follow(page, 'halvera://campaign/703');
  await heading(page, 'A desk for every child').waitFor();
  await page.waitForTimeout(2500);
  expect(await heading(page, 'A drop of life').isVisible()).toBe(false);
  expect(await page.getByText('desks', { exact: true }).isVisible()).toBe(true);
  expect(await button(page, 'Campaign products').isVisible()).toBe(true);
  expect(await button(page, 'Fast donation').isVisible()).toBe(false);
});

test('sections that fail to load can be loaded again, and a slow field never shows under another', async () => {
  const page = await app.openAgain('en');
  await page.route('**/GetDonationSubClassifications**', route => route.abort(), { times: 1 });
  await button(page, 'All Sections').click();
  await button(page, 'Reload').click();
  await heading(page, 'Fields').waitFor();

  await page.route('**/GetDonationSubClassifications?parentId=602**', async route => {
    await new Promise(resolve => setTimeout(resolve, 800));
    await route.continue();
  });
  await tab(page, 'People').click();
  await tab(page, 'Services').click();
  await heading(page, 'Sadaqa').waitFor();
  await page.waitForTimeout(1200);
  expect(await heading(page, 'Sadaqa').isVisible()).toBe(true);
  expect(await heading(page, 'Sponsor and support').isVisible()).toBe(false);
});

test('home data that is lost at the start is asked for again', async () => {
  const page = await app.openAgain('en');
  await heading(page, 'Give now').waitFor();
  await page.route('**/GetHVAppHomePageInfo**', route => route.abort(), { times: 2 });
  await page.reload();
  await button(page, 'Reload').click();
  await heading(page, 'Give now').waitFor();
});

test('an advert pops up over home until it was closed twice', async () => {
  const page = await app.openAgain('en', '', popUp);
  const close = button(page, 'Close');
  for (const _start of [1, 2]) {
    await close.click();
    await heading(page, 'Give now').waitFor();
    await page.reload();
  }
  await heading(page, 'Give now').waitFor();
  await page.waitForTimeout(1000);
  expect(await close.isVisible()).toBe(false);
});
