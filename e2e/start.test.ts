/*
 * Drives the built app in a browser through its first start, lost connections, links from outside
 * and forced updates. Each test gets a page from the one shared app, then alters its network
 * routes, local storage or clock; where the start itself is in question, that happens before a
 * reload, because only a new start meets the change. Labels come from appStrings, which is read in
 * the test's own process and not in the page. The two tests about a new version share
 * askForUpdate, which changes home's answer on its way and returns the dialog to look for.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { tiles } from '../service/data/tiles';
import { say } from '../service/language';
import { appStrings } from '../src/localization/strings';
import { setLanguage } from '../src/localization/texts';
import { donations, startApp } from './app';

const app = startApp();

test('a new donor chooses Arabic, and the whole app runs from right to left', async () => {
  const { page, control, press } = await app.open('en');
  await page.route('**/AdsPopUp**', route => route.fulfill({ json: {} }));
  await press('العربية');
  // The page has changed its language by the tap, but the test's own strings haven't. This has to
  // come before the labels below are read, or the tabs would be looked for by their English names.
  setLanguage('ar');
  const [home, profile] = [appStrings.bottomTabBar.Home, appStrings.bottomTabBar.Profile].map(tab =>
    control('button', tab),
  );
  await home?.waitFor();
  // From right to left the first tab lies furthest right, so Home needs the larger x. A missing
  // box gives undefined or NaN, and either fails the comparison.
  expect((await home?.boundingBox())?.x).toBeGreaterThan((await profile?.boundingBox())?.x ?? Number.NaN);
  expect(await page.evaluate(() => document.documentElement.lang)).toBe('ar');
  // Nobody signs in, but the recording knows whose visits belong together.
  await page.waitForFunction(() =>
    window.halveraReports.some(({ name, details }) => name === 'setUser' && /^Temp_\d+$/.test(String(details))),
  );
});

test('a first start that fails can be tried again; whoever has been here sees the tabs all the same', async () => {
  const { page, control, press, sees } = await app.openAgain('en');
  const home = control('button', appStrings.bottomTabBar.Home);
  await page.route('**/Getappinfo**', route => route.abort());
  await page.reload();
  await home.waitFor();
  // The route still aborts the request, but now nothing is stored either. Only this second reload
  // may end in the message; the first one had to show the tabs.
  await page.evaluate(() => localStorage.clear());
  await page.reload();
  await sees(appStrings.start.notStarted);
  await page.unroute('**/Getappinfo**');
  await press(appStrings.start.tryAgain);
  await control('button', 'English').waitFor();
});

test('a new phone that can keep nothing starts all the same, and says so', async () => {
  const { page, control, press, sees } = await app.open('en');
  // An init script runs before the page's own code at each later load, so the reload below starts
  // with it in place. Only writing fails; reading and clearing still work.
  await page.addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('No room is left', 'QuotaExceededError');
    };
  });
  await page.evaluate(() => localStorage.clear());
  await page.reload();
  await press('English');
  await sees(appStrings.start.notSaved);
  await control('heading', 'Give now').waitFor();
});

test('the first page needs no code but the first', async () => {
  const { page, control } = await app.openAgain('en');
  await control('button', appStrings.bottomTabBar.Home).waitFor();
  const code = await page.evaluate(() => performance.getEntriesByType('resource').map(({ name }) => name));
  // Keeps the scripts whose names end in a dash and 32 word characters, and takes what stands
  // before: index, the dash, 32 such characters and .js give index. Other addresses add nothing.
  // The code of a page that is loaded too early would show up as a further name.
  const names = code.flatMap(address => /([^/]+)-\w{32}\.js$/.exec(address)?.[1] ?? []);
  expect(names).toEqual(['__expo-metro-runtime', 'index']);
});

test('without a connection the app says so, and goes on where it was', async () => {
  const { page, control, press, sees } = await app.openAgain('en');
  await press(appStrings.bottomTabBar.Profile);
  await page.context().setOffline(true);
  await sees(appStrings.start.offline);
  await page.context().setOffline(false);
  await page.getByText(appStrings.start.offline).waitFor({ state: 'detached' });
  expect(await control('button', appStrings.bottomTabBar.Profile).getAttribute('aria-current')).toBe('page');
});

test("a guest can pay once home's answer has come, however late, with the sign-in open already", async () => {
  const { page, press, control } = await app.openBasket([donations.sadaqa]);
  // The clock is installed before the reload, so the new page's timers run on it and the waits
  // below take no real time.
  await page.clock.install();
  await page.route('**/GetHVAppHomePageInfo**', route => route.abort());
  // The request fails and the stored rules are gone, so the page has neither source. The next test
  // keeps the stored copy, and its guest can pay while the request fails.
  await page.evaluate(() => localStorage.removeItem('donationRules'));
  await page.reload();
  await press(appStrings.CartStrings.checkout);
  await control('heading', appStrings.authStrings.login).waitFor();
  await page.clock.fastForward(15_000);
  // After fifteen seconds without an answer the sign-in still offers no way past it. Once the
  // route is lifted, the further minute gives the app time to ask again by itself.
  expect(await control('button', appStrings.authStrings.skip).isVisible()).toBe(false);
  await page.unroute('**/GetHVAppHomePageInfo**');
  await page.clock.fastForward(60_000);
  await press(appStrings.authStrings.skip);
  await control('heading', appStrings.CartStrings.DonationDetails).waitFor();
});

