import { expect, test } from 'vitest';
import { appStrings, legacyStrings } from '../src/localization/strings';
import { startApp } from './app';
import type { Donor } from './donor';
import { row } from './row';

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
  await scrollTo(control('button', legacyStrings.reload));
  await press(legacyStrings.reload);
  await scrollTo(page.getByText('Project No 45028'));
  expect(pages).toEqual(['2', '2']);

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
  app.control.fail({ path: 'api/User/UpdateDeductionState', silence: 'drop', carryOut: true });
  const toggle = page.getByRole('switch').filter({ visible: true });
  await toggle.click();
  await sees(texts.confirmStop);
  await press(appStrings.CartStrings.yes);
  await sees(texts.confirmCancel);
  await press(appStrings.CartStrings.no);

  // Started again, by what is true now.
  await expect.poll(() => toggle.getAttribute('aria-checked')).toBe('false');
  await toggle.click();
  await sees(texts.confirmStart);
  const change = page.waitForRequest(/UpdateDeductionState/);
  await press(appStrings.CartStrings.yes);
  expect((await change).url()).toContain('switchToActive=true');
  await sees(texts.done);
  await control('button', `${legacyStrings.activeDeductions} (10)`).waitFor();
});
