/*
 * Follows the choice of sponsorships from the list to the receipt, once in each language, and
 * compares three accounts of it: the ticks, the names and sums on the page, and what the service
 * records. shown and recorded bring page and basket into the same pairs of name and amount, so
 * that they can be compared directly.
 */
import { expect, test } from 'vitest';
import type { Settled } from '../service/state/baskets';
import { legacyStrings } from '../src/localization/legacyStrings';
import { appStrings } from '../src/localization/strings';
import type { Language } from '../src/localization/texts';
import { startApp } from './app';
import type { Donor } from './donor';

const app = startApp();

const LIST = 'api/Account/GetDonorSponsorShipWithAmount';

interface Line {
  amount: number;
  /** The names of those whom it is for, in Arabic and English. */
  description: [string, string];
  settles: Settled[];
}

/** Whom the charity pays out to, and how much to each. */
const recorded = ({ description, settles }: Line, language: Language) => {
  // Names are split at an Arabic or a Latin comma and matched to the amounts by position, so both
  // lists must run in the same order.
  const names = description[language === 'ar' ? 0 : 1].split(/[,،] /);
  return settles.map(({ amount }, index) => [names[index], amount]);
};

/** Whom a payment reaches, and how much each of them gets, as the page says it. */
async function shown({ page }: Donor) {
  // The rows have no mark of their own and are found as the elements that follow the heading
  // beside them.
  const rows = page.getByText(appStrings.sponsorships.goesTo, { exact: true }).locator('xpath=following-sibling::*');
  await rows.first().waitFor();
  return (await rows.allInnerTexts()).map(row => {
    const [name, amount = ''] = row.split('\n');
    // The comma is taken out before the text becomes a number: 1,250 gives 1250. A row without
    // digits gives NaN.
    return [name, Number(/[\d,]+/.exec(amount)?.[0].replace(',', ''))];
  });
}

/** The list can be opened whole, or from what has been told to be due. */
const ways: Record<Language, (donor: Donor) => Promise<void>> = {
  // The profile is opened twice, since the sponsorships are looked for there only after the
  // sign-in.
  async en(donor) {
    const openProfile = () => donor.page.getByRole('navigation').getByText(appStrings.bottomTabBar.Profile).click();
    await openProfile();
    await donor.press(appStrings.ProfileStrings.Signin);
    await donor.signIn();
    await openProfile();
    await donor.press(/^My sponsorships/i);
  },
  async ar(donor) {
    // Here the sign-in comes between the notifications and the overdue entry.
    await donor.press(legacyStrings.notifications);
    await donor.signIn();
    await donor.press(/^كفالات متأخرة/);
  },
};

test.each<Language>(['en', 'ar'])('who is ticked is who is paid for, each with the sum shown (%s)', async language => {
  const donor = await app.openAgain(language);
  const { page, control, press, sees } = donor;
  await ways[language](donor);

  await press(legacyStrings.select);
  await control('checkbox', legacyStrings.selectAll).click();
  const second = page.getByRole('checkbox').nth(2);
  // The name is read before the tick is taken away, to check that it is missing from the payment.
  const leftOut = await second.getAttribute('aria-label');
  await second.click();
  await press(legacyStrings.payOverdue);
  const all = await shown(donor);
  expect(all.length).toBeGreaterThan(10);
  expect(all.map(([name]) => name)).not.toContain(leftOut);

  // The list is loaded again, at first in vain.
  app.control.fail({ path: LIST, status: 500 });
  await press(appStrings.kit.back);
  await press(appStrings.kit.reload);
  // The locator searches the reloaded list. This tick must still be off and the first one on, so
  // the choice has outlived the failed load.
  await expect.poll(() => second.isChecked()).toBe(false);
  const first = control('checkbox', String(all[0]?.[0]));
  expect(await first.isChecked()).toBe(true);
  await first.click();
  await press(legacyStrings.payOverdue);
  await control('radio', appStrings.sponsorships.lastMonth).click();
  const chosen = await shown(donor);
  // Only names are compared, because the sums may differ for the last month. Without the first
  // name, the rest keep their order.
  expect(chosen.map(([name]) => name)).toEqual(all.slice(1).map(([name]) => name));

  await press(appStrings.addToBasket.donate);
  await sees('XXXX - 4242');
  const [line] = app.basket() as unknown as Line[];
  expect(recorded(line as Line, language)).toEqual(chosen);
  await press(appStrings.CartStrings.DonateNow);
  await donor.seesReceipt();
  const [payment] = app.payments() as unknown as { amount: number; lines: Line[] }[];
  // The sum paid has to be the total of the amounts shown, row by row.
  expect(payment?.amount).toBe(chosen.reduce((sum, [, amount]) => sum + Number(amount), 0));
});
