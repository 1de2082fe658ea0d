import { expect, test } from 'vitest';
import { appStrings } from '../src/localization/strings';
import { phones } from './app';

const app = phones();

test.each([
  ['android', 'ar'],
  ['ios', 'en'],
] as const)(
  'on %s (%s) the year of donations comes into the calendar, and no reminder a second time',
  async (os, language) => {
    const donor = app.open(os, language);
    await donor.start();
    const { AddCalendar, DonationPlanIntegrated } = appStrings.Recommendation;
    for (let time = 0; time < 2; time++) {
      donor.follow('Calendar');
      await donor.press(AddCalendar);
      await donor.sees(DonationPlanIntegrated);
      expect(donor.count('ExpoCalendar.saveEventAsync')).toBe(65);
      await donor.press(appStrings.componentsStrings.goToHomePage);
    }
  },
);
