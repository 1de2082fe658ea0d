import type { FrameLocator, Locator, Page } from 'playwright-core';
import { appStrings } from '../src/localization/strings';
import { signInSteps } from './signInSteps';

type Role =
  'button' | 'checkbox' | 'heading' | 'link' | 'menuitem' | 'radio' | 'searchbox' | 'slider' | 'switch' | 'tab';

/** A control that shows what was chosen says so behind its name: "Country: Qatar". */
const named = (name: string) => new RegExp(`^${RegExp.escape(name)}(:|$)`);

export const cards = { accepted: '4242 4242 4242 4242', refused: '4000 0000 0000 0002' };

/** Whether nothing lies over the card page, if it is inside the app. */
function takesTouches(): boolean {
  const frame = document.querySelector('iframe');
  if (!frame) return true;
  const { x, y, width, height } = frame.getBoundingClientRect();
  return document.elementFromPoint(x + width / 2, y + height / 2) === frame;
}

/**
 * A donor with a phone, who reads what stands there and uses it. Texts of the app come from its own tables: with
 * `appStrings` a test names a button as the screen does, in the language of the phone that was opened last.
 */
export function donorAt(page: Page) {
  /** The one in sight: pages below the open one stay drawn. */
  const control = (role: Role, name?: string | RegExp) =>
    page
      .getByRole(role, { name: typeof name === 'string' ? named(name) : name })
      .filter({ visible: true })
      .first();
  const field = (label: string) => page.getByLabel(label, { exact: true }).filter({ visible: true }).first();
  const press = (name: string | RegExp) => control('button', name).click();
  const fill = (label: string, text: string) => field(label).fill(text);
  const sees = (text: string) => page.getByText(text).filter({ visible: true }).first().waitFor();

  /** Down the page, however much of it has still to come. */
  async function scrollTo(target: Locator): Promise<void> {
    await page.mouse.move(180, 500);
    while (!(await target.isVisible())) {
      await page.mouse.wheel(0, 4000);
      await page.waitForTimeout(100);
    }
  }

  return {
    page,
    scrollTo,
    control,
    field,
    press,
    fill,
    sees,
    ...signInSteps({ press, fill }),
    /** Taps a link elsewhere on the phone. */
    follow: (link: string) =>
      page.evaluate(detail => window.dispatchEvent(new CustomEvent('halvera:link', { detail })), `halvera://${link}`),

    /** At the checkout. */
    async choose(method: 'newCreditCard' | 'DebitCard') {
      const { CartStrings } = appStrings;
      await press(new RegExp(`${CartStrings.change}$`));
      await control('radio', CartStrings[method]).click();
      await press(CartStrings.proceed);
    },
    /** On the charity's card page, inside the app or on its own. */
    async payByCard(number = cards.accepted, form: Page | FrameLocator = page.frameLocator('iframe')) {
      await form.locator('[name=number]').fill(number);
      await form.locator('[name=expiry]').fill('12/30');
      await form.locator('[name=secret]').fill('123');
      await form.locator('[name=name]').fill('Amal');
      // Nobody types as fast: a page that has just come takes no touch yet.
      await page.waitForFunction(takesTouches);
      await form.locator('form button').first().click();
    },
    seesReceipt: () => sees(appStrings.CartStrings.donationReceipt),
    /** Whether the session recording sees what the donor does. */
    isRecorded: () =>
      page.evaluate(
        () => window.halveraReports.findLast(({ name }) => name === 'pause' || name === 'resume')?.name !== 'pause',
      ),
  };
}

export type Donor = ReturnType<typeof donorAt>;
