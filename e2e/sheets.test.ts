/*
 * Browser tests of sheets and menus under awkward handling: double taps, late answers, the
 * keyboard alone, and links that open over them. Each test opens a page of its own in the shared
 * app, acts with real pointer or key events, and then checks what is open, where the focus is, or
 * which requests have gone out. Where something must not happen, the test first brings about the
 * moment at which it would.
 */
import { expect, test } from 'vitest';
import { fields } from '../service/data/causes';
import { tiles } from '../service/data/tiles';
import { legacyStrings } from '../src/localization/legacyStrings';
import { appStrings } from '../src/localization/strings';
import { donations, startApp } from './app';
import type { Donor } from './donor';

const app = startApp();
const { addToBasket, componentsStrings, kit } = appStrings;

const sacrifice = `pageByTabIndex/${tiles.sacrifice.id}`;

/**
 * Pages that are covered can stay in the document, so only a menu that can be seen counts.
 */
const menuOf = ({ page }: Donor) => page.getByRole('menu').filter({ visible: true });

test('the second of two taps presses nothing that has come under the finger', async () => {
  const donor = await app.openAgain('en', 'campaign/701');
  const { page, control, press } = donor;
  // Filled by a listener that is set before the taps, so a double tap that sends twice would leave
  // two entries.
  const shares: string[] = [];
  page.on('request', request => {
    if (request.url().includes('PostItemShareInfo')) shares.push(request.url());
  });
  await control('button', componentsStrings.share).dblclick();
  await control('button', kit.menu).dblclick();
  // The second tap lands where the menu has just opened. It must neither choose an item nor close
  // the menu again.
  await menuOf(donor).waitFor();
  expect(shares).toHaveLength(1);

  // The way back lies under the dark of the menu, and the charity's web page under the way back.
  await control('button', kit.close).dblclick({ position: { x: 30, y: 25 } });
  await menuOf(donor).waitFor({ state: 'hidden' });
  await control('button', kit.back).dblclick();
  await press(appStrings.bottomTabBar.AllSections);
});

test('a late share holds up nobody who goes on, and opens over no other page', async () => {
  const { page, press } = await app.openAgain('en', 'campaign/701');
  // The answer is held back by hand and not by a delay, so the donor has left the page for certain
  // before the share goes through.
  const { promise: late, resolve: answer } = Promise.withResolvers<void>();
  await page.route(/PostItemShareInfo/, route => late.then(() => route.continue()));
  await press(componentsStrings.share);
  await press(kit.back);
  await press(appStrings.bottomTabBar.AllSections);
  // The wait is set up before the request is let go, or a quick answer could slip by.
  const answered = page.waitForResponse(/PostItemShareInfo/);
  answer();
  await (await answered).finished();
  // Nothing marks the absence of an event, so the page gets a moment to act on the answer before
  // its reports are read.
  await page.waitForTimeout(100);
  expect(await page.evaluate(() => window.halveraReports.some(({ name }) => name === 'share'))).toBe(false);
});

/** A sheet of each kind, and what opens it. */
test.each<[string, link: string, opener: string]>([
  ['a menu of the page', 'campaign/701', kit.menu],
  ['a filter over the page', `pageByTabIndex/${tiles.cases.id}`, componentsStrings.Filter],
  ['a list over the whole app', sacrifice, addToBasket.selectCountry],
])('by keyboard a donor stays in %s, and comes back from it', async (_kind, link, name) => {
  const donor = await app.openAgain('en', link);
  const { page } = donor;
  const opener = donor.control('button', name);
  // Compares the elements themselves, so the focus has to return to the very button that opened
  // the sheet.
  const hasFocus = () => opener.evaluate(button => button === document.activeElement);
  await opener.focus();
  await page.keyboard.press('Enter');
  const sheet = page.getByRole('dialog').filter({ visible: true });
  await sheet.waitFor();
  // Each step counts focused elements that are neither a dialog nor inside one. When the focus has
  // moved on to the browser's own controls, nothing in the page matches and the count is 0 as
  // well.
  for (let step = 0; step < 30; step++) {
    await page.keyboard.press('Tab');
    // Beyond the last control the browser's own begin.
    expect(await page.locator(':focus').and(page.locator(':not([role=dialog], [role=dialog] *)')).count()).toBe(0);
  }
  await page.keyboard.press('Escape');
  // Polled, since the focus may come back only when the sheet has finished closing.
  await expect.poll(hasFocus).toBe(true);
});

test('by keyboard a donor turns tabs, takes what a menu offers, agrees to the terms, and reads them', async () => {
  const donor = await app.openAgain('en', `pageByTabIndex/${tiles.projects.id}`);
  const { control, follow, page, press } = donor;
  const health = control('tab', fields.health.name[1]);
  // Space is pressed here and Enter on the menu button below, so both keys are tried on controls.
  await health.press(' ');
  await expect.poll(() => health.getAttribute('aria-selected')).toBe('true');

  await follow('campaign/701');
  await control('button', kit.menu).press('Enter');
  await menuOf(donor).getByRole('menuitem', { name: componentsStrings.goToHomePage }).press(' ');
  await control('button', legacyStrings.search).waitFor();

  await follow('DonationDetails/80002/1/111/false');
  await press(appStrings.projects.donateNow);
  const terms = control('checkbox', new RegExp(addToBasket.agreeToThe));
  await terms.press(' ');
  await expect.poll(() => terms.getAttribute('aria-checked')).toBe('true');
  // The link belongs to the words beside the checkbox. Enter on it has to open the terms, which
  // appear in a frame.
  await control('link', addToBasket.termsConditions).press('Enter');
  await page.locator('iframe').waitFor();
});

test('by keyboard the bin of a line comes into sight, and leaves the line as it was', async () => {
  const { control, page } = await app.openBasket([donations.well]);
  const bin = control('button', /^Remove: An artesian well/);
  // Measures the left edge of the line's text. It is undefined while the text has no box, so the
  // bin is awaited before the first measure.
  const place = async () => (await page.getByText('An artesian well').boundingBox())?.x;
  await bin.waitFor();
  const stood = await place();
  await bin.focus();
  await expect.poll(async () => (await bin.boundingBox())?.x).toBe(295);
  await page.keyboard.press('Tab');
  // Leaving the bin with Tab has to bring the line back to the place measured before, whatever
  // that was.
  await expect.poll(place).toBe(stood);
});

test('a list over the whole app leaves with its page when a link opens another, and comes back with it', async () => {
  const donor = await app.openAgain('en', sacrifice);
  await donor.press(addToBasket.selectCountry);
  await donor.control('radio').waitFor();
  await donor.follow('campaign/701');
  // Opening and closing this menu shows that the list no longer lies over the app, where it would
  // catch the presses.
  await donor.press(kit.menu);
  await donor.press(kit.close);
  await donor.press(kit.back);
  await donor.control('radio').waitFor();
});

test('nobody listens for a search any more once a link has opened another page', async () => {
  const { press, follow } = await app.openAgain('en');
  await press(legacyStrings.search);
  await press(kit.voiceSearch);
  await follow('campaign/701');
  await press(kit.menu);
  await press(kit.close);
  await press(kit.back);
  // After the way back, voice search has to be on offer a second time.
  await press(kit.voiceSearch);
});
