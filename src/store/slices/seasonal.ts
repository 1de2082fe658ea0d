import type { DonationClassification } from '../../services/records/catalogue';
import { slice } from '../slice';
import type { Choice } from './categories';

interface RamadanEftar {
  countriesList: Choice[];
  pageLoading: boolean;
  pageLoadingError: boolean;
  pricesList?: unknown;
  pricesLoading?: boolean;
  pricesLoadingError?: boolean;
}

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

interface DailySadakaDetails {
  Dots?: Record<string, unknown>;
  PaymentTypeName?: string;
  Amount?: number | string;
  StartDate?: string;
}

/** The service's own mark of a record is no day of the calendar. */
function days({ $id: _mark, ...dots }: Record<string, unknown> = {}) {
  return dots;
}

export const dailySadaka = slice(
  {
    dailySadakaDetails: {} as DailySadakaDetails,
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
    DAILY_SADAKA_FETCH_SUCESS: (_state, { data }: { data: DailySadakaDetails }) => ({
      dailySadakaDetails: data,
      dots: days(data.Dots),
      PaymentTypeName: data.PaymentTypeName,
      Amount: data.Amount,
      StartDate: data.StartDate,
      loadingDetails: false,
    }),
    DAILY_SADAKA_FAILED: { dailySadakaDetails: {}, loadingDetails: true },
    ...loads(
      {
        started: 'CHECK_DAILY_SADAKA_FETCH_STARTED',
        success: 'CHECK_DAILY_SADAKA_FETCH_SUCESS',
        failed: 'CHECK_DAILY_SADAKA_FAILED',
      },
      { checkDetails: 'data' },
      { loading: 'loadingCheck', error: null },
    ),
  }),
);
