/*
 * Checks the actions that load the home page, pickers, reports and adverts, and those that pay,
 * order a collector or change a password. Most tests put a fake answer into a test store, dispatch
 * a real action and compare state, toasts, routes or kept values. The stress lies on answers that
 * are missing, partial, refused or late: they must neither wipe what is already shown nor pass for
 * a success.
 */
import { expect, test } from 'vitest';
import { appStrings } from '../localization/strings';
import { createTestStore } from '../store/testStore';
import { viewedProduct } from './details';
import {
  countAdvertView,
  fetchCampaignFilters,
  fetchMainList,
  fetchMobileNumber,
  GetHVAppHomePageInfo,
  newAdsData,
} from './home';
import { fetchAdhaSeasonalCountries, fetchCountries, fetchEftarCountries } from './lookUps';
import { orderCollector, PaymentByCreditCard } from './payment';
import { changePasswordAction, getReports } from './profile';

/**
 * Gives the same answer to every call, unlike the fakes below that use up an array of answers.
 */
const answering = (answer: unknown) => async () => answer;

test('the home page fills its places part by part, and a lost answer leaves them as they were', async () => {
  const full = {
    AppInitialInfo: { Data: { GeneralData: { GeneralCountryId: 613 } } },
    SuggestedLinks: [{ Url: 'u', Title: 't', ImageFullUrl: 'i', IsNew: true, StoryId: 1, Other: 1 }],
    UrgentHelpProjects: [],
    CampaignsAndNewsWithDefulats: [{ CampaignId: 1 }],
    DonationClassifications: [{ DonationClassificationThemeId: 1, DonationCategories: [] }],
    AutoCompleteSuggestions: [],
    TrendSuggestions: [1, 2, 3, 4, 5, 6, 7].map(number => ({ Title: `${number}` })),
    AdsPopUp: {},
  };
  // In order: a complete answer, one that lacks the campaigns, none at all, and an empty object.
  const answers = [full, { ...full, CampaignsAndNewsWithDefulats: undefined }, undefined, {}];
  const store = createTestStore({ api: { GetHVAppHomePageInfo: async () => answers.shift() } });
  const { main, globalData } = await store.dispatch(GetHVAppHomePageInfo()).then(store.getState);
  // Of seven suggestions only the last five stay, in their order.
  expect(main.trendSuggestions.map(({ Title }) => Title)).toEqual(['3', '4', '5', '6', '7']);
  // The empty AdsPopUp object counts as no advert, so newAds is null.
  expect(main).toMatchObject({ pageLoading: false, pageLoadingError: false, newAds: null });
  // The link was sent with a further field, Other, which must not reach the state.
  expect(globalData.suggestedLinks).toEqual([{ Url: 'u', Title: 't', ImageFullUrl: 'i', IsNew: true, StoryId: 1 }]);

  await store.dispatch(GetHVAppHomePageInfo());
  // The campaigns of the first answer stay on the page, while the error flag tells that a part is
  // missing.
  expect(store.getState().main).toMatchObject({ campaignsList: [{ CampaignId: 1 }], pageLoadingError: true });

  const before = store.getState();
  await store.dispatch(GetHVAppHomePageInfo());
  await store.dispatch(GetHVAppHomePageInfo());
  // Compares identity, not contents: the test fails if any reducer made a new state, even an equal
  // one, for the lost or the empty answer.
  expect(store.getState()).toBe(before);
});

test('each language counts the views of its own advert, from 1 for a new one', async () => {
  // Both languages start with an advert seen twice. Only the English keys may change below.
  const store = createTestStore({ kept: { AdsIdEn: '7', repeatAdsEn: '2', AdsIdAr: '5', repeatAdsAr: '2' } });
  // The id equals the kept one, so the count of 2 must survive and the next view makes it 3.
  await store.dispatch(newAdsData({ StoryId: 7 }));
  await store.dispatch(countAdvertView(1));
  expect(store.device.get('repeatAdsEn')).toBe('3');
  // A new id starts its count at 1 at once, without a call to countAdvertView.
  await store.dispatch(newAdsData({ StoryId: 8 }));
  expect(Object.fromEntries(store.device)).toEqual({
    AdsIdEn: '8',
    repeatAdsEn: '1',
    AdsIdAr: '5',
    repeatAdsAr: '2',
  });
});

test('one category is hidden while the app store reviews the app, and only there', async () => {
  const sections = [1, 2].map(DonationClassificationThemeId => ({
    DonationClassificationThemeId,
    DonationCategories: [{ CategoryId: 328 }, { CategoryId: 1 }],
  }));
  const GetDonationClassifications = answering(sections);
  // Returns how many categories are left in each section. The platform flag is a string, 'true' or
  // 'false', not a boolean.
  const left = async (isIOS: string, isInTest: unknown) => {
    const store = createTestStore({ api: { isIOS, GetDonationClassifications, IsAppInTest: answering(isInTest) } });
    await store.dispatch(fetchMainList());
    return store.getState().main.mainList.map(section => section.DonationCategories.length);
  };
  // Only iOS under review loses a category, and only in section 2: [2, 1]. An unanswered review
  // check hides nothing, and neither does a review on another platform.
  expect([await left('true', true), await left('true', undefined), await left('false', true)]).toEqual([
    [2, 1],
    [2, 2],
    [2, 2],
  ]);
});

