import { expect, test } from 'vitest';
import { tiles } from '../service/data/tiles';
import { legacyStrings } from '../src/localization/legacyStrings';
import { appStrings } from '../src/localization/strings';
import { phones } from './app';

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
    await expect.poll(asked).toBe(1);
    donor.lookAway();
    await donor.happen('RNMapsMarker', 'topPress', {});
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
