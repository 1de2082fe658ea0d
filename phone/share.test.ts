import { expect, test } from 'vitest';
import { legacyStrings } from '../src/localization/legacyStrings';
import { appStrings } from '../src/localization/strings';
import { phones } from './app';
import { timeLeft } from './patience';

const app = phones();

test('an iPhone without the app that a donor shares with offers the others, once the sheet has gone', async () => {
  const donor = app.open('ios');
  donor.refuse('LinkingManager');
  await donor.start();
  await donor.press(appStrings.bottomTabBar.Goodness);
  await donor.press(new RegExp(`^${legacyStrings.share}`));
  await donor.press('Whatsapp');
  const offers = () => donor.count('ActionSheetManager.showShareActionSheetWithOptions');
  await expect.poll(offers, { timeout: timeLeft() }).toBe(1);
});
