/*
 * Plays scenes in which two actions collide, such as one donation from two phones or a tap that
 * comes twice, and compares what the donors read with what the service holds. Each row of cases
 * has a scene whose result is checked against told, after which recorded is polled until the
 * baskets and payments match. Amal signs in once, before the tests, and takePhone hands a copy of
 * what her phone stored to each page it opens, so separate pages act for the same donor. A failure
 * is set on app.control before the tap that is to meet it.
 */
import { beforeAll, expect, test } from 'vitest';
import { tiles } from '../service/data/tiles';
import { legacyStrings } from '../src/localization/legacyStrings';
import { appStrings } from '../src/localization/strings';
import { startApp } from './app';
import type { Donor } from './donor';
import { finishForm, knownSender } from './giftForm';
import { child, fund } from './links';
import { tapTwice } from './tapTwice';

const app = startApp();
const { addToBasket, authStrings, bottomTabBar, campain, CartStrings, giftStrings, kit, ProfileStrings } = appStrings;

interface Line {
  basketId: number;
  amount: number;
}

/** What the service holds: the sum of each line, and who gets it as a gift. */
function recorded() {
  const { baskets, payments, gifts } = app.control.state() as {
    baskets: Line[];
    payments: { lines: Line[] }[];
    gifts: { basketIds: number[]; to: string }[];
  };
  // The gift is found by the basket line's id, and a part that is missing drops out: 75 alone
  // gives "75", and with a gift to Sara it gives "75 for" and then her name and number.
  const textOf = ({ basketId, amount }: Line) =>
    [amount, gifts.find(({ basketIds }) => basketIds.includes(basketId))?.to].filter(Boolean).join(' for ');
  return { waiting: baskets.map(textOf), paid: payments.flatMap(({ lines }) => lines.map(textOf)) };
}

/** The newest message that a donor has in front of them. */
const heard = async ({ page }: Donor) => {
  // Messages that are hidden don't count, and of several visible ones the last in the document is
  // taken.
  const message = page.locator('[role=alert]').filter({ visible: true }).last();
  await message.waitFor();
  return (await message.innerText()).split('\n')[0];
};

/** What a phone keeps once Amal has signed in. */
async function signIn(): Promise<Record<string, string>> {
  const donor = await app.openAgain('en');
  await donor.press(bottomTabBar.Profile);
  await donor.press(ProfileStrings.Signin);
  await donor.signIn();
  await donor.press(bottomTabBar.Profile);
  await donor.sees('Amal Al-Kuwari');
  return donor.page.evaluate(() => ({ ...localStorage }));
}
let kept: Record<string, string>;
// The stored data is undefined until this has run, so takePhone may be called only from within a
// test, not while the table of cases is built.
beforeAll(async () => {
  kept = await signIn();
});

/** One of Amal's phones. */
const takePhone = (link: string) => app.openAgain('en', link, kept);

async function chooseSum({ press, fill }: Donor, sum: string) {
  await press(appStrings.projects.donateNow);
  await fill(addToBasket.otherAmount, sum);
}

async function sponsor({ press, control }: Donor, period: string) {
  await press(appStrings.projects.donateNow);
  for (const name of [period, addToBasket.agreeToThe]) await control('checkbox', new RegExp(name)).click();
}

/** Amal gives the same to the same cause from two phones, whose pages were open before. */
async function fromTwoPhones(before: () => void = () => {}) {
  // Both pages are open and filled in before either adds anything, so the second can't have learnt
  // of the first donation when it started.
  const phones = [await takePhone(fund), await takePhone(fund)];
  for (const phone of phones) await chooseSum(phone, '75');
  const [first, second] = phones as [Donor, Donor];
  await first.press(legacyStrings.addToBasket);
  const answer = await heard(first);
  // Runs between the first phone's answer and the second phone's tap, so a failure set here can't
  // touch the first donation.
  before();
  await second.press(legacyStrings.addToBasket);
  return [answer, await heard(second)];
}

/**
 * A list that is left out counts as empty, so a row with only paid also claims that nothing is
 * left waiting in the basket.
 */
interface Case {
  /** What happens; gives what the donors read at its end. */
  play(): Promise<unknown[]>;
  told: unknown[];
  waiting?: string[];
  paid?: string[];
}

