/*
 * Follows two ways of giving and compares what the page shows with the basket that the service
 * holds. In the first, run in both languages, a composed package must have the same sums in its
 * list, its total and the basket, even when the answer to adding it is lost. In the second,
 * signing in halfway must keep the chosen sum and record nothing until the donor presses the
 * button again.
 */
import { expect, test } from 'vitest';
import { tiles } from '../service/data/tiles';
import { say } from '../service/language';
import { legacyStrings } from '../src/localization/legacyStrings';
import { currency, money } from '../src/localization/money';
import { appStrings } from '../src/localization/strings';
import type { Language } from '../src/localization/texts';
import { startApp } from './app';
import type { Donor } from './donor';

const app = startApp();

const recorded = () => app.basket().map(({ amount }) => amount);
/**
 * Compares as numbers, because sorting without a function goes by text and would put 150 before
 * 90. The list that is given stays as it was.
 */
const inOrder = (amounts: readonly number[]) => amounts.toSorted((one, other) => one - other);

/** The sums of money in a part of the page. */
async function sumsIn(part: ReturnType<Donor['control']>): Promise<number[]> {
  // The currency is escaped, as its sign may mean something else in a pattern. If it reads QAR,
  // the text "1,200 QAR" gives 1200 once the comma is taken out.
  const sums = (await part.innerText()).matchAll(new RegExp(`([\\d,.]+)\\s*${RegExp.escape(currency())}`, 'g'));
  return [...sums].map(([, sum = '']) => Number(sum.replaceAll(',', '')));
}

test.each<Language>(['en', 'ar'])(
  'the basket gets the package that the donor has composed, as it was listed (%s)',
  async language => {
    const { page, control, press, sees } = await app.openAgain(language, 'campaign/701');
    const { campain, addToBasket, kit } = appStrings;
    await press(campain.FastDonation);
    const offer = control('button', addToBasket.donate);
    await control('radio', money(50)).click();
    await offer.waitFor();
    await press(`${campain.Custom}: ${campain.CustomDonation}`);
    await sees(campain.SelectDonationActivities);
    await page.getByRole('checkbox').filter({ visible: true }).nth(1).click();
    await page
      .getByRole('button', { name: `${kit.more}: ` })
      .filter({ visible: true })
      .last()
      .click();

    // A search in the page finds what the panel hides, and can't bring it up.
    const details = page.getByText(campain.DonationDetails).last();
    await details.evaluate(hidden => hidden.scrollIntoView());
    expect((await details.boundingBox())?.y).toBeGreaterThan(600);
    await press(addToBasket.slideUp);
    // The sums stand beside the heading, not in it, so its parent is read. The two found here, 90
    // and 150, have to make the 240 announced below.
    const listed = await sumsIn(control('heading', campain.DonationDetails).locator('..'));
    expect(listed).toEqual([90, 150]);
    expect(await sumsIn(page.locator('[aria-live=polite]').filter({ visible: true }).last())).toEqual([240]);

    // The package is recorded, but its answer is an error. The donor must still read of success,
    // and the basket must hold each sum once, not twice after another attempt.
    app.control.fail({ path: 'api/Basket/InsertForUnregisteredDonor', status: 504, carryOut: true });
    await press(legacyStrings.addToBasket);
    await sees(addToBasket.announcement);
    expect(inOrder(recorded())).toEqual(inOrder(listed));
    // The page below offers nothing more, not even the sum that the package has taken the place of.
    await sees(campain.ChooseAmount);
    await offer.waitFor({ state: 'hidden' });
  },
);

test('a sadaqa that needs an account asks for it first, and comes back to what was chosen', async () => {
  const donor = await app.openAgain('en');
  const { control, press, fill, sees } = donor;
  await press(appStrings.bottomTabBar.AllSections);
  await control('tab', 'Services').click();
  await press(say(tiles.monthlySadaqa.name, 'en'));
  await fill(appStrings.addToBasket.otherAmount, '30');
  await press(appStrings.addToBasket.donate);
  await donor.signIn();
  await sees(appStrings.addToBasket.donationCycle);
  expect(recorded()).toEqual([]);
  await press(appStrings.addToBasket.donate);
  await sees(appStrings.CartStrings.paymentMethod);
  expect(app.basket()).toMatchObject([{ amount: 30, owner: /^donor / }]);
});
