import type { Locator } from 'playwright-core';
import { expect, test } from 'vitest';
import { fieldCountries } from '../service/data/countries';
import { legacyStrings } from '../src/localization/legacyStrings';
import { appStrings } from '../src/localization/strings';
import { startApp } from './app';

const app = startApp();

/** A phone that understands one thing, whatever is said. */
function hearing(transcript: string) {
  Object.assign(window, {
    SpeechRecognition: class {
      onresult?: (event: object) => void;
      start = () => setTimeout(() => this.onresult?.({ results: [[{ transcript }]] }), 200);
      stop() {}
      abort() {}
    },
  });
}

test('a donor says what they look for, and gives to what is found', async () => {
  const { page, control, press, fill, sees } = await app.openAgain('ar');
  await press(legacyStrings.search);
  await page.evaluate(hearing, 'مَحطّة مياه!');
  await press(appStrings.kit.voiceSearch);
  await control('heading', 'المشاريع').waitFor();
  expect(await control('searchbox').inputValue()).toBe('محطة مياه');

  await press(/^اظهار الكل/);
  await press(appStrings.projects.donate);
  await fill(appStrings.addToBasket.otherAmount, '٧٥');
  await press(legacyStrings.addToBasket);
  await sees(appStrings.addToBasket.AnoouncementAddBasketSucces);
  expect(app.basket().map(({ amount }) => amount)).toEqual([75]);
});

test('what a donor writes in Arabic keeps the dots under its last letter, in a search and in a form', async () => {
  const { page, control, field, press } = await app.openAgain('ar');
  const seesDots = async (input: Locator) => {
    const [dotted, bare] = ['أمي', 'أمى'];
    await input.fill(dotted);
    // The label of a field fades in beside it.
    await page.waitForTimeout(700);
    const picture = await input.screenshot();
    await input.fill(bare);
    return !picture.equals(await input.screenshot());
  };
  await press(legacyStrings.search);
  expect(await seesDots(control('searchbox'))).toBe(true);
  await page.goBack();
  await press(appStrings.bottomTabBar.Profile);
  await press(appStrings.ProfileStrings.Signin);
  await press(appStrings.authStrings.loginByUsername);
  expect(await seesDots(field(appStrings.authStrings.username))).toBe(true);
});

test('further pages repeat the search of the first, and one that is lost is asked for again', async () => {
  const { page, control, press, sees, follow, scrollTo } = await app.openAgain('en', 'search/well');
  await control('heading', 'Projects').waitFor();
  await follow('search/school');
  await control('tab', 'Sponsorships').click();
  await press(appStrings.componentsStrings.Filter);
  const pages: string[] = [];
  await page.route('**/GetSearchCardsNew**', route => {
    const { searchParams } = new URL(route.request().url());
    pages.push(`${searchParams.get('txtSearch')} ${searchParams.get('pageIndex')} ${searchParams.get('CountryId')}`);
    // A broken connection would be mended unseen.
    return pages.length === 1 ? route.fulfill({ status: 500 }) : route.continue();
  });

  // Chosen, but not asked for.
  await press(appStrings.componentsStrings.SelectCountry);
  await control('radio', fieldCountries[0]?.name[1]).click();
  await page.getByRole('button', { name: appStrings.kit.close }).last().click();
  await scrollTo(control('button', appStrings.kit.reload));
  await press(appStrings.kit.reload);
  await expect.poll(() => pages).toEqual(['school 1 0', 'school 1 0']);
  await sees('Sponsorships');
});

test('of two quick taps on a cross, the second doesn’t touch the search that has moved there, which one tap repeats', async () => {
  const recentSearches = JSON.stringify(['well', 'school', 'orphan'].map((text, place) => ({ id: place + 1, text })));
  const { page, control, press } = await app.openAgain('en', '', { recentSearches });
  await press(legacyStrings.search);
  await press(legacyStrings.viewAll);
  const cross = (text: string) => control('button', `${appStrings.kit.clear} ${text}`);
  await cross('well').click();
  await cross('well').waitFor({ state: 'detached' });
  // The finger is where it was.
  await page.mouse.down();
  await page.mouse.up();
  await cross('school').click();
  await cross('school').waitFor({ state: 'detached' });
  await press('orphan');
  await expect.poll(() => control('searchbox').inputValue()).toBe('orphan');
});

test('the bell tells how much waits, and goes down when all is read', async () => {
  const { page, control, press, sees, signIn } = await app.openAgain('en');
  await press(legacyStrings.notifications);
  await signIn();
  await sees('OVERDUE SPONSORSHIPS');
  // All at once: the bar still takes its place, and no finger is as fast.
  await control('button', appStrings.kit.menu).dispatchEvent('click');
  const marked = page.waitForResponse(/MarkAllDonorNotification/);
  await page.getByRole('menuitem', { name: appStrings.notifications.markAll }).click();
  await marked;
  await press(appStrings.kit.close);
  await expect.poll(() => control('button', legacyStrings.notifications).textContent()).toBe('31');
});
