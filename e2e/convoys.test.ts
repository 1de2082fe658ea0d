import { expect, test } from 'vitest';
import { convoyCampaign, convoys } from '../service/data/campaigns';
import { tiles } from '../service/data/tiles';
import { say } from '../service/language';
import { legacyStrings } from '../src/localization/legacyStrings';
import { appStrings } from '../src/localization/strings';
import { startApp } from './app';

const app = startApp();

const [, medicine] = convoys;
const insert = 'api/Basket/InsertForUnregisteredDonor';

test('a box opens when the charity says so, whatever day it is on the phone', async () => {
  const { page, press, sees } = await app.openAgain('ar', `pageByTabIndex/${tiles.lastTen.id}`);
  const { seasonCampaigns, kit } = appStrings;
  await page.clock.setSystemTime('2040-01-01');
  await press('25 رمضان');
  await sees(seasonCampaigns.comingSoon);
  await press(kit.close);
  await press('21 رمضان');
  await sees(seasonCampaigns.donationFinished);
  await press(kit.close);
  await press('23 رمضان');
  await press(new RegExp(`^${appStrings.projects.sponsorMe}`));
});

test('a donor is faster than the figures of the convoys, and gives once, though the answer is lost', async () => {
  app.control.fail({ path: 'api/Programs/GetConvoys', delayMs: 1500 });
  const { control, press, fill, sees } = await app.openAgain('en', `pageByTabIndex/${tiles.convoys.id}`);
  await press(appStrings.campain.FastDonation);
  await fill(appStrings.addToBasket.otherAmount, '60');
  app.control.fail({ path: insert, status: 504, carryOut: true });
  await control('button', legacyStrings.addToBasket).dblclick();
  await sees(appStrings.addToBasket.AnoouncementAddBasketSucces);
  expect(app.basket()).toMatchObject([{ itemId: convoyCampaign.accountId, campaignId: convoyCampaign.id, amount: 60 }]);
});

test('the causes of a convoy come at the second try, each tab with a filter of its own, also beside an empty one', async () => {
  const { page, control, press, sees } = await app.openAgain('en', `pageByTabIndex/${tiles.convoys.id}`);
  const name = say(medicine?.name ?? ['', ''], 'en');
  app.control.fail({ path: 'api/Donations/GetCampaignCausesCategories', status: 500 });
  await press(new RegExp(`^${name}`));
  await press(appStrings.kit.reload);
  await press(new RegExp(`^${appStrings.projects.donate}`));
  await press(appStrings.kit.back);

  await control('tab', 'Sponsorships').click();
  const { Filter, male, showResults } = appStrings.componentsStrings;
  await press(Filter);
  await control('radio', male).click();
  await page.route('**/GetCampaignCausesList**', route => route.fulfill({ json: [] }));
  await press(showResults);
  await sees(appStrings.componentsStrings.noResultTitle);
  await page.unroute('**/GetCampaignCausesList**');
  await control('tab', 'Donations').click();
  await control('button', new RegExp(`^${appStrings.projects.donate}`)).waitFor();
  await press(appStrings.campain.FastDonation);
  await sees(name);
});