test('filters that arrive late never stand beside another campaign', async () => {
  // Holds the resolvers in the order of the requests, so the test decides which one is answered
  // first.
  const answers: ((countries: object[]) => void)[] = [];
  const load = () => new Promise(resolve => void answers.push(resolve));
  const store = createTestStore({ api: { GetCampaignCountryItems: load } });
  // Both requests have to start within dispatch itself; otherwise there would be no resolver yet
  // to call on the next lines, and the loads would never end.
  const loads = [1, 2].map(campaignId => store.dispatch(fetchCampaignFilters(campaignId)));
  // The later campaign is answered first. The answer for campaign 1 then arrives last and must not
  // replace country 2.
  answers[1]?.([{ CountryID: 2 }]);
  answers[0]?.([{ CountryID: 1 }]);
  await Promise.all(loads);
  expect(store.getState().main.campaignCountryFilter).toEqual([{ CountryID: 2 }]);
});

test('a refused collector is on the way to nobody', async () => {
  const store = createTestStore({ api: { DonorRequestAgent: answering({ IsSuccess: false, Message: 'Too far' }) } });
  await store.dispatch(orderCollector('M', 51.5, 25.3));
  expect(store.toasts).toMatchObject([{ type: 'error', message: 'Too far' }]);
  // A refusal opens no further page; the donor stays on the only route there is.
  expect(store.routes()).toHaveLength(1);
});

// The prefix 974, alone or after + or 00, is enough whatever follows. Without it, 33123456 passes
// but 23123456 and the seven digits of 3312345 do not. 1331234567 contains a valid number, so the
// whole text has to match, not a part of it.
test.each([
  ['97455', true],
  ['+9741', true],
  ['0097412345678', true],
  ['33123456', true],
  ['23123456', false],
  ['3312345', false],
  ['1331234567', false],
  ['', false],
])('the number %s is of the country: %s', async (Phone, isQatari) => {
  const store = createTestStore({ api: { FetchMobileNum: answering({ Data: { Phone } }) } });
  await store.dispatch(fetchMobileNumber());
  expect(store.getState().main).toMatchObject({ mobile_number: Phone, qatar_num: isQatari, mobile_loading: false });
});

test('the rows of a picker show a name in the active language, and what one piece costs', async () => {
  // The three rows cover the edge cases: country 0, which stands for anywhere, a plain price, and
  // a price of 0.
  const rows = [
    { CountryId: 0, CountryName: 'كل الدول', CountryNameEn: 'Anywhere', ApprovedCostPerPiece: 20 },
    { CountryId: 5, CountryName: 'اليمن', CountryNameEn: 'Yemen', ApprovedCostPerPiece: 850 },
    { CountryId: 6, CountryName: 'السودان', CountryNameEn: 'Sudan', ApprovedCostPerPiece: 0 },
  ];
  const labels = async (language: string) => {
    const api = {
      language,
      GetMainDonationCountryItems: answering(rows),
      GetAdhaSeasonalCountries: answering({ Success: true, Data: rows }),
      GetRamadanSeasonalCountries: answering({ Data: rows }),
    };
    const store = createTestStore({ api });
    const shown = () => store.getState().categories.countriesList.map(({ value }) => value);
    // Has to be read before the next load, because the following action fills the same
    // countriesList.
    await store.dispatch(fetchCountries(4));
    const countries = shown();
    await store.dispatch(fetchAdhaSeasonalCountries(1));
    await store.dispatch(fetchEftarCountries(2));
    return [countries, shown(), store.getState().ramadanEftar.countriesList.map(({ value }) => value)];
  };
  // These labels differ from the other priced list: the names stay Arabic even in language 2,
  // country 0 shows no price although it has one, and a price of 0 is shown.
  const iftar = ['كل الدول', 'اليمن - 850 QR', 'السودان - 0 QR'];
  expect(await labels('2')).toEqual([
    ['All', 'Anywhere', 'Yemen', 'Sudan'],
    ['Anywhere - 20 QR', 'Yemen - 850 QR', 'Sudan'],
    iftar,
  ]);
  // Language 1 takes CountryName and an Arabic entry for all countries; only the first list is
  // compared here.
  expect((await labels('1'))[0]).toEqual(['الكل', 'كل الدول', 'اليمن', 'السودان']);
});

