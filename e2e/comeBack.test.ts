/*
 * Checks what a page does when its donor returns to it, from another page, from another app or
 * after a restart. The tests change the service's answers behind the app's back with page.route or
 * control.fail, then go away and back, and compare what is shown and how often was asked. lookAway
 * plays the absence by hiding the document and moving the clock. Fixed short waits stand before
 * checks that nothing has happened, since there is no event to wait for.
 */
import { expect, test } from 'vitest';
import { tiles } from '../service/data/tiles';
import { appStrings } from '../src/localization/strings';
import { donations, startApp } from './app';
import type { Donor } from './donor';
import { well } from './links';
import { row } from './row';
import { show } from './show';

const app = startApp();

/** Looks at another app for so long; the phone's clock goes on meanwhile. */
async function lookAway({ page }: Donor, minutes: number) {
  // Within lookAway this hides the imported function of the same name.
  const show = (isHidden: boolean) =>
    page.evaluate(hidden => {
      // A property on the document itself covers the browser's own read-only one. It must be
      // configurable, or the second call, which shows the page again, would throw.
      Object.defineProperty(document, 'hidden', { configurable: true, value: hidden });
      document.dispatchEvent(new Event('visibilitychange'));
    }, isHidden);
  await show(true);
  // The clock moves between hiding and showing, so the app finds the later time on its return. It
  // starts from the page's own time, which lets several absences add up: 9 minutes and then 2 make
  // 11.
  await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + minutes * 60_000);
  await show(false);
}

test('a case is shown as it is by now to who comes back to it, and takes nothing once it is funded', async () => {
  const donor = await app.openAgain('en', 'DonationDetails/70001/7/101/false');
  const { page, control, press, sees } = donor;
  const { donateNow, ProjectCompleted } = appStrings.projects;
  await control('button', donateNow).waitFor();

  // Others give meanwhile.
  let remaining = 321;
  // From here on the route answers for the service. It fetches the real details once, keeps them,
  // and changes only the remaining amount; asked also counts the requests that it breaks off.
  let isSilent = false;
  let asked = 0;
  let details: object | undefined;
  await page.route('**/GetDonationDetails**', async route => {
    asked += 1;
    if (isSilent) return route.abort();
    details ??= await (await route.fetch()).json();
    await route.fulfill({ json: { ...details, RemainingAmount: remaining } });
  });
  await press(donateNow);
  await press(appStrings.kit.back);
  await sees('321 QAR');
  // Without an answer, the page stays as it is.
  isSilent = true;
  await press(donateNow);
  await press(appStrings.kit.back);
  await page.waitForTimeout(1000);
  await sees('321 QAR');

  isSilent = false;
  asked = 0;
  remaining = 0;
  // The case is funded by now, but after nine minutes the page is still young enough to ask
  // nothing, so the button stays. Two more minutes make it old, though the second absence itself
  // was short.
  await lookAway(donor, 9);
  await page.waitForTimeout(300);
  expect([asked, await control('button', donateNow).isVisible()]).toEqual([0, true]);
  await lookAway(donor, 2);
  await sees(ProjectCompleted);
  expect(await control('button', donateNow).isVisible()).toBe(false);
});

test('a campaign without packages is open; once the charity has closed it, its page says so', async () => {
  app.control.fail({ path: 'api/MobileDevice/CampaignFastDonation', status: 404, times: 2 });
  const { page, control, press, sees } = await app.openAgain('en', 'campaign/701');
  const { CampainProduct, packagesMissing } = appStrings.campain;
  await control('button', CampainProduct).waitFor();
  expect(await page.getByText(packagesMissing).isVisible()).toBe(false);

  // Set after the page has opened, so the campaign was found at first and is missing from the next
  // answer.
  await page.route('**/GetCampaignsAndNewsWithDefulats**', route => route.fulfill({ json: [] }));
  await press(CampainProduct);
  await control('button', CampainProduct).waitFor({ state: 'hidden' });
  await press(appStrings.kit.back);
  await sees(appStrings.kit.gone);
});

