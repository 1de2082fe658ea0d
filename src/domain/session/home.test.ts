import { expect, test, vi } from 'vitest';
import { parseJson } from '../../services/endpoint';
import { act } from '../../store/run';
import { generalData } from '../../store/selectors';
import { createTestStore } from '../../store/testStore';
import { countAdvertView, GetHVAppHomePageInfo, newAdsData, showKeptHome } from './home';
import { generalCountry } from './homeRequest';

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
  const answers = [full, { ...full, CampaignsAndNewsWithDefulats: undefined }, undefined, {}];
  const store = createTestStore({ api: { GetHVAppHomePageInfo: async () => answers.shift() } });
  const { main, globalData } = await store.dispatch(GetHVAppHomePageInfo()).then(store.getState);
  expect(main.trendSuggestions.map(({ Title }) => Title)).toEqual(['3', '4', '5', '6', '7']);
  expect(main).toMatchObject({ pageLoading: false, pageLoadingError: false, newAds: null });
  expect(globalData.suggestedLinks).toEqual([{ Url: 'u', Title: 't', ImageFullUrl: 'i', IsNew: true, StoryId: 1 }]);

  await store.dispatch(GetHVAppHomePageInfo());
  expect(store.getState().main).toMatchObject({ campaignsList: [{ CampaignId: 1 }], pageLoadingError: true });

  const before = store.getState();
  await store.dispatch(GetHVAppHomePageInfo());
  await store.dispatch(GetHVAppHomePageInfo());
  expect(store.getState()).toBe(before);
});

const links = (...urls: string[]) => urls.map(Url => ({ Url }));
const sections = [{ DonationClassificationThemeId: 1 }];
const lastTime = {
  SuggestedLinks: links('old'),
  CampaignsAndNewsWithDefulats: [{ CampaignId: 1 }],
  DonationClassifications: sections,
};
const withdrawn = { ...lastTime, CampaignsAndNewsWithDefulats: [] };

test.each([
  ['the last campaign is withdrawn', { SuggestedLinks: links('old'), DonationClassifications: sections }, withdrawn],
  ['the service leaves the page out', {}, lastTime],
  ['the service forgets what there is to give to', { ...lastTime, DonationClassifications: undefined }, lastTime],
])('the device keeps the home page, and shows it until there is a new one: %s', async (_what, lists, left) => {
  const answers = [lists, { DonationClassifications: sections }];
  const store = createTestStore({
    kept: { homeEn: JSON.stringify(lastTime) },
    api: { GetHVAppHomePageInfo: async () => ({ AppInitialInfo: { Data: {} }, ...answers.shift() }) },
  });
  const shown = () => {
    const { main, globalData } = store.getState();
    return [globalData.suggestedLinks.map(({ Url }) => Url), main.campaignsList, main.mainList];
  };
  await store.dispatch(showKeptHome());
  await store.dispatch(GetHVAppHomePageInfo());
  const page = [['old'], left.CampaignsAndNewsWithDefulats, [expect.objectContaining(sections[0] ?? {})]];
  expect(shown()).toEqual(page);
  await vi.waitFor(() => expect(JSON.parse(store.device.get('homeEn') ?? '')).toMatchObject(left));

  // Later in a run, what is left out stays on the screen; the next start goes by the last answer.
  await store.dispatch(GetHVAppHomePageInfo());
  expect(shown()).toEqual(page);
  const last = { SuggestedLinks: [], CampaignsAndNewsWithDefulats: [], DonationClassifications: sections };
  await vi.waitFor(() => expect(JSON.parse(store.device.get('homeEn') ?? '')).toEqual(last));
});

const answer = (GeneralData?: object, DonationClassifications?: object) => ({
  AppInitialInfo: { Data: { GeneralData } },
  DonationClassifications,
  SuggestedLinks: links('new'),
});

test('what donations go by is known from the last visit, in either language, until home tells it', async () => {
  const rules = { GeneralCountryId: 613, MaxGuestDonationAmount: 500 };
  const first = createTestStore({ api: { GetHVAppHomePageInfo: async () => answer({ ...rules, HV_About_En: 'a' }) } });
  await first.dispatch(GetHVAppHomePageInfo());
  await vi.waitFor(() => expect(first.device.get('donationRules')).toBeDefined());

  const answers = [answer({ ...rules, MaxGuestDonationAmount: 400 }, sections), answer(undefined, sections), undefined];
  const api = { language: '1', GetHVAppHomePageInfo: async () => answers.pop() };
  const { dispatch, getState } = createTestStore({ kept: Object.fromEntries(first.device), api });
  await dispatch(showKeptHome());
  expect(await dispatch(act(generalCountry)())).toBe(613);
  expect(answers).toHaveLength(3);
  for (const maximum of [500, 500, 400]) {
    await dispatch(GetHVAppHomePageInfo());
    expect(generalData(getState())).toEqual({ ...rules, MaxGuestDonationAmount: maximum });
  }
});

test.each([
  ['all that giving needs', answer({}, sections), true],
  ['nothing that donations go by', answer(undefined, sections), false],
  ['nothing to give to', answer({}), false],
])('a first answer of home that has %s: only a whole one is the last', async (_what, info, isKnown) => {
  const store = createTestStore({ api: { GetHVAppHomePageInfo: async () => info } });
  await store.dispatch(GetHVAppHomePageInfo());
  expect(store.getState().globalData).toMatchObject({ isKnown, suggestedLinks: [{ Url: 'new' }] });
});

test('a tile finds its lists by their places, also on the page that the device keeps', async () => {
  const tile = '{"SubDonationCategoryItem":[null,{"CategoryId":9}]}';
  const answer = `{"AppInitialInfo":{"Data":{}},"DonationClassifications":[{"DonationCategories":[${tile}]}]}`;
  const store = createTestStore({ api: { GetHVAppHomePageInfo: async () => parseJson(answer) } });
  await store.dispatch(GetHVAppHomePageInfo());
  await vi.waitFor(() => expect(store.device.get('homeEn')).toContain(tile));
});

test('the home page of the last visit shows no case that has ended since', async () => {
  const endsIn = (days: number) => ({ MarketingEndDate: new Date(Date.now() + days * 86_400_000).toISOString() });
  const DonationCategories = [endsIn(-2), endsIn(2), { CategoryId: 1 }];
  const banner = { DonationClassificationThemeId: 5 };
  const DonationClassifications = [banner, { DonationClassificationThemeId: 13, DonationCategories }];
  const store = createTestStore({ kept: { homeEn: JSON.stringify({ DonationClassifications }) } });
  await store.dispatch(showKeptHome());
  expect(store.getState().main.mainList).toMatchObject([banner, { DonationCategories: DonationCategories.slice(1) }]);
});

test('each language counts the views of its own advert, from 1 for a new one', async () => {
  const store = createTestStore({ kept: { AdsIdEn: '7', repeatAdsEn: '2', AdsIdAr: '5', repeatAdsAr: '2' } });
  await store.dispatch(newAdsData({ StoryId: 7 }));
  await store.dispatch(countAdvertView(1));
  expect(store.device.get('repeatAdsEn')).toBe('3');
  await store.dispatch(newAdsData({ StoryId: 8 }));
  expect(Object.fromEntries(store.device)).toEqual({
    AdsIdEn: '8',
    repeatAdsEn: '1',
    AdsIdAr: '5',
    repeatAdsAr: '2',
  });
});
