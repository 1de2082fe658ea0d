import { expect, test } from 'vitest';
import { campaigns } from '../service/data/campaigns';
import { fields } from '../service/data/causes';
import { say } from '../service/language';
import { legacyStrings } from '../src/localization/legacyStrings';
import { appStrings } from '../src/localization/strings';
import { startApp } from './app';

const app = startApp();

const CAUSES = 'api/Donations/GetCampaignCausesList';

test('a campaign shows the causes of the tab that was chosen last', async () => {
  const campaign = campaigns.find(({ id }) => id === 702);
  const { page, control, press, sees } = await app.openAgain('ar', 'campaign/702');
  const { campain, projects, componentsStrings } = appStrings;
  app.control.fail({ path: CAUSES, delayMs: 2000 });
  await press(campain.CampainProduct);
  await control('tab', 'كفالات').click();
  const sponsor = control('button', new RegExp(`^${projects.sponsorMe}`));
  await sponsor.waitFor();
  await page.waitForTimeout(2200);
  expect(await sponsor.isVisible()).toBe(true);

  const give = control('button', new RegExp(`^${projects.donate}`));
  await control('tab', 'مشاريع').click();
  await give.waitFor();
  app.control.fail({ path: CAUSES, status: 500 });
  await control('tab', say(fields.health.name, 'ar')).click();
  await press(appStrings.kit.reload);
  await give.click();
  await sees(appStrings.addToBasket.otherAmount);
  await press(appStrings.kit.back);
  await sees(say(campaign?.name ?? ['', ''], 'ar'));
  await press(componentsStrings.Filter);
  await sees(componentsStrings.acceptZakatSelectorGeneralTitle);
});

test('from shared projects to one that a donor funds alone, beyond the first page', async () => {
  const { page, control, press, sees } = await app.openAgain('en', 'pageByTabIndex/537');
  const { projects } = appStrings;
  await press(new RegExp(`^${projects.createProjectOrCampaign}`));
  await press(new RegExp(`^${projects.SponsorProject}`));
  await sees('70 Result');
  const last = control('button', /^A health post in .*/);
  await page.getByText('70 Result').hover();
  await expect.poll(() => page.mouse.wheel(0, 6000).then(() => last.isVisible()), { timeout: 15_000 }).toBe(true);
  await control('button', new RegExp(`^${projects.createProject}: `)).click();
  await press(projects.DonateFullAmountNow);
  await sees(appStrings.addToBasket.fillTheProjectDetails);
});

test('causes stay where they were under the lists that open over them; those that failed are loaded again', async () => {
  const LIST = 'api/User/GetDonorDonationListSearchNew';
  app.control.fail({ path: LIST, status: 500 });
  app.control.fail({ path: 'api/User/GetDonationProjectsTotalCount', status: 500 });
  const { control, press, follow, scrollTo, sees } = await app.openAgain('en', 'pageByTabIndex/539');
  const { kit, projects } = appStrings;
  await press(kit.reload);
  await sees(projects.result);
  const cause = control('button', /^A solar water station in Gaziantep/);
  await scrollTo(cause);
  await cause.scrollIntoViewIfNeeded();
  const place = await cause.boundingBox();

  await press(projects.createMirelCampaign);
  app.control.fail({ path: LIST, status: 500 });
  await press(projects.createMirelCampaign);
  await control('button', kit.reload).waitFor();
  await follow('pageByTabIndex/571');
  await sees('Urgent cases');
  await press(kit.back);
  await control('button', new RegExp(`^${projects.createCampaign}: `)).waitFor();
  await press(kit.back);
  await sees(projects.chooseProjectTypeTitle);
  await press(kit.back);
  await expect.poll(() => cause.boundingBox()).toEqual(place);
});

test('each tap adds one suggested donation, however quick the next; a refused one is thanked by nobody', async () => {
  const { control, sees } = await app.openAgain('en', 'Recommandation');
  const { addToBasket, checkout } = appStrings;
  const amounts = () => app.basket().map(({ amount }) => amount);
  const add = control('button', `${legacyStrings.addToBasket}: General sadaqa`);
  app.control.fail({ path: 'api/Basket/InsertForUnregisteredDonor', message: 'This fund is closed today' });
  await add.click();
  await sees('This fund is closed today');
  expect(amounts()).toEqual([]);

  app.control.fail({ path: 'api/Basket/InsertForUnregisteredDonor', delayMs: 500 });
  await add.dblclick();
  await sees(addToBasket.announcement);
  await expect.poll(amounts).toEqual([50, 50]);
  await control('button', `${checkout.remove}: General sadaqa`).dblclick();
  await expect.poll(amounts).toEqual([]);
});