test("while home's answer can't be had, a guest who has been here before gives a sadaqa and pays", async () => {
  const donor = await app.openAgain('en');
  const { page, press } = donor;
  // The failure may begin only when the rules are stored, since the guest has to manage with them
  // after the reload.
  await page.waitForFunction(() => localStorage.getItem('donationRules'));
  app.control.fail({ path: 'api/donation/GetHVAppHomePageInfo', status: 500, times: 100 });
  await page.reload();
  await press(say(tiles.sadaqa.name, 'en'));
  await donor.fill(appStrings.addToBasket.otherAmount, '50');
  await press(appStrings.addToBasket.donate);
  await press(appStrings.authStrings.skip);
  await donor.choose('newCreditCard');
  await donor.payByCard();
  await donor.seesReceipt();
  expect(app.payments()).toMatchObject([{ amount: 50, lines: [{ itemId: 503 }] }]);
});

test('links open pages and tabs from anywhere', async () => {
  const { control, follow } = await app.openAgain('en');
  const { AllSections, Cart } = appStrings.bottomTabBar;
  await control('button', AllSections).waitFor();
  await follow('DeleteAccount');
  // The tabs must have gone before the second link is followed. Otherwise the wait after it could
  // be met by the tabs that were there at the beginning.
  await control('button', AllSections).waitFor({ state: 'hidden' });
  await follow('Cart');
  await control('button', Cart).waitFor();
  expect(await control('button', Cart).getAttribute('aria-current')).toBe('page');
});

/** The charity asks for a new version, as soon as home's content comes. */
async function askForUpdate(page: Page) {
  // The service's own answer is fetched and two of its fields are overwritten, so the rest of
  // home's content stays real. Without AppInitialInfo the fields go to an object that nobody
  // reads, and the content passes unchanged.
  await page.route('**/GetHVAppHomePageInfo**', async route => {
    const answer = await route.fetch();
    const info = await answer.json();
    Object.assign(info.AppInitialInfo?.Data.GeneralData ?? {}, {
      HV_Android_Mobile_Must_Update: '1',
      HV_Mobile_Must_Update_Title_En: 'A new Halvera is here',
    });
    await route.fulfill({ response: answer, json: info });
  });
  await page.evaluate(() => localStorage.setItem('store.version', '99.0.0'));
  return page.getByRole('alertdialog', { name: 'A new Halvera is here' });
}

test('who pays on the card page is asked to update after that', async () => {
  const { page, press, choose, control } = await app.openBasket([donations.sadaqa]);
  await page.clock.install();
  await page.reload();
  await press(appStrings.CartStrings.checkout);
  await press(appStrings.authStrings.skip);
  await choose('newCreditCard');
  await page.frameLocator('iframe').locator('[name=number]').fill('4242');
  const update = await askForUpdate(page);
  // Back from a long look for the bank's code.
  await page.clock.setSystemTime(Date.now() + 11 * 60_000);
  // The wait begins before the event that leads to the request, or a quick answer could be missed.
  // Setting the system time has moved the page's clock without running its timers, so the event is
  // what prompts the app.
  const answer = page.waitForResponse(reply => reply.url().includes('GetHVAppHomePageInfo') && reply.ok());
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await answer;
  // A dialog that is merely slow would also count as not visible, so the page gets half a second
  // to take in the answer.
  await page.waitForTimeout(500);
  expect(await update.isVisible()).toBe(false);
  await control('button', appStrings.kit.close).click();
  await update.waitFor();
});

test('a link that comes over the card page opens once that is closed unpaid, and never over the receipt', async () => {
  const donor = await app.openBasket([donations.sadaqa]);
  const { press, control, page } = donor;
  await press(appStrings.CartStrings.checkout);
  await press(appStrings.authStrings.skip);
  const calendar = control('button', appStrings.Recommendation.AddCalendar);
  // Waits for the number field before it follows the link, so the link surely meets an open form.
  // The first round closes the form and expects the calendar; the second pays and must not see it.
  async function tapOverForm() {
    await donor.choose('newCreditCard');
    await page.frameLocator('iframe').locator('[name=number]').waitFor();
    await donor.follow('Calendar');
  }
  await tapOverForm();
  await press(appStrings.kit.close);
  await calendar.waitFor();
  await press(appStrings.kit.back);

  await tapOverForm();
  await donor.payByCard();
  await donor.seesReceipt();
  // What the form has kept back would come soon after it has gone.
  await page.locator('iframe').waitFor({ state: 'detached' });
  await page.waitForTimeout(1000);
  expect(await calendar.isVisible()).toBe(false);
});

test('an old version has to be updated when the charity says so', async () => {
  const { page, press } = await app.openAgain('en');
  const update = await askForUpdate(page);
  await page.reload();
  await update.waitFor();
  // Neither this key nor the way to the store may close the dialog: its button is still pressed
  // next, and the last line expects it to be visible afterwards.
  await page.keyboard.press('Escape');
  await press(appStrings.start.updateNow);
  const told = await page.evaluate(() => window.halveraReports.map(({ service, name }) => `${service}.${name}`));
  expect(told).toContain('store.openPage');
  expect(await page.getByRole('alertdialog').isVisible()).toBe(true);
});
