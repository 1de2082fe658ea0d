import { expect, test } from 'vitest';
import type { Fault } from '../service/faults';
import { legacyStrings } from '../src/localization/legacyStrings';
import { money } from '../src/localization/money';
import { appStrings } from '../src/localization/strings';
import type { Language } from '../src/localization/texts';
import { type Donation, donations, startApp } from './app';
import { cards, type Donor, donorAt } from './donor';
import { fund } from './links';

/**
 * Has to be called at the top level, since it registers the hooks that start the service and the
 * browser, reset the service before each test and close both at the end.
 */
const app = startApp();
/**
 * basket and payments are functions that read the service's state anew at each call, so they can
 * be polled; a result kept from before an action would be old.
 */
const { control, basket, payments } = app;

/**
 * Stops where the app asks the donor to sign in or to go on without an account. If no language is
 * given, openBasket falls back to English.
 */
async function atCheckout(lines: readonly Donation[], language?: Language) {
  const donor = await app.openBasket(lines, language);
  await donor.press(appStrings.CartStrings.checkout);
  return donor;
}

/** Goes on to pay without an account. */
async function asGuest(lines: readonly Donation[], language?: Language) {
  const donor = await atCheckout(lines, language);
  await donor.press(appStrings.authStrings.skip);
  return donor;
}

/** Amal is about to pay 600 QAR with her saved card. */
async function atSavedCard(language?: Language) {
  // One gift of 100 and a sponsorship of 500 make the 600. The basket is still filled as a
  // guest's, and the donor signs in afterwards.
  const donor = await atCheckout([donations.sadaqa, donations.orphan], language);
  await donor.signIn();
  // The card number shows that the donor's saved card has arrived; pressing the pay button before
  // that could meet a checkout that isn't ready.
  await donor.sees('XXXX - 4242');
  return donor;
}

/** What attribution has heard of. */
const purchases = ({ page }: Donor) =>
  page.evaluate(() =>
    window.halveraReports
      .filter(({ service, name }) => service === 'attribution' && name === 'purchase')
      .map(({ details }) => details),
  );

