/*
 * Checks that a donor is charged for what they meant, and once, when something comes between the
 * basket and the payment. Each case begins at the basket with Amal signed in and two donations
 * waiting; happens brings about the disturbance, and told is what she must read then. With goOn
 * she pays after that, and a single payment of 200 has to result; without it the button for paying
 * must be gone. Some disturbances are set through control, while replaceCard and completeWell send
 * requests to the service past the donor's page.
 */
import { expect, test } from 'vitest';
import { callerOf } from '../service/testClient';
import { legacyStrings } from '../src/localization/legacyStrings';
import { appStrings } from '../src/localization/strings';
import { donations, startApp } from './app';
import { cards, type Donor } from './donor';
import { tapTwice } from './tapTwice';

const app = startApp();
const { control, payments } = app;
const { CartStrings, checkout, kit } = appStrings;

const SADAQA = /^General sadaqa/;
const WELL = /^An artesian well/;

/** Amal looks at her basket: 200 QAR for two causes. */
async function atBasket() {
  // The way to the checkout and back gets the sign-in done, so that a case which presses the
  // checkout button again comes straight to the payment.
  const donor = await app.openBasket([donations.sadaqa, donations.well]);
  await donor.press(CartStrings.checkout);
  await donor.signIn();
  await donor.sees(CartStrings.paymentMethod);
  await donor.press(kit.back);
  return donor;
}

const tick = ({ control }: Donor, cause: RegExp) => control('checkbox', cause).click();

/** The donor's site opens the page on which a card is replaced. */
async function replaceCard({ page }: Donor) {
  // The stored value goes into a query and has to be encoded: a plus sign, for one, would
  // otherwise arrive as a space.
  const payer = await page.evaluate(() => localStorage.getItem('encryptDonor') ?? '');
  const address = `${app.address()}en/qa/donorprofile/editcarddetailsmob?DonorId=${encodeURIComponent(payer)}`;
  await fetch(address, { method: 'POST', body: new URLSearchParams({ number: '4000 0000 0000 1111' }) });
}

/** Somebody else gives more than the well still needs. */
async function completeWell(amount: number) {
  // A new guest gives in three steps that build on each other: the id from the first call owns the
  // basket line, and the line's ids from the second tell the third what is paid for.
  const { call } = callerOf(app.address());
  const { body: guest } = await call<number>('api/Account/GetNewTempDonorId');
  const line = { ...donations.well, Count: 1, Amount: amount, IsNew: '0', TempDonorId: guest };
  const { body: added } = await call('api/Basket/InsertForUnregisteredDonor', line);
  const order = { DonorId: 0, DonationIds: added.BasketIds, DonationAmount: amount };
  await call('api/Donations/PayByWallet', { ...order, GooglePayToken: 'theirs', PaymentTypeId: 11 });
}

/**
 * The payments are compared with paid before goOn runs, and a row that leaves it out claims that
 * nobody has paid anything by then.
 */
interface Case {
  happens(donor: Donor): Promise<unknown>;
  told: string;
  /** What the charity has got by then. */
  paid?: number[];
  /** The donor pays all the same; without it, nothing can be paid yet. */
  goOn?(donor: Donor): Promise<unknown>;
}

const pay = ({ press }: Donor) => press(CartStrings.DonateNow);

/** The bank doesn't answer to the sadaqa. Then the well is paid with another card, and the donor goes back to the first. */
const twoOrders = (card: string, comeBack: (donor: Donor) => Promise<unknown>) => async (donor: Donor) => {
  const { press, sees } = donor;
  control.fail({ path: 'api/donations/PayByCreditCard', status: 504 });
  await press(legacyStrings.select);
  await tick(donor, SADAQA);
  await press(CartStrings.checkout);
  await pay(donor);
  await sees(checkout.unsure);
  await press(kit.back);

  // Each click turns a checkbox over. The sadaqa was ticked and the well wasn't, so these two
  // leave only the well chosen; the same pair of clicks later turns the choice back.
  for (const cause of [SADAQA, WELL]) await tick(donor, cause);
  await press(CartStrings.checkout);
  await donor.choose('newCreditCard');
  await donor.payByCard(card);
  await comeBack(donor);
  await press(CartStrings.checkout);
};

