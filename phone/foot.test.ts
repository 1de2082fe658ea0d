/*
 * Walks the Android app to the end of three scrolling pages and checks that the last text there
 * has no negative room under it. Each entry of `pages` takes a donor whose app has started, and
 * returns the text to measure.
 */
import { expect, test } from 'vitest';
import { well } from '../e2e/links';
import { appStrings } from '../src/localization/strings';
import { phones } from './app';

const app = phones();
const { addToBasket, projects } = appStrings;
type Donor = ReturnType<typeof app.open>;

/** Opens a page that scrolls, and names what stands at its end. */
const pages: Record<string, (donor: Donor) => Promise<string | RegExp>> = {
  async 'the terms of a sponsorship'({ follow, press }) {
    follow('DonationDetails/80002/1/111/false');
    await press(projects.donateNow);
    return new RegExp(`^${addToBasket.agreeToThe}`);
  },
  async 'a donation page'({ follow, press }) {
    follow('DonationDetails/1201/3/613/false');
    await press(projects.donateNow);
    return new RegExp(`^${addToBasket.AssignAsGift}`);
  },
  async 'the empty basket'({ follow, press }) {
    // The project is only looked at and nothing is given to it, so the basket stays empty.
    follow(well);
    await press(appStrings.bottomTabBar.Cart);
    return 'Urgent';
  },
};

test.each(Object.keys(pages))('on android the end of %s stands clear of the buttons of the phone', async what => {
  const donor = app.open('android');
  await donor.start();
  const last = await pages[what](donor);
  expect(await donor.roomUnder(last)).toBeGreaterThanOrEqual(0);
});
