import { expect, test } from 'vitest';
import { legacyStrings } from '../src/localization/legacyStrings';
import { appStrings } from '../src/localization/strings';
import { startApp } from './app';
import { fund, well } from './links';

const app = startApp();

const wait = (milliseconds: number) => new Promise(over => setTimeout(over, milliseconds));

test('of two receipts, the one asked for last stays, even if the first comes later', async () => {
  const { page, control, follow, sees } = await app.openAgain('en');
  await page.route('**/ThanksDonationSuccess**', async route => {
    const number = new URL(route.request().url()).searchParams.get('CheckOutId');
    if (number === '111') await wait(1500);
    await route.fulfill({ json: { Success: true, Data: [{ ReceiptNo: number, TotalAmount: 50 }] } });
  });
  await control('button', appStrings.bottomTabBar.AllSections).waitFor();
  await follow('receipt/111/1/50');
  await control('heading', appStrings.CartStrings.invoice).waitFor();
  await follow('receipt/222/1/50');
  await sees(': 222');
  await wait(2000);
  await sees(': 222');
  expect(await page.getByText(': 111').filter({ visible: true }).count()).toBe(0);
});

test('a sheet goes when it is drawn down more than halfway; one that leads on is found again as it was', async () => {
  const { page, control, press } = await app.openAgain('en', 'campaign/701');
  const home = control('menuitem', appStrings.componentsStrings.goToHomePage);
  const drawDown = async (distance: number) => {
    await page.mouse.move(180, 650);
    await page.mouse.down();
    await page.mouse.move(180, 650 + distance, { steps: 10 });
    await page.mouse.up();
    await wait(500);
  };
  await press(appStrings.kit.menu);
  await home.waitFor();
  await wait(500);
  await drawDown(40);
  expect(await home.isVisible()).toBe(true);
  await drawDown(140);
  expect(await home.isVisible()).toBe(false);

  await press(`2 ${appStrings.kit.others}`);
  const search = page.getByPlaceholder(appStrings.projects.search).filter({ visible: true });
  await search.fill('Mal');
  await page.getByText('Mali', { exact: true }).last().click();
  await search.waitFor({ state: 'hidden' });
  await press(appStrings.kit.back);
  await search.waitFor();
  expect(await search.inputValue()).toBe('Mal');
});

test('a page opens over what is half typed, also one that lies below, and a message tapped three times opens one', async () => {
  const { press, fill, field, follow, control } = await app.openAgain('en');
  const { addToBasket, bottomTabBar, kit, projects } = appStrings;
  await press(bottomTabBar.Cart);
  await follow(well);
  await press(projects.donateNow);
  await fill(addToBasket.otherAmount, '75');
  for (let tap = 0; tap < 3; tap++) await follow(fund);
  await press(bottomTabBar.Cart);
  await control('button', appStrings.CartStrings.MoreDonation).waitFor();
  await press(kit.close);
  await press(kit.back);
  expect(await field(addToBasket.otherAmount).inputValue()).toBe('75');
});

test('a page that breaks takes nothing else down: it can be opened anew, and left', async () => {
  const { page, press, sees } = await app.openAgain('en');
  const { OurApplication, AboutHV } = appStrings.ProfileStrings;
  await page.route('**/GatOtherApps**', route => route.fulfill({ json: { Data: [{ AppShortName: {} }] } }), {
    times: 1,
  });
  await page.getByRole('navigation').getByText(appStrings.bottomTabBar.Profile).click();
  await press(new RegExp(`^${OurApplication}`, 'i'));
  await sees(appStrings.kit.failedToLoad);
  await press(appStrings.kit.reload);
  await sees('Halvera Kids');
  await press(appStrings.kit.back);
  await page.getByRole('button', { name: new RegExp(`^${AboutHV}`, 'i') }).waitFor();
});

test("a browser's way back closes what lies open, then the page, and stays in the app", async () => {
  const { page, press, control, sees } = await app.openAgain('en');
  const { bottomTabBar, kit } = appStrings;
  const goBack = () => page.evaluate(() => history.back());
  await press(legacyStrings.search);
  await press(kit.voiceSearch);
  const panel = page.getByRole('dialog', { name: kit.voiceSearch });
  await panel.waitFor();
  await goBack();
  await panel.waitFor({ state: 'hidden' });
  await control('searchbox').waitFor();
  await goBack();
  await press(bottomTabBar.Profile);
  await sees(appStrings.ProfileStrings.Signin);
  await goBack();
  await press(legacyStrings.search);
});
