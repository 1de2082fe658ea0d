import { expect, test } from 'vitest';
import { giftAccounts } from '../service/data/gifts';
import { say } from '../service/language';
import { legacyStrings } from '../src/localization/legacyStrings';
import { appStrings } from '../src/localization/strings';
import type { Language } from '../src/localization/texts';
import { startApp } from './app';
import type { Donor } from './donor';
import { finishForm, knownSender, proveSender } from './giftForm';
import { fund, well } from './links';

const app = startApp();

const water = (language: Language) => say(giftAccounts.find(({ id }) => id === 1211)?.name ?? ['', ''], language);

/** What waits in baskets, and who is to get it. */
const given = () => {
  const { baskets, gifts } = app.control.state() as {
    baskets: { basketId: number; amount: number }[];
    gifts: { basketIds: number[]; from: string; to: string; message: string }[];
  };
  return baskets.map(({ basketId, amount }) => {
    const gift = gifts.find(({ basketIds }) => basketIds.includes(basketId));
    return [amount, gift?.to, gift?.from, gift?.message].filter(text => text !== undefined);
  });
};

/** On the page of a cause. */
async function beginDonation({ press, fill }: Donor, amount: string) {
  await press(appStrings.projects.donateNow);
  await fill(appStrings.addToBasket.otherAmount, amount);
}

test('two gifts reach two people, and the donation between them nobody; a lost answer changes nothing', async () => {
  const donor = await app.openAgain('en', 'pageByTabIndex/531');
  const { press, fill, sees, control } = donor;
  const { addToBasket, giftStrings, kit } = appStrings;
  const filter = control('button', appStrings.componentsStrings.Filter);
  await filter.waitFor();
  await donor.follow(well);
  const assign = new RegExp(addToBasket.AssignAsGift);
  async function add(count: number) {
    await press(legacyStrings.addToBasket);
    await sees(addToBasket.AnoouncementAddBasketSucces);
    await expect.poll(() => given().length).toBe(count);
    await press(kit.close);
  }
  async function giveWaterTo(name: string, phone: string) {
    await donor.follow('gift');
    await press(giftStrings.sendAGift);
    await press(water('en'));
    await fill(addToBasket.otherAmount, '50');
    await press(giftStrings.next);
    await fill(`${addToBasket.RecipientPhone} *`, phone);
    await fill(`${addToBasket.RecipientName} *`, name);
    await finishForm(donor);
    await sees(giftStrings.DonationGiftDetails);
  }

  // The form that a guest asks for opens by itself after the sign-in, and can do without their profile.
  app.control.fail({ path: 'api/Account/GetCompactDonorProfileData', status: 500, times: 99 });
  await beginDonation(donor, '75');
  await press(assign);
  await donor.signIn();
  await press(addToBasket.contactsPermissionTitle);
  await press(/^Sara/);
  await fill(addToBasket.message, 'Happy birthday!');
  // The terms lie below the button, until it asks for them.
  await press(addToBasket.done);
  const terms = control('checkbox', new RegExp(`^${addToBasket.agreeToThe.trim()}`));
  await expect.poll(async () => (await terms.boundingBox())?.y).toBeLessThan(730);
  await proveSender(donor, '33123456');
  await finishForm(donor);
  await sees(giftStrings.DonationGiftDetails);
  expect(await donor.isRecorded()).toBe(false);
  app.control.fail({ path: 'api/Gift/CreateNewGift', silence: 'drop', carryOut: true });
  await add(1);
  // The cause has closed with its donation, and the list below is there.
  await filter.click({ trial: true });

  // A gift that is begun over this donation, and left, is no part of it.
  await donor.follow(fund);
  await beginDonation(donor, '20');
  await giveWaterTo('Hind', '33776614');
  for (const _page of ['amount', 'categories', 'start']) await press(kit.back);
  await control('button', assign).waitFor();
  await add(2);

  await giveWaterTo('Noor', '55667788');
  await add(3);

  const amal = 'Amal Al-Kuwari +974 33123456';
  expect(given()).toEqual([
    [75, 'Sara +966 501234567', amal, 'Happy birthday!'],
    [20],
    [50, 'Noor +974 55667788', amal, ''],
  ]);
});

test('in Arabic, a gift that is looked at goes with no donation; sent again, it goes to the same person', async () => {
  const donor = await app.openAgain('ar');
  const { press, sees, control } = donor;
  const { ProfileStrings, bottomTabBar, kit } = appStrings;
  const words = 'بئر باسمك يا أمي';
  await press(bottomTabBar.Profile);
  await press(ProfileStrings.Signin);
  await donor.signIn();
  await press(bottomTabBar.Profile);
  await press(new RegExp(`^${ProfileStrings.MyGift}`));
  await control('tab', legacyStrings.SentGifts).click();
  await press(/أمي/);
  await sees(words);

  await donor.follow(fund);
  await beginDonation(donor, '20');
  await press(legacyStrings.addToBasket);
  await expect.poll(given).toEqual([[20]]);
  await press(kit.back);

  await sees(words);
  await press(legacyStrings.sendHimGift);
  await sees(knownSender);
  await finishForm(donor);
  await press(water('ar'));
  await control('radio', /^100 /).click();
  await press(legacyStrings.addToBasket);
  const again = ['أمي الغالية +974 66781200', 'Amal Al-Kuwari +974 33123456', expect.stringContaining(words)];
  await expect.poll(given).toEqual([[20], [100, ...again]]);
});
