import { expect, test } from 'vitest';
import { appStrings } from '../src/localization/strings';
import { phones } from './app';

const app = phones();

test.each([
  ['android', 'en'],
  ['android', 'ar'],
  ['ios', 'en'],
  ['ios', 'ar'],
] as const)('on %s a guest gives by card (%s)', async (os, language) => {
  const donor = app.open(os, language);
  await donor.start();
  await donor.giveToWell('50');
  await donor.press(appStrings.authStrings.skip);
  await donor.press(appStrings.CartStrings.proceed);
  await donor.payByCard();
  await donor.seesReceipt();
  expect(app.payments()).toMatchObject([{ amount: 50, donorId: 0 }]);
});

test.each(['android', 'ios'] as const)('on %s a donor signs in on the way, and pays with the saved card', async os => {
  const donor = app.open(os);
  await donor.start();
  await donor.giveToWell('50');
  await donor.signIn();
  await donor.press(appStrings.CartStrings.DonateNow);
  await donor.seesReceipt();
  expect(app.payments()).toMatchObject([{ amount: 50, donorId: 610001 }]);
});

test.each(['android', 'ios'] as const)(
  'on %s a card is charged once, and the donor told, when the line breaks',
  async os => {
    const donor = app.open(os);
    await donor.start();
    await donor.giveToWell('50');
    await donor.signIn();
    app.control.fail({ path: 'api/donations/PayByCreditCard', silence: 'drop', carryOut: true });
    await donor.press(appStrings.CartStrings.DonateNow);
    await donor.sees(appStrings.checkout.gone);
    expect(app.payments()).toHaveLength(1);
  },
);
