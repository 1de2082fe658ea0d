import { useLayoutEffect, useState } from 'react';
import { fetchDonationHistory } from '../../domain/account/profile';
import type { Pages } from '../../hooks/pages';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import type { DonorPayment } from '../../services/records/profile';
import { lastThirtyDays, type Period, writeDay } from './days';

/** Where the store keeps the payments of each kind. */
const lists = {
  all: 'donorPaymentsList',
  sponsorships: 'sponsorshipPaymentList',
  projects: 'projectsPaymentList',
  contributions: 'contributionsPaymentList',
} as const;

const none: DonorPayment[] = [];

export type ReceiptKind = keyof typeof lists;

const asked = (day: string) => writeDay(day, 'MM/DD/YYYY');

/** What the donor gave in a period: nothing of an earlier one stands beside the new. */
export function useReceipts(kind: ReceiptKind) {
  const dispatch = useAppDispatch();
  const [period, setPeriod] = useState(lastThirtyDays);
  const profile = useAppSelector(state => state.profile);
  const { donorPaymentsPageLoading: isLoading, donorPaymentsPageLoadingError: hasFailed } = profile;
  const isThere = !isLoading && !hasFailed;

  function load(wanted: Period) {
    setPeriod(wanted);
    return dispatch(fetchDonationHistory(asked(wanted.from), asked(wanted.to)));
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, before the first frame
  useLayoutEffect(() => void load(period), []);

  const list: Pages<DonorPayment> = {
    rows: isThere ? profile[lists[kind]] : none,
    isLoading,
    hasFailed,
    isFinished: isThere,
    loadMore: () => {},
    reload: () => load(period),
  };
  return { period, load, list, total: isThere ? profile.totalPaid : undefined };
}
