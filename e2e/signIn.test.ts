/*
 * Browser tests of the ways to sign in, by password, by a code or by choosing among accounts, and
 * of where each leads, skipping included. They reach the sign-in mostly through checkOutAsGuest,
 * which wants to pay, or beginGift, which needs an account, because the purpose decides what opens
 * afterwards. The outcome is read on both sides: the forms and pages in the browser, and the owner
 * of the basket lines on the service, which turns from a guest into a donor.
 */
import { expect, test } from 'vitest';
import { appStrings } from '../src/localization/strings';
import type { Language } from '../src/localization/texts';
import { donations, startApp } from './app';
import type { Donor } from './donor';
import { well } from './links';
import { row } from './row';

const app = startApp();

const network = 'DonationDetails/40002/4/101/false';

/** Whose the lines are that wait in baskets. */
const owners = () => app.basket().map(({ owner }) => owner);

/** A guest with a well in the basket wants to pay and is asked to sign in. */
async function checkOutAsGuest(language?: Language) {
  const donor = await app.openBasket([donations.well], language);
  await donor.press(appStrings.CartStrings.checkout);
  expect(owners()).toEqual([expect.stringContaining('guest')]);
  return donor;
}

/** In the browser: whether the page has slid to the side to show more of a field. */
function isPushedAside(field: Element): boolean {
  // Starts at the parent, since a field may well scroll its own text. In a page that runs from
  // right to left scrollLeft is negative, which counts as true just the same.
  for (let around = field.parentElement; around; around = around.parentElement) if (around.scrollLeft) return true;
  return false;
}

/** Types an amount for a cause, and asks to make a gift of it: that needs an account. */
async function beginGift({ press, fill }: Donor, amount = '75') {
  // The amount is what later checks look for: a form that still holds 75 is the one that was left,
  // not a new one.
  await press(appStrings.projects.donateNow);
  await fill(appStrings.addToBasket.otherAmount, amount);
  await press(new RegExp(appStrings.addToBasket.AssignAsGift));
}

test('a wrong password is told, the right one leads on to pay for what the guest has chosen', async () => {
  const donor = await checkOutAsGuest();
  const { authStrings, CartStrings } = appStrings;
  await donor.press(authStrings.loginByUsername);
  await donor.press(authStrings.login);
  // Sent empty, the form marks both the user name and the password, hence 2.
  expect(await donor.page.getByText(authStrings.required).count()).toBe(2);

  // The keyboard is enough: it stands in the first wrong field, and its return key leads on.
  const { keyboard } = donor.page;
  // Nothing is clicked between the words. Enter after the first has to move on to the password,
  // and Enter after the second has to send the form.
  for (const text of ['amal', 'wrong']) {
    await keyboard.type(text);
    await keyboard.press('Enter');
  }
  await donor.sees('The user name or the password is wrong');
  // The user name survives the refusal, so only the password is filled in again.
  expect(await donor.field(authStrings.username).inputValue()).toBe('amal');
  await donor.fill(authStrings.password, 'Amal-2024!');
  await donor.press(authStrings.login);

  await donor.sees(CartStrings.DonationDetails);
  await donor.sees('XXXX - 4242');
  expect(owners()).toEqual(['donor 610001']);
});

test('in Arabic, a code by SMS signs the donor in; a wrong one can be corrected', async () => {
  const donor = await checkOutAsGuest('ar');
  const { authStrings, componentsStrings } = appStrings;
  // Seven digits are refused. The next try has eight, written in Arabic digits, and has to be
  // taken as 33123456.
  await donor.askForCode('3312345');
  await donor.sees(authStrings.invalidPhone);
  await donor.fill(`${authStrings.phoneNumber} *`, '٣٣١٢٣٤٥٦');
  await donor.press(authStrings.sendVerificationCode);

  await donor.enterCode('111111');
  const refusal = donor.page.getByText(componentsStrings.codeIsNotCorrect, { exact: true });
  await refusal.waitFor();
  // A tap on the first box leads behind the last digit.
  await donor.page.getByText('1', { exact: true }).filter({ visible: true }).first().click({ force: true });
  const { keyboard } = donor.page;
  // Five steps back turn 111111 into 1, and the five digits typed next make it 123456, the code
  // that enterCode uses by default.
  for (let digit = 1; digit < 6; digit++) await keyboard.press('Backspace');
  await keyboard.type('23456');
  // The refusal has to vanish with the correction itself, before the code is sent again.
  expect(await refusal.count()).toBe(0);
  expect(await donor.field(componentsStrings.enterTheCode).evaluate(isPushedAside)).toBe(false);
  await donor.press(authStrings.verify);

  await donor.sees('XXXX - 4242');
  expect(owners()).toEqual(['donor 610001']);
});

