import { expect, test } from 'vitest';
import { addOns } from '../service/data/addOns';
import { fields } from '../service/data/causes';
import { countryOf } from '../service/data/countries';
import { tiles } from '../service/data/tiles';
import type { Fault } from '../service/faults';
import { say } from '../service/language';
import { legacyStrings } from '../src/localization/legacyStrings';
import { appStrings } from '../src/localization/strings';
import type { Language } from '../src/localization/texts';
import { startApp } from './app';
import type { Donor } from './donor';
import { fund } from './links';

const app = startApp();

const LEBANON = 114;

/** The sum that the sheet tells is the sum that the basket holds. */
async function adds({ page, press, sees }: Donor, sum: number) {
  const total = page.locator('[aria-live=polite]').filter({ visible: true }).last();
  await expect
    .poll(async () => /[\d,]+/.exec((await total.textContent()) ?? '')?.[0].replace(',', ''))
    .toBe(String(sum));
  await press(legacyStrings.addToBasket);
  await sees(appStrings.addToBasket.AnoouncementAddBasketSucces);
  expect(app.basket().reduce((held, { amount }) => held + amount, 0)).toBe(sum);
}

test.each<Language>(['en', 'ar'])('from a category through its filter to a donation of water (%s)', async language => {
  const donor = await app.openAgain(language);
  const { control, field, press, sees } = donor;
  const { componentsStrings, projects, addToBasket } = appStrings;
  const lebanon = say(countryOf(LEBANON).name, language);
  await press(say(tiles.projects.name, language));
  await control('tab', say(fields.water.name, language)).click();
  await control('button', componentsStrings.Filter).waitFor();

  // The page of sacrifices, which opens over the list for a moment, offers other countries.
  const others = donor.page.waitForResponse(/AdhaSeasonalCountries/);
  await donor.follow(`pageByTabIndex/${tiles.sacrifice.id}`);
  await others;
  await press(appStrings.kit.back);
  await press(componentsStrings.Filter);
  await press(componentsStrings.SelectCountry);
  await control('searchbox').fill(lebanon);
  await control('radio', lebanon).click();
  await press(componentsStrings.showResults);
  await sees(`1 ${projects.result}`);

  await press(/Arsal|عرسال/);
  await press(projects.donateNow);
  // What is typed behind the decimal point makes no 755 of it.
  await field(addToBasket.otherAmount).pressSequentially('٧٥٫٥');
  await control('checkbox', new RegExp(say(addOns[0]?.name ?? ['', ''], language))).click();
  await adds(donor, 100);
});

test.each<[kind: string, Language, cause: string, choose: (donor: Donor) => Promise<void>, sum: number]>([
  [
    'copies of a book',
    'ar',
    '1206/3/613/false',
    ({ fill }) => fill(appStrings.addToBasket.SetDonationCount, '12'),
    12 * 120,
  ],
  [
    'meals in Ramadan',
    'en',
    '61001/6/101/false',
    ({ fill }) => fill(appStrings.addToBasket.SetDonationCount, '٢٠'),
    20 * 10,
  ],
  [
    'a year with an orphan, for more than is asked',
    'en',
    '80002/1/111/false',
    async ({ control }) => {
      await control('slider').press('ArrowUp');
      await control('checkbox', new RegExp(appStrings.addToBasket.YearlyDonation)).click();
      await control('checkbox', new RegExp(appStrings.addToBasket.agreeToThe)).click();
    },
    12 * 275,
  ],
])('the sheet and the basket agree on %s (%s)', async (_kind, language, cause, choose, sum) => {
  const donor = await app.openAgain(language, `DonationDetails/${cause}`);
  await donor.press(appStrings.projects.donateNow);
  await choose(donor);
  await adds(donor, sum);
});

/** A guest who is about to give 75 QAR to a fund, and meals for 25 besides. */
async function openFund() {
  const donor = await app.openAgain('en', fund);
  await donor.press(appStrings.projects.donateNow);
  await donor.fill(appStrings.addToBasket.otherAmount, '75');
  await donor.control('checkbox', 'Meals for a family').click();
  return donor;
}

