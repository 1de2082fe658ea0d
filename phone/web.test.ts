import { expect, test } from 'vitest';
import { well } from '../e2e/links';
import { appStrings } from '../src/localization/strings';
import { phones } from './app';

const app = phones();
const { kit, projects } = appStrings;
const address = 'https://example.org/';

test.each(['android', 'ios'] as const)('on %s links of a web page open other apps, and pages of this one', async os => {
  const donor = app.open(os);
  await donor.start();
  donor.follow(address);
  const page = await donor.browse();
  const opened = () => donor.calls.filter(call => call.startsWith('System.open'));

  expect(await page.follow(`${address}next`)).toBe(true);
  expect(opened()).toEqual([]);
  expect(await page.follow('whatsapp://send?text=x')).toBe(false);
  expect(opened()).toEqual(['System.open(whatsapp://send?text=x)']);

  await page.follow(`halvera://${well}`);
  await donor.sees(projects.donateNow);
  await donor.press(kit.back);
  await donor.sees(address);

  donor.refuse('LinkingManager');
  expect(await page.follow('bank://approve')).toBe(false);
  await donor.sees(address);
});
