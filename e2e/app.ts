import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core';
import { afterAll, beforeAll } from 'vitest';
import { createService } from '../service/service';

export type Language = 'en' | 'ar';

const PHONE = { width: 375, height: 812 };

/** The built app and a stand-in service of this test file's own, opened as on a donor's phone. */
export function startApp() {
  const service = createService({ staticFolder: 'dist/web' });
  const contexts: BrowserContext[] = [];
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

  return {
    service,
    /** A new phone: nothing stored, in the language given, its start over. */
    async open(language: Language, path = ''): Promise<Page> {
      const context = await browser.newContext({
        viewport: PHONE,
        hasTouch: true,
        locale: language === 'ar' ? 'ar-QA' : 'en-GB',
      });
      contexts.push(context);
      const page = await context.newPage();
      await page.goto(address + path);
      await page.getByRole('button').first().waitFor();
      return page;
    },
  };
}
