import { expect, test } from 'vitest';
import { addOns } from '../service/data/addOns';
import { tiles } from '../service/data/tiles';
import { say } from '../service/language';
import { legacyStrings } from '../src/localization/legacyStrings';
import { appStrings } from '../src/localization/strings';
import type { Language } from '../src/localization/texts';
import { startApp } from './app';

const app = startApp();

test.each<Language>(['en', 'ar'])(
  'three sacrifices in a country that the donor looks for, and meals beside them, are charged as shown (%s)',
  async language => {
    const { control, press, sees, choose, payByCard, seesReceipt } = await app.openAgain(
      language,
      `pageByTabIndex/${tiles.sacrifice.id}`,
    );
    await press(appStrings.addToBasket.selectCountry);
    await control('searchbox').fill('yemen');
    await control('radio').click();
    await press(appStrings.kit.more);
    await press(appStrings.kit.more);
    await control('checkbox', new RegExp(say(addOns[0]?.name ?? ['', ''], language))).click();
    await sees('1,795');

    // The answer is lost on its way back: the basket tells that they are in it.
    app.control.fail({ path: 'api/Donations/AddAdahyToBasket', status: 504, carryOut: true });
    await press(appStrings.addToBasket.donate);
    await press(appStrings.authStrings.skip);
    await choose('newCreditCard');
    await payByCard();
    await seesReceipt();
    const [payment] = app.payments();
    expect(payment?.amount).toBe(1795);
    expect(payment?.lines.map(({ amount }) => amount).toSorted()).toEqual([1770, 25]);
  },
);

test('in the season’s shop the newest tab is the one that shows, and a sheet gives to what its row named', async () => {
  app.control.fail({ path: 'api/seasonal/getproducts', status: 500 });
  const { control, press, sees, page } = await app.openAgain('en', `pageByTabIndex/${tiles.products.id}`);
  const retry = control('button', appStrings.kit.reload);
  await retry.waitFor();
  // Under a picture and tabs, and yet in sight without a scroll.
  expect((await retry.boundingBox())?.y).toBeLessThan(812 - 44);
  await retry.click();
  await sees('Iftar for one in Nepal');
  app.control.fail({ path: 'api/seasonal/getproducts', delayMs: 1500 });
  await control('tab', 'Baskets').click();
  await control('tab', 'Sacrifices').click();
  await sees('A sacrifice in India');
  await page.waitForTimeout(1700);
  await sees('A sacrifice in India');

  await press('Donate: A sacrifice in Palestine');
  await press(appStrings.kit.more);
  await page.keyboard.press('Escape');
  await press('Donate: A sacrifice in India');
  await press(appStrings.kit.more);
  await press(legacyStrings.addToBasket);
  await sees(appStrings.addToBasket.AnoouncementAddBasketSucces);
  expect(app.basket()).toMatchObject([{ title: ['أضحية في الهند', 'A sacrifice in India'], amount: 2 * 335 }]);
});

test('the season’s shop is open also where the charity tells nothing of the campaign itself', async () => {
  const { page, control, follow, sees } = await app.openAgain('en');
  await control('button', appStrings.bottomTabBar.Home).waitFor();
  await page.route('**/getproductcategories**', async route => {
    const answer = await (await route.fetch()).json();
    await route.fulfill({ json: { ...answer, Data: { ...answer.Data, CampaignDetails: null } } });
  });
  await follow(`pageByTabIndex/${tiles.products.id}`);
  await sees('Iftar for one in Nepal');
});
