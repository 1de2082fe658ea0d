import { setTimeout as wait } from 'node:timers/promises';
import { expect, test, vi } from 'vitest';
import { well } from '../e2e/links';
import { row } from '../e2e/row';
import { appStrings } from '../src/localization/strings';
import { setLanguage } from '../src/localization/texts';
import { phones } from './app';
import { timeLeft } from './patience';

const app = phones();

test.each(['android', 'ios'] as const)('on %s a new donor chooses Arabic: all runs from right to left', async os => {
  const donor = app.open(os, 'ar');
  await donor.start();
  const { Home, Profile } = appStrings.bottomTabBar;
  expect((await donor.placeOf(Home)).x).toBeGreaterThan((await donor.placeOf(Profile)).x);
  await donor.press('عاجل');
  await donor.sees(appStrings.UrgentProject.Hasten);
});

test.each([
  ['android', 'en', 'العربية'],
  ['android', 'ar', 'English'],
  ['ios', 'en', 'العربية'],
  ['ios', 'ar', 'English'],
] as const)('on %s (%s) an update finds the app in the language that was chosen: %s', async (os, phone, choice) => {
  const donor = app.open(os, phone);
  await donor.press(choice);
  setLanguage(choice === 'English' ? 'en' : 'ar');
  await donor.sees(appStrings.bottomTabBar.AllSections);
  donor.update();
  await donor.sees(appStrings.bottomTabBar.AllSections);
  const { Home, Profile } = appStrings.bottomTabBar;
  const [home, profile] = [await donor.placeOf(Home), await donor.placeOf(Profile)];
  expect(home.x > profile.x).toBe(choice !== 'English');
});

test('on Android a slow start begins but once, while the phone looks for its connection', async () => {
  const donor = app.open('android');
  app.control.fail({ path: 'api/mobiledevice/Getappinfo', delayMs: 300 });
  await donor.sees('English');
  expect(donor.count('ExpoUpdates.reload')).toBe(0);
});

test.each(['android', 'ios'] as const)(
  'on %s the app tells of a lost connection, and goes on where it was',
  async os => {
    const donor = app.open(os);
    const look = vi.fn(() => '');
    donor.intercept('generate_204', look);
    await donor.start();
    await donor.press('A well');
    await donor.sees('Water');
    donor.connect(false);
    await donor.sees(appStrings.start.offline);
    donor.connect(true);
    await donor.missing(appStrings.start.offline);
    await donor.sees('Water');
    // Nobody outside hears of it.
    expect(look).not.toHaveBeenCalled();
  },
);

test.each(['android', 'ios'] as const)('on %s a link opens its page, whether the app runs or not', async os => {
  const donor = app.open(os);
  await donor.start();
  donor.follow(well);
  await donor.sees(appStrings.projects.donateNow);
  donor.openAppBy(well);
  await donor.missing(appStrings.projects.donateNow);
  await donor.sees(appStrings.projects.donateNow);
});

test.each(['android', 'ios'] as const)('on %s a locked key chain costs the session, not the start', async os => {
  const donor = app.open(os);
  await donor.start();
  const { bottomTabBar, ProfileStrings, authStrings } = appStrings;
  await donor.press(bottomTabBar.Profile);
  await donor.press(ProfileStrings.Signin);
  await donor.signIn();
  await donor.missing(authStrings.login);
  donor.loseSecrets();
  await donor.press(bottomTabBar.Profile);
  await donor.sees(ProfileStrings.Signin);
});

test.each(['android', 'ios'] as const)(
  'on %s the link that opened the app waits for the first choice of a language, and comes back after no other',
  async os => {
    const donor = app.open(os);
    donor.openAppBy(well);
    await donor.chooseLanguage();
    await donor.sees(appStrings.projects.donateNow);
    await donor.press(appStrings.kit.back);
    await donor.press(appStrings.bottomTabBar.Profile);
    await donor.press(row(appStrings.ProfileStrings.Settings));
    await donor.press(row(appStrings.ProfileStrings.APPLICATION_LANGUAGE));
    await donor.press('العربية');
    setLanguage('ar');
    await donor.press(appStrings.bottomTabBar.Profile);
    await wait(500);
    await donor.press(appStrings.bottomTabBar.Home);
  },
);

