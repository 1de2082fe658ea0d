import { type Browser, chromium, type Page } from 'playwright-core';
import { afterAll, beforeAll } from 'vitest';
import { createService } from '../service/service';

export type Language = 'en' | 'ar';

const PHONE = { width: 375, height: 812 };

/** Opens a link of the app, as the phone does when the donor taps one elsewhere. */
export const follow = (page: Page, link: string) =>
  page.evaluate(detail => window.dispatchEvent(new CustomEvent('halvera:link', { detail })), link);

/** The built app and a stand-in service of this test file's own, opened as on a donor's phone. */
export function startApp() {
  const service = createService({ staticFolder: 'dist/web' });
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

  afterAll(async () => {
    await browser?.close();
    service.closeAllConnections();
    service.close();
  });

  /** A new phone: nothing stored, in the language given, its start over. */
  async function open(language: Language): Promise<Page> {
    const context = await browser.newContext({
      viewport: PHONE,
      hasTouch: true,
      locale: language === 'ar' ? 'ar-QA' : 'en-GB',
    });
    const page = await context.newPage();
    await page.goto(address);
    await page.getByRole('button').first().waitFor();
    return page;
  }

  return {
    service,
    open,
    /** A phone on which the app has been used before; the advert of its start would only take time. */
    async openAgain(language: Language, path = '', advert: object = {}): Promise<Page> {
      const page = await open(language);
      await page.route('**/AdsPopUp**', route => route.fulfill({ json: advert }));
      await page.evaluate(() => localStorage.setItem('isFirstUseNew', 'true'));
      await page.goto(new URL(path, address).href);
      return page;
    },
  };
}
