import { beforeEach, expect, test } from 'vitest';
import { follow, type Language, startApp } from './app';

const app = startApp();
const { control } = app.service;
beforeEach(() => control.reset());

const texts = {
  back: ['Back', 'رجوع'],
  projects: ['Projects', 'المشاريع'],
  water: ['Water', 'سقيا الماء'],
  filter: ['Filter', 'تصفية'],
  country: ['Select country', 'اختر الدولة'],
  search: ['Search', 'البحث'],
  lebanon: ['Lebanon', 'لبنان'],
  showResults: ['Show results', 'عرض النتائج'],
  result: ['Result', 'نتيجة'],
  station: ['A solar water station in Arsal', 'محطة مياه بالطاقة الشمسية في عرسال'],
  reload: ['Reload', 'إعادة تحميل'],
  donateNow: ['Donate now', 'تبرع الآن'],
  otherAmount: ['Other amount', 'مبالغ أخرى'],
  count: ['Set donation amount', 'حدد العدد'],
  meals: ['Meals for a family', 'وجبات لأسرة'],
  yearly: ['Yearly donation', 'تبرع سنوي'],
  agree: ['I agree to the', 'أوافق على'],
  addToBasket: ['Add to basket', 'أضف إلى السلة'],
  added: ['Added successfully', 'تمت الإضافة بنجاح'],
} as const;

type Words = keyof typeof texts;

/** A donor who has used the app before, and comes without an account. */
async function openFor(language: Language, path = '') {
  const page = await app.openAgain(language, path);

  const say = (words: Words) => texts[words][language === 'ar' ? 1 : 0];
  const control = (role: 'button' | 'tab' | 'radio' | 'checkbox', name: string | RegExp) =>
    page.getByRole(role, { name }).filter({ visible: true }).first();
  return {
    page,
    say,
    control,
    press: (words: Words) => control('button', new RegExp(`^${say(words)}`)).click(),
    fill: (words: Words, text: string) => page.getByLabel(say(words)).fill(text),
    reads: (text: string) => page.getByText(text).filter({ visible: true }).first().waitFor(),
  };
}

type Donor = Awaited<ReturnType<typeof openFor>>;

const basket = () => control.state().baskets as { itemId: number; amount: number }[];

/** The sum that the sheet tells is the sum that the basket holds. */
async function adds({ page, press, say, reads }: Donor, sum: number) {
  const total = page.locator('[aria-live=polite]').filter({ visible: true }).last();
  await expect
    .poll(async () => /[\d,]+/.exec((await total.textContent()) ?? '')?.[0].replace(',', ''))
    .toBe(String(sum));
  await press('addToBasket');
  await reads(say('added'));
  expect(basket().reduce((held, { amount }) => held + amount, 0)).toBe(sum);
}

test.each<Language>(['en', 'ar'])('from a category through its filter to a gift of water (%s)', async language => {
  const donor = await openFor(language);
  const { page, say, control, press, fill, reads } = donor;
  await press('projects');
  await control('tab', say('water')).click();
  await press('filter');
  await press('country');
  await page.getByRole('searchbox', { name: say('search') }).fill(say('lebanon'));
  await control('radio', say('lebanon')).click();
  await press('showResults');
  await reads(`1 ${say('result')}`);

  await control('button', say('station')).click();
  await press('donateNow');
  await fill('otherAmount', '٧٥');
  await control('checkbox', say('meals')).click();
  await adds(donor, 100);
});

test.each<[kind: string, Language, link: string, choose: (donor: Donor) => Promise<void>, sum: number]>([
  ['copies of a book', 'ar', '1206/3/613/false', ({ fill }) => fill('count', '12'), 12 * 120],
  ['meals in Ramadan', 'en', '61001/6/101/false', ({ fill }) => fill('count', '٢٠'), 20 * 10],
  [
    'a year with an orphan, for more than is asked',
    'en',
    '80002/1/111/false',
    async ({ page, control, say }) => {
      await page.getByRole('slider').press('ArrowUp');
      await control('checkbox', say('yearly')).click();
      await control('checkbox', say('agree')).click();
    },
    12 * 275,
  ],
])('the sheet and the basket agree on %s (%s)', async (_kind, language, link, choose, sum) => {
  const donor = await openFor(language, `?link=halvera://DonationDetails/${link}`);
  await donor.press('donateNow');
  await choose(donor);
  await adds(donor, sum);
});

test('a list that did not load can be asked for again, and each of its tabs begins at the top', async () => {
  const { page, say, control: find, press, reads } = await openFor('en');
  control.fail({ path: 'api/User/GetDonorDonationListSearchNew', status: 500 });
  await press('projects');
  await reads("This page didn't load");
  await press('reload');
  await reads('143 Result');

  const count = page.getByText('Result').first();
  const height = async () => (await count.boundingBox())?.y;
  const top = await height();
  await count.hover();
  await page.mouse.wheel(0, 9000);
  await expect.poll(height).toBeLessThan(0);
  await find('tab', say('water')).click();
  await expect.poll(height).toBe(top);
});

test('a cause that a link opens over another one is the one that is given to; the list waits where it was', async () => {
  const donor = await openFor('en');
  const { page, control, press, fill, reads } = donor;
  await press('projects');
  const card = control('button', 'A sewing workshop for widows in Zenica');
  await expect.poll(() => page.mouse.wheel(0, 400).then(() => card.isVisible())).toBe(true);
  await card.scrollIntoViewIfNeeded();
  const place = await card.boundingBox();
  await card.click();
  await reads('Bosnia and Herzegovina');

  await follow(page, 'halvera://DonationDetails/1201/3/613/false');
  await reads('General sadaqa');
  await press('donateNow');
  await fill('otherAmount', '50');
  await adds(donor, 50);
  expect(basket()).toMatchObject([{ itemId: 1201 }]);

  await press('back');
  await expect.poll(() => card.boundingBox()).toEqual(place);
});
