/*
 * Holds the lists of personal campaigns and, flat beside them, the fields of one campaign form.
 * Form fields are changed one at a time by name, sent by one of three submitting requests and put
 * back by the clean-up action. Submitting moves loading and loadingError, apart from the page
 * flags that belong to the lists.
 */
import type { Id } from '../../services/records/replies';
import type { Stem } from '../family';
import { type Changes, slice } from '../slice';

interface PersonalCampaign {
  PersonalCampaignId?: Id;
  [field: string]: unknown;
}

/**
 * Kept separate from the initial state so that the clean-up can restore these fields and leave the
 * lists and the page index untouched.
 */
const form = {
  CampaignName: '',
  CampaignOccasion: '',
  MobileNumber: '',
  CampaignDescription: '',
  ActivationCode: '',
  DateOfOccasion: '',
  CampaignEndDate: '',
  CampaignAmount: '',
  CampaignImage: '',
  DonationType: '',
  CampaignImageFileType: '',
  CampaignImageFileName: '',
  DonationTypeName: '',
  CountryCode: '974',
  CampaignId: 0,
  isPrivate: false,
  loading: false,
  loadingError: false,
};

/**
 * CampaignStartDate is computed once, when the module loads. It stays out of form for that reason,
 * and the clean-up takes a current date from its action.
 */
const initial = {
  publicCampaignList: [] as PersonalCampaign[],
  recentCampaignList: [] as PersonalCampaign[],
  finishCampaignList: [] as PersonalCampaign[],
  personalCampaignDetails: [] as unknown,
  publicCampaignDonationType: [] as unknown[],
  pageLoadingError: false,
  refreshing: false,
  finished: false,
  pageLoading: true,
  pageIndex: 0,
  ...form,
  CampaignStartDate: new Date(),
};

export const publicPersonalCampaigns = slice(initial, ({ grows, loads }) => {
  // The empty map means that nothing of the reply is stored; a submission changes its two flags.
  const submits = (stem: Stem): Changes<typeof initial> =>
    loads(stem, {}, { loading: 'loading', error: 'loadingError' });

  return {
    ...grows('PUBLIC_CAMPAIGN_FETCH', 'publicCampaignList', { next: 'pageIndex' }),
    PUBLIC_CAMPAIGN_FETCH_FINISH: { finished: true },
    INIT_STATE_PUBLIC_CAMPAIGN_FETCH: { pageIndex: 0, publicCampaignList: [], finished: false },
    ...loads('PUBLIC_CAMPAIGN_DONATIONTYPE_FETCH', { publicCampaignDonationType: 'publicCampaignDonationType' }),
    ...loads('RECENT_CAMPAIGN_FETCH', { recentCampaignList: 'recentCampaignList' }),
    ...loads('FINISHED_CAMPAIGN_FETCH', { finishCampaignList: 'finishedCampaignList' }),
    ...loads('CAMPAIGN_DETAILS_FETCH', { personalCampaignDetails: 'personalCampaignDetails' }),
    ...submits('PUBLIC_CAMPAIGN_ACTIVATIONCODE_FETCH'),
    ...submits('PUBLIC_CREATE_NEW_CAMPAIGN_FETCH'),
    ...submits('PUBLIC_EDIT_CAMPAIGN_FETCH'),
    // Ids are compared as text, so 12 removes a row whose id is "12".
    DELETE_PERSONAL_CAMPAIGN_SUCCESS: ({ recentCampaignList }, action: { deletePersonalCampaign: Id }) => ({
      recentCampaignList: recentCampaignList.filter(
        row => String(row.PersonalCampaignId) !== String(action.deletePersonalCampaign),
      ),
    }),
    // prop must be the exact name of a state field, such as CampaignAmount, because it becomes the
    // key that is written.
    NEW_PERSONAL_CAMPAIGN_PROPS: (_state, { payload }: { payload: { prop: string; value: unknown } }) => ({
      [payload.prop]: payload.value,
    }),
    PERSONAL_CAMPAIGN_CLEAN_UP: (_state, { CampaignStartDate }: { CampaignStartDate: Date }) => ({
      ...form,
      CampaignStartDate,
    }),
  };
});
