/*
 * Collects the campaign, cause, donation and story lists, the adverts and the result of a phone
 * number lookup in one slice. Entries built with loads map fields of a reply onto state fields,
 * for example causes onto causesList, while those built with takes store a single value under the
 * named field. The campaigns request has a loading flag of its own, so its progress can be told
 * apart from the other requests. The number lookup is written out by hand because one reply sets
 * several fields.
 */
import type {
  CampaignInfo,
  CodedFund,
  DonationClassification,
  DonationCountry,
  DonationItem,
} from '../../services/records/catalogue';
import type { AdsPopUp, GoodnessFeedStory } from '../../services/records/startUp';
import { slice } from '../slice';

interface Main {
  campaignsList: CampaignInfo[];
  causesList: DonationItem[];
  mainList: DonationClassification[];
  goodnessFeedList: GoodnessFeedStory[];
  pageLoading: boolean;
  pageLoadingError: boolean;
  campaignCountryFilter: DonationCountry[] | undefined;
  campaignDonationFilter: unknown[] | undefined;
  newAds: AdsPopUp | null;
  newAdsPopUpData: AdsPopUp | null;
  /** "1" from the tap on the advert until its link has been followed. */
  adsCheckBack: string | null;
  generalDonation: CodedFund | null;
  autoCompleteSuggestions: { Title: string }[];
  trendSuggestions: { Title: string; Url?: string }[];
  /**
   * This field and the three below are missing from the initial state, so readers get undefined,
   * not false, until an action sets them.
   */
  pageLoadingCompaign?: boolean;
  mobile_loading?: boolean;
  mobile_number?: string;
  qatar_num?: boolean;
}

const initial: Main = {
  campaignsList: [],
  causesList: [],
  mainList: [],
  goodnessFeedList: [],
  pageLoading: true,
  pageLoadingError: false,
  campaignCountryFilter: [],
  campaignDonationFilter: [],
  newAds: null,
  newAdsPopUpData: null,
  adsCheckBack: null,
  generalDonation: null,
  autoCompleteSuggestions: [],
  trendSuggestions: [],
};

export const main = slice(initial, ({ loads, takes }) => ({
  ...loads('CAMPAIGNS_FETCH', { campaignsList: 'campaigns' }, { loading: 'pageLoadingCompaign' }),
  ...loads('CAMPAIGNCAUSES_FETCH', { causesList: 'causes' }),
  ...loads('MAINLIST_FETCH', { mainList: 'mainList' }),
  ...loads('UPDATEDEVICETOKEN_FETCH', {}),
  ...loads('GOODNESS_FETCH', { goodnessFeedList: 'goodness' }),
  ...loads('GENERAL_DONATIONS_FETCH', { generalDonation: 'payload' }, { keepsOld: true }),
  ...loads('AUTO_COMPLETE_SUGGESTIONS_FETCH', { autoCompleteSuggestions: 'autoCompleteSuggestions' }),
  ...loads('TRENDS_SUGGESTIONS_FETCH', { trendSuggestions: 'trendSuggestions' }),
  CAMPAIGN_COUNTRIES_FILTER: takes('campaignCountryFilter'),
  CAMPAIGN_DONATION_FILTER: takes('campaignDonationFilter'),
  FETCH_NEW_ADS: takes('newAds'),
  NEW_ADS_DATA: takes('newAdsPopUpData'),
  ADS_CHECK_BACK_ACTION: takes('adsCheckBack'),

  FETCH_USER_MOBILE_NUMBER_STARTED: { mobile_loading: true },
  // A reply without mobile stores undefined over an earlier number, so an old number does not
  // survive a new lookup. A failed lookup clears the number but leaves qatar_num as it was.
  FETCH_USER_MOBILE_NUMBER_SUCCESS: (_state, action: { mobile?: string; qatar_num: boolean }) => ({
    mobile_number: action.mobile,
    qatar_num: action.qatar_num,
    mobile_loading: false,
  }),
  FETCH_USER_MOBILE_NUMBER_FAILED: { mobile_number: undefined, mobile_loading: false },
}));
