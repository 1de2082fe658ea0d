import { type Browser, chromium } from 'playwright-core';
import { afterAll, beforeAll, beforeEach } from 'vitest';
import { createService } from '../service/service';
import { callerOf } from '../service/testClient';
import { type Language, setLanguage } from '../src/localization/texts';
import { donorAt } from './donor';

/** A donation that waits in a basket before the test begins. */
export interface Donation {
  ItemId: number;
  PaidThroughId: number;
  Amount: number;
  [field: string]: unknown;
}

/** Causes of the stand-in service. */
export const donations = {
  sadaqa: { ItemId: 1201, AccountTypeId: 1201, PaidThroughId: 3, CountryId: 613, Amount: 100 },
  well: { ItemId: 40001, AccountTypeId: 311, PaidThroughId: 4, CountryId: 101, Amount: 50, Count: 2 },
  /** Every month; only for donors with an account. */
  orphan: { ItemId: 80001, PaidThroughId: 1, AccountTypeId: 1, CountryId: 101, Amount: 500, IsNew: '1' },
} satisfies Record<string, Donation>;

interface Line {
  itemId: number;
  amount: number;
  /** "guest …" or "donor …" */
  owner: string;
}

interface Payment {
  amount: number;
  donorId: number;
  lines: { itemId: number; amount: number }[];
}

/** The built app and a stand-in service of this test file's own, opened as on a donor's phone. */
export function startApp() {
  const service = createService({ staticFolder: 'dist/web' });
  const { control } = service;
  let browser: Browser;
  let address: string;

  beforeAll(async () => {
    await new Promise<void>(ready => service.listen(0, 'localhost', ready));
    const place = service.address();
    if (typeof place !== 'object' || !place) throw new Error('The stand-in service has no address');
    address = `http://localhost:${place.port}/`;
    browser = await chromium.launch({
      executablePath: process.env.CHROMIUM,
      args: ['--disable-quic', '--no-first-run', '--disable-background-networking', '--disable-component-update'],
    });
  });
  beforeEach(() => control.reset());
  afterAll(async () => {
    await browser?.close();
    service.closeAllConnections();
    service.close();
  });

  /** A phone that keeps what it is given; the texts of the tests speak its language from here on. */
  async function takePhone(language: Language, kept: Record<string, string> = {}) {
    setLanguage(language);
    const localStorage = Object.entries(kept).map(([name, value]) => ({ name, value }));
    const context = await browser.newContext({
      viewport: { width: 375, height: 812 },
      hasTouch: true,
      locale: language === 'ar' ? 'ar-QA' : 'en-GB',
      storageState: { cookies: [], origins: [{ origin: new URL(address).origin, localStorage }] },
    });
    return context.newPage();
  }

  /** A new phone: nothing stored, its start over. */
  async function open(language: Language) {
    const page = await takePhone(language);
    await page.goto(address);
    await page.getByRole('button').first().waitFor();
    return donorAt(page);
  }

  /** A phone on which the app has been used before; the advert of its start would only take time. */
  async function openAgain(language: Language, link = '', kept: Record<string, string> = {}) {
    const page = await takePhone(language, { isFirstUseNew: 'true', SHOW_NOTIFICATION_INDICATOR: 'false', ...kept });
    await page.route('**/AdsPopUp**', route => route.fulfill({ json: {} }));
    await page.goto(link ? `${address}?link=halvera://${link}` : address);
    return donorAt(page);
  }

  return {
    control,
    address: () => address,
    open,
    openAgain,
    /** A guest who looks at a basket with these donations, on a phone that may remember more. */
    async openBasket(lines: readonly Donation[], language: Language = 'en', kept: Record<string, string> = {}) {
      const { call } = callerOf(address);
      const { body: guest } = await call<number>('api/Account/GetNewTempDonorId');
      const plain = { Months: 1, Count: 1, IsNew: '0', TempDonorId: guest };
      for (const line of lines) await call('api/Basket/InsertForUnregisteredDonor', { ...plain, ...line });
      return openAgain(language, 'Cart', { ...kept, tempDonorId: String(guest) });
    },
    /** What waits in the baskets of all donors. */
    basket: () => control.state().baskets as Line[],
    payments: () => control.state().payments as Payment[],
  };
}
