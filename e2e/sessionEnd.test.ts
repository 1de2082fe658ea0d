/*
 * Browser tests of a session that ends on the service while the donor's page stays open. The tests
 * share one app, whose control handle ends sessions from outside the browser, so a page learns of
 * it only with its next request. Three tests begin with signedOutWithGift and part ways at the
 * sign-in: the same donor returns, another one signs in, or nobody does. The last two sign in
 * themselves and lose the session at a list and at a choice of several pieces.
 */
import { expect, test } from 'vitest';
import { tiles } from '../service/data/tiles';
import { callerOf } from '../service/testClient';
import { legacyStrings } from '../src/localization/legacyStrings';
import { money } from '../src/localization/money';
import { appStrings } from '../src/localization/strings';
import { startApp } from './app';
import type { Donor } from './donor';
import { finishForm, knownSender } from './giftForm';
import { well } from './links';
import { row } from './row';

const app = startApp();
const { control } = app;

/**
 * Stops before the form is sent, so that callers can make a gift of the donation or pay for it.
 * The page of a cause must be open already.
 */
async function giveWell({ press, fill }: Donor, amount: string) {
  await press(appStrings.projects.donateNow);
  await fill(appStrings.addToBasket.otherAmount, amount);
}

/** Amal has filled in a gift. Her password is changed elsewhere, and she gives: the sign-in opens over her page. */
async function signedOutWithGift() {
  const donor = await app.openAgain('en', well);
  const { addToBasket } = appStrings;
  await giveWell(donor, '75');
  await donor.press(new RegExp(addToBasket.AssignAsGift));
  // A gift needs an account, so this first sign-in makes the very session that is ended further
  // down.
  await donor.signIn();
  await donor.fill(`${addToBasket.RecipientPhone} *`, '55512345');
  await donor.fill(`${addToBasket.RecipientName} *`, 'Sara');
  await donor.sees(knownSender);
  await finishForm(donor);
  await donor.sees(appStrings.giftStrings.DonationGiftDetails);
  // Nothing on the page changes here. The press that follows is the first to be refused, and that
  // refusal brings up the sign-in.
  control.endSessions('amal');
  await donor.press(legacyStrings.addToBasket);
  await donor.sees(appStrings.checkout.signedOut);
  return donor;
}

/**
 * Reads the gifts that the service holds, not what the page shows, as pairs of giver and receiver.
 */
const gifts = () => (control.state().gifts as { from: string; to: string }[]).map(({ from, to }) => [from, to]);

test('the donor whose session has ended signs in again, and gives what was filled in', async () => {
  const donor = await signedOutWithGift();
  // Counted after the refused press. Only what comes later is compared, so exactly one new gift
  // passes, and neither none nor two.
  const before = gifts().length;
  await donor.signIn();
  await donor.press(legacyStrings.addToBasket);
  await donor.sees(appStrings.addToBasket.AnoouncementAddBasketSucces);
  // Arrays must agree in length for toMatchObject, so a second line in the basket would fail here
  // too.
  expect(app.basket()).toMatchObject([{ amount: 75, owner: 'donor 610001' }]);
  expect(gifts().slice(before)).toEqual([['Amal Al-Kuwari +974 33123456', 'Sara +974 55512345']]);
});

test('the next donor finds nothing of the last one, and keeps their own data', async () => {
  const donor = await signedOutWithGift();
  const { ProfileStrings: texts, addToBasket } = appStrings;
  // Waiting begins before the sign-in, because a load that came earlier than the listener would be
  // missed.
  const restart = donor.page.waitForEvent('load');
  // The profile request is set to fail before Khalid signs in, yet his name is expected on the
  // profile page.
  control.fail({ path: 'api/Account/GetCompactDonorProfileData', status: 500 });
  await donor.signIn('khalid', 'Khalid-2024!');
  await restart;
  await donor.press(appStrings.bottomTabBar.Profile);
  await donor.sees('Khalid Al-Marri');
  await donor.press(texts.Settings);
  await donor.press(row(texts.COMMUNICATIONS));
  await donor.control('switch', row(texts.PROMOTIONAL_SMS)).click();
  await donor.sees(texts.successProfile);

  await donor.follow(well);
  await giveWell(donor, '30');
  await donor.press(new RegExp(addToBasket.AssignAsGift));
  // Asks the service directly, past the browser, whether saving one setting has left the name in
  // his account whole.
  const { call } = callerOf(app.address());
  const { body } = await call('api/Account/UserNameLoginNew', { username: 'khalid', password: 'Khalid-2024!' });
  expect(body).toMatchObject({ Data: { FullName: 'Khalid Al-Marri' } });
  // textContent takes in hidden elements as well, so a covered page that still holds the old gift
  // would be found.
  expect(await donor.page.evaluate(() => JSON.stringify(localStorage) + document.body.textContent)).not.toMatch(
    /Amal|Sara/,
  );
});

