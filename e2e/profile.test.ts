import { expect, test } from 'vitest';
import { appStrings } from '../src/localization/strings';
import { startApp } from './app';
import type { Donor } from './donor';
import { row } from './row';

const app = startApp();

const openTab = ({ page }: Donor) => page.getByRole('navigation').getByText(appStrings.bottomTabBar.Profile).click();

test('a donor finds what they have given, tells the charity of a new phone number, replaces a forgotten password, and signs out', async () => {
  const donor = await app.openAgain('en');
  const { ProfileStrings: texts, authStrings, componentsStrings, donorPages } = appStrings;
  const { press, fill, sees, control, page } = donor;
  await openTab(donor);
  await press(row(texts.MyReceipt));
  await donor.signIn();

  await openTab(donor);
  const receipts = control('button', row(texts.MyReceipt));
  const [lately] = /[\d,.]+ QAR/.exec(await receipts.innerText()) ?? [];
  await receipts.click();
  await sees(lately as string);

  // The answer about an earlier period comes last, and changes nothing.
  app.control.fail({ path: 'api/Account/GetGeneralDonorPaymentsByDate', delayMs: 1500 });
  const earlier = page.waitForRequest(/PaymentsByDate/);
  await press(donorPages.choosePeriod);
  await press(donorPages.previousYear);
  await press(/^15\//);
  await press(donorPages.done);
  await press(donorPages.choosePeriod);
  await press(row(donorPages.to));
  await press(donorPages.previousYear);
  await press(/^28\//);
  await press(donorPages.done);
  const total = page.getByText(donorPages.totalForPeriod).locator('xpath=..');
  await expect.poll(() => total.innerText()).toMatch(/\d QAR/);
  const shown = await total.innerText();
  await (await earlier).response();
  await page.waitForTimeout(200);
  expect(await total.innerText()).toBe(shown);
  await press(appStrings.kit.back);

  await press(texts.Settings);
  await press(row(texts.CHANGE_PHONE));
  await fill(`${authStrings.phoneNumber} *`, '55512345');
  await press(authStrings.sendVerificationCode);
  await fill(componentsStrings.enterTheCode, '123456');
  await press(componentsStrings.verifyPhoneNumber);
  await sees(texts.yourNewPhoneNumber);
  await sees('+974 55512345');
  const told = await page.evaluate(() => JSON.stringify(window.halveraReports));
  expect(told).toContain(JSON.stringify({ pageName: 'Change Phone_EN', action: authStrings.sendVerificationCode }));
  // The back key leads on as the button does: the code below has been used.
  await page.goBack();
  await press(texts.Settings);
  await control('button', row(`${texts.CHANGE_PHONE} \u2066+974 55512345`)).waitFor();

  await press(row(texts.CHANGE_PASSWORD));
  await press(authStrings.forgetPassword);
  await fill(authStrings.email, 'amal@example.org');
  await fill(authStrings.username, 'amal');
  await press(authStrings.send);
  const sent = () => (app.control.state().messages as { password: string }[])[0]?.password ?? '';
  await expect.poll(sent).not.toBe('');
  await fill(texts.currentPassword, sent());
  await fill(texts.newPassword, 'Amal-2027!');
  await fill(texts.conifrmNewPassword, 'Amal-2027!');
  await press(texts.changePassword);
  await sees(texts.passwordChangeSuccess);
  await press(texts.ok);
  await openTab(donor);

  const restart = page.waitForEvent('load');
  await press(row(texts.LOGOUT));
  await restart;
  await openTab(donor);
  await sees(texts.Signin);
});

test('in Arabic, an opt-out that is refused stays on, one that is taken counts on each phone, and English is one tap away', async () => {
  const donor = await app.openAgain('ar', '', { SMS_OPT_IN: 'true' });
  const { ProfileStrings: texts } = appStrings;
  const { press, sees, control, page } = donor;
  await openTab(donor);
  await press(texts.Signin);
  await donor.signIn();
  await openTab(donor);
  await press(texts.Settings);
  await press(row(texts.COMMUNICATIONS));
  app.control.fail({ path: 'api/Account/EditDonorProfile', message: 'ليس الآن' });
  const sms = control('switch', row(texts.PROMOTIONAL_SMS));
  await sms.click();
  await sees('ليس الآن');
  await expect.poll(() => sms.getAttribute('aria-checked')).toBe('true');

  const email = control('switch', row(texts.PROMOTIONAL_EMAILS));
  await email.click();
  await sees(texts.successProfile);
  await press(appStrings.kit.back);
  // Another phone has kept nothing.
  await page.evaluate(() => localStorage.removeItem('EMAIL_OPT_IN'));
  await press(row(texts.COMMUNICATIONS));
  await expect.poll(() => email.getAttribute('aria-checked')).toBe('false');
  expect(await sms.getAttribute('aria-checked')).toBe('true');

  await press(appStrings.kit.back);
  await press(row(texts.APPLICATION_LANGUAGE));
  const restart = page.waitForEvent('load');
  await control('radio', 'English').click();
  await restart;
  await page.getByRole('navigation').getByText('Home').waitFor();
  expect(await page.evaluate(() => document.documentElement.dir)).toBe('ltr');
});
