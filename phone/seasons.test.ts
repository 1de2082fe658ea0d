import { expect, test } from 'vitest';
import { convoyCampaign } from '../service/data/campaigns';
import { tiles } from '../service/data/tiles';
import { say } from '../service/language';
import { legacyStrings } from '../src/localization/legacyStrings';
import { appStrings } from '../src/localization/strings';
import { phones } from './app';

const app = phones();

test.each([
  ['android', 'ar'],
  ['ios', 'en'],
] as const)('on %s a donor looks at the campaigns of a season, and gives to its convoys (%s)', async (os, language) => {
  const donor = app.open(os, language);
  const { seasonCampaigns, kit, campain, addToBasket } = appStrings;
  await donor.start();
  await donor.press(appStrings.bottomTabBar.AllSections);
  await donor.press(say(['المواسم', 'Seasons'], language));

  await donor.press(say(tiles.lastTen.name, language));
  await donor.press(say(['25 رمضان', '25 Ramadan'], language));
  await donor.sees(seasonCampaigns.comingSoon);
  await donor.press(kit.close);
  await donor.press(kit.back);

  await donor.press(say(tiles.taraweeh.name, language));
  await donor.sees(seasonCampaigns.episodes);
  await donor.press(kit.back);

  await donor.press(say(tiles.convoys.name, language));
  await donor.sees(campain.Convoys);
  await donor.press(campain.FastDonation);
  await donor.fill(addToBasket.otherAmount, '60');
  await donor.press(legacyStrings.addToBasket);
  await donor.sees(addToBasket.AnoouncementAddBasketSucces);
  expect(app.control.state().baskets).toMatchObject([{ campaignId: convoyCampaign.id, amount: 60 }]);
});
