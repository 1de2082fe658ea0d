/*
 * Keeps the option lists that pickers show. The loads name no flag fields of their own, so they
 * share pageLoading and pageLoadingError. Both country loads fill countriesList and two loads fill
 * pricesList, so the later answer replaces the earlier one.
 */
import { slice } from '../slice';

/** A row of a picker, with the label that it shows. */
export interface Choice {
  value: string | number;
  /**
   * Fields other than value come through as unknown, so a reader has to narrow their type first.
   */
  [field: string]: unknown;
}

interface Categories {
  countriesList: Choice[];
  pageLoading: boolean;
  pageLoadingError: boolean;
  /**
   * This list and those below are undefined until a load fills them, whereas countriesList starts
   * as an empty array.
   */
  pricesList?: Choice[];
  projectTypes?: Choice[];
  sponsorshipCategoryList?: Choice[];
  PrivateDeductionTypesList?: Choice[];
  PrivateDeductionPeriodsList?: Choice[];
  DefaultSponsorshipAmountsList?: Choice[];
}

const initial: Categories = { countriesList: [], pageLoading: true, pageLoadingError: false };

export const categories = slice(initial, ({ loads }) => ({
  ...loads('COUNTRIES_FETCH', { countriesList: 'countries' }),
  ...loads('Adahy_COUNTRIES_FETCH', { countriesList: 'countries' }),
  ...loads('PRICES_FETCH', { pricesList: 'prices' }),
  ...loads('SPONSORSHIP_CATEGORY_FETCH', { sponsorshipCategoryList: 'sponsorshipCategory' }),
  ...loads('STANDING_ORDER_FETCH', {
    PrivateDeductionTypesList: 'privateDeductionTypes',
    PrivateDeductionPeriodsList: 'privateDeductionPeriods',
    DefaultSponsorshipAmountsList: 'defaultSponsorshipAmounts',
  }),
  ...loads('FillDonationSearchItems_FETCH', { pricesList: 'priceList', projectTypes: 'projectTypes' }),
}));
