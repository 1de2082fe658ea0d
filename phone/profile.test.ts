import { expect, test } from 'vitest';
import { legacyStrings } from '../src/localization/legacyStrings';
import { appStrings } from '../src/localization/strings';
import { phones } from './app';

const app = phones();

/** Some stand there in capitals. */
const anyCase = (text: string) => new RegExp(`^${RegExp.escape(text)}$`, 'i');
/** Rows say more than their titles. */
const row = (title: string) => new RegExp(`^${RegExp.escape(title)} `, 'i');

test.each([
  ['android', 'en'],
  ['ios', 'ar'],
] as const)('on %s a donor looks at every page of their own place (%s)', async (os, language) => {
  const donor = app.open(os, language);
  await donor.start();
  const { ProfileStrings: texts, ChangeEmailStrings, donorPages, kit } = appStrings;
  const visit = async (button: string, sees: string) => {
    await donor.press(row(button));
    await donor.sees(anyCase(sees));
    await donor.press(kit.back);
  };
  await donor.press(appStrings.bottomTabBar.Profile);
  await donor.press(texts.Signin);
  await donor.signIn();

  await visit(texts.MyReports, donorPages.projectReports);
  await visit(texts.alTavrin, donorPages.tavrin);
  await visit(texts.OurApplication, donorPages.otherApps);
  await visit(texts.AboutHV, donorPages.governance);
  await visit(texts.CUSTOMERSERVICES, texts.CUSTOMERSERVICESDesc2);

  await donor.press(row(texts.MyReceipt));
  await donor.press(donorPages.choosePeriod);
  await donor.press(donorPages.previousMonth);
  await donor.press(donorPages.done);
  await donor.sees(donorPages.totalForPeriod);
  await donor.press(kit.back);

  await donor.press(row(texts.Settings));
  await visit(texts.CHANGE_PASSWORD, texts.atleast8characters);
  await visit(texts.CHANGE_PHONE, texts.enterNewPhoneNumber);
  await visit(texts.CHANGE_EMAIL, ChangeEmailStrings.changeEmailGuide2);
  await visit(texts.COMMUNICATIONS, texts.PROMOTIONAL_SMS);
  await visit(texts.APPLICATION_LANGUAGE, texts.chooseAppLanguage);
  await donor.press(row(texts.PERSONALINFORMATIONS));
  donor.refuse('ExponentImagePicker');
  await donor.press(texts.editImage);
  await donor.sees(kit.noPicture);
  expect(donor.count('ExponentImagePicker.launchImageLibraryAsync')).toBe(1);
  await donor.fill(texts.fullName, 'Amal Hassan');
  await donor.press(texts.save);
  await donor.sees(texts.successProfile);
});

test.each(['android', 'ios'] as const)('%s says what comes into sight without a press', async os => {
  const donor = app.open(os);
  const { ProfileStrings, ChangeEmailStrings, donorPages, kit } = appStrings;
  await donor.start();
  await donor.press(appStrings.bottomTabBar.Profile);
  await donor.press(ProfileStrings.Signin);
  await donor.signIn();
  await donor.press(row(ProfileStrings.Settings));
  await donor.press(row(ProfileStrings.CHANGE_EMAIL));

  await donor.fill(ChangeEmailStrings.email, 'amal');
  await donor.enter();
  await donor.hears(legacyStrings.invalidEmail);
  await donor.fill(ChangeEmailStrings.email, 'amal@example.org');
  for (const [fault, told] of [
    [{ message: 'This address is taken' }, 'This address is taken'],
    [{ status: 504 }, donorPages.changeUnsure],
  ] as const) {
    app.control.fail({ path: 'api/Account/ChangeDonorEmail', ...fault });
    await donor.press(ChangeEmailStrings.changeEmailButton);
    await donor.hears(told);
  }

  await donor.press(kit.back);
  await donor.press(kit.back);
  app.control.fail({ path: 'api/Account/GetDonorSponsorShipWithAmount', status: 500, times: 2 });
  await donor.press(row(ProfileStrings.MYSPONSORSHIPS));
  await donor.hears(kit.failedToLoad);
});

test('on android a report that is a file is saved, and the donor is back at the list', async () => {
  const donor = app.open('android');
  const { ProfileStrings, donorPages, kit } = appStrings;
  await donor.start();
  await donor.press(appStrings.bottomTabBar.Profile);
  await donor.press(ProfileStrings.Signin);
  await donor.signIn();
  await donor.press(row(ProfileStrings.MyReports));
  await donor.press(/ 20\d\d$/);
  for (const ending of ['failure', 'untrusted', 'end'] as const) {
    await donor.browse(ending);
    await donor.sees(kit.unreached);
    await donor.settles();
    await donor.press(kit.reload);
  }
  await donor.browse('file');
  await donor.sees(donorPages.projectReports);
});
