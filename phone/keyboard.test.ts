/*
 * Checks that the keyboard neither swallows a tap nor covers the main button. Each entry of
 * `roads` writes in a field and presses something next, without closing the keyboard between.
 * Every press is made once, so a tap that merely closed the keyboard would leave the following
 * step without what it looks for.
 */
import { expect, test } from 'vitest';
import { legacyStrings } from '../src/localization/legacyStrings';
import { appStrings } from '../src/localization/strings';
import { phones } from './app';

const app = phones();
type Donor = ReturnType<typeof app.open>;

const { AllSections, addToBasket, authStrings, campain, CartStrings, componentsStrings } = appStrings;

/** Each taps on something in a row that scrolls by itself, right after writing. */
const roads: Record<string, (donor: Donor) => Promise<unknown>> = {
  async 'a shortcut under the search'({ press, fill, missing }) {
    await press(AllSections.search);
    await fill(AllSections.search, 'w');
    await press(legacyStrings.assistanceCases);
    // That the other kind of result is gone proves that the shortcut was chosen, not just touched.
    await missing(legacyStrings.initiatives);
  },
  async 'a package of a campaign'({ follow, press, fill, sees }) {
    follow('campaign/701');
    await press(campain.FastDonation);
    await fill(addToBasket.otherAmount, '10');
    await press(new RegExp(`^${campain.DonateNow}: `));
    await sees(CartStrings.paymentMethod);
  },
  async 'the country of a phone number'({ press, fill, sees }) {
    await press(appStrings.bottomTabBar.Profile);
    await press(appStrings.ProfileStrings.Signin);
    await press(authStrings.loginByPhoneNumber);
    await press(componentsStrings.SelectCountry);
    await fill(appStrings.projects.search, 'Saudi');
    await press(/^Saudi Arabia/);
    await sees(/\+966/);
  },
};

// Pairs each system with each road: two by three makes six tests.
test.each((['android', 'ios'] as const).flatMap(os => Object.keys(roads).map(what => [os, what] as const)))(
  'on %s the first tap on %s counts while the keyboard is up',
  async (os, what) => {
    const donor = app.open(os);
    await donor.start();
    await roads[what](donor);
  },
);

test.each(['android', 'ios'] as const)('on %s the main button stands right above the keyboard', async os => {
  const donor = app.open(os);
  await donor.start();
  await donor.press(appStrings.bottomTabBar.Profile);
  await donor.press(appStrings.ProfileStrings.Signin);
  await donor.press(authStrings.loginByPhoneNumber);
  await donor.fill(`${authStrings.phoneNumber} *`, '33123456');
  // An exact number, unlike a check for zero or more, also fails when the button floats too high
  // above the keyboard.
  expect(await donor.roomUnder(authStrings.sendVerificationCode)).toBe(16);
});
