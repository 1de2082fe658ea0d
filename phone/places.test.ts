import { expect, test } from 'vitest';
import { tiles } from '../service/data/tiles';
import { legacyStrings } from '../src/localization/legacyStrings';
import { appStrings } from '../src/localization/strings';
import { phones } from './app';
import { timeLeft } from './patience';

const app = phones();

test.each(['android', 'ios'] as const)(
  'on %s a donor who refuses to be found is asked once, and finds somebody to help on the map',
  async os => {
    const donor = app.open(os);
    donor.refuse('ExpoLocation');
    await donor.start();
    donor.follow(`pageByTabIndex/${tiles.map.id}`);
    await donor.sees(legacyStrings.humanitarianCases);
    const asked = () => donor.calls.filter(call => call.endsWith('requestForegroundPermissionsAsync')).length;
    await expect.poll(asked, { timeout: timeLeft() }).toBe(1);
    donor.lookAway();
    await donor.happen('RNMapsMarker', 'topPress', { action: 'marker-press' });
    await donor.press(legacyStrings.donateNow);
    await donor.sees(appStrings.addToBasket.SetDonationAmount);
    expect(asked()).toBe(1);
  },
);

test.each(['android', 'ios'] as const)('on %s a donor has cash collected where the phone is', async os => {
  const donor = app.open(os);
  const { CartStrings } = appStrings;
  await donor.start();
  donor.follow(`pageByTabIndex/${tiles.collector.id}`);
  await donor.signIn();
  await donor.sees('Al Corniche Street, West Bay, Doha');
  await donor.press(CartStrings.orderCollector);
  await donor.sees(CartStrings.yourRequestHasBeen);
  expect(app.control.state().visits).toMatchObject([{ latitude: 25.2836, longitude: 51.52 }]);
});

test('with location switched off Android asks nothing, and one word leads to the map', async () => {
  const donor = app.open('android');
  donor.locate(undefined);
  await donor.start();
  donor.follow(`pageByTabIndex/${tiles.map.id}`);
  const told = () => donor.count('DialogManagerAndroid.showAlert');
  await expect.poll(told, { timeout: timeLeft() }).toBe(1);
  await donor.happen('RNMapsMarker', 'topPress', { action: 'marker-press' });
  await donor.sees(legacyStrings.donateNow);

  donor.follow(`pageByTabIndex/${tiles.collector.id}`);
  await donor.signIn();
  await donor.sees(appStrings.places.choosePlace);
  await donor.press(appStrings.places.findMe);
  await expect.poll(told, { timeout: timeLeft() }).toBe(2);
  const tries = () => donor.count('ExpoLocation.getCurrentPositionAsync');
  const before = tries();
  await expect.poll(tries, { timeout: timeLeft() }).toBeGreaterThan(before + 2);
  expect([told(), donor.calls.includes('System.askForLocation')]).toEqual([2, false]);

  // Found at last, the phone moves nobody from the place that was chosen meanwhile.
  await donor.fill(appStrings.places.searchAddress, 'Corniche');
  await donor.press('Corniche, Doha');
  const last = tries();
  donor.locate(10);
  await expect.poll(tries, { timeout: timeLeft() }).toBeGreaterThan(last);
  await donor.press(appStrings.CartStrings.orderCollector);
  await donor.sees(appStrings.CartStrings.yourRequestHasBeen);
  expect(app.control.state().visits).toMatchObject([{ latitude: 25.3172, longitude: 51.534 }]);
});

test.each(['rough', 'refused'])('a donor whose position is %s looks for the address', async position => {
  const donor = app.open('android');
  const { CartStrings, places } = appStrings;
  if (position === 'rough') donor.locate(2000);
  else donor.refuse('ExpoLocation');
  await donor.start();
  donor.follow(`pageByTabIndex/${tiles.collector.id}`);
  await donor.signIn();
  await donor.press(CartStrings.orderCollector);
  await donor.sees(places.choosePlace);
  expect(app.control.state().visits).toEqual([]);

  donor.refuse('LocationModuleNext');
  await donor.fill(places.searchAddress, 'Corniche');
  await donor.sees(places.noAddresses);
  donor.allow('LocationModuleNext');
  await donor.press(appStrings.kit.reload);
  await donor.press('Corniche, Doha');
  await donor.press(CartStrings.orderCollector);
  await donor.sees(CartStrings.yourRequestHasBeen);
  expect(app.control.state().visits).toMatchObject([{ latitude: 25.3172, longitude: 51.534 }]);
});