test('who shares a number with others says who they are', async () => {
  const donor = await checkOutAsGuest();
  await donor.askForCode('33222333');
  await donor.enterCode();
  // The code alone does not settle the account here. The name that is pressed decides whose basket
  // it becomes.
  await donor.press(/Al-Marri family/);
  await donor.sees(appStrings.CartStrings.DonationDetails);
  expect(owners()).toEqual(['donor 610003']);

  // Whoever turns back comes past the code, which has been used.
  const other = await app.openAgain('en', well);
  await beginGift(other);
  await other.askForCode('33222333');
  await other.enterCode();
  await other.sees(appStrings.authStrings.chooseAccount);
  await other.page.goBack();
  // A trial click checks that the button is visible, enabled and uncovered, but does not press it.
  // One step back from the accounts thus leads to the choice of ways, not to the code.
  await other.control('button', appStrings.authStrings.loginByUsername).click({ trial: true });
});

test('a form that needs a donor is found again as it was left', async () => {
  const donor = await app.openAgain('en', well);
  await beginGift(donor);
  await donor.askForCode('33123456');
  await donor.enterCode();

  // The code page has to leave the document altogether. Only then is the amount looked up, by a
  // locator that allows a single match, so a second copy of the form would fail.
  await donor.page.getByLabel(appStrings.componentsStrings.enterTheCode).waitFor({ state: 'detached' });
  // The gift's own page has opened over it.
  expect(await donor.page.getByLabel(appStrings.addToBasket.otherAmount).inputValue()).toBe('75');
  // Hidden elements count too, so no sign-in page may be left underneath.
  expect(await donor.page.getByText(appStrings.authStrings.loginByUsername).count()).toBe(0);
});

test('a gift that a link asks for begins after the sign-in, over the donation that was half typed', async () => {
  const donor = await app.openAgain('en', well);
  await donor.press(appStrings.projects.donateNow);
  await donor.fill(appStrings.addToBasket.otherAmount, '75');
  // The link arrives while the amount is typed but not sent. The gift opens on top, and one step
  // back has to show the 75 again.
  await donor.follow('gift');
  await donor.signIn();
  await donor.control('button', appStrings.giftStrings.sendAGift).waitFor();
  await donor.press(appStrings.kit.back);
  expect(await donor.field(appStrings.addToBasket.otherAmount).inputValue()).toBe('75');
});

test('a sign-in that takes its time can be left, and closes no form that the donor fills in meanwhile', async () => {
  const donor = await checkOutAsGuest();
  // Four seconds leave time to go back, open another page and type there before the sign-in is
  // answered.
  app.control.fail({ path: 'api/Account/UserNameLoginNew', delayMs: 4000 });
  await donor.signIn();
  await donor.press(appStrings.kit.back);
  await donor.follow(well);
  await donor.press(appStrings.projects.donateNow);
  await donor.fill(appStrings.addToBasket.otherAmount, '75');

  // The message marks the moment at which the late sign-in takes effect, so the form is checked
  // after it and not before.
  await donor.sees(appStrings.kit.signedIn);
  expect(await donor.field(appStrings.addToBasket.otherAmount).inputValue()).toBe('75');
  expect(owners()).toEqual(['donor 610001']);
});

test('a guest who skips the sign-in for a gift goes on with the form, not to an empty checkout', async () => {
  // Something already waits in the basket, so this guest could be mistaken for one who was about
  // to pay.
  const donor = await app.openBasket([donations.sadaqa]);
  await donor.sees('1 items');
  await donor.follow(well);
  await beginGift(donor);
  await donor.press(appStrings.authStrings.skip);
  await donor.page.getByText(appStrings.authStrings.loginByUsername).waitFor({ state: 'detached' });
  expect(await donor.field(appStrings.addToBasket.otherAmount).inputValue()).toBe('75');
});

