/*
 * Holds the state for quick donations: the packages of one campaign, the lists to choose from, and
 * the options and calculations for paying in instalments. The campaign slice spells out its
 * changes, as it also records which campaign was asked for. The other two use loads, which is
 * given the slice's field on the left and the action's field on the right.
 */
import type {
  CampaignFastDonation,
  FastDonationPackage,
  FastDonationPackageItem,
} from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import { slice } from '../slice';
import type { Choice } from './categories';

/** A campaign's quick-donation packages, and the one that the donor composes. */
export const fastDonationCompaignDetails = slice(
  {
    /** The campaign that was asked for last. */
    CampaignId: undefined as Id | undefined,
    compaignDetails: null as CampaignFastDonation | null,
    FastDonationPackages: null as FastDonationPackage[] | null | undefined,
    customFastDonationItem: [] as FastDonationPackageItem[],
    pageLoading: false,
    pageLoadingError: false,
  },
  ({ takes }) => ({
    // Going back to the start state removes the former campaign's details, packages and composed
    // items at once, and clears an earlier error. CampaignId is set here and not by the answer, so
    // it is known while loading and after a failure too.
    COMPAIGN_FAST_DONATION_FETCH_STARTED: (_state, { CampaignId }: { CampaignId?: Id }, start) => ({
      ...start,
      CampaignId,
      pageLoading: true,
    }),
    // The packages may be null or undefined in the answer as well, so readers can't take null to
    // mean that nothing has loaded yet.
    COMPAIGN_FAST_DONATION_FETCH_SUCESS: (_state, { payload }: { payload: CampaignFastDonation }) => ({
      compaignDetails: payload,
      FastDonationPackages: payload.FastDonationPackages,
      pageLoading: false,
    }),
    COMPAIGN_FAST_DONATION_FETCH_FAILED: { pageLoadingError: true, pageLoading: false },
    COMPAIGN_CUSTOM_FAST_DONATION: takes('customFastDonationItem', 'payload'),
  }),
);

/**
 * Here pageLoading is true from the start, before any request is sent, unlike in the campaign
 * slice above.
 */
export const fastDonations = slice(
  {
    sponsershipCategoriesList: [] as Choice[],
    sponsershipPricesList: [] as Choice[],
    sadkaCategoriesList: [] as Choice[],
    campaignsList: [] as Choice[],
    pageLoadingError: false,
    pageLoading: true,
    refreshing: false,
  },
  ({ loads }) =>
    loads('FASTDONATIONS_FETCH', {
      sponsershipCategoriesList: 'sponsershipCategories',
      sponsershipPricesList: 'sponsershipPrices',
      sadkaCategoriesList: 'sadkaCategories',
      campaignsList: 'campaigns',
    }),
);

/**
 * Options and calculations come by separate loads that share the same loading and error flags.
 * Both start as empty objects, so reading a field early gives undefined and doesn't throw.
 */
export const paymentInstallments = slice(
  {
    projectInstalmentOptionsItem: {} as object,
    projectInstalmentCalculationsItem: {} as object,
    pageLoadingError: false,
    pageLoading: true,
    refreshing: false,
  },
  ({ loads }) => ({
    ...loads('PAYMENTINSTALLMENTSACTIONS_FETCH', { projectInstalmentOptionsItem: 'projectInstalmentOptions' }),
    ...loads('PAYMENTINSTALLMENTSCULATIONS_FETCH', {
      projectInstalmentCalculationsItem: 'projectInstalmentCalculations',
    }),
  }),
);
