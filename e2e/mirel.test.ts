import { expect, test } from 'vitest';
import { tiles } from '../service/data/tiles';
import { say } from '../service/language';
import { money } from '../src/localization/money';
import { appStrings, type Language } from '../src/localization/strings';
import { startApp } from './app';
import type { Donor } from './donor';

const app = startApp();

/** The smallest picture there is. */
const photo = {
  name: 'mother.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  ),
};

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
  await press(new RegExp(`^${RegExp.escape(appStrings.CreateMirelStrings.addImage)}`));
  await press(appStrings.kit.fromLibrary);
  await (await picker).setFiles(photo);
}

test.each<Language>(['en', 'ar'])(
  'a guest fills in a campaign, signs in on the way, gives first, and follows it (%s)',
  async language => {
    const donor = await app.openAgain(language);
    const { page, press, fill, sees, control } = donor;
    const { addToBasket, CreateMirelStrings: texts, ProfileStrings } = appStrings;
    const name = say(['بئر لأجل أمي', 'A well for my mother'], language);
    await chooseProject(donor, language);
    await fill(`${addToBasket.projectName}*`, name);
    await fill(`${addToBasket.dedicateInNameOf}*`, say(['أمي', 'My mother'], language));
    await addPicture(donor);
    await press(appStrings.giftStrings.next);

    // The campaign is made, and nobody hears of it.
    app.control.fail({ path: 'api/Donations/CreateMirelCampaign', status: 504, carryOut: true });
    await donor.signIn();
    await sees(texts.payAtLeast);
    await control('radio', money(50)).click();
    await press(addToBasket.donate);
    await press(appStrings.CartStrings.DonateNow);
    await donor.seesReceipt();
    expect(app.payments()).toMatchObject([{ amount: 50, lines: [{ amount: 50 }] }]);

    // Its list holds the campaign once, with the picture; the campaign tells what has come in.
    await press(appStrings.CartStrings.homePage);
    await press(appStrings.bottomTabBar.Profile);
    await press(new RegExp(`^${ProfileStrings.MyMirel}`, 'i'));
    await control('button', new RegExp(name)).waitFor();
    expect(await page.getByRole('button', { name: new RegExp(`${name}$`) }).count()).toBe(2);
    expect(await page.locator('img[src^="data:image/png"]').count()).toBe(1);
    await press(new RegExp(name));
    await sees(money(50));
  },
);
