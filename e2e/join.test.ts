import type { Page } from 'playwright-core';
import { beforeEach, expect, test } from 'vitest';
import { follow, type Language, startApp } from './app';
import { gifts, openBasket } from './basket';

const app = startApp();
const { control } = app.service;
beforeEach(() => control.reset());

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const field = (page: Page, label: string) => page.getByLabel(label, { exact: true }).filter({ visible: true }).last();
const fill = (page: Page, label: string, text: string) => field(page, label).fill(text);

const owners = () => (control.state().baskets as { owner: string }[]).map(({ owner }) => owner);
const NEW_DONOR = 'donor 610004';

/** A phone that nobody is signed in on, with one gift in the basket. */
async function guestWith(gift: keyof typeof gifts, language: Language = 'en') {
  const page = await app.open(language);
  await openBasket(page, [gifts[gift]]);
  await press(page, language === 'ar' ? 'إتمام التبرع' : 'Checkout');
  return page;
}

test('who joins by user name takes the basket along, forgets the password, and gets back in with a new one', async () => {
  const page = await guestWith('well');
  await press(page, 'Register now');
  await press(page, 'Register by username');
  await press(page, 'Next');
  expect(await page.getByText(/required/i).count()).toBe(3);

  // What the service says about one name, however late, is nothing about the next.
  control.fail({ path: 'api/account/IsExistingHVUser', delayMs: 800 });
  await fill(page, 'User name', 'amal');
  const late = page.waitForResponse(/IsExistingHVUser.*amal/);
  await fill(page, 'Password', 'Nadia-2024!');
  await fill(page, 'User name', 'nadia');
  await late;
  await fill(page, 'Confirm password', 'Nadia-2024!');
  expect(await page.getByRole('alert').count()).toBe(0);
  await press(page, 'Next');

  await fill(page, 'Full name', 'Nadia Hassan');
  await fill(page, 'Email', 'nadia@example');
  await press(page, 'Next');
  await page.getByText('Invalid email address').waitFor();
  await page.getByText('Please select nationality').waitFor();
  await fill(page, 'Email', 'nadia@example.org');
  await page.getByRole('button', { name: 'Nationality' }).click();
  await page.getByPlaceholder('Search').fill('jord');
  await page.getByRole('radio', { name: 'Jordan' }).click();

  // Back to correct something, and on again: nothing has to be typed twice.
  await press(page, 'Back');
  await press(page, 'Next');
  expect(await field(page, 'Full name').inputValue()).toBe('Nadia Hassan');
  await press(page, 'Next');
  await fill(page, 'Phone Number *', '55123456');
  await press(page, 'Verify');
  await fill(page, 'Enter The code', '123456');
  await press(page, 'Verify phone number');
  await expect.poll(owners).toEqual([NEW_DONOR]);

  const other = await guestWith('sadaqa');
  await press(other, 'Login by username');
  await press(other, 'Can’t login?');
  await press(other, 'Forgot password');
  await fill(other, 'User name', 'nadia');
  await press(other, 'Send');
  await other.getByText('Please enter email address').waitFor();
  await fill(other, 'Email', 'nadia@example.org');
  await press(other, 'Send');
  await other.getByText('We have sent you your sign-in details').waitFor();
  const [sent] = control.state().messages as { to: string; password: string }[];
  expect(sent.to).toBe('nadia@example.org');

  await follow(other, 'halvera://Cart');
  await press(other, 'Checkout');
  await press(other, 'Login by username');
  await fill(other, 'User name', 'nadia');
  await fill(other, 'Password', sent.password);
  await press(other, 'Login');
  await expect.poll(owners).toEqual([NEW_DONOR, NEW_DONOR]);
});

test('in Arabic, who joins by phone alone signs in with a finger the next time, and the basket comes along', async () => {
  const page = await guestWith('well', 'ar');
  await press(page, 'سجّل الآن');
  await press(page, 'التسجيل برقم الهاتف');
  await press(page, 'طلب كود التحقق');
  await page.getByText('مطلوب').waitFor();
  await fill(page, 'رقم الهاتف *', '٥٥١٢٣٤٥٦');
  await press(page, 'طلب كود التحقق');
  await fill(page, 'أدخل الكود', '123456');
  await press(page, 'تحقق من رقم الهاتف');
  await expect.poll(owners).toEqual([NEW_DONOR]);

  await page.getByRole('navigation').getByText('الملف الشخصي').click();
  await press(page, 'تفعيل بصمة الإصبع');
  const restarted = page.waitForEvent('load');
  await press(page, 'موافق');
  await restarted;

  // The session ends, and a guest goes on giving.
  await page.evaluate(() => ['token', 'donorId', 'fullname'].forEach(key => void localStorage.removeItem(key)));
  await openBasket(page, [gifts.sadaqa]);
  await press(page, 'إتمام التبرع');
  await press(page, 'الدخول ببصمة الإصبع');
  await press(page, 'موافق');
  await expect.poll(owners).toEqual([NEW_DONOR, NEW_DONOR]);
});
