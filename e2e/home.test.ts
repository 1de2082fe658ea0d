import type { Locator } from 'playwright-core';
import { expect, test } from 'vitest';
import { homeSections } from '../service/data/home';
import { tiles } from '../service/data/tiles';
import { say } from '../service/language';
import { appStrings } from '../src/localization/strings';
import type { Language } from '../src/localization/texts';
import { wait } from '../src/platform/wait';
import { startApp } from './app';
import type { Donor } from './donor';

const app = startApp();

/** One of each way to lay a section out that has a heading. */
const sections = ['Give now', 'Urgent cases', 'Give by country', 'Close to you'];

const popUp = { StoryId: 41, MobileImageFullUrl: '/pictures/tall-ramadan-en.png', IsSplashScreen: false };

test.each<Language>(['en', 'ar'])('home shows its sections in %s, and a tile opens its page', async language => {
  const { page, control, press } = await app.openAgain(language);
  await control('heading', appStrings.home.currentCampaigns).waitFor();
  for (const { name } of homeSections.filter(({ name }) => sections.includes(name[1])))
    await control('heading', say(name, language)).waitFor();
  const banners = await page
    .locator('img[src*="/pictures/wide-"]')
    .evaluateAll(images => images.map(image => image.getAttribute('src')));
  expect(banners.length).toBeGreaterThan(0);
  expect(banners.filter(address => !address?.endsWith(`-${language}.png`))).toEqual([]);

  const tile = say(tiles.sponsorships.name, language);
  await press(tile);
  await control('heading', appStrings.home.currentCampaigns).waitFor({ state: 'hidden' });
  await page.getByText(tile, { exact: true }).last().waitFor();
});

test('pictures that were lost on their way come by themselves, and banners keep their place until then', async () => {
  const { page, control, scrollTo } = await app.openAgain('en');
  await control('heading', 'Give now').waitFor();
  await page.route('**/pictures/**', route => route.abort());
  const lost = page.waitForEvent('requestfailed', request => request.url().includes('/pictures/wide-'));
  await page.reload();
  const banner = page.locator('img[src*="/pictures/wide-"]').first();
  await scrollTo(banner);
  await lost;
  await page.unroute('**/pictures/**');
  // Each pause is longer than the last one.
  const width = () => banner.evaluate(image => (image as HTMLImageElement).naturalWidth);
  await expect.poll(width, { timeout: 30_000 }).toBeGreaterThan(0);
});

test('a campaign that follows another on the same page shows its own content and ways to give', async () => {
  const { page, control, follow } = await app.openAgain('en');
  await control('heading', 'Give now').waitFor();
  // The first campaign's packages come late; the second has none.
  await page.route('**/CampaignFastDonation**', async route => {
    if (!/CampaignId=701/i.test(route.request().url())) return route.fulfill({ json: { FastDonationPackages: [] } });
    await wait(1500);
    await route.continue();
  });
  await follow('campaign/701');
  await control('heading', 'A drop of life').waitFor();
  await follow('campaign/703');
  await control('heading', 'A desk for every child').waitFor();
  await page.waitForTimeout(2500);
  expect(await control('heading', 'A drop of life').isVisible()).toBe(false);
  expect(await page.getByText('desks', { exact: true }).isVisible()).toBe(true);
  expect(await control('button', appStrings.campain.CampainProduct).isVisible()).toBe(true);
  expect(await control('button', appStrings.campain.FastDonation).isVisible()).toBe(false);
});

test('sections that fail to load can be loaded again, and a slow field never shows under another', async () => {
  const { page, control, press } = await app.openAgain('en');
  await page.route('**/GetDonationSubClassifications**', route => route.abort(), { times: 2 });
  await press(appStrings.bottomTabBar.AllSections);
  await press(appStrings.kit.reload);
  await control('heading', 'Fields').waitFor();

  await page.route('**/GetDonationSubClassifications?parentId=602**', async route => {
    await wait(800);
    await route.continue();
  });
  await control('tab', 'People').click();
  await control('tab', 'Services').click();
  await control('heading', 'Sadaqa').waitFor();
  await page.waitForTimeout(1200);
  expect(await control('heading', 'Sadaqa').isVisible()).toBe(true);
  expect(await control('heading', 'Sponsor and support').isVisible()).toBe(false);
});

/** Asks for what didn't load. The app does so, too, and may be faster. */
const reload = ({ press }: Donor, content: Locator) => Promise.any([press(appStrings.kit.reload), content.waitFor()]);

test('home shows its last page until a new one comes; without either, it and all sections can be loaded again', async () => {
  const donor = await app.openAgain('en');
  const { page, control, press, sees } = donor;
  const home = control('heading', 'Give now');
  await home.waitFor();
  await page.waitForFunction(() => localStorage.getItem('homeEn'));
  await page.route('**/GetHVAppHomePageInfo**', route => route.abort());
  await page.reload();
  await home.waitFor();

  await page.evaluate(() => localStorage.removeItem('homeEn'));
  await page.reload();
  await sees(appStrings.kit.failedToLoad);
  // An empty basket doesn't wait for the shortcuts for ever.
  await press(appStrings.bottomTabBar.Cart);
  const suggestions = control('heading', appStrings.CartStrings.SuggestedDonations);
  await suggestions.waitFor();
  await suggestions.waitFor({ state: 'hidden' });
  await press(appStrings.kit.close);
  await press(appStrings.bottomTabBar.AllSections);
  await control('button', appStrings.kit.reload).waitFor();
  await page.unroute('**/GetHVAppHomePageInfo**');
  const people = control('tab', 'People');
  await reload(donor, people);
  await people.waitFor();
  await press(appStrings.bottomTabBar.Home);
  await home.waitFor();
});

test('home comes soon to who has nothing to look at yet, although requests for it are lost', async () => {
  const { page, control } = await app.openAgain('en');
  const home = control('heading', 'Give now');
  await home.waitFor();
  let asked = 0;
  /** Opens the app where it keeps no home page, and this many requests for one go astray. */
  async function openAfresh(times: number) {
    asked = 0;
    await page.route('**/GetHVAppHomePageInfo**', () => void asked++, { times });
    await page.evaluate(() => localStorage.removeItem('homeEn'));
    await page.reload();
  }
  await openAfresh(1);
  await home.waitFor();

  await openAfresh(2);
  await expect.poll(() => asked, { timeout: 10_000 }).toBe(2);
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await home.waitFor();
});

test('a home page without anything on it can be asked for again', async () => {
  const donor = await app.openAgain('en');
  const { page, control, sees } = donor;
  const nothing = { json: { AppInitialInfo: { Data: {} }, DonationClassifications: null, SuggestedLinks: [null] } };
  await page.route('**/GetHVAppHomePageInfo**', route => route.fulfill(nothing));
  await page.evaluate(() => localStorage.removeItem('homeEn'));
  await page.reload();
  await sees(appStrings.kit.failedToLoad);
  await page.unroute('**/GetHVAppHomePageInfo**');
  const home = control('heading', 'Give now');
  await reload(donor, home);
  await home.waitFor();
});

test('an advert pops up over home until it was closed twice', async () => {
  const { page, control, press } = await app.openAgain('en');
  await page.route('**/AdsPopUp**', route => route.fulfill({ json: popUp }));
  for (const _start of [1, 2]) {
    await page.reload();
    await press(appStrings.kit.close);
    await control('heading', 'Give now').waitFor();
  }
  await page.reload();
  await control('heading', 'Give now').waitFor();
  await page.waitForTimeout(1000);
  expect(await control('button', appStrings.kit.close).isVisible()).toBe(false);
});
