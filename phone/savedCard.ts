import { expect, test } from 'vitest';
import type { Fault } from '../service/faults';
import { appStrings } from '../src/localization/strings';
import { phones } from './app';
import type { OS } from './native/side';

/** What becomes of the answer to an order, what the donor reads then, and how often the card was charged. */
const answers: [string, Partial<Fault>, told: () => string, charged: 0 | 1][] = [
  ['the line breaks', { silence: 'drop', carryOut: true }, () => appStrings.checkout.gone, 1],
  ['the answer is lost on its way', { status: 504, carryOut: true }, () => appStrings.checkout.gone, 1],
  ['the order is lost', { status: 504 }, () => appStrings.checkout.unsure, 0],
  ['the answer is late', { delayMs: 2000 }, () => appStrings.CartStrings.donationReceipt, 1],
  ['the bank refuses', { message: 'This card is blocked' }, () => 'This card is blocked', 0],
];

/** Each kind of phone has a file of its own: they run side by side. */
export function testSavedCard(os: OS): void {
  const app = phones();

  /** Up to the button that charges the card. */
  async function comeToPay() {
    const donor = app.open(os);
    await donor.start();
    await donor.giveToWell('50');
    await donor.signIn();
    return donor;
  }

  test('a donor signs in on the way, and pays with the saved card', async () => {
    const donor = await comeToPay();
    await donor.press(appStrings.CartStrings.DonateNow);
    await donor.seesReceipt();
    expect(app.payments()).toMatchObject([{ amount: 50, donorId: 610001 }]);
  });

  test.each(answers)(
    'a donor hears what the charity knows of a saved card when %s',
    async (_what, fault, told, charged) => {
      const donor = await comeToPay();
      app.control.fail({ path: 'api/donations/PayByCreditCard', ...fault });
      await donor.press(appStrings.CartStrings.DonateNow);
      await donor.sees(told());
      // A receipt is a page of its own, which a screen reader reads anyway.
      if (told() !== appStrings.CartStrings.donationReceipt) await donor.hears(told());
      expect(app.payments()).toHaveLength(charged);
    },
  );
}