test('a viewed item is reported with what has been given for it', () => {
  // An Amount of 0 gives way to the DefaultAmount, so 150 is both total and remaining. With 100
  // asked and 40 paid, 60 remain. Without an account name the category is the text 'null', and a
  // CampaignId of 0 is reported as undefined.
  const cases: [item: object, attributes: object][] = [
    [
      { Amount: 0, DefaultAmount: 150 },
      { total_amount: '150', remaining_amount: '150', paid_amount: '0' },
    ],
    [
      { Amount: 100, AmountPaid: 40 },
      { remaining_amount: '60', paid_amount: '40', category_name: 'null' },
    ],
    [
      { CountryNameEn: 'Yemen', CampaignId: 0 },
      { country_name: 'Yemen', campaign_id: undefined, total_amount: '0' },
    ],
    [{ AccountName: '' }, { category_name: '', campaign_name: undefined }],
  ];
  for (const [item, attributes] of cases) {
    const product = viewedProduct(item);
    expect(product).toMatchObject({ id: null, image: 'imageUrl', taxonomy: undefined });
    expect(product.attributes).toMatchObject(attributes);
  }
});

test('a saved card pays once it says so; a refusal gives its reason, and silence is no refusal', async () => {
  // Each case gives the answer, the page it leads to, that page's parameters and the steps
  // reported on the way. Success comes as text, 'true' or 'false'. Only a missing answer sets
  // isUnknown, since the card may have been charged all the same.
  const cases: [answer: unknown, route: string, params: object, steps: number[]][] = [
    [
      { success: 'true', transId: 9, donationAmount: 50 },
      'DonationInvoice',
      { item: { ReceiptId: 9 }, amount: 50 },
      [1, 3],
    ],
    [{ success: 'false', message: 'Declined' }, 'DonationsFailed', { errorMsg: 'Declined', isUnknown: false }, [2, 3]],
    [undefined, 'DonationsFailed', { errorMsg: expect.any(String), isUnknown: true }, [2, 3]],
  ];
  for (const [answer, name, params, expected] of cases) {
    const store = createTestStore({
      api: { PayByCreditCard: answering(answer) },
      stack: ['MainPage', 'ChoosePayementMethod'],
    });
    const steps: number[] = [];
    // Collects the steps in order: the outcome, 1 or 2, has to be told before 3, which follows the
    // opening of the next page.
    const onStep = (step: number) => void steps.push(step);
    await store.dispatch(PaymentByCreditCard({ token: 't', amount: 50, ids: '5', onStep }));
    expect(steps).toEqual(expected);
    expect(store.routes().at(-1)).toMatchObject({ name, params });
    // The invoice replaces the checkout, so two routes remain and going back can't reach the
    // payment again. The failure page is put on top as a third, which leaves the checkout beneath
    // it for another try.
    expect(store.routes()).toHaveLength(name === 'DonationInvoice' ? 2 : 3);
    expect(store.getState().cart).toMatchObject({ loadingCredit: false, payementSuccess: false });
  }
});

test('a page of reports that does not come leaves the list open and ends the loading', async () => {
  // A full page of 50, a lost answer, and a last page with a single row.
  const pages = [Array.from({ length: 50 }, (_, ItemId) => ({ ItemId })), undefined, [{ ItemId: 50 }]];
  const store = createTestStore({ api: { getReports: async () => pages.shift() } });
  const list = () => {
    const { reportsKafala, reportsKafalaFinished, pageLoadingReportKafala } = store.getState().profile;
    return [reportsKafala.length, reportsKafalaFinished, pageLoadingReportKafala];
  };
  await store.dispatch(getReports(false, 1));
  await store.dispatch(getReports(false, 2));
  // Still 50 rows, not finished and no longer loading, so the lost page can be asked for again.
  expect(list()).toEqual([50, false, false]);
  // Repeats page 2, now with its one row: 50 + 1 = 51, and a page this short finishes the list.
  await store.dispatch(getReports(false, 2));
  expect(list()).toEqual([51, true, false]);
});

test('a password is changed unless the service says no', async () => {
  const change = async (ProfileChangePassword: () => Promise<unknown>) => {
    const store = createTestStore({ api: { ProfileChangePassword } });
    await store.dispatch(changePasswordAction('old', 'new'));
    // Puts the route first and the toasts after it, so a result with a single entry also proves
    // that no toast was shown.
    return [store.routes().at(-1)?.name, ...store.toasts.map(({ message }) => message)];
  };
  // An answer without IsSuccess counts as a change; only an explicit false refuses it.
  expect(await change(answering({}))).toEqual(['PasswordChangeSuccess']);
  expect(await change(answering({ IsSuccess: false, Message: 'Too short' }))).toEqual(['MainPage', 'Too short']);
  const { changePasswordFailed } = appStrings.ProfileStrings;
  // When the call itself fails, the donor reads the app's own text, not the technical message of
  // the error.
  expect(await change(async () => Promise.reject({ Message: 'Error 500' }))).toEqual([
    'MainPage',
    changePasswordFailed,
  ]);
});
