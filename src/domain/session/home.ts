import type { StorageKey } from '../../platform/keyValueStore';
import { parseJson } from '../../services/endpoint';
import type { DonationClassification, DonationIcon } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import type { AdsPopUp, HomePageInfo, SuggestedLink } from '../../services/records/startUp';
import { toJson } from '../../services/withoutNulls';
import { family, type Stem } from '../../store/family';
import { request } from '../../store/request';
import { act, type Run } from '../../store/run';
import { generalData } from '../../store/selectors';
import type { AppAction, RootState } from '../../store/store';

/** Empties the basket's badge and the bell: their numbers belong to the donor before. */
export const resetPersistData = (): AppAction => ({ type: 'RESET_PERSIST_DATA' });
/** What isn't whole is asked for again. */
export const updateGlobalData = (payload: object, isWhole = true): AppAction => ({
  type: 'UPDATE_GLOBAL_DATA',
  payload,
  isWhole,
});
/** "1" when the donor has tapped the advert; null once its link was followed. */
export const AdsCheckBack = (adsCheckBack: string | null): AppAction => ({
  type: 'ADS_CHECK_BACK_ACTION',
  adsCheckBack,
});
export const shortLink = ({ Url, Title, ImageFullUrl, IsNew }: SuggestedLink) => ({ Url, Title, ImageFullUrl, IsNew });

/** Each part of the home page has a place of its own in the store, and may be missing. */
const homeParts: [stem: Stem, field: string, part: (info: HomePageInfo) => unknown][] = [
  [
    'SUGGESTED_LINKS_FETCH',
    'payload',
    info => info.SuggestedLinks?.map(link => ({ ...shortLink(link), StoryId: link.StoryId })),
  ],
  ['URGENT_PROJECTS_FETCH', 'payload', info => info.UrgentHelpProjects],
  ['CAMPAIGNS_FETCH', 'campaigns', info => info.CampaignsAndNewsWithDefulats],
  ['MAINLIST_FETCH', 'mainList', info => info.DonationClassifications],
  ['AUTO_COMPLETE_SUGGESTIONS_FETCH', 'autoCompleteSuggestions', info => info.AutoCompleteSuggestions],
  ['TRENDS_SUGGESTIONS_FETCH', 'trendSuggestions', info => info.TrendSuggestions?.slice(-5)],
];

function showHome({ dispatch }: Run, info: HomePageInfo, parts = homeParts): void {
  for (const [stem, field, part] of parts) {
    const { success, failed = success } = family(stem);
    const content = part(info);
    dispatch(content ? { type: success, [field]: content } : { type: failed });
  }
}

/** Whether there is all that giving needs: what donations go by, and something to give to. */
const isWhole = ({ AppInitialInfo, DonationClassifications }: HomePageInfo, { main }: RootState) =>
  Boolean(AppInitialInfo?.Data.GeneralData && (DonationClassifications || main.mainList.length > 0));

/** Everything that the start and the home tab need, in one answer. Without one, all stays as it was. */
export const GetHVAppHomePageInfo = act(async run => {
  const { api, dispatch, getState } = run;
  const info = await api.GetHVAppHomePageInfo();
  if (!info?.AppInitialInfo?.Data) return undefined;
  const lists = passingLists(info);
  // What was withdrawn since the last time is on the screen.
  const isOutdated = lists && showsKeptHome(getState());
  dispatch(updateGlobalData(info.AppInitialInfo.Data, isWhole(info, getState())));
  showHome(run, isOutdated ? { ...info, ...lists } : info);
  if (Object.keys(info.AdsPopUp ?? {}).length > 0) dispatch({ type: 'FETCH_NEW_ADS', newAds: info.AdsPopUp });
  void keepHome(run, lists);
  return true;
});

/** What the device keeps of the home page: what everybody sees there, and nothing that may be meant for one donor. */
type KeptHome = Pick<HomePageInfo, 'SuggestedLinks' | 'CampaignsAndNewsWithDefulats' | 'DonationClassifications'>;

/**
 * The service leaves out a list that has become empty. Where all of them are missing, it has told nothing. Sections never
 * end: those that are missing stay as they were.
 */
function passingLists(info: HomePageInfo): KeptHome | undefined {
  const { SuggestedLinks, CampaignsAndNewsWithDefulats, DonationClassifications } = info;
  if (!SuggestedLinks && !CampaignsAndNewsWithDefulats && !DonationClassifications) return undefined;
  return {
    SuggestedLinks: SuggestedLinks ?? [],
    CampaignsAndNewsWithDefulats: CampaignsAndNewsWithDefulats ?? [],
  };
}

