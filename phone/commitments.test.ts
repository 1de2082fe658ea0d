import { expect, test, vi } from 'vitest';
import { row } from '../e2e/row';
import { legacyStrings } from '../src/localization/legacyStrings';
import { appStrings } from '../src/localization/strings';
import { phones } from './app';
import { timeLeft } from './patience';

const app = phones();

test.each([
  ['android', 'ar'],
  ['ios', 'en'],
] as const)('on %s a donor watches a film of their project, and keeps it (%s)', async (os, language) => {
  const donor = app.open(os, language);
  await donor.start();
  const { ProfileStrings, ownProjects: texts, kit } = appStrings;
  await donor.press(appStrings.bottomTabBar.Profile);
  await donor.press(ProfileStrings.Signin);
  await donor.signIn();

  await donor.press(row(ProfileStrings.myProject));
  await donor.press(texts.filterResults);
  await donor.fill(texts.searchWord, '45014');
  await donor.enter();
  await donor.press(texts.followUp);
  await donor.sees(legacyStrings.projectProcessPath);
  await donor.press(legacyStrings.projectDetails);
  await donor.sees(legacyStrings.feMirelcampainMapTitle);
  donor.refuse('VideoPlayer');
  await donor.press(legacyStrings.projectPictures);
  await donor.press(texts.playFilm);
  donor.allow('VideoPlayer');
  await donor.press(texts.playFilm);
  await vi.waitUntil(() => donor.calls.includes('System.playOn'), timeLeft());
  donor.swipe('middle');
  await donor.press(texts.download);
  await donor.sees(texts.filmSaved);
  await donor.press(texts.openPicture);
  await donor.press(kit.close);
  await donor.press(kit.back);
  expect(donor.calls).toContain('Asset.create');
});
