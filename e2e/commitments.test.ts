import { expect, test } from 'vitest';
import { legacyStrings } from '../src/localization/legacyStrings';
import { appStrings } from '../src/localization/strings';
import { startApp } from './app';
import type { Donor } from './donor';
import { row } from './row';
import { show } from './show';

const app = startApp();

async function openOwn({ page, press, signIn }: Donor, title: string) {
  const openTab = () => page.getByRole('navigation').getByText(appStrings.bottomTabBar.Profile).click();
  await openTab();
  await press(row(appStrings.ProfileStrings.MyReceipt));
  await signIn();
  await openTab();
  await press(row(title));
}

test('a donor looks for a project of theirs, through a page that is lost, and follows it to its film', async () => {
  const donor = await app.openAgain('en');
  const { page, press, control, fill, sees, scrollTo } = donor;
  const texts = appStrings.ownProjects;
  await openOwn(donor, appStrings.ProfileStrings.myProject);
  await sees('Project No 45006');

  app.control.fail({ path: 'api/Account/GetDonorPrivateProjects', status: 500 });
  const pages: (string | null)[] = [];
  page.on('request', request => {
    const { pathname, searchParams } = new URL(request.url());
    if (pathname.endsWith('GetDonorPrivateProjects')) pages.push(searchParams.get('pageNumber'));
  });
  await scrollTo(control('button', appStrings.kit.reload));
  await press(appStrings.kit.reload);
  await scrollTo(page.getByText('Project No 45028'));
  expect(pages).toEqual(['2', '2']);

  const cooler = control('button', 'A water cooler and tank in Jenin');
  await cooler.scrollIntoViewIfNeeded();
  const place = await cooler.boundingBox();
  await cooler.click();
  await control('tab', legacyStrings.projectPictures).waitFor();
  await press(appStrings.kit.back);
  await expect.poll(() => cooler.boundingBox()).toEqual(place);

  await page.mouse.wheel(0, -40_000);
  await press(texts.filterResults);
  await fill(texts.searchWord, 'well in Batticaloa');
  await press(texts.showResults);
  await press('A hand-pump well in Batticaloa');
  await control('tab', legacyStrings.projectPictures).click();
  await press(texts.playFilm);
  await expect
    .poll(() =>
      page
        .locator('video')
        .first()
        .evaluate(film => (film as HTMLVideoElement).paused),
    )
    .toBe(false);
});

test('a deduction is stopped though the answer is lost, and its sponsorship goes on after a no', async () => {
  const donor = await app.openAgain('ar');
  const { page, press, control, sees } = donor;
  const texts = appStrings.deductions;
  await openOwn(donor, appStrings.ProfileStrings.periodicDonation);
  await press(row(legacyStrings.activeDeductions));
  await press(/^إبراهيم الصالح/);
  await sees(texts.next);
  app.control.fail({ path: 'api/User/UpdateDeductionState', silence: 'drop', carryOut: true });
  const toggle = page.getByRole('switch').filter({ visible: true });
  await toggle.click();
  await sees(texts.confirmStop);
  const yes = control('button', appStrings.CartStrings.yes);
  await yes.click({ trial: true });
  const { x = 0, y = 0 } = (await yes.boundingBox()) ?? {};
  await yes.dblclick();
  await sees(texts.confirmCancel);
  // A slow second tap: it has answered the first question, and says nothing to this one.
  await page.waitForTimeout(500);
  await page.mouse.click(x + 10, y + 10);
  await page.waitForTimeout(500);
  await press(appStrings.CartStrings.no);

  // Started again, by what is true now.
  await expect.poll(() => toggle.getAttribute('aria-checked')).toBe('false');
  expect(await page.getByText(texts.next, { exact: true }).filter({ visible: true }).count()).toBe(0);
  await toggle.click();
  await sees(texts.confirmStart);
  const change = page.waitForRequest(/UpdateDeductionState/);
  await press(appStrings.CartStrings.yes);
  expect((await change).url()).toContain('switchToActive=true');
  await sees(texts.done);
  await control('button', `${legacyStrings.activeDeductions} (10)`).waitFor();
});

test('from the older page of a project to others like it: a guest signs in to share one, and then gives to it', async () => {
  const donor = await app.openAgain('en');
  const { page, press, control, fill, sees, scrollTo } = donor;
  const { ownProjects, older } = appStrings;
  await page.getByRole('navigation').waitFor();
  const item = { ItemId: 45007, ContryId: 101 };
  await page.evaluate(show, [{ name: 'MainPage' }, { name: 'MyProjectDetails', params: { item } }]);
  await scrollTo(control('button', ownProjects.createProject));
  await press(ownProjects.createProject);
  await sees(older.found.replace('{0}', '2'));

  await press(/^Share: A hand-pump well/);
  await fill(appStrings.authStrings.username, 'amal');
  await fill(legacyStrings.password, 'Amal-2024!');
  const share = page.waitForRequest(/PostItemShareInfo/);
  await press(legacyStrings.login);
  expect((await share).postDataJSON()).toMatchObject({ DonorId: 610001, TitleEn: "A hand-pump well in Cox's Bazar" });

  await press(/^Donate Now: A hand-pump well/);
  const insert = page.waitForRequest(/InsertWithValidation/);
  await press(legacyStrings.addToBasket);
  const { Remarks } = (await insert).postDataJSON();
  expect(Remarks).toContain('|LS|SearchResult_QuickDonationModal|SC|User/GetDonorDonationListSearchNew?DonorId=0');
  await sees(legacyStrings.itemAddedToBasketSuccessfully);
  expect(app.basket()).toMatchObject([{ itemId: 45001, amount: 770 }]);
});
