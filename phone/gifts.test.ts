/*
 * Sends a gift through the whole app, from signing in to the basket, with the receiver picked from
 * the phone's contacts. The steps build on each other: the donor signs in, chooses a gift and an
 * amount, names both people, and proves the sender's number by a code. At the end the service's
 * own state is compared, not just the screen.
 */
import { expect, test } from 'vitest';
import { giftAccounts } from '../service/data/gifts';
import { say } from '../service/language';
import { legacyStrings } from '../src/localization/legacyStrings';
import { appStrings } from '../src/localization/strings';
import { phones } from './app';

const app = phones();

test.each([
  ['android', 'en'],
  ['ios', 'ar'],
] as const)('on %s a gift goes to somebody from the contacts (%s)', async (os, language) => {
  const donor = app.open(os, language);
  // Where no profile tells the donor's number, a code proves it.
  app.control.fail({ path: 'api/Account/GetCompactDonorProfileData', status: 500, times: 99 });
  await donor.start();
  const { addToBasket, giftStrings, componentsStrings, bottomTabBar, ProfileStrings } = appStrings;
  await donor.press(bottomTabBar.Profile);
  await donor.press(ProfileStrings.Signin);
  await donor.signIn();
  await donor.sees(bottomTabBar.AllSections);
  await donor.follow('gift');
  await donor.press(giftStrings.sendAGift);
  await donor.press(say(giftAccounts[0]?.name ?? ['', ''], language));
  await donor.fill(addToBasket.otherAmount, '50');
  donor.swipe();
  await donor.press(giftStrings.next);

  await donor.fill(`${addToBasket.senderName} *`, 'Noor');
  await donor.press(addToBasket.contactsPermissionTitle);
  // Both places are read before the search narrows the list. A smaller `y` is higher up, so this
  // checks the order of the names.
  const [first, last] = [await donor.placeOf('Grandmother'), await donor.placeOf(/^Sara/)];
  expect(first.y).toBeLessThan(last.y);
  await donor.fill(appStrings.projects.search, 'Sa');
  await donor.press(/^Sara/);
  await donor.fill(`${addToBasket.senderPhone} *`, '33123456');
  await donor.press(addToBasket.sendOtp);
  await donor.fill(componentsStrings.enterTheCode, '123456');
  await donor.press(componentsStrings.verifyPhoneNumber);
  await donor.press(new RegExp(`^${addToBasket.agreeToThe.trim()}`));
  await donor.press(addToBasket.done);

  await donor.press(legacyStrings.addToBasket);
  await donor.sees(addToBasket.AnoouncementAddBasketSucces);
  // The message of success is awaited first, as the state is read just once. The sender is matched
  // by the typed digits alone, so a country code may stand around them.
  expect(app.control.state().gifts).toMatchObject([
    { to: 'Sara +966 501234567', from: expect.stringMatching('33123456') },
  ]);
});
