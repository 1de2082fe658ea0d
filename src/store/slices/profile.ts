/*
 * Keeps the donor's profile, payments and reports, each area with its own loading flags. A
 * payments reply is split by kind into three lists and summed, and the two report families page
 * independently of each other. Successful edits of the phone number or the promotion wishes patch
 * the loaded profile directly, without waiting for it to be fetched again.
 */
import type { DonorPayment, DonorProfile, DonorReport } from '../../services/records/profile';
import type { DataReply } from '../../services/records/replies';
import type { TavrinDetails } from '../../services/records/startUp';
import { isLastPage } from '../../services/withoutNulls';
import { roundMoney } from '../../theme/format';
import { slice } from '../slice';

const initial = {
  profileItem: null as DonorProfile | null,
  pageLoadingError: false,
  pageLoading: false,
  refreshing: false,
  loginType: '' as string | null | undefined,
  donorPaymentsList: [] as DonorPayment[],
  sponsorshipPaymentList: [] as DonorPayment[],
  projectsPaymentList: [] as DonorPayment[],
  contributionsPaymentList: [] as DonorPayment[],
  totalPaid: 0,
  donorPaymentsPageLoadingError: false,
  donorPaymentsPageLoading: true,
  donorPaymentsRefreshing: false,
  pageTavrinLoading: true,
  profileTavrin: null as TavrinDetails | null,
  reportsKafala: [] as DonorReport[],
  reportsProject: [] as DonorReport[],
  pageLoadingReportKafala: false,
  pageLoadingReportProject: false,
  reportsKafalaFinished: false,
  reportsProjectFinished: false,
  isProfileDataUpdated: false,
};

type Profile = typeof initial;

/**
 * Both finished flags are judged against this size, so it has to match the number of rows that a
 * report request asks for.
 */
const REPORTS_PAGE_SIZE = 50;

/** Receipts number their kinds in a way of their own. */
const splitPayments = (_state: Profile, { donorPayments }: { donorPayments?: Partial<DataReply<DonorPayment[]>> }) => {
  // A reply without Data counts as no rows, which empties the lists and makes the sum 0.
  const rows = donorPayments?.Data ?? [];
  // Rows of another kind stay out of the three lists but still count in donorPaymentsList and the
  // total. Amounts of 100, 50 and 25 with kinds 1, 4 and 9 give one sponsorship, one project, no
  // contribution and a sum of 175.
  const of = (kind: number) => rows.filter(row => row.PaidThroughID === kind);
  return {
    donorPaymentsList: rows,
    sponsorshipPaymentList: of(1),
    projectsPaymentList: of(4),
    contributionsPaymentList: of(7),
    totalPaid: roundMoney(rows.reduce((sum, { AmountQR = 0 }) => sum + AmountQR, 0)),
    donorPaymentsPageLoading: false,
  };
};

/**
 * Report pages are numbered from 1. Asking for page 1 again replaces the list, so its rows do not
 * appear twice.
 */
const beginsAnew = ({ pageNumber }: { pageNumber: number }) => pageNumber === 1;
const isLast = (page: DonorReport[]) => isLastPage(page, REPORTS_PAGE_SIZE);

interface PromotionWishes {
  emailOptIn?: boolean;
  smsOptIn?: boolean;
}

/**
 * The order of entries matters for payments: splitPayments stands after the spread of its loads
 * family because the later key wins. Placed before it, the three lists and the total would not be
 * filled.
 */
export const profile = slice(initial, ({ busyDuring, grows, loads, takes }) => ({
  ...loads('PROFILE_FETCH', { profileItem: 'profile', loginType: 'loginType' }, { keepsOld: true }),
  /** Counts before the profile has been read again, which may fail. */
  SAVE_NEW_MOBILE_SUCCESS: ({ profileItem }, { phone }: { phone: { mobile: string; callingCode: string } }) => ({
    profileItem: profileItem && { ...profileItem, Mobile: `+${phone.callingCode} ${phone.mobile}` },
  }),
  // A wish left out keeps the profile's current value, while an explicit false is stored, because
  // the defaults apply to undefined alone. Without a loaded profile, profileItem stays null.
  CHANGE_PERSONALDATA_SUCCESS: (
    { profileItem },
    { emailOptIn = profileItem?.EmailOptIn, smsOptIn = profileItem?.SMSOptIn }: PromotionWishes,
  ) => ({ profileItem: profileItem && { ...profileItem, EmailOptIn: emailOptIn, SMSOptIn: smsOptIn } }),
  ...busyDuring('PROFILE_EDIT_EMAIL'),
  ...busyDuring('PROFILE_EDIT_USERNAME'),
  ...busyDuring('PROFILE_VERIFY_EMAIL'),
  ...busyDuring('PROFILE_VALIDATIONEMAIL_RESEND'),
  PROFILE_DETAILS_UPDATED: takes('isProfileDataUpdated', 'value'),

  ...loads(
    'DONORPAYMENTS_FETCH',
    { donorPaymentsList: 'donorPayments' },
    { loading: 'donorPaymentsPageLoading', error: 'donorPaymentsPageLoadingError' },
  ),
  DONORPAYMENTS_FETCH_SUCESS: splitPayments,

  ...loads(
    'PROFILE_TAVRIN_FETCH',
    { profileTavrin: 'profileTavrin' },
    { loading: 'pageTavrinLoading', error: null, keepsOld: true },
  ),

  ...grows('REPORTS_KAFALA_FETCH', 'reportsKafala', {
    loading: 'pageLoadingReportKafala',
    error: null,
    restarts: beginsAnew,
    also: page => ({ reportsKafalaFinished: isLast(page) }),
  }),
  ...grows('REPORTS_PROJECTS_FETCH', 'reportsProject', {
    loading: 'pageLoadingReportProject',
    error: null,
    restarts: beginsAnew,
    also: page => ({ reportsProjectFinished: isLast(page) }),
  }),
}));