/** Two things that meet: what the donors are told is what the service has recorded. */
const cases: Record<string, Case> = {
  'the same donation from two phones': {
    play: fromTwoPhones,
    told: [addToBasket.AnoouncementAddBasketSucces, addToBasket.AnoouncementAddBasketSucces],
    waiting: ['75', '75'],
  },
  'the same donation from two phones, the second of which is not heard': {
    play: () => fromTwoPhones(() => app.control.fail({ path: 'api/DonorBasket/InsertWithValidation', status: 504 })),
    told: [addToBasket.AnoouncementAddBasketSucces, appStrings.giving.unsure],
    waiting: ['75'],
  },
  'the same child from two phones, on the second of which the donor signs in later': {
    async play() {
      // The second phone starts without Amal's stored data, as a guest. Once she signs in there,
      // both choices belong to her, and the row expects one paid line with nothing waiting beside
      // it.
      const [first, second] = [await takePhone(child), await app.openAgain('en', child)];
      await sponsor(first, addToBasket.MonthlyDonation);
      await sponsor(second, addToBasket.YearlyDonation);
      await first.press(legacyStrings.addToBasket);
      const told = await heard(first);
      await second.press(addToBasket.donate);
      await second.signIn();
      await second.press(CartStrings.DonateNow);
      await second.seesReceipt();
      return [told];
    },
    told: [addToBasket.AnoouncementAddBasketSucces],
    paid: ['2400'],
  },
  'a second tap, as the app says that nobody knows what became of the first': {
    async play() {
      const donor = await takePhone(fund);
      await chooseSum(donor, '75');
      // With carryOut the donation is recorded although its answer is an error, and the next
      // failure keeps the app from looking it up in the basket. The second tap, soon after the
      // message shows, must not add another 75.
      app.control.fail({ path: 'api/DonorBasket/InsertWithValidation', status: 504, carryOut: true });
      app.control.fail({ path: 'api/DonorBasket/GetDonorBasket', status: 504 });
      await tapTwice(donor, legacyStrings.addToBasket, '[role=alert]');
      return [await heard(donor)];
    },
    told: [appStrings.giving.unsure],
    waiting: ['75'],
  },
  'a gift that comes back from the checkout, and goes there again': {
    async play() {
      const donor = await takePhone(fund);
      const { press, sees } = donor;
      await chooseSum(donor, '75');
      await press(new RegExp(addToBasket.AssignAsGift));
      await press(addToBasket.contactsPermissionTitle);
      await press(/^Sara/);
      await sees(knownSender);
      await finishForm(donor);
      await sees(giftStrings.DonationGiftDetails);
      await press(addToBasket.donate);
      await sees(CartStrings.paymentMethod);
      // The gift has been to the checkout once already. Pressing the button again must not make a
      // second line: one payment of 75 is expected, and an empty basket.
      await press(kit.back);
      // The page still tells whose gift it is.
      const told = await donor.page.getByText('Sara').filter({ visible: true }).first().innerText();
      await press(addToBasket.donate);
      await press(CartStrings.DonateNow);
      await donor.seesReceipt();
      return [told];
    },
    told: ['Sara'],
    paid: ['75 for Sara +966 501234567'],
  },
  'three meals, corrected at the checkout to one': {
    async play() {
      const donor = await app.openAgain('en', `pageByTabIndex/${tiles.products.id}`);
      const { press, sees } = donor;
      await press(`${campain.Donate}: Iftar for one in Nepal`);
      await press(kit.more);
      await press(kit.more);
      await press(new RegExp(`^${campain.Donate}$`));
      await sees(authStrings.skip);
      await press(kit.close);
      // Two taps up made three meals, and two down lead back to one. One meal is 15, so neither 45
      // nor a second line may be left in the basket.
      await press(kit.less);
      await press(kit.less);
      await press(legacyStrings.addToBasket);
      return [await heard(donor)];
    },
    told: [addToBasket.AnoouncementAddBasketSucces],
    waiting: ['15'],
  },
};

test.each(Object.entries(cases))('%s', async (_what, { play, told, waiting = [], paid = [] }) => {
  expect(await play()).toEqual(told);
  // The service's state is read again until it matches, as a record may settle after the donor has
  // read the message. The order within each list counts too.
  await expect.poll(recorded).toEqual({ waiting, paid });
});