const amounts = () =>
  app
    .basket()
    .map(({ amount }) => amount)
    .toSorted((one, other) => one - other);

const path = 'api/Basket/InsertForUnregisteredDonor';
/** The basket is read while a record is sent, unless it is a new guest's first, and again after a lost answer. */
const look = { path: 'api/Basket/GetUnregisteredDonorBasket' };
const unreadable = { ...look, status: 504 };
const told = {
  added: () => appStrings.addToBasket.AnoouncementAddBasketSucces,
  failed: () => appStrings.addToBasket.AnoouncementAddBasketFail,
  unsure: () => appStrings.giving.unsure,
};

/** The add-on is sent first: a fault without an effect lets it pass. */
test.each<[string, Fault[], keyof typeof told, number[]]>([
  ['the answers are lost', [{ path, status: 504, carryOut: true, times: 2 }], 'added', [25, 75]],
  // The browser sends again by itself, and the service takes it twice: a line too many can be seen.
  ['the connection breaks on the way back', [{ path, silence: 'drop', carryOut: true }], 'added', [25, 25, 75]],
  ['the donation is lost', [{ path }, { path, status: 504 }], 'failed', []],
  ['the donation is refused', [{ path }, { path, message: 'Complete' }], 'failed', []],
  ['nobody knows', [{ path }, { path, status: 504, carryOut: true }, look, unreadable], 'unsure', [25, 75]],
])(
  'when %s, a donor hears what the basket holds, and a further press gives nothing twice',
  async (_what, faults, said, held) => {
    const { field, press, sees } = await openFund();
    for (const fault of faults) app.control.fail(fault);
    await press(legacyStrings.addToBasket);
    await sees(told[said]());
    await expect.poll(amounts).toEqual(held);
    if (said === 'added') return;

    expect(await field(appStrings.addToBasket.otherAmount).inputValue()).toBe('75');
    await press(legacyStrings.addToBasket);
    await sees(told.added());
    expect(amounts()).toEqual([25, 75]);
  },
);

test('a service that falls silent holds nobody: the way back is open, and the end is told wherever the donor is', async () => {
  const { page, press, sees } = await openFund();
  await page.clock.install();
  app.control.fail({ path, silence: 'hang', carryOut: true });
  await press(legacyStrings.addToBasket);
  await expect.poll(amounts).toEqual([25]);
  await press(appStrings.kit.back);
  await sees('General sadaqa');
  await page.clock.fastForward(60_000);
  await sees(told.added());
  await sees('General sadaqa');
  expect(amounts()).toEqual([25, 75]);
});

test('a list that did not load can be asked for again, and each of its tabs begins at the top', async () => {
  const { page, control, press, sees } = await app.openAgain('en');
  app.control.fail({ path: 'api/User/GetDonorDonationListSearchNew', status: 500 });
  await press('Projects');
  await sees(appStrings.kit.failedToLoad);
  await press(appStrings.kit.reload);
  await sees('143 Result');

  const count = page.getByText(appStrings.projects.result).first();
  const height = async () => (await count.boundingBox())?.y;
  const top = await height();
  await count.hover();
  await page.mouse.wheel(0, 9000);
  await expect.poll(height).toBeLessThan(0);
  await control('tab', 'Water').click();
  await expect.poll(height).toBe(top);
});

test('a cause that a link opens over another one is the one that is given to; what lies below waits as it was', async () => {
  const donor = await app.openAgain('en');
  const { control, press, fill, sees } = donor;
  await press('Projects');
  const card = control('button', /^School bags for the children of Prizren/);
  // Scrolls as a press does, to where nothing lies over it.
  await card.click({ trial: true });
  const place = await card.boundingBox();
  await card.click();
  await sees('Kosovo');

  await donor.follow(fund);
  await sees('General sadaqa');
  await press(appStrings.projects.donateNow);
  await fill(appStrings.addToBasket.otherAmount, '50');
  await adds(donor, 50);
  expect(app.basket()).toMatchObject([{ itemId: 1201 }]);

  await press(appStrings.kit.back);
  await sees('Kosovo');
  await press(appStrings.kit.back);
  await expect.poll(() => card.boundingBox()).toEqual(place);
});
