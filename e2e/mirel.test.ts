import { expect, test } from 'vitest';
import { tiles } from '../service/data/tiles';
import { say } from '../service/language';
import { money } from '../src/localization/money';
import { appStrings } from '../src/localization/strings';
import type { Language } from '../src/localization/texts';
import { startApp } from './app';
import type { Donor } from './donor';
import { row } from './row';

const app = startApp();

/** The smallest picture there is. */
const pixel = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);
const PLACE = 'taken at 25.286, 51.534';
const photo = { name: 'mother.png', mimeType: 'image/png', buffer: Buffer.concat([pixel, Buffer.from(PLACE)]) };

/** From the campaigns of others to the first project that a new one can be for. */
async function chooseProject({ press }: Donor, language: Language) {
  await press(appStrings.bottomTabBar.AllSections);
  await press(say(tiles.mirel.name, language));
  await press(appStrings.projects.createMirelCampaign);
  await press(appStrings.projects.createMirelCampaign);
  await press(new RegExp(`^${appStrings.projects.createCampaign}: `));
}

async function addPicture({ page, press }: Donor) {
  const picker = page.waitForEvent('filechooser');
  await press(row(appStrings.CreateMirelStrings.addImage));
  await press(appStrings.kit.fromLibrary);
  await (await picker).setFiles(photo);
}

async function join({ press, fill }: Donor) {
  const { authStrings: texts, componentsStrings } = appStrings;
  await press(texts.registerNow);
  await press(texts.registerByPhoneNumber);
  await fill(`${texts.phoneNumber} *`, '55123456');
  await press(texts.sendVerificationCode);
  await fill(componentsStrings.enterTheCode, '123456');
  await press(componentsStrings.verifyPhoneNumber);
}

async function payByNewCard(donor: Donor) {
  await donor.choose('newCreditCard');
  await donor.payByCard();
}

const ways: [Language, way: string, enter: (donor: Donor) => Promise<void>, pay: (donor: Donor) => Promise<void>][] = [
  ['en', 'signs in', ({ signIn }) => signIn(), ({ press }) => press(appStrings.CartStrings.DonateNow)],
  ['ar', 'joins', join, payByNewCard],
];

test.each(ways)('%s: a guest fills in a campaign, %s on the way, gives first, and follows it', async (...way) => {
  const [language, , enter, pay] = way;
  const donor = await app.openAgain(language);
  const { page, press, fill, sees, control } = donor;
  const { addToBasket, CreateMirelStrings, CartStrings, ProfileStrings } = appStrings;
  const name = say(['بئر لأجل أمي', 'A well for my mother'], language);
  await chooseProject(donor, language);
  await fill(`${addToBasket.projectName}*`, name);
  await fill(`${addToBasket.dedicateInNameOf}*`, say(['أمي', 'My mother'], language));
  await addPicture(donor);
  await press(appStrings.giftStrings.next);

  // The campaign is made once the donor is known, and the answer is lost.
  app.control.fail({ path: 'api/Donations/CreateMirelCampaign', status: 504, carryOut: true });
  await enter(donor);
  await sees(CreateMirelStrings.payAtLeast);
  await press(appStrings.kit.back);
  await press(appStrings.giftStrings.next);
  await control('radio', money(50)).click();
  await press(addToBasket.donate);
  await pay(donor);
  await donor.seesReceipt();
  expect(app.payments()).toMatchObject([{ amount: 50, lines: [{ amount: 50 }] }]);

  // The donor's list holds it once, with its picture, but not with what else was in the file: the row, and the dots on it.
  await press(CartStrings.homePage);
  await press(appStrings.bottomTabBar.Profile);
  await press(new RegExp(`^${ProfileStrings.MyMirel}`, 'i'));
  await control('button', new RegExp(name)).waitFor();
  expect(await page.getByRole('button', { name }).count()).toBe(2);
  const address = await page.locator('img[src^="data:image/png"]').getAttribute('src');
  expect(atob(address?.split(',')[1] ?? PLACE)).not.toContain(PLACE);
  await press(new RegExp(name));
  await sees(money(50));
});
