import { join } from 'node:path';
import axe from 'axe-core';
import type { Page, Request } from 'playwright-core';
import { expect, test } from 'vitest';
import { legacyStrings } from '../src/localization/legacyStrings';
import { appStrings } from '../src/localization/strings';
import type { Language } from '../src/localization/texts';
import { giftRoutes, routes, tabs } from '../src/router/routes';
import { donations, startApp } from './app';
import { donorAt } from './donor';
import { openingsAt } from './openings';
import { type Entry, show } from './show';

/** Pages that are looked at in the same moment, each in a tab of its own. */
const AT_ONCE = 4;

/** How long a page may take. */
const PATIENCE = 15_000;

/** The one route to open, and the folder for a picture of each page, where somebody wants them. */
const { PAGE, PICTURES } = process.env;
/** Of the pictures on a page. */
const SETTLING = 1000;

const app = startApp();

/** Every route of the tables; those inside another open through it. */
function entriesOf(openings: Record<string, object | undefined>): Record<string, Entry> {
  const inside = (name: string, table: object) =>
    Object.keys(table).map(screen => [`${name}/${screen}`, { name, params: { screen, params: openings[screen] } }]);
  return Object.fromEntries([
    ...Object.keys(routes).map(name => [name, { name, params: openings[name] }]),
    ...inside('MainPage', tabs),
    ...inside('SendGiftCategories', giftRoutes),
  ]);
}

/** In the browser: until nothing has changed for a moment. */
const holdStill = () =>
  new Promise<void>(done => {
    const watch = new MutationObserver(() => begin());
    let end = 0;
    const begin = () => {
      clearTimeout(end);
      end = window.setTimeout(() => {
        watch.disconnect();
        done();
      }, 100);
    };
    watch.observe(document.body, { subtree: true, childList: true, characterData: true });
    begin();
  });

/** In the browser: whether the page is still blank, or says that something is on its way. */
function isWaiting() {
  const isInSight = (element: Element) => {
    const { top, height } = element.getBoundingClientRect();
    return height > 0 && top < window.innerHeight;
  };
  const signs = [...document.querySelectorAll('[role=progressbar]:not([aria-valuenow])')];
  return (
    signs.some(isInSight) || ![...document.querySelectorAll('#root img, #root svg, #root [dir=auto]')].some(isInSight)
  );
}

/** In the browser: what a donor reads. */
const textsInSight = () =>
  [...document.querySelectorAll('body *')]
    .filter(element => element.checkVisibility({ visibilityProperty: true }))
    .flatMap(element => [...element.childNodes].filter(node => node.nodeType === Node.TEXT_NODE))
    .map(node => node.textContent?.trim() ?? '')
    .filter(Boolean);

/** In the browser: words that begin on one line and end on the next. */
const wordsInTwo = () =>
  [...document.querySelectorAll('#root [dir=auto]')]
    .filter(element => element.checkVisibility({ visibilityProperty: true }))
    .flatMap(element => [...element.childNodes].filter(node => node.nodeType === Node.TEXT_NODE))
    .flatMap(node => [...(node.textContent ?? '').matchAll(/\p{L}+/gu)].map(word => ({ node, word })))
    .filter(({ node, word: { index, 0: letters } }) => {
      const range = document.createRange();
      range.setStart(node, index);
      range.setEnd(node, index + letters.length);
      const tops = [...range.getClientRects()].map(({ top }) => top);
      return Math.max(...tops) - Math.min(...tops) > 8;
    })
    .map(({ word }) => word[0]);

const keyNames = new Set(
  [...Object.values(appStrings), legacyStrings].flatMap(Object.keys).filter(key => /[a-z][A-Z]|_/.test(key)),
);

/** How to reach somebody: only the charity wants to be reached. */
const isPersonal = (text: string) =>
  /\+\d{3}\s+\d{8}|\S@\S+\.\w/.test(text) && !text.includes(appStrings.CartStrings.HV_phone.slice(-8));

