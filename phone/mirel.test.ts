import { expect, test } from 'vitest';
import { tiles } from '../service/data/tiles';
import { appStrings } from '../src/localization/strings';
import { phones } from './app';

const app = phones();

test.each(['android', 'ios'] as const)('on %s a donor starts a campaign with a picture from the phone', async os => {
  const donor = app.open(os);
  const { press, fill } = donor;
  const { addToBasket, projects, CreateMirelStrings: texts } = appStrings;
  await donor.start();
  await press(appStrings.bottomTabBar.Profile);
  await press(appStrings.ProfileStrings.Signin);
  await donor.signIn();
  await press(appStrings.bottomTabBar.AllSections);
  await press(tiles.mirel.name[1]);
  await press(projects.createMirelCampaign);
  await press(projects.createMirelCampaign);
  await press(new RegExp(`^${projects.createCampaign}: `));
  await fill(`${addToBasket.projectName}*`, 'A well');
  await fill(`${addToBasket.dedicateInNameOf}*`, 'My mother');
  await press(`${texts.addImage} ${projects.optional}`);
  await press(appStrings.giftStrings.next);
  await donor.sees(texts.payAtLeast);
  const [campaign] = app.control.state().campaigns as { name: string; picture: string }[];
  // The file of the photo itself tells where it was taken.
  expect(campaign).toMatchObject({
    name: 'A well',
    picture: `data:image/jpeg;base64,${btoa('file:///cache/drawn.jpeg')}`,
  });
});