const cases: Record<string, Case> = {
  'the card is refused for another donation while the first has no answer yet': {
    happens: twoOrders(cards.refused, async donor => {
      await donor.press(CartStrings.ReturnCheckout);
      await donor.press(kit.back);
      for (const cause of [SADAQA, WELL]) await tick(donor, cause);
    }),
    told: checkout.unsure,
  },
  'another donation is paid while the first has no answer yet': {
    happens: twoOrders(cards.accepted, async donor => {
      await donor.seesReceipt();
      await donor.follow('Cart');
      // The sadaqa was left unticked when the well was paid, so a single click chooses it.
      await tick(donor, SADAQA);
    }),
    told: checkout.unsure,
    paid: [100],
  },
  'the session ends': {
    async happens(donor) {
      await donor.press(CartStrings.checkout);
      await donor.sees('XXXX - 4242');
      // The session ends while the checkout is already on the screen, so the page can find out
      // only when it tries to pay.
      control.endSessions('amal');
      await pay(donor);
    },
    told: checkout.signedOut,
    async goOn(donor) {
      await donor.press(appStrings.authStrings.login);
      await donor.signIn();
      await pay(donor);
    },
  },
  'the saved card is replaced from elsewhere': {
    async happens(donor) {
      await donor.press(CartStrings.checkout);
      await donor.sees('XXXX - 4242');
      // The page still shows the old card. The first tap on paying must charge nothing and show
      // the new number, and only the tap in goOn pays.
      await replaceCard(donor);
      await pay(donor);
      await donor.sees('XXXX - 1111');
    },
    told: checkout.cardChanged,
    goOn: pay,
  },
  'others complete a cause while the checkout is open': {
    async happens(donor) {
      await donor.press(CartStrings.checkout);
      // This payment is the guest's. It is the only one the row expects, so Amal's own attempt
      // must not have added another.
      await completeWell(1_000_000);
      await pay(donor);
      await donor.press(CartStrings.ReturnCheckout);
    },
    told: checkout.changed,
    paid: [1_000_000],
  },
  'a second tap follows the one on "Proceed"': {
    async happens(donor) {
      await donor.press(CartStrings.checkout);
      // The form's buttons lie where the one was that has opened it.
      const meetsForm = donor.page.evaluate(
        () =>
          new Promise(tell => {
            const look = (form: EventTarget) => tell(document.elementFromPoint(180, 400) === form);
            const listen = ({ target }: Event) => target instanceof HTMLIFrameElement && setTimeout(look, 50, target);
            // A load event doesn't bubble, so the document hears of the frame's only while
            // capturing. The listener is set before the card is chosen; 50 ms after the load it
            // tells whether the frame lies under the point where a second tap would land.
            document.addEventListener('load', listen, { capture: true });
          }),
      );
      await donor.choose('newCreditCard');
      expect(await meetsForm).toBe(false);
    },
    told: CartStrings.paymentMethod,
    goOn: donor => donor.payByCard(),
  },
  'a second tap follows the one on "Checkout"': {
    async happens(donor) {
      // The checkout that was just left may still be in sight. Its button is the sign that
      // tapTwice watches for, so it has to be hidden before the taps begin.
      await donor.control('button', CartStrings.DonateNow).waitFor({ state: 'hidden' });
      await tapTwice(donor, CartStrings.checkout, `[aria-label="${CartStrings.DonateNow}"]`, 500);
    },
    told: CartStrings.paymentMethod,
    goOn: pay,
  },
};

test.each(Object.entries(cases))('nothing is charged but what was meant: %s', async (_case, row) => {
  const { happens, told, paid = [], goOn } = row;
  const donor = await atBasket();
  await happens(donor);
  await donor.sees(told);
  expect(payments().map(({ amount }) => amount)).toEqual(paid);
  // Counting doesn't wait for anything, so it comes after the message has been seen and the page
  // has settled on what it offers.
  if (!goOn) return expect(await donor.control('button', CartStrings.DonateNow).count()).toBe(0);
  await goOn(donor);
  await donor.seesReceipt();
  // The list must match in length as well, so a second charge fails here even if its amount is
  // right.
  expect(payments()).toMatchObject([{ amount: 200 }]);
});