const isNoText = (text: string) => keyNames.has(text) || /\bundefined\b|\bNaN\b|\[object /.test(text);

/** Two words, and nothing Arabic beside them. A donor's name is as they write it. */
const isEnglish = (text: string) =>
  /\p{Script=Latin}{2,}\s+\p{Script=Latin}{2,}/u.test(text) &&
  !/\p{Script=Arabic}/u.test(text) &&
  text !== 'Amal Al-Kuwari';

/** Pages that have English for Arabic readers, too. */
const inBothLanguages = ['ChooseLanguage', 'MyFavoriteDonations', 'TabsList'];

/** Phones are no narrower, also where everything on them is shown larger. */
const NARROWEST = 320;

/** The hints of empty fields are as faint as the charity's design has them. */
const HINTS = '#898989 on #ffffff';

/** In the browser: what keeps people who don't see or point well from using the page. */
async function findBarriers() {
  const { violations } = await (window as unknown as { axe: typeof axe }).axe.run({ resultTypes: ['violations'] });
  /** The check itself joins the words of neighbouring lines, and finds no "2Cart" in "Cart: 2". */
  const saysItsLines = ([place]: axe.UnlabelledFrameSelector) => {
    const control = document.querySelector<HTMLElement>(String(place));
    const name = control?.ariaLabel?.toLowerCase() ?? '';
    // biome-ignore lint/performance/useDomNodeTextContent: only this tells one line from the next
    return control?.innerText.split('\n').every(line => name.includes(line.trim().toLowerCase()));
  };
  return violations
    .filter(({ impact }) => impact === 'critical' || impact === 'serious')
    .flatMap(({ id, nodes }) => nodes.map(({ html, target, any: [check] }) => ({ ...check, id, html, target })))
    .filter(({ id, target }) => id !== 'label-content-name-mismatch' || !saysItsLines(target))
    .map(({ id, html, message = '', data }) => ({
      text: `${id}: ${html.slice(0, 200)} ${message}`,
      colors: `${data?.fgColor} on ${data?.bgColor}`,
    }));
}

/** A tab that tells what is wrong with one page after another. */
async function startTab(page: Page) {
  const errors: string[] = [];
  /** Code and answers; pictures come when they come. */
  const underWay = new Set<Request>();
  page.on(
    'console',
    message => message.type() === 'error' && errors.push(`${message.text()} ${message.location().url}`),
  );
  page.on('pageerror', error => errors.push(String(error.stack)));
  /** The page has asked the service for something. */
  let reads = false;
  page.on('request', request => {
    if (request.resourceType() !== 'image') underWay.add(request);
    reads ||= request.url().includes('/api/');
  });
  page.on('requestfinished', request => underWay.delete(request));
  page.on('requestfailed', request => underWay.delete(request));
  await page.evaluate(axe.source);

  /** Whether the page has come to rest in time. */
  async function settle(): Promise<boolean> {
    for (const end = Date.now() + PATIENCE; Date.now() < end; ) {
      await page.evaluate(holdStill);
      if (underWay.size === 0 && !(await page.evaluate(isWaiting))) return true;
    }
    return false;
  }
  async function open(entry: Entry) {
    errors.length = 0;
    underWay.clear();
    reads = false;
    await page.evaluate(show, [entry]);
    return (await settle()) ? [] : ['empty, or still loading'];
  }

  async function lookOnNarrowPhone() {
    const { width = 0, height = 0 } = page.viewportSize() ?? {};
    await page.setViewportSize({ width: NARROWEST, height });
    const words = await page.evaluate(wordsInTwo);
    await page.setViewportSize({ width, height });
    return words.map(word => `in two parts on a narrow phone: ${word}`);
  }

  async function look(entry: Entry, picture: string, isForArabic: boolean) {
    const delays = await open(entry);
    if (PICTURES) {
      await page.waitForTimeout(SETTLING);
      await page.screenshot({ path: join(PICTURES, picture) });
    }
    const texts = await page.evaluate(textsInSight);
    const filmed = (await donorAt(page).isRecorded()) ? texts.filter(isPersonal) : [];
    const barriers = await page.evaluate(findBarriers);
    return [
      ...delays,
      ...errors,
      ...texts.filter(isNoText).map(text => `no text: ${text}`),
      ...filmed.map(text => `filmed: ${text}`),
      ...(isForArabic ? texts.filter(isEnglish).map(text => `in English: ${text}`) : []),
      ...barriers.filter(({ colors }) => colors !== HINTS).map(({ text }) => text),
      ...(await lookOnNarrowPhone()),
    ];
  }

  /** The page that was just open, while the service fails: it says so, leads back, and loads once all is well again. */
  async function lookWithoutService(entry: Entry) {
    if (!reads) return [];
    await page.route('**/api/**', route => route.fulfill({ status: 500, json: {} }));
    const delays = await open(entry);
    const problems = [...delays, ...errors.filter(error => !error.startsWith('Failed to load resource'))];
    const texts = await page.evaluate(textsInSight);
    await page.unroute('**/api/**');

    const button = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
    const retry = button(appStrings.kit.reload).first();
    if (await retry.isVisible()) {
      const { back, close, unreached, failedToLoadDesc } = appStrings.kit;
      const home = button(appStrings.CartStrings.homePage);
      const wayBack = button(back).or(button(close)).or(home).or(page.getByRole('navigation'));
      if ((await wayBack.count()) === 0) problems.push('no way back');
      if (texts.includes(unreached) || texts.includes(failedToLoadDesc)) problems.push('blames the connection');
      await retry.click();
      await settle();
      if (await retry.isVisible()) problems.push('does not load again');
    }
    return problems.map(problem => `without the service: ${problem}`);
  }
  return { look, lookWithoutService };
}

test.each<Language>(['en', 'ar'])(
  'every page opens, and everybody can read and use it (%s)',
  async language => {
    const donor = await app.openBasket([donations.sadaqa, donations.well], language);
    await donor.press(appStrings.CartStrings.checkout);
    await donor.signIn();
    await donor.control('button', appStrings.CartStrings.DonateNow).waitFor();

    const phone = donor.page.context();
    await phone.grantPermissions(['geolocation']);
    await phone.setGeolocation({ latitude: 25.286, longitude: 51.534 });

    const all = Object.entries(entriesOf(await openingsAt(app.address(), language === 'ar')));
    const entries = all.filter(([name]) => !PAGE || name.split('/').at(-1) === PAGE);
    expect(entries.length, `routes named ${PAGE}`).toBeGreaterThan(0);
    const found: Record<string, string[]> = {};
    async function lookThrough() {
      const page = await phone.newPage();
      await page.emulateMedia({ reducedMotion: 'reduce' });
      await page.goto(app.address());
      await page.getByRole('navigation').waitFor();
      const { look, lookWithoutService } = await startTab(page);
      for (let next = entries.pop(); next; next = entries.pop()) {
        const [name, entry] = next;
        const isForArabic = language === 'ar' && !inBothLanguages.includes(name);
        const problems = await look(entry, `${name.replace('/', '-')}.${language}.png`, isForArabic);
        if (language === 'en') problems.push(...(await lookWithoutService(entry)));
        if (problems.length > 0) found[name] = problems;
      }
    }
    await Promise.all(Array.from({ length: Math.min(AT_ONCE, entries.length) }, lookThrough));
    expect(found).toEqual({});
  },
  240_000,
);
