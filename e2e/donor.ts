import type { FrameLocator, Page } from 'playwright-core';
import type { Language } from './app';

const texts = {
  checkout: ['Checkout', 'إتمام التبرع'],
  skip: ['Skip', 'تخطي'],
  byUserName: ['Login by username', 'تسجيل الدخول باسم المستخدم'],
  userName: ['User name', 'اسم المستخدم'],
  password: ['Password', 'كلمة المرور'],
  login: ['Login', 'تسجيل الدخول'],
  change: ['Change', 'تغيير'],
  newCard: ['New Credit card', 'بطاقة ائتمان جديدة'],
  debitCard: ['Debit card', 'بطاقة صراف'],
  proceed: ['Proceed', 'متابعة'],
  donateNow: ['Donate now', 'تبرع الآن'],
  cardNumber: ['Card number', 'رقم البطاقة'],
  expiry: ['Expiry date', 'تاريخ الانتهاء'],
  name: ['Name on the card', 'الاسم على البطاقة'],
  pay: ['Pay', 'ادفع'],
  receipt: ['Donation receipt', 'إيصال التبرع'],
  home: ['Homepage', 'الصفحة الرئيسية'],
  check: ['Check now', 'تحقق الآن'],
  tabs: ['All Sections', 'مجالات التبرع'],
  back: ['Return to Checkout', 'العودة الي صفحة الدفع'],
  empty: ['Donation box is empty', 'صندوق التبرع فارغ'],
} as const;

/** A donor with a phone, who reads the buttons and presses them. */
export function donorAt(page: Page, language: Language = 'en') {
  const say = (text: keyof typeof texts) => texts[text][language === 'ar' ? 1 : 0];
  const press = (text: keyof typeof texts) => page.getByRole('button', { name: say(text) }).click();
  const sees = (text: string) => page.getByText(text).filter({ visible: true }).first().waitFor();
  return {
    press,
    sees,
    reads: (text: keyof typeof texts) => sees(say(text)),
    async signsIn(userName: string, password: string) {
      await press('byUserName');
      await page.getByLabel(say('userName')).fill(userName);
      await page.getByLabel(say('password'), { exact: true }).fill(password);
      await page.getByRole('button', { name: say('login'), exact: true }).click();
    },
    async chooses(method: 'newCard' | 'debitCard') {
      await press('change');
      await page.getByRole('radio', { name: say(method) }).click();
      await press('proceed');
    },
    async fillsInCard(number: string, form: Page | FrameLocator = page.frameLocator('iframe')) {
      await form.getByLabel(say('cardNumber')).fill(number);
      await form.getByLabel(say('expiry')).fill('12/30');
      await form.locator('input[type=password]').fill('123');
      await form.getByLabel(say('name')).fill('Amal');
      await form.getByRole('button', { name: say('pay') }).click();
    },
  };
}