test('a sign-in leads to what was asked for last; whatever links have covered is found as it was, and once only', async () => {
  const donor = await app.openAgain('en', well);
  const { page, press, control, sees, field, follow, signIn } = donor;
  const { addToBasket, authStrings, bottomTabBar, CartStrings, kit, ProfileStrings } = appStrings;
  const amount = () => field(addToBasket.otherAmount).inputValue();
  // Goes three pages deep into the sign-in, so that the link followed next covers a whole stack
  // and not just one page.
  async function lookForHelp() {
    await press(authStrings.loginByUsername);
    await press(authStrings.cantLogin);
    await press(authStrings.forgetPassword);
    await sees(authStrings.pleaseEnterUsername);
  }
  await beginGift(donor);
  await lookForHelp();
  await follow(network);
  await beginGift(donor, '30');
  await lookForHelp();
  // Three steps undo the three pages of help, and the close button then leaves the sign-in itself
  // without signing in.
  for (const _page of ['password', 'help', 'user name']) await press(kit.back);
  await press(kit.close);
  // This is the latest wish, to pay for the 30, and it has to win over both gifts that were begun
  // before.
  await press(addToBasket.donate);
  await signIn();
  await sees(CartStrings.DonationDetails);
  expect(app.basket()).toMatchObject([{ itemId: 40002, amount: 30, owner: 'donor 610001' }]);
  await press(kit.back);
  expect(await amount()).toBe('30');
  // From the form with 30, two steps back lead to the form with 75. The help pages opened over it
  // must not turn up on the way.
  await press(kit.back);
  await press(kit.back);
  expect(await amount()).toBe('75');

  await follow('Cart');
  await press(bottomTabBar.Profile);
  const restart = page.waitForEvent('load');
  await press(row(ProfileStrings.LOGOUT));
  await restart;
  await press(bottomTabBar.Profile);
  // Gives a page that might still open by itself the time to do so. The trial click then fails if
  // anything covers the button.
  await page.waitForTimeout(500);
  await control('button', ProfileStrings.Signin).click({ trial: true });
});

test('a code can be asked for once a minute, on whichever page', async () => {
  const donor = await checkOutAsGuest();
  await donor.askForCode('33123456');
  await donor.sees(appStrings.componentsStrings.resendNewCode);
  await donor.press(appStrings.kit.back);
  expect(await donor.field(`${appStrings.authStrings.phoneNumber} *`).inputValue()).toBe('33123456');
  const send = donor.control('button', appStrings.authStrings.sendVerificationCode);
  expect(await send.isDisabled()).toBe(true);
  // All but the digits is cut from the button's text, which leaves the seconds to wait. Without a
  // countdown the result is 0, and the check fails as well.
  expect(Number((await send.innerText()).replace(/\D/g, ''))).toBeGreaterThan(50);

  // What is wrong with one code says nothing of another page's.
  const { page, control, press, fill, field, follow, sees, enterCode } = donor;
  const { authStrings, componentsStrings } = appStrings;
  // Moves the browser's clock 61 seconds on from its own present time, one more than the minute,
  // without really waiting.
  const pass = async () => page.clock.setSystemTime((await page.evaluate(() => Date.now())) + 61_000);
  await pass();
  await send.click();
  await enterCode('111111');
  await sees(componentsStrings.codeIsNotCorrect);
  await follow(well);
  await beginGift(donor);
  await press(authStrings.loginByPhoneNumber);
  // The second request has started the minute anew, and it holds for this other page too, so time
  // has to pass again.
  await pass();
  await fill(`${authStrings.phoneNumber} *`, '33222333');
  await control('button', authStrings.sendVerificationCode).click();
  await field(componentsStrings.enterTheCode).waitFor();
  // The earlier page still lies underneath with its refusal, so only visible text is counted.
  expect(await page.getByText(componentsStrings.codeIsNotCorrect).filter({ visible: true }).count()).toBe(0);
});
