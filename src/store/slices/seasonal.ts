/*
 * Defines three independent slices: countries and prices for one form, a list of projects, and the
 * details of a daily donation. The first and last serve two requests each and give the second
 * request its own loading flag, so that one can finish while the other is still running.
 */
import type { DonationClassification } from '../../services/records/catalogue';
import type { DailySadakaDetails } from '../../services/records/commitments';
import { slice } from '../slice';
import type { Choice } from './categories';

interface RamadanEftar {
  countriesList: Choice[];
  pageLoading: boolean;
  pageLoadingError: boolean;
  /**
   * The three price fields are undefined until a price request sets them.
   */
  pricesList?: unknown;
  pricesLoading?: boolean;
  pricesLoadingError?: boolean;
}

/**
 * The type is given explicitly because the initial object lacks the optional price fields and
 * inference would miss them.
 */
export const ramadanEftar = slice<RamadanEftar>(
  { countriesList: [], pageLoading: true, pageLoadingError: false },
  ({ loads }) => ({
    ...loads('EFTARCOUNTRIES_FETCH', { countriesList: 'countries' }),
    ...loads('EFTARPRICES_FETCH', { pricesList: 'prices' }, { loading: 'pricesLoading', error: 'pricesLoadingError' }),
  }),
);

export const ramadanProjects = slice(
  { projectsList: [] as DonationClassification[], pageLoadingError: false, pageLoading: true, refreshing: false },
  ({ loads }) => loads('RAMADANPROJECTS_FETCH', { projectsList: 'projects' }),
);

/** The service's own mark of a record is no day of the calendar. */
function days({ $id: _mark, ...dots }: Record<string, unknown> = {}) {
  // For example, { $id: "7", a: 1 } gives { a: 1 }. Missing dots give an empty object through the
  // default.
  return dots;
}

export const dailySadaka = slice(
  {
    dailySadakaDetails: {} as Partial<DailySadakaDetails>,
    dots: {} as Record<string, unknown>,
    checkDetails: {} as unknown,
    loadingCheck: true,
    loadingDetails: true,
    PaymentTypeName: '' as string | undefined,
    Amount: '' as number | string | undefined,
    StartDate: '' as string | undefined,
  },
  ({ loads }) => ({
    DAILY_SADAKA_FETCH_STARTED: { dailySadakaDetails: {}, dots: {}, loadingDetails: true },
    // The name, amount and start date are copied out of the record. They outlast the start of the
    // next fetch, which empties just the details and the dots.
    DAILY_SADAKA_FETCH_SUCESS: (_state, { data }: { data: Partial<DailySadakaDetails> }) => ({
      dailySadakaDetails: data,
      dots: days(data.Dots),
      PaymentTypeName: data.PaymentTypeName,
      Amount: data.Amount,
      StartDate: data.StartDate,
      loadingDetails: false,
    }),
    DAILY_SADAKA_FAILED: { dailySadakaDetails: {}, loadingDetails: true },
    ...loads('CHECK_DAILY_SADAKA_FETCH', { checkDetails: 'data' }, { loading: 'loadingCheck', error: null }),
  }),
);
