import { expect, test } from 'vitest';
import { appStrings } from '../src/localization/strings';
import { donations, startApp } from './app';
import { row } from './row';

const app = startApp();

const owners = () => app.basket().map(({ owner }) => owner);
const NEW_DONOR = 'donor 610004';

test('who joins by user name takes the basket along, forgets the password, and gets back in with another', async () => {
  const donor = await app.openBasket([donations.well]);
  const { authStrings: texts, CartStrings, componentsStrings } = appStrings;
  const { press, fill, sees, field, control, isRecorded, page } = donor;
  await press(CartStrings.checkout);
  await press(texts.registerNow);
  await press(texts.registerByUsername);
  await press(texts.next);
  await sees(texts.confirmPasswordRequired);

  expect(await isRecorded()).toBe(false);

  // What the service says about one name, however late, is nothing about the next.
  app.control.fail({ path: 'api/account/IsExistingHVUser', delayMs: 800 });
  const late = page.waitForResponse(/IsExistingHVUser.*amal/);
  await fill(texts.username, 'amal');
  await fill(texts.password, 'Nadia-2024!');
  await fill(texts.username, 'nadia');
  await fill(texts.confirmPassword, 'Nadia-2024!');
  await late;
  expect(await page.getByRole('alert').count()).toBe(0);
  await press(texts.next);

  await fill(texts.fullName, 'Nadia Hassan');
  await fill(texts.email, 'nadia@example.org');
  await press(texts.next);
  await sees(texts.pleaseSelectNationality);
  await press(texts.nationality);
  await control('searchbox').fill('jord');
  await control('radio', 'Jordan').click();

  // Back to correct something, and on again: nothing has to be typed twice.
  await press(appStrings.kit.back);
  await press(texts.next);
  expect(await field(texts.fullName).inputValue()).toBe('Nadia Hassan');
  await press(texts.next);
  await fill(`${texts.phoneNumber} *`, '55123456');
  expect(await isRecorded()).toBe(true);
  await press(texts.verify);
  await fill(componentsStrings.enterTheCode, '123456');
  expect(await isRecorded()).toBe(false);
  await press(componentsStrings.verifyPhoneNumber);
  await expect.poll(owners).toEqual([NEW_DONOR]);

  const other = await app.openBasket([donations.sadaqa]);
  await other.press(CartStrings.checkout);
  await other.press(texts.loginByUsername);
  await other.press(texts.cantLogin);
  await other.press(texts.forgetPassword);
  await other.fill(texts.username, 'nadia');
  await other.press(texts.send);
  await other.sees(texts.pleaseEnterEmail);
  await other.fill(texts.email, 'nadia@example.org');
  await other.press(texts.send);
  await other.sees('We have sent you your sign-in details');
  const [message] = app.control.state().messages as { to: string; password: string }[];
  expect(message.to).toBe('nadia@example.org');

  await other.follow('Cart');
  await other.press(CartStrings.checkout);
  await other.signIn('nadia', message.password);
  await expect.poll(owners).toEqual([NEW_DONOR, NEW_DONOR]);
});

test('in Arabic, who joins by phone alone is greeted by the number, and signs in with a finger the next time', async () => {
  const { press, fill, sees, field, control, page } = await app.openBasket([donations.well], 'ar', {
    ENABLE_LOGIN_BY_FINGERPRINT: 'true',
  });
  const { authStrings: texts, CartStrings, componentsStrings, ProfileStrings } = appStrings;
  await press(CartStrings.checkout);
  await press(texts.registerNow);
  await press(texts.registerByPhoneNumber);
  await press(texts.sendVerificationCode);
  await sees(texts.required);
  await fill(`${texts.phoneNumber} *`, '٥٥١٢٣٤٥٦');
  await press(texts.sendVerificationCode);
  await fill(componentsStrings.enterTheCode, '123456');
  await press(componentsStrings.verifyPhoneNumber);
  await sees(CartStrings.DonationDetails);
  expect(owners()).toEqual([NEW_DONOR]);

  await press(appStrings.kit.back);
  await page.getByRole('navigation').getByText(appStrings.bottomTabBar.Profile).click();
  await press(texts.activateFingerprint);
  const restart = page.waitForEvent('load');
  await press(ProfileStrings.ok);
  await restart;

  await page.getByRole('navigation').getByText(appStrings.bottomTabBar.Profile).click();
  await sees('+974 55123456');
  expect(await page.getByText(ProfileStrings.Signin).count()).toBe(0);
  // There is no old password to begin with.
  await press(ProfileStrings.Settings);
  await press(row(ProfileStrings.CHANGE_PASSWORD));
  await fill(ProfileStrings.newPassword, 'Nadia-2024!');
  await fill(ProfileStrings.conifrmNewPassword, 'Nadia-2024!');
  await press(ProfileStrings.changePassword);
  await sees(ProfileStrings.passwordChangeSuccess);
  await press(ProfileStrings.ok);

  await page.getByRole('navigation').getByText(appStrings.bottomTabBar.Profile).click();
  await press(ProfileStrings.Settings);
  await press(row(ProfileStrings.COMMUNICATIONS));
  await control('switch', row(ProfileStrings.PROMOTIONAL_SMS)).click();
  await sees(appStrings.donorPages.nameFirst);
  await field(ProfileStrings.fullName).waitFor();

  const { token: _, donorId: __, fullname: ___, ...kept } = await page.evaluate(() => ({ ...localStorage }));
  const guest = await app.openBasket([donations.sadaqa], 'ar', kept);
  await guest.press(CartStrings.checkout);
  await guest.press(appStrings.kit.loginByFingerprint);
  await guest.press(ProfileStrings.ok);
  await guest.sees(CartStrings.DonationDetails);
  expect(owners()).toEqual([NEW_DONOR, NEW_DONOR]);
});
