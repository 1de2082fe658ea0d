/*
 * Follows one browser through a whole change of user: a donor signs in, shares a page and signs
 * out, then a guest gives and pays. While the donor is signed in, the test gathers marks of the
 * account from storage and requests. At the end it looks for them in all that the guest has sent
 * and in what the browser has kept.
 */
import { expect, test } from 'vitest';
import { legacyStrings } from '../src/localization/legacyStrings';
import { appStrings } from '../src/localization/strings';
import { startApp } from './app';
import { well } from './links';
import { row } from './row';

const app = startApp();

test('who signs out leaves nothing to the next: not on the phone, in a link or in a request', async () => {
  const donor = await app.openAgain('en');
  const { press, sees, control, fill, page } = donor;
  const { kit, ProfileStrings: texts, bottomTabBar, projects, addToBasket, authStrings } = appStrings;
  const phone = page.context();
  await phone.grantPermissions(['clipboard-read', 'clipboard-write']);
  const openTab = () => control('button', bottomTabBar.Profile).click();
  const sent: string[] = [];
  // Stays on for the whole test, so the array serves first to find the marks and later to search
  // for them.
  page.on('request', request => {
    sent.push(JSON.stringify([request.url(), request.headers(), request.postData()]));
  });

  await openTab();
  await press(texts.Signin);
  await donor.signIn();
  await openTab();
  await press(texts.Settings);
  await press(row(texts.CREDIT_CARD));
  await page.frameLocator('iframe').getByText('4242').waitFor();

  // Spreading turns the storage into a plain object, which can be handed back from the browser.
  const { token, donorId, fullname, UserImage } = await page.evaluate(() => ({ ...localStorage }));
  const [, credential = ''] = /singlesignon[^"]*auth=(\w+)/.exec(sent.join()) ?? [];
  const [, bearer = ''] = /Bearer (\w{6}\.[\w.-]+)/.exec(sent.join()) ?? [];
  const marks = [token, donorId, fullname, UserImage, credential, bearer, 'Amal Al-Kuwari', '610001', '33123456'];
  // A mark that was not found is undefined or empty and would prove nothing later, so the test
  // stops here.
  expect(marks.filter(mark => !mark)).toEqual([]);

  await press(kit.menu);
  await control('menuitem', legacyStrings.copyLink).click();
  const link = await page.evaluate(() => navigator.clipboard.readText());
  await press(kit.menu);
  await control('menuitem', legacyStrings.share).click();
  const share = page.waitForRequest(/PostItemShareInfo/);
  await press('Whatsapp');
  // Neither the copied link nor the body of the share may carry the credential from the card
  // page's address.
  expect(link + (await share).postData()).not.toContain(credential);

  await page.getByRole('dialog').first().waitFor({ state: 'detached' });
  await press(kit.close);
  await press(kit.back);
  const restart = page.waitForEvent('load');
  await press(row(texts.LOGOUT));
  await restart;
  // Emptied in place, because the listener holds this very array, and only after the restart, so
  // that the donor's own last requests do not count.
  sent.length = 0;

  await openTab();
  await sees(texts.Signin);
  await donor.follow(well);
  await press(projects.donateNow);
  await fill(addToBasket.otherAmount, '50');
  await press(addToBasket.donate);
  await press(authStrings.skip);
  await donor.choose('newCreditCard');
  await donor.payByCard();
  await donor.seesReceipt();
  expect(app.payments()).toMatchObject([{ amount: 50, donorId: 0 }]);

  const kept = await page.evaluate(() => JSON.stringify(localStorage) + document.body.textContent);
  const all = [...sent, kept, JSON.stringify(await phone.cookies())].join();
  expect(marks.filter(mark => all.includes(mark as string))).toEqual([]);
  // Opened without an account, the copied link has to ask for a sign-in.
  await page.goto(link);
  await sees('Please sign in to see your card.');
});
