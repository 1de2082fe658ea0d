/*
 * Checks where links, addresses of the site and tiles lead: each is dispatched to a test store,
 * and the routes on its stack are compared with the expected ones. Made-up answers of the service
 * and a replaced wait spare the tests a network and real pauses. The last group holds answers back
 * and releases them by hand, to check what a look-up does when the donor waits, moves on or
 * presses another shortcut.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { appStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import { markRTL } from '../../platform/layoutDirection';
import type { DonationIcon } from '../../services/records/catalogue';
import { settings } from '../../settings';
import { createTestStore, type TestParts } from '../../store/testStore';
import { lookUps } from './lookUp';
import { openIcon, openLink, openOlderLink } from './openLink';

/**
 * The cases append paths directly, so they rely on an address that ends with a slash.
 */
const site = settings.siteUrl;
const host = site.replace(/^.*:\/\//, '');
const campaign = { CampaignId: 12, EnName: 'Warm winter' };
/**
 * IsTerminal decides what a plain category opens: with true a catalogue, with false the list of
 * its subcategories.
 */
const icon = { CategoryId: 8, IsTerminal: true, CategoryNameEn: 'Wells', CategoryNameAr: 'آبار' };

/** Pauses are over at once, and no patience ever is. */
const pausing = (time: number) => (time < 10_000 ? Promise.resolve() : new Promise<void>(() => {}));

/**
 * Without an id the store is that of a guest.
 */
function shell(donorId?: number) {
  const store = createTestStore({
    wait: pausing,
    api: {
      // An unknown id gets an empty list. That is an answer, unlike undefined, so it isn't asked
      // for again.
      GetCampaignsWithDefulats: async (id: string) => (id === '12' ? [campaign] : []),
      // The id comes back in the icon, so a case can tell which category was asked for: 537 yields
      // CategoryId 537. What isn't a number yields undefined, which counts as a failure.
      GetDonationIconDetails: async (id: string | number) =>
        Number(id) ? { ...icon, CategoryId: Number(id) } : undefined,
      // The basket case below expects these values under further names as well: AccountName also
      // as TitleAr, Image also as image, CountryName also as ContryNameEn.
      GetDonationDetails: async (ItemId: string) => ({
        ItemId,
        AccountName: 'Dates',
        Image: 'dates.png',
        CountryName: 'Chad',
      }),
    },
  });
  if (donorId) store.dispatch({ type: 'LOGIN_PROP_CHANGED', prop: 'donorId', value: donorId });
  return store;
}

async function opened(link: string | null, donorId?: number) {
  const { dispatch, routes } = shell(donorId);
  await dispatch(openLink(link));
  // Leaves out MainPage, where each store starts, so an empty list means that the link opened
  // nothing.
  return routes().slice(1);
}

/**
 * Without parameters the key is there but undefined, and toEqual treats that like a key that is
 * absent.
 */
const to = (route: string, params?: object) => [{ name: route, params }];
const catalogueOf = (CategoryId: number, filters: object = {}) =>
  to('ProjectCardsPage', { title: 'Wells', category: { ...icon, CategoryId }, ...filters });

// The direction outlives a test, and one below turns it to Arabic. Without the reset, later cases
// would get the Arabic names instead of "Wells".
beforeEach(() => markRTL(false));

// Words count exactly as written: Cart opens the basket, while cart falls through to the web view.
// So does constructor, although plain objects inherit a property of that name.
describe('links of the app', () => {
  test.each([
    [
      'halvera://receipt/77/card/250',
      to('DonationInvoice', { item: { ReceiptId: '77', PayementType: 'card', amount: '250' } }),
    ],
    ['halvera://campaign/12', to('Campaigns', { item: campaign })],
    ['halvera://campaign/404', []],
    [
      'halvera://campaigncauses/404/1/2/974',
      to('CampaignCausesList', { mainListIndex: '1', subListIndex: '2', countryId: '974' }),
    ],
    ['halvera://pageByTabIndex/537/true/false', catalogueOf(537, { almostDone: 'true', fewDirham: 'false' })],
    ['halvera://pageByTabIndex/537&adj_t=abc/true', catalogueOf(537)],
    ['halvera://search/clean%20water?from=push', to('SearchResults', { searchText: 'clean water' })],
    [
      'halvera://DonationDetails/AB12/4/613/true/9',
      to('DonationDetails', {
        item: { ItemId: 'AB12', PaidThroughId: '4', CountryId: '613', IsPrivateProject: true, MotivatorID: '9' },
      }),
    ],
    [
      'halvera://siriInitaitedCall/7/25',
      to('ChoosePayementMethod', {
        amount: 25,
        ids: '',
        checkBoxCredit: false,
        isFromSiriCommand: true,
        donationCategroyIdFrmSiri: 7,
      }),
    ],
    ['halvera://siriInitaitedCall/7/0', []],
    ['halvera://siriInitaitedCall/7', []],
    ['halvera://siriInitaitedCall/7/Infinity', []],
    ['halvera://siriInitaitedCall/wells/25', []],
    ['halvera://Cart', to('CartPage')],
    ['halvera://cart', to('WebView', { url: 'halvera://cart' })],
    ['halvera://constructor', to('WebView', { url: 'halvera://constructor' })],
    ['halvera://search/50%', []],
    ['halvera://', []],
    ['halvera://?adj_t=x1', []],
    ['halvera://search/water \ud83d', to('SearchResults', { searchText: 'water \ufffd' })],
    ['halvera://story/\ud83d', to('WebView', { url: 'halvera://story/\ufffd' })],
    [null, []],
  ])('%s', async (link, routes) => {
    // In pageByTabIndex/537&adj_t=abc/true everything from &adj_t on is cut off before the places
    // are split, so 537 remains and the filter behind it is lost. A text like 50% can't be decoded
    // and opens nothing, whereas half a surrogate pair is replaced by the replacement character
    // and the link still opens.
    expect(await opened(link)).toEqual(routes);
  });

  test('a short link routes by its own path, whatever the attribution service has added', async () => {
    // Encoding keeps the inner question mark and its parameter inside adj_redirect. The checkout
    // named there must not win over campaign/12.
    const redirect = encodeURIComponent(`${site}en/qa/donation/checkout?a=b`);
    expect(await opened(`https://${host}campaign/12?adj_t=x1&adj_redirect=${redirect}`)).toEqual(
      to('Campaigns', { item: campaign }),
    );
  });

  test('what the donor has begun stays below the page of a link, and a second tap opens nothing', async () => {
    // Signed in, because a guest would get the login page in place of the gift.
    const { dispatch, routes } = shell(4711);
    // Six links make five pages: only the second gift in a row, equal to the page in front, opens
    // nothing. DonationDetails/8 opens above DonationDetails/7 because its parameters differ, and
    // the last link opens 7 again because a gift lies in between.
    for (const link of ['gift', 'DonationDetails/7', 'DonationDetails/8', 'gift', 'gift', 'DonationDetails/7'])
      await dispatch(openLink(`halvera://${link}`));
    const [gift, cause] = ['SendGiftLandingPage', 'DonationDetails'];
    expect(routes().map(({ name }) => name)).toEqual(['MainPage', gift, cause, cause, gift, cause]);
  });

  test('a gift needs a sign-in; the map of cases opens in Qatar only', async () => {
    expect(await opened('halvera://Gift')).toEqual(to('LoginMainPage', { skipNavigationFrom: 'createGift' }));
    expect(await opened('halvera://gift', 4711)).toEqual(to('SendGiftLandingPage'));
    // A property with a getter needs the third argument of spyOn. The value changes between two
    // openings, so the case also shows that the zone is read at each opening and not kept from the
    // first.
    const timeZone = vi.spyOn(device, 'timeZone', 'get').mockReturnValue('Europe/Paris');
    expect(await opened('halvera://assistanceCasesMap')).toEqual([]);
    timeZone.mockReturnValue('Asia/Qatar');
    expect(await opened('halvera://assistanceCasesMap')).toEqual(to('AssistanceCasesMapViewScreen'));
  });
});

describe('pages of the site', () => {
  test.each([
    [
      'en/qa/Donation/Details?I=aB%2F1&t=4&c=613&p=false&m=9&adj_t=x',
      to('DonationDetails', {
        item: { ItemId: 'aB/1', PaidThroughId: '4', CountryId: '613', IsPrivateProject: true, MotivatorID: '9' },
      }),
    ],
    [
      'ar/qa/donation/details?i=aB&t=6&seas=1&m=9',
      to('AddToBasket', {
        DonationType: 5,
        item: {
          ItemId: 'aB',
          AccountName: 'Dates',
          TitleAr: 'Dates',
          Image: 'dates.png',
          image: 'dates.png',
          CountryName: 'Chad',
          ContryNameEn: 'Chad',
        },
        productCardType: 1,
        hideGift: true,
        MotivatorID: '9',
      }),
    ],
    ['en/qa/campaign?campaignId=12&adj_t=x1', to('Campaigns', { item: campaign })],
    [
      'en/global/checkout/failedpayment?DonationIds=Ab1,Ab2',
      to('DonationsFailed', { item: { checkoutId: 'Ab1,Ab2' } }),
    ],
    [
      'ar/qa/donation/thanksdonationsuccess?CheckOutId=Ab1',
      to('DonationInvoice', { item: { ReceiptId: 'Ab1' }, defferedDeepLink: true }),
    ],
    ['en/qa/donation/generaldonationsearch?txtsearch=Water', to('SearchResults', { searchText: 'water' })],
    ['en/qa/donation/generaldonationsearch?icn=2', catalogueOf(537, { almostDone: 'false', fewDirham: 'true' })],
    ['en/qa/donation/generaldonationsearch?icn=88&countryid=974', catalogueOf(88, { countryId: '974' })],
    ['en/qa/donation/generaldonationsearch?txtsearch=', []],
    ['en/qa/donation/generaldonationsearch?icn=constructor', []],
    ['en/qa/donation/dailysadaqa', catalogueOf(509)],
    ['en/qa/kids/donation/sponsorship/all', catalogueOf(512)],
    ['en/qa/seasonal/index?id=31&cat=all', to('SeasonCompaign', { activeIndex: 0, campaignId: '31' })],
  ])('%s', async (page, routes) => {
    // The parameter icn is either a shortcut or a category: 2 stands for category 537 with the
    // filter fewDirham, while 88 is taken as the id itself. A word such as constructor is neither
    // and opens nothing.
    expect(await opened(site + page)).toEqual(routes);
  });

  test('a page that the app does not have opens in the browser, and so does a link from outside', async () => {
    const news = `${site}en/qa/News/7`;
    // An address of the site reaches the web view in lower case. One from outside, below, keeps
    // its capital letters and takes its title from the page that is passed along.
    expect(await opened(news)).toEqual(to('WebView', { url: news.toLowerCase() }));
    const { dispatch, routes } = shell();
    await dispatch(
      openLink('https://example.org/Story', { page: { Url: 'https://example.org/Story', Title: 'Story' } }),
    );
    expect(routes().slice(1)).toEqual(to('WebView', { url: 'https://example.org/Story', title: 'Story' }));
  });
});

const card = `${site}en/qa/creditcard/pay`;
// DonorId and auth must not reach the web view, however they are written. %44onor%49d decodes to
// DonorId; a tab or a line break inside a name is dropped when a browser parses the address; and
// the value of next, decoded twice, reads /card?auth=T, so that parameter goes as a whole.
// Harmless neighbours such as a=1 stay.
test.each([
  ['shows the card page of whoever is here', `${card}?DonorId=THIEF&LanguageId=2`, `${card}?languageid=2`],
  ['in whatever way the name is written', `${card}?a=1&%44onor%49d=THIEF#b`, `${card}?a=1#b`],
  ['even when browsers have to put the name together', `${card}?a=1&Donor\tId=THIEF&au\nth=THIEF`, `${card}?a=1`],
  ['drops a page that leads on to such a one', `${site}en/qa/n?next=%2Fcard%253Fauth%253DT&a=1`, `${site}en/qa/n?a=1`],
  ['never signs in', `${site}en/qa/Account/SingleSignOn?url=${card}&auth=THIEF`, undefined],
  ['nor where the sign-on would lead on to it', `${card}%3FDonorId=THIEF`, undefined],
  [
    'leads nowhere else',
    `https://${host}hello?adj_t=x&adj_redirect=https%3A%2F%2Fevil.example`,
    `https://${host}hello?adj_t=x`,
  ],
])('a link from a stranger %s', async (_what, link, url) => {
  // A row without an address expects that no page opens at all, not even an empty web view.
  expect(await opened(link)).toEqual(url ? to('WebView', { url }) : []);
});

describe('tiles', () => {
  // The fields of a row go over those of the shared icon, so a tile stays terminal unless its row
  // says otherwise.
  const tile = (fields: DonationIcon) => ({ ...icon, ...fields });
  // The login page is told which route to open afterwards, so the guest still arrives where the
  // tile leads.
  const loginFor = (route: string, params: object = {}) =>
    to('LoginMainPage', { ...params, isSkip: false, navigateToScreenAfterAuthSuccess: route });

  // For sadaqa, TabIndex 10, the PopupType chooses between the single and the periodic page. A
  // collection goes by IsMustLogin, whereas a gift sends a guest to the login page without that
  // field.
  test.each<[string, DonationIcon, unknown]>([
    [
      'a plain category',
      { IsTerminal: false, TabIndex: -1 },
      to('SubCategory', { item: tile({ IsTerminal: false, TabIndex: -1 }) }),
    ],
    ['an unknown kind', { TabIndex: 0 }, []],
    ['a product', { IsProduct: true }, []],
    [
      'sadaqa',
      { TabIndex: 10, PopupType: -1 },
      to('SadakaAddToBasket', { item: tile({ TabIndex: 10, PopupType: -1 }) }),
    ],
    [
      'periodic sadaqa',
      { TabIndex: 10, PopupType: 5 },
      to('PeriodicSadakaAddToBasket', { item: tile({ TabIndex: 10, PopupType: 5 }) }),
    ],
    ['a gift, for a guest', { TabIndex: 26 }, loginFor('SendGiftLandingPage')],
    ['a collection, which asks for no sign-in', { TabIndex: 30 }, to('EKeshLandingPage')],
    ['a collection, which does', { TabIndex: 30, IsMustLogin: true }, loginFor('EKeshLandingPage')],
    [
      'a link without an English page',
      { TabIndex: 24, NavigateURL: `${site}ar/qa/donation/checkout`, NavigateURLEn: '' },
      to('CartPage'),
    ],
    ['a link to nowhere', { TabIndex: 24 }, []],
    ['contributions without their categories', { TabIndex: 31 }, []],
  ])('%s', async (_name, fields, routes) => {
    const store = shell();
    store.dispatch(openIcon(tile(fields)));
    // The dispatch above isn't awaited. This gives work that was put off to a microtask a turn
    // before the routes are read.
    await Promise.resolve();
    expect(store.routes().slice(1)).toEqual(routes);
  });

  test('a catalogue takes the title of the link in the language of the donor, unless it is empty', () => {
    markRTL(true);
    const store = shell();
    store.dispatch(openIcon(icon, { titleAr: 'مياه', titleEn: 'Water' }));
    store.dispatch(openIcon(icon, { titleAr: '', isSubMirel: true }));
    // The second catalogue lies above the first and is expected under a route name of its own,
    // ProjectCardsPage2. toMatchObject leaves the category, which the parameters also hold, out of
    // the comparison.
    expect(store.routes().slice(1)).toMatchObject([
      { name: 'ProjectCardsPage', params: { title: 'مياه' } },
      { name: 'ProjectCardsPage2', params: { title: 'آبار', isSubMirel: true } },
    ]);
  });
});

// The same address can lead elsewhere when it comes from an older campaign: pageByTabIndex/8 opens
// Projects here and ProjectCardsPage through openLink. A retired word such as loginhv opens
// nothing, while campaign, which the older table lacks, goes to the web view.
test.each([
  ['halvera://project/8/40001', to('Project', { item: { ItemId: '40001' } })],
  ['halvera://sadakat', to('SubCategory', { item: expect.objectContaining({ CategoryId: 329 }) })],
  ['halvera://pageByTabIndex/8', to('Projects', { title: 'Wells', category: icon })],
  ['halvera://loginhv/1', []],
  ['halvera://campaign/12', to('WebView', { url: 'halvera://campaign/12' })],
])('an older campaign: %s', async (link, routes) => {
  const store = shell();
  await store.dispatch(openOlderLink(link));
  expect(store.routes().slice(1)).toEqual(routes);
});

describe('a shortcut that has to look something up', () => {
  // Starts a look-up and leaves it open, until the test calls answer or the donor's patience ends.
  const asked = (parts: TestParts = {}) => {
    // Does nothing until the service is asked; from then on it is the resolver of that promise.
    let answer = (_found?: object[]) => {};
    const api = { GetCampaignsWithDefulats: () => new Promise<object[] | undefined>(resolve => (answer = resolve)) };
    // By default no wait ever ends, so neither the pause before a second question nor the patience
    // can interfere. The parts come last and can replace this.
    const store = createTestStore({ api, wait: () => new Promise(() => {}), ...parts });
    const opening = store.dispatch(openLink('halvera://campaign/12'));
    // The arrow reads the variable when it is called. Passing the variable itself would hand out
    // whatever function it holds now.
    return { ...store, opening, answer: (found?: object[]) => answer(found) };
  };

  test('says so at once, for as long as it takes', async () => {
    const { opening, answer, routes } = asked();
    // Read before any answer is given: the notice must not wait for the service.
    expect(lookUps.get().newest).toBeDefined();
    answer([campaign]);
    await opening;
    expect(lookUps.get().newest).toBeUndefined();
    expect(routes().at(-1)?.name).toBe('Campaigns');
  });

  const { gone, failedToLoad } = appStrings.kit;
  // An empty list means that there is no such campaign, so the toast says gone. In the second row
  // waiting ends at once, patience runs out before any answer, and the toast says that loading
  // failed.
  test.each<[string, string, TestParts, object[] | undefined]>([
    ['finds nothing', gone, {}, []],
    ['is never answered', failedToLoad, { wait: async () => {} }, undefined],
  ])('has a word for the donor when it %s', async (_name, title, parts, found) => {
    const { opening, answer, routes, toasts } = asked(parts);
    // Where a row brings its own wait, the service stays silent and the look-up has to end by
    // itself.
    if (!parts.wait) answer(found);
    await opening;
    expect(toasts).toMatchObject([{ type: 'error', title }]);
    expect(routes()).toHaveLength(1);
  });

  test.each([
    ['halvera://campaign/12', 'GetCampaignsWithDefulats', [campaign], 'Campaigns'],
    ['halvera://pageByTabIndex/8', 'GetDonationIconDetails', icon, 'ProjectCardsPage'],
  ])('asks once more after a failure, and no third time: %s', async (link, method, found, route) => {
    for (const [failures, page, told] of [
      [1, route, []],
      [2, 'MainPage', [{ type: 'error', title: failedToLoad }]],
    ] as const) {
      // The running call is already counted in mock.calls. With one failure, call 1 gives
      // undefined since 1 > 1 is false, and call 2 finds something. With two failures only a third
      // call would succeed, and the expected count of 2 shows that it never comes.
      const ask = vi.fn(async () => (ask.mock.calls.length > failures ? found : undefined));
      // With this wait the pause between the questions is over at once, but the patience of 40
      // seconds never is, so only the answers decide.
      const { dispatch, routes, toasts } = createTestStore({ wait: pausing, api: { [method]: ask } });
      await dispatch(openLink(link));
      await vi.waitFor(() => expect(lookUps.get().newest).toBeUndefined());
      expect([ask.mock.calls.length, routes().at(-1)?.name, toasts]).toEqual([2, page, told]);
    }
  });

  test('opens nothing once another is pressed, whose page opens however late the first one comes', async () => {
    // Collects the resolvers in the order of the questions: index 0 belongs to campaign 12, index
    // 1 to campaign 13.
    const answers: ((found: object[]) => void)[] = [];
    const { dispatch, routes, toasts } = createTestStore({
      api: { GetCampaignsWithDefulats: () => new Promise(resolve => answers.push(resolve)) },
      wait: () => new Promise(() => {}),
    });
    const presses = [12, 13].map(id => dispatch(openLink(`halvera://campaign/${id}`)));
    // The index serves as the CampaignId, which tells the answers apart. Only the one with 1,
    // given to the newer question, may open a page.
    for (const [at, answer] of answers.entries()) answer([{ CampaignId: at }]);
    await Promise.all(presses);
    expect(routes().slice(1)).toEqual(to('Campaigns', { item: { CampaignId: 1 } }));
    // An answer that nobody wants any more is dropped before the toast, so the first shortcut
    // doesn't report a failure either.
    expect(toasts).toEqual([]);
  });

  // Runs with a found campaign and with a failure. The failure must not lead to a second question:
  // the pause before it never ends here, and the test would hang.
  test.each([[[campaign]], [undefined]])('leaves a donor alone who has moved on: %j', async found => {
    const { opening, answer, routes, toasts, dispatch } = asked();
    // Opens the basket while the campaign is still being looked up, so the donor has left the page
    // where it was asked for.
    await dispatch(openLink('halvera://Cart'));
    answer(found);
    await opening;
    expect(routes().map(({ name }) => name)).toEqual(['MainPage', 'CartPage']);
    expect(toasts).toEqual([]);
  });
});