test('who goes on without signing in is a guest, and pays by card as one', async () => {
  const donor = await signedOutWithGift();
  const restart = donor.page.waitForEvent('load');
  await donor.press(appStrings.authStrings.skip);
  await restart;
  await donor.follow(well);
  await giveWell(donor, '50');
  await donor.press(appStrings.addToBasket.donate);
  // The skip before the restart was for the gift. Paying asks once more, and the payment then
  // carries donor number 0.
  await donor.press(appStrings.authStrings.skip);
  await donor.choose('newCreditCard');
  await donor.payByCard();
  await donor.seesReceipt();
  expect(app.payments()).toMatchObject([{ amount: 50, donorId: 0 }]);
});

test('a page says that the session is over, and loads by itself once the donor is back', async () => {
  const donor = await app.openAgain('ar');
  const { ProfileStrings: texts, checkout, authStrings, kit } = appStrings;
  await donor.press(appStrings.bottomTabBar.Profile);
  await donor.press(texts.Signin);
  await donor.signIn();
  await donor.press(appStrings.bottomTabBar.Profile);
  // The profile is already on screen, so the list opened next is the first to meet the ended
  // session.
  control.endSessions('amal');
  await donor.press(row(texts.MYSPONSORSHIPS));
  await donor.sees(checkout.signedOut);
  await donor.sees(kit.tapToSignIn);
  await donor.press(authStrings.login);
  await donor.sees(authStrings.skip);
  // count() does not wait, so the sign-in has to be seen first. While it is open, the page's own
  // hint must be gone.
  expect(await donor.page.getByText(kit.tapToSignIn).count()).toBe(0);
  await donor.signIn();
  // Nothing is pressed to reload: the name from the list has to appear through the sign-in alone.
  await donor.sees('زينب عبد الرحمن');
  expect(await donor.page.getByText(checkout.signedOut).count()).toBe(0);
});

test.each<[string, tile: number, choose: (donor: Donor) => Promise<void>]>([
  ['a sheet', tiles.products.id, ({ press }) => press(/^Donate: Iftar for one in Nepal/)],
  [
    'a page',
    tiles.bannerCampaign.id,
    async ({ press, control }) => {
      await press(appStrings.addToBasket.selectCountry);
      await control('radio', /Syria/).click();
    },
  ],
])(
  'three pieces chosen on %s wait for a donor who signs in again, and for none who has gone on to pay',
  async (_where, tile, choose) => {
    const donor = await app.openAgain('en');
    const { page, press, sees } = donor;
    const { kit, addToBasket, ProfileStrings, bottomTabBar, checkout } = appStrings;
    await press(bottomTabBar.Profile);
    await press(ProfileStrings.Signin);
    await donor.signIn();
    // The way out is offered only to a donor who is signed in, so the link is not followed before
    // the sign-in is through.
    await donor.control('button', row(ProfileStrings.LOGOUT)).waitFor();
    await donor.follow(`pageByTabIndex/${tile}`);
    await choose(donor);
    // One piece is there from the choice, and two presses make 1 + 2 = 3, the count expected in
    // the basket.
    await press(kit.more);
    await press(kit.more);
    control.endSessions('amal');
    await press(addToBasket.donate);
    await sees(checkout.signedOut);
    await donor.signIn();
    await press(addToBasket.donate);
    await sees(appStrings.CartStrings.DonateToImproveApp);
    const [line] = app.basket() as unknown as { amount: number; count: number }[];
    expect(line?.count).toBe(3);

    // A locator searches anew at each use. The same one first waits for the sum at the checkout,
    // then counts none once the way back has been taken.
    const total = page.getByText(money(line?.amount ?? 0)).filter({ visible: true });
    await total.first().waitFor();
    await press(kit.back);
    await expect.poll(() => total.count()).toBe(0);
  },
);