test.each(['android', 'ios'] as const)('on %s nobody reads the page behind its menu while that is open', async os => {
  const donor = app.open(os);
  await donor.start();
  donor.follow(well);
  await donor.press(appStrings.kit.menu);
  await donor.sees(appStrings.componentsStrings.goToHomePage);
  expect(await donor.roomUnder(appStrings.componentsStrings.goToHomePage)).toBeGreaterThanOrEqual(0);
  await donor.missing(appStrings.projects.donateNow);
  await donor.press(appStrings.kit.close);
  await donor.sees(appStrings.projects.donateNow);
});

test('on an iPhone the page that asks who is giving falls under a finger anywhere on it', async () => {
  const donor = app.open('ios');
  const { bottomTabBar, ProfileStrings, authStrings } = appStrings;
  await donor.start();
  await donor.press(bottomTabBar.Profile);
  await donor.press(ProfileStrings.Signin);
  await donor.sees(authStrings.loginByUsername);
  donor.swipe('middle');
  await donor.missing(authStrings.loginByUsername);
});

test("Android's back key closes the sheet that is open, then the page", async () => {
  const donor = app.open('android');
  await donor.start();
  await donor.giveToWell('50');
  await donor.press(appStrings.authStrings.skip);
  await donor.press(new RegExp(`${appStrings.CartStrings.change}$`));
  await donor.sees(appStrings.CartStrings.DebitCard);
  donor.goBack();
  await donor.sees(appStrings.CartStrings.DonationDetails);
  donor.goBack();
  await donor.sees(appStrings.authStrings.skip);
});

test("Android's back key leaves the app from its first page", async () => {
  const donor = app.open('android');
  await donor.start();
  donor.goBack();
  await vi.waitUntil(() => donor.calls.includes('DeviceEventManager.invokeDefaultBackPressHandler'), timeLeft());
});

test('on Android no link leads past the update that the charity asks for', async () => {
  const donor = app.open('android');
  const [off, on] = ['0', '1'].map(value => `"HV_Android_Mobile_Must_Update":"${value}"`);
  donor.intercept('GetHVAppHomePageInfo', info => info.replace(off, on));
  donor.intercept('play.google.com', () => '[[["99.0.0"]]]');
  await donor.chooseLanguage();
  await donor.sees(appStrings.start.updateNow);
  donor.follow(well);
  await wait(500);
  await donor.press(appStrings.start.updateNow);
  expect(donor.calls).toContain('IntentAndroid.openURL');
});

test('on Android each link opens its page, also after the back key has ended the window', async () => {
  const donor = app.open('android');
  await donor.start();
  for (const link of [well, well, 'Calendar']) {
    donor.openWindowBy(link);
    await donor.missing(appStrings.projects.donateNow);
    await donor.sees(link === well ? appStrings.projects.donateNow : appStrings.Recommendation.AddCalendar);
  }
});

test('on Android a link that comes before the choice of a language opens after it', async () => {
  const donor = app.open('android');
  await donor.sees('English');
  donor.follow(well);
  await donor.chooseLanguage();
  await donor.sees(appStrings.projects.donateNow);
});

test('on Android a message to a closed app asks the service for nothing; the start begins when the donor looks', async () => {
  const donor = app.open('android', 'en', true);
  await wait(500);
  expect(donor.count('NativeRequest.start')).toBe(0);
  donor.openWindowBy(well);
  await donor.chooseLanguage();
  await donor.sees(appStrings.projects.donateNow);
  expect(donor.count('NativeRequest.start')).toBeGreaterThan(0);
});