test('the basket is read again when the app comes back, and stays in sight meanwhile', async () => {
  const donor = await app.openBasket([donations.sadaqa, donations.well]);
  await donor.sees('200 QAR');
  app.control.fail({ path: 'api/Basket/GetUnregisteredDonorBasket', status: 500 });
  // No time passes here: the basket is read again on each return, whatever its age.
  await lookAway(donor, 0);
  await donor.page.waitForTimeout(300);
  await donor.sees('200 QAR');

  // One of the two is paid on another phone.
  const asked = Promise.withResolvers<void>();
  // Two gates hold the answer back. asked opens when the app has sent its request, seen when the
  // test has checked that the old 200 is still in sight; only then does the answer with the first
  // line, worth 100, go out.
  const seen = Promise.withResolvers<void>();
  await donor.page.route('**/GetUnregisteredDonorBasket**', async route => {
    const [line] = await (await route.fetch()).json();
    asked.resolve();
    await seen.promise;
    await route.fulfill({ json: [line] });
  });
  await lookAway(donor, 0);
  await asked.promise;
  expect(await donor.page.getByText('200 QAR').first().isVisible()).toBe(true);
  seen.resolve();
  await donor.sees('100 QAR');
  await donor.page.getByText('200 QAR').first().waitFor({ state: 'hidden' });
});

test('a page that was left open asks again once it is old, and for what the donor owes each time they come back', async () => {
  const donor = await app.openAgain('en');
  const { page, press, control } = donor;
  await press(appStrings.bottomTabBar.Profile);
  await press(appStrings.ProfileStrings.Signin);
  await donor.signIn();
  await control('button', row(appStrings.ProfileStrings.LOGOUT)).waitFor();

  // What is signed by a clock that was set is refused once.
  const addresses: string[] = [];
  page.on('response', answer => answer.ok() && addresses.push(answer.url()));
  const boxes = { item: { CategoryId: tiles.tenDays.id } };
  const programme = { item: { CategoryId: tiles.taraweeh.id } };
  // Each row names a page, its parameters, a part of the address that it asks, and whether it
  // shows what the donor owes.
  for (const [name, params, path, isOwed] of [
    ['TenXten', boxes, 'GetDonationSubClassifications', false],
    ['Taraweeh', programme, 'GetDonationSubClassifications', false],
    ['mySponsership', {}, 'GetDonorSponsorShipWithAmount', true],
    ['MyProjects', {}, 'GetDonorPrivateProjects', true],
  ] as const) {
    // The page's name is part of the result, so that a failure in the loop tells which page it
    // was.
    const asked = () => [name, addresses.filter(address => address.includes(path)).length];
    // Emptied for each page, because the first two ask the same address.
    addresses.length = 0;
    await page.evaluate(show, [{ name: 'MainPage' }, { name, params }]);
    await expect.poll(asked).toEqual([name, 1]);
    await donor.follow('Calendar');
    await control('button', appStrings.Recommendation.AddCalendar).waitFor();
    await press(appStrings.kit.back);
    await page.waitForTimeout(500);
    // Coming back from the calendar asks again only for what is owed, making 2 against 1. Eleven
    // minutes away then add one request to either, making 3 against 2.
    expect(asked()).toEqual([name, isOwed ? 2 : 1]);
    await lookAway(donor, 11);
    await expect.poll(asked).toEqual([name, isOwed ? 3 : 2]);
  }
});

test('who closes the sign-in, and gives to the same well another day, pays for one', async () => {
  const donor = await app.openAgain('en', well);
  const { page, press, fill, follow, sees } = donor;
  const { addToBasket, authStrings, kit, projects } = appStrings;
  // Ends where the app asks for an account, with nothing paid yet.
  async function give(amount: number) {
    await press(projects.donateNow);
    await fill(addToBasket.otherAmount, String(amount));
    await press(addToBasket.donate);
    await sees(authStrings.skip);
  }
  await give(100);
  await press(kit.close);
  await page.reload();
  await follow(well);
  await give(60);
  await press(authStrings.skip);
  await donor.choose('newCreditCard');
  await donor.payByCard();
  await donor.seesReceipt();
  // A payment of 160, or a line of 100 left in the basket, would mean that the gift given up
  // earlier had stayed.
  expect([app.payments(), app.basket()]).toMatchObject([[{ amount: 60 }], []]);
});
