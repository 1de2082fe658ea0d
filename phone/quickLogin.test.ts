import { test } from 'vitest';
import { row } from '../e2e/row';
import { appStrings } from '../src/localization/strings';
import { phones } from './app';

const app = phones();

test.each([
  ['android', 'ar', 'activateFingerprint', 'loginByFingerprint'],
  ['ios', 'en', 'activateFaceprint', 'loginByFace'],
] as const)(
  'on %s a donor signs in again by a touch or a glance, and pays for what they chose (%s)',
  async (...phone) => {
    const [os, language, activate, logIn] = phone;
    const donor = app.open(os, language);
    const { authStrings, bottomTabBar, CartStrings, kit, ProfileStrings } = appStrings;
    donor.enrol();
    await donor.start();
    await donor.press(bottomTabBar.Profile);
    await donor.press(ProfileStrings.Signin);
    await donor.signIn();
    await donor.press(authStrings[activate]);
    await donor.missing(authStrings[activate]);

    const signOut = async () => {
      await donor.press(bottomTabBar.Profile);
      await donor.press(row(ProfileStrings.LOGOUT));
      await donor.missing(ProfileStrings.LOGOUT);
    };
    await signOut();
    await donor.giveToWell('50');
    await donor.press(kit[logIn]);
    await donor.sees(CartStrings.DonationDetails);
    for (const _page of ['checkout', 'amount', 'cause']) await donor.press(kit.back);
    await signOut();
    await donor.press(bottomTabBar.Profile);
    await donor.press(ProfileStrings.Signin);
    donor.refuse('ExpoLocalAuthentication');
    await donor.press(kit[logIn]);
    await donor.sees(kit.notRecognised);
  },
);
