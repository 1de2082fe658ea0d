import type { Page } from 'playwright-core';
import { beforeEach, expect, test } from 'vitest';
import { follow, type Language, startApp } from './app';
import { gifts, openBasket } from './basket';

const app = startApp();
beforeEach(() => app.service.control.reset());

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const fill = (page: Page, label: string, text: string) => page.getByLabel(label, { exact: true }).fill(text);

const well = 'halvera://DonationDetails/40001/4/101/false';

/** Whose the lines are that wait in baskets. */
const owners = () => (app.service.control.state().baskets as { owner: string }[]).map(({ owner }) => owner);

/** A guest with a well in the basket wants to pay and is asked to sign in. */
async function checkOutAsGuest(language: Language = 'en') {
  const page = await app.open(language);
  await openBasket(page, [gifts.well]);
  await press(page, language === 'ar' ? 'إتمام التبرع' : 'Checkout');
  expect(owners()).toEqual([expect.stringContaining('guest')]);
  return page;
}

async function askForCode(page: Page, number: string) {
  await press(page, 'Login by phone number');
  await fill(page, 'Phone Number *', number);
  await press(page, 'Send verification code');
}

test('a wrong password is told, the right one leads on to pay for what the guest has chosen', async () => {
  const page = await checkOutAsGuest();
  await press(page, 'Login by username');
  await press(page, 'Login');
  expect(await page.getByText('Required').count()).toBe(2);

  // The keyboard is enough: it stands in the first wrong field, and its return key leads on.
  await page.keyboard.type('amal');
  await page.keyboard.press('Enter');
  await page.keyboard.type('wrong');
  await page.keyboard.press('Enter');
  await page.getByText('The user name or the password is wrong').waitFor();
  expect(await page.getByLabel('User name', { exact: true }).inputValue()).toBe('amal');
  await fill(page, 'Password', 'Amal-2024!');
  await press(page, 'Login');

  await page.getByText('Donation details').waitFor();
  await page.getByText('XXXX - 4242').waitFor();
  expect(owners()).toEqual(['donor 610001']);
});

test('in Arabic, a code by SMS signs the donor in; a wrong one can be corrected', async () => {
  const page = await checkOutAsGuest('ar');
  await press(page, 'تسجيل الدخول برقم الهاتف');
  await fill(page, 'رقم الهاتف *', '3312345');
  await press(page, 'طلب كود التحقق');
  await page.getByText('هاتف غير فعال').waitFor();
  await fill(page, 'رقم الهاتف *', '٣٣١٢٣٤٥٦');
  await press(page, 'طلب كود التحقق');

  await fill(page, 'أدخل الكود', '111111');
  await press(page, 'تحقق');
  await page.getByText('الكود غير صحيح', { exact: true }).waitFor();
  await fill(page, 'أدخل الكود', '123456');
  expect(await page.getByText('الكود غير صحيح', { exact: true }).count()).toBe(0);
  await press(page, 'تحقق');

  await page.getByText('XXXX - 4242').waitFor();
  expect(owners()).toEqual(['donor 610001']);
});

test('who shares a number with others says who they are', async () => {
  const page = await checkOutAsGuest();
  await askForCode(page, '33222333');
  await fill(page, 'Enter The code', '123456');
  await press(page, 'Verify');
  await page.getByRole('button', { name: 'Al-Marri family' }).click();
  await page.getByText('Donation details').waitFor();
  expect(owners()).toEqual(['donor 610003']);
});

test('a form that needs a donor is found again as it was left', async () => {
  const page = await app.openAgain('en', `?link=${well}`);
  await press(page, 'Donate now');
  await fill(page, 'Other amount', '75');
  await page.getByRole('button', { name: 'Mark as a gift' }).click();
  await askForCode(page, '33123456');
  await fill(page, 'Enter The code', '123456');
  await press(page, 'Verify');

  await page.getByLabel('Enter The code').waitFor({ state: 'detached' });
  expect(await page.getByLabel('Other amount').inputValue()).toBe('75');
  expect(await page.getByText('Login by username').count()).toBe(0);
});

test('a guest who skips the sign-in for a gift goes on with the form, not to an empty checkout', async () => {
  const page = await app.open('en');
  await openBasket(page, [gifts.sadaqa]);
  await page.getByText('1 items').waitFor();
  await follow(page, well);
  await press(page, 'Donate now');
  await fill(page, 'Other amount', '75');
  await page.getByRole('button', { name: 'Mark as a gift' }).click();
  await press(page, 'Skip');
  await page.getByText('Login by username').waitFor({ state: 'detached' });
  expect(await page.getByLabel('Other amount').inputValue()).toBe('75');
});

test('a code can be asked for once a minute, on whichever page', async () => {
  const page = await checkOutAsGuest();
  await askForCode(page, '33123456');
  await page.getByText('Resend new code').waitFor();
  await press(page, 'Back');
  expect(await page.getByLabel('Phone Number *').inputValue()).toBe('33123456');
  const send = page.getByRole('button', { name: 'Send verification code', exact: true });
  expect(await send.isDisabled()).toBe(true);
  expect(Number((await send.innerText()).replace(/\D/g, ''))).toBeGreaterThan(50);
});