/** Before the service has told anything, all that is shown comes from the device. */
const showsKeptHome = ({ globalData, main }: RootState) =>
  globalData.isKnown === undefined &&
  [globalData.suggestedLinks, main.campaignsList, main.mainList].some(list => list.length > 0);

/** Each language has a page of its own. */
const homeKey = ({ api }: Run) => (api.language === '1' ? 'homeAr' : 'homeEn');

/** Writing takes as long as drawing a part of the page, which goes first. */
const DRAWING = 2_000;

/** Keeps the page for the next start and, for both languages, what donations go by. */
async function keepHome(run: Run, lists: KeptHome | undefined): Promise<void> {
  await run.wait(DRAWING);
  const { GeneralCountryId, MaxGuestDonationAmount } = generalData(run.getState());
  const page = lists && { ...lists, DonationClassifications: run.getState().main.mainList };
  await run.storage
    .setMany({
      ...(page && { [homeKey(run)]: toJson(page) }),
      donationRules: toJson({ GeneralCountryId, MaxGuestDonationAmount }),
    })
    .catch(() => {});
}

const hasEnded = ({ MarketingEndDate = '' }: DonationIcon) => Date.parse(MarketingEndDate) < Date.now();

const withoutEnded = ({ DonationCategories = [], ...section }: DonationClassification): DonationClassification => ({
  ...section,
  DonationCategories: DonationCategories.filter(tile => !hasEnded(tile)),
});

/** Shows the home page of the last time, without what has ended since, unless the new one is there already. */
export const showKeptHome = act(async run => {
  const { dispatch, getState, storage } = run;
  const key = homeKey(run);
  const { [key]: text, donationRules } = await storage.getMany([key, 'donationRules']);
  if (getState().globalData.isKnown) return;
  if (donationRules) dispatch({ type: 'UPDATE_GLOBAL_DATA', kept: JSON.parse(donationRules) });
  if (!text) return;
  // Empty places are kept as null, as the service writes them.
  const kept = parseJson(text) as KeptHome;
  const page = { ...kept, DonationClassifications: kept.DonationClassifications?.map(withoutEnded) };
  showHome(
    run,
    page,
    homeParts.filter(([, , part]) => part(page)),
  );
});

/** Each language has an advert of its own, and counts how often the donor has seen it. */
const advertKeys = ({ api }: Run): Record<'id' | 'views', StorageKey> =>
  api.language === '1' ? { id: 'AdsIdAr', views: 'repeatAdsAr' } : { id: 'AdsIdEn', views: 'repeatAdsEn' };

async function countFromNew(run: Run, { StoryId }: AdsPopUp) {
  const { id, views } = advertKeys(run);
  if ((await run.storage.get(id)) !== String(StoryId))
    await run.storage.setMany({ [id]: String(StoryId), [views]: '1' });
}

export const advertViews = act(async run => Number(await run.storage.get(advertKeys(run).views)));

/** An advert that was followed counts for two that were closed. */
export const countAdvertView = act(async (run, by: 1 | 2) => {
  const views = await run.dispatch(advertViews());
  await run.storage.set(advertKeys(run).views, String(views + by));
});

export const newAdsData = act(async (run, newAdsPopUpData: AdsPopUp) => {
  await countFromNew(run, newAdsPopUpData);
  run.dispatch({ type: 'NEW_ADS_DATA', newAdsPopUpData });
});

export const checkNewAdsPopPup = act(async run => {
  const newAds = await run.api.CheckNewAds();
  if (Object.keys(newAds ?? {}).length === 0) return;
  await countFromNew(run, newAds as AdsPopUp);
  run.dispatch({ type: 'FETCH_NEW_ADS', newAds });
});

/** Stories, the newest first; null asks for the first of them. */
export const goodnessFeed = request(
  'GOODNESS_FETCH',
  ({ api }) =>
    (storyId: Id | null) =>
      api.GetGoodnessFeed(storyId as Id),
  goodness => ({ goodness }),
);

export const fetchGoodnessFeedNumber = request(
  'GOODNESS_FEED_NUMBER_FETCH',
  ({ api }) => api.FetchGoodnessFeedNumber,
  ({ Data }) => ({ count: Data }),
  { accepts: reply => reply.IsSuccess },
);