// The basket holds 100 and two times 50, so 200 is due. The refused try must leave no payment and
// no purchase report, and the second one exactly one of each, under donor 0, as nobody has signed
// in.
test.each<Language>(['en', 'ar'])('a guest pays with a new card, after a refused one (%s)', async language => {
  const donor = await asGuest([donations.sadaqa, donations.well], language);
  await donor.choose('newCreditCard');
  await donor.payByCard(cards.refused);
  await donor.press(appStrings.CartStrings.ReturnCheckout);
  expect([payments(), await donor.isRecorded()]).toEqual([[], true]);

  await donor.press(appStrings.CartStrings.proceed);
  // The next check is for the time in which the card form is on the page, so it waits for the
  // form's frame first.
  await donor.page.locator('iframe').waitFor();
  expect(await donor.isRecorded()).toBe(false);
  await donor.payByCard();
  await donor.seesReceipt();
  expect(payments()).toMatchObject([{ amount: 200, donorId: 0, lines: [{ itemId: 1201 }, { itemId: 40001 }] }]);
  expect(basket()).toEqual([]);

  expect(await purchases(donor)).toEqual([{ revenue: 200 }]);
  // Who has paid has left no basket behind.
  const told = await donor.page.evaluate(() => JSON.stringify(window.halveraReports));
  // All reports are searched as one JSON text. A single visitBasket may turn up; a second one, or
  // a sign of an emptied basket, would lengthen the list and fail the test.
  expect(told.match(/visitBasket|EmptyCart"}|basketCleared/g)).toEqual(['visitBasket']);
  await donor.press(appStrings.CartStrings.homePage);
  const home = donor.control('button', appStrings.bottomTabBar.Home);
  await home.waitFor();
  expect(await home.getAttribute('aria-current')).toBe('page');
});

// The 100 was in the basket before, the 5 is added on the way from the link. Leaving the checkout
// unpaid must take out the 5 and leave the 100.
test('what was meant for the app and not paid leaves the basket once, though another one lies below', async () => {
  const donor = await app.openBasket([donations.sadaqa]);
  const { bottomTabBar, CartStrings, authStrings, kit } = appStrings;
  const { page, control, press } = donor;
  await donor.sees(money(100));
  await donor.follow(fund);
  await press(bottomTabBar.Cart);
  await press(CartStrings.checkout);
  await press(authStrings.skip);
  await control('button', money(5)).click();
  await donor.choose('newCreditCard');
  await donor.payByCard(cards.refused);
  await press(CartStrings.ReturnCheckout);
  expect(basket().map(({ amount }) => amount)).toEqual([100, 5]);

  // Counts the requests and not only the result, because a second removal of the same line would
  // leave the basket looking just as right. The listener is set before the donor leaves, or the
  // first request could be missed.
  const removals: string[] = [];
  page.on('request', request => request.url().includes('/Delete?') && removals.push(request.url()));
  await press(kit.back);
  await press(kit.close);
  await expect.poll(() => basket().map(({ amount }) => amount)).toEqual([100]);
  expect(removals).toHaveLength(1);
});

// The lines were put in by a guest, yet the payment must carry the donor's own number once they
// have signed in.
test.each<Language>(['en', 'ar'])('a donor signs in on the way and pays with the saved card (%s)', async language => {
  const donor = await atSavedCard(language);
  await donor.press(appStrings.CartStrings.DonateNow);
  await donor.seesReceipt();
  expect(payments()).toMatchObject([{ amount: 600, donorId: 610001 }]);
});

test('a double tap, and a page opened while the answer is late, charge the card once', async () => {
  // Two seconds leave room for the second tap and for the change of page before the answer comes.
  control.fail({ path: 'api/donations/PayByCreditCard', delayMs: 2000 });
  const donor = await atSavedCard();
  await donor.control('button', appStrings.CartStrings.DonateNow).dblclick();
  await donor.sees(appStrings.CartStrings.Donating);
  await donor.follow('Recommandation');
  const arrived = donor.page.getByText(appStrings.checkout.arrived);
  await arrived.waitFor();
  // The purchase is reported although the donor is on another page by now. Opening the receipt
  // afterwards must not report it again, hence the second count below.
  await expect.poll(() => purchases(donor)).toEqual([{ revenue: 600 }]);
  await arrived.click();
  await donor.seesReceipt();
  expect(await purchases(donor)).toHaveLength(1);
  expect(payments()).toHaveLength(1);
});

/**
 * Ways to start a payment from the checkout with the saved card. Each returns without waiting for
 * the outcome, as the tests below differ in just that.
 */
const ways = {
  savedCard: ({ press }: Donor) => press(appStrings.CartStrings.DonateNow),
  async wallet({ press, control }: Donor) {
    const { CartStrings, checkout } = appStrings;
    // Matches the end of the button's name, so that whatever stands before the word doesn't
    // matter.
    await press(new RegExp(`${CartStrings.change}$`));
    await control('radio', CartStrings.googlePay).click();
    await press(/^Pay with Google Pay/);
    // The sponsorship comes back every month, which a wallet can't pay by itself.
    await press(CartStrings.no);
    await press(checkout.pay);
  },
  /** The donor loses patience with the bank's page. */
  async newCard({ press, choose, payByCard }: Donor) {
    // Closes the page right after the card was sent, while the bank may still be working.
    await choose('newCreditCard');
    await payByCard();
    await press(appStrings.kit.close);
  },
};

const card = 'api/donations/PayByCreditCard';
const wallet = 'api/Donations/PayByWallet';
/**
 * Limited to two times, so that a later look at the basket gets through and the donor can still
 * learn the truth.
 */
const basketIsDown = { path: 'api/DonorBasket/GetDonorBasket', status: 500, times: 2 };
/**
 * Three seconds keep the bank at work beyond the moment at which the app loses its answer.
 */
const slowBank = { path: 'bank', delayMs: 3000 };

/**
 * told is what the donor hears first, charged what has really happened. With unsure and 1, the
 * donor is told that nobody knows, and after another look that the donation is gone from the
 * basket.
 */
interface Case {
  way?: keyof typeof ways;
  faults: Fault[];
  /** Nobody knows yet, or the bank's own words. */
  told: 'unsure' | 'This card is blocked';
  /** How often the charity has the money once the bank has answered. */
  charged: 0 | 1;
}

// The first entry of each row completes the title of the test. carryOut marks the rows in which
// the service does its work although the answer fails; without it nothing is charged.
test.each<[string, Case]>([
  ['is lost', { faults: [{ path: card, status: 504 }], told: 'unsure', charged: 0 }],
  [
    'is lost while the bank works',
    { faults: [slowBank, { path: card, status: 504, carryOut: true }], told: 'unsure', charged: 1 },
  ],
  [
    'is a refusal',
    {
      faults: [{ path: card, status: 403, message: 'This card is blocked' }],
      told: 'This card is blocked',
      charged: 0,
    },
  ],
  [
    'refuses what was paid, and the basket is down',
    { faults: [basketIsDown, { path: card, message: 'Empty', carryOut: true }], told: 'unsure', charged: 1 },
  ],
  [
    'to a wallet is lost while the bank works',
    { way: 'wallet', faults: [slowBank, { path: wallet, status: 504, carryOut: true }], told: 'unsure', charged: 1 },
  ],
  [
    'of the card page never comes',
    {
      way: 'newCard',
      faults: [slowBank, { path: 'en/creditcard/pay', silence: 'hang', carryOut: true }],
      told: 'unsure',
      charged: 1,
    },
  ],
])(
  'the donor hears what the charity knows when the answer %s',
  async (_case, { way = 'savedCard', faults, told, charged }) => {
    const donor = await atSavedCard();
    // Set only now, since a basket that is down would already keep the donor from reaching the
    // checkout.
    for (const fault of faults) control.fail(fault);
    await ways[way](donor);

    const { lookAgain, gone, ...texts } = appStrings.checkout;
    const again = donor.control('button', lookAgain);
    // While the outcome is unknown, exactly two buttons may be in sight, the one to look again
    // among them; one more, such as another way to pay, would fail here.
    if (told === 'unsure') {
      await again.waitFor();
      expect(await donor.page.getByRole('button').filter({ visible: true }).count()).toBe(2);
    }
    // The bank takes three seconds, longer than a poll waits by default. Where nothing is charged,
    // this passes at once.
    await expect.poll(() => payments().length, { timeout: 5000 }).toBe(charged);
    if (await again.isVisible()) await again.click();
    // A charge outweighs what was told at first. With a lost answer and no charge, the donor still
    // reads that it is unsure; after a refusal, the bank's own words.
    await donor.sees(charged ? gone : told === 'unsure' ? texts.unsure : told);
    // Counted once more, as looking again must not pay again.
    expect(payments()).toHaveLength(charged);
  },
);

test.each([
  ['savedCard', card],
  ['wallet', wallet],
] as const)(
  'a payment (%s) that the browser sends again, as its connection broke while the bank worked, is one payment',
  async (way, path) => {
    const donor = await atSavedCard();
    // The connection breaks after half a second, well within the bank's three, so the repeated
    // request arrives while the first is still being worked on.
    for (const fault of [slowBank, { path, silence: 'drop', carryOut: true, delayMs: 500 } as const])
      control.fail(fault);
    await ways[way](donor);
    await donor.seesReceipt();
    expect(payments()).toHaveLength(1);
  },
);

test('an app that is closed while paying opens on an empty basket', async () => {
  control.fail({ path: 'api/donations/PayByCreditCard', silence: 'hang', carryOut: true });
  const donor = await atSavedCard();
  await donor.press(appStrings.CartStrings.DonateNow);
  await donor.sees(appStrings.CartStrings.Donating);
  // The reload has to wait until the service has booked the payment, or the test would close the
  // app too early.
  await expect.poll(payments).toHaveLength(1);
  await donor.page.reload();
  await donor.sees(appStrings.CartStrings.cartEmpty);
  expect(payments()).toHaveLength(1);
});

test('who closes the app over a card form that was not sent can pay at once after the next start', async () => {
  const donor = await asGuest([donations.sadaqa]);
  await donor.choose('newCreditCard');
  // Typed but not sent: an unfinished form must not count as a payment under way after the
  // restart.
  await donor.page.frameLocator('iframe').locator('[name=number]').fill('4242');
  await donor.page.reload();
  await donor.press(appStrings.CartStrings.checkout);
  await donor.press(appStrings.authStrings.skip);
  await donor.choose('newCreditCard');
  await donor.payByCard();
  await donor.seesReceipt();
  expect(payments()).toHaveLength(1);
});

test('a removed line is neither shown nor paid for', async () => {
  const donor = await app.openBasket([donations.sadaqa, donations.well]);
  const { mouse } = donor.page;
  const well = donor.page.getByText('An artesian well');
  // A page that has just come takes no touch yet.
  await well.hover();
  // The box is measured after the hover, when the line has come to rest. The swipe then goes 150
  // pixels to the left in ten steps, so that the app sees a movement and not a jump.
  const line = await well.boundingBox();
  if (!line) throw new Error('The well is not in the basket');
  await mouse.down();
  await mouse.move(line.x - 150, line.y + 10, { steps: 10 });
  await mouse.up();
  await donor.press(/^Remove: An artesian well/);
  await well.waitFor({ state: 'detached' });

  await donor.press(appStrings.CartStrings.checkout);
  await donor.press(appStrings.authStrings.skip);
  await donor.choose('newCreditCard');
  await donor.payByCard();
  await donor.seesReceipt();
  expect(payments()).toMatchObject([{ amount: 100, lines: [{ itemId: 1201 }] }]);
});

// The four taps are checkout, going on without an account, Google Pay and pay.
test('a guest pays by wallet in four taps', async () => {
  const donor = await asGuest([donations.sadaqa]);
  await donor.press(/Google Pay/);
  await donor.press(appStrings.checkout.pay);
  await donor.seesReceipt();
  expect(payments()).toMatchObject([{ amount: 100 }]);
});

test('the debit-card page leads back to the receipt, and the checkout left open takes no second payment', async () => {
  const donor = await asGuest([donations.sadaqa]);
  // The wait for the new window begins before the press that opens it; begun afterwards, it could
  // miss the event. The receipt is then looked for in that window, not in the first one.
  const opened = donor.page.waitForEvent('popup');
  await donor.choose('DebitCard');
  const bank = await opened;
  await donor.payByCard(cards.accepted, bank);
  await bank.getByRole('link', { name: 'Back to the app' }).click();
  await donorAt(bank).seesReceipt();

  // It looks by itself.
  await donor.sees(appStrings.checkout.gone);
  expect(payments()).toMatchObject([{ amount: 100 }]);
});

test('who has closed the debit-card page unpaid says so, and takes the donation out of the basket', async () => {
  const donor = await asGuest([donations.sadaqa]);
  const { CartStrings, checkout, kit } = appStrings;
  const opened = donor.page.waitForEvent('popup');
  await donor.choose('DebitCard');
  await (await opened).close();
  await donor.sees(checkout.outside);
  await donor.follow('Cart');

  // Needed twice. The first time the app holds the donation back, because it may have been paid on
  // the bank's page; once the donor has said that it was not, the same steps empty the basket.
  async function remove() {
    await donor.press(legacyStrings.select);
    await donor.control('checkbox', CartStrings.SelectAll).click();
    await donor.press(checkout.removeSelected);
  }
  await remove();
  await donor.page.getByText(checkout.outsideStays).click();
  await donor.press(checkout.notPaid);
  await donor.sees(CartStrings.paymentMethod);
  await donor.press(kit.back);
  await remove();
  await donor.sees(CartStrings.cartEmpty);
  expect([basket(), payments()]).toEqual([[], []]);
});

test('a link to a receipt of nothing thanks nobody, and leads home', async () => {
  const donor = await app.openAgain('en', 'receipt/123/1/50');
  await donor.sees(appStrings.checkout.noReceipt);
  // count() doesn't wait, so it means something only after the text above has appeared.
  expect(await donor.page.getByText(appStrings.CartStrings.receiptNo).count()).toBe(0);
  await donor.press(appStrings.CartStrings.homePage);
  await donor.sees(appStrings.bottomTabBar.AllSections);
});

test('a spoken donation is added by the press alone, once though its answer is lost, and never by a link', async () => {
  control.fail({ path: 'api/DonorBasket/InsertSeasonalDonation', status: 504, carryOut: true });
  const donor = await app.openAgain('en', 'siriInitaitedCall/503/90');
  await donor.sees(appStrings.CartStrings.paymentMethod);
  // Gives a wrong insertion time to happen; an empty basket after this second shows that the link
  // alone adds nothing.
  await donor.page.waitForTimeout(1000);
  expect(basket()).toEqual([]);
  await donor.choose('newCreditCard');
  await donor.payByCard();
  await donor.seesReceipt();
  // The insertion is carried out though its answer is lost. Had the app added it again, there
  // would be a second line of 90, paid or left in the basket.
  expect(payments()).toMatchObject([{ amount: 90, lines: [{ amount: 90 }] }]);
  expect(basket()).toEqual([]);
});
