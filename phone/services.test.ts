import { setTimeout as wait } from 'node:timers/promises';
import { expect, test } from 'vitest';
import { well } from '../e2e/links';
import { tiles } from '../service/data/tiles';
import { appStrings } from '../src/localization/strings';
import { phones } from './app';
import { timeLeft } from './patience';

const app = phones('services');

/** A native module of each service that hears of a donation. */
const services = [
  'Adjust',
  'FBSettings',
  'NativeRNFBTurboAnalytics',
  'NativeRNFBTurboMessaging',
  'OneSignal',
  'Payments',
  'RecaptchaEnterpriseReactNative',
  'RNInsider',
  'RNUxcam',
];

test.each(['android', 'ios'] as const)('on %s a guest gives by wallet, and all services hear of it', async os => {
  const donor = app.open(os);
  await donor.start();
  await donor.giveToWell('50');
  await donor.press(appStrings.authStrings.skip);
  await donor.press(/^Pay with/);
  await donor.seesReceipt();
  expect(app.payments()).toMatchObject([{ amount: 50, donorId: 0 }]);
  expect(services.filter(name => !donor.calls.some(call => call.startsWith(`${name}.`)))).toEqual([]);
});

test.each(['android', 'ios'] as const)('on %s no service is told anything before it is started', async os => {
  const donor = app.open(os);
  await donor.start();
  const toldFirst = (service: string) => donor.calls.find(call => call.startsWith(`${service}.`));
  expect(toldFirst('RNInsider')).toMatch(/\.init/);
  expect(donor.calls.indexOf('RNUxcam.startWithConfiguration')).toBeLessThan(
    donor.calls.indexOf('RNUxcam.tagScreenName'),
  );
  expect(donor.calls).toContain('RNUxcam.occludeAllTextFields');
});

test.each(['android', 'ios'] as const)('on %s a wallet pays once when the line breaks', async os => {
  const donor = app.open(os);
  await donor.start();
  await donor.giveToWell('50');
  await donor.press(appStrings.authStrings.skip);
  app.control.fail({ path: 'api/Donations/PayByWallet', silence: 'drop', carryOut: true });
  await donor.press(/^Pay with/);
  await donor.sees(appStrings.checkout.gone);
  expect(app.payments()).toHaveLength(1);
});

test.each([
  ['android', 'googlePay', 'cantMakeGooglePayment'],
  ['ios', 'applePay', 'cantMakeApplePayment'],
] as const)('on %s a donor without a wallet hears so', async (os, wallet, missing) => {
  const donor = app.open(os);
  donor.refuse('Payments');
  const { authStrings, CartStrings } = appStrings;
  await donor.start();
  await donor.giveToWell('50');
  await donor.press(authStrings.skip);
  await donor.press(new RegExp(CartStrings.change));
  await donor.press(CartStrings[wallet]);
  await donor.press(/^Pay with/);
  await donor.sees(CartStrings[missing]);
});

test('on an iPhone the update that the charity asks for comes after the sheet that is open', async () => {
  const donor = app.open('ios');
  const { bottomTabBar, ProfileStrings, authStrings, componentsStrings, start } = appStrings;
  const [off, on] = ['0', '1'].map(value => `"HV_IOS_Mobile_Must_Update":"${value}"`);
  const { promise: isOpen, resolve: open } = Promise.withResolvers<void>();
  donor.intercept('GetHVAppHomePageInfo', info => info.replace(off, on));
  donor.intercept('itunes.apple.com', () => isOpen.then(() => '{"results":[{"version":"99.0.0"}]}'));
  await donor.chooseLanguage();
  await donor.press(bottomTabBar.Profile);
  await donor.press(ProfileStrings.Signin);
  await donor.press(authStrings.loginByPhoneNumber);
  await donor.press(componentsStrings.SelectCountry);
  await donor.sees(/^Afghanistan/);
  open();
  await wait(100);
  await donor.press(/^Afghanistan/);
  await donor.sees(start.updateNow);
});

test('on Android a link that leads to the map waits with its question for the one about notifications', async () => {
  const donor = app.open('android');
  donor.refuse('PermissionsAndroid');
  await donor.start();
  donor.openAppBy(`pageByTabIndex/${tiles.map.id}`);
  await expect.poll(() => donor.count('ExpoLocation.getLastKnownPositionAsync'), { timeout: timeLeft() }).toBe(1);
});

const link = `halvera://${well}`;
const marketing = ['NOTIFICATION_OPEN', { data: { hv_dl: link } }] as const;
const push = ['onNotificationClicked', { notification: { additionalData: { Url: link } } }] as const;

test.each([
  ['android', 'marketing', marketing],
  ['android', 'push', push],
  ['ios', 'marketing', marketing],
  ['ios', 'push', push],
] as const)('on %s a %s notification opens its page', async (os, _service, [event, notification]) => {
  const donor = app.open(os);
  await donor.start();
  donor.tap(event, notification);
  await donor.sees(appStrings.projects.donateNow);
});

test.each([
  ['android', 'Google'],
  ['android', 'Facebook'],
  ['ios', 'Google'],
  ['ios', 'Facebook'],
  ['ios', 'Facebook', 'ExpoTrackingTransparency'],
] as const)('on %s the sign-in goes on with an account of %s', async (os, provider, ...refused) => {
  const donor = app.open(os);
  refused.forEach(donor.refuse);
  await donor.start();
  await donor.giveToWell('50');
  await donor.press(provider);
  await donor.missing(appStrings.authStrings.loginByUsername);
});

test('who joins with an account of Google on the way to a gift tells who they are, and then for whom it is', async () => {
  const donor = app.open('android');
  await donor.start();
  await donor.giveToWell('50');
  await donor.press(appStrings.kit.close);
  const { addToBasket, authStrings, componentsStrings } = appStrings;
  await donor.press(new RegExp(addToBasket.AssignAsGift));
  await donor.press('Google');
  await donor.fill(`${authStrings.phoneNumber} *`, '55123456');
  await donor.press(authStrings.verify);
  await donor.fill(componentsStrings.enterTheCode, '123456');
  await donor.press(componentsStrings.verifyPhoneNumber);
  await donor.sees(authStrings.completeYourInformation);
  await donor.press(authStrings.skip);
  await donor.sees(addToBasket.giftDetails);
});

test('on Android a donor can take another account of Google than the last time', async () => {
  const donor = app.open('android');
  await donor.start();
  await donor.giveToWell('50');
  for (const times of [1, 2]) {
    await donor.press('Google');
    await donor.missing(appStrings.authStrings.loginByUsername);
    expect(donor.count('System.askForAccount')).toBe(times);
    await donor.press(appStrings.kit.back);
  }
});

test.each(['android', 'ios'] as const)(
  'on %s a sign-out reaches web pages and accounts of other providers',
  async os => {
    const donor = app.open(os);
    await donor.start();
    const { bottomTabBar, ProfileStrings } = appStrings;
    await donor.press(bottomTabBar.Profile);
    await donor.press(ProfileStrings.Signin);
    await donor.signIn();
    await donor.press(bottomTabBar.Profile);
    await donor.press(ProfileStrings.LOGOUT);
    await donor.missing(ProfileStrings.LOGOUT);
    expect(donor.calls).toEqual(
      expect.arrayContaining(['Networking.clearCookies', 'RNGoogleSignin.signOut', 'FBLoginManager.logOut']),
    );
  },
);
