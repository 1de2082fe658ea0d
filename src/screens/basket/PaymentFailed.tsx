import { loadFailureMessage } from '../../domain/checkout/failure';
import { useAppDispatch } from '../../hooks/store';
import { useLoaded } from '../../hooks/useLoaded';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import type { Id } from '../../services/records/replies';
import { FailurePage } from './FailurePage';

interface DonationsFailedProps {
  item?: { checkoutId?: Id };
  /** Shown as long as the service has no words of its own. */
  errorMsg?: string;
}

/** A card payment that didn't go through. */
export default function PaymentFailed({ item, errorMsg }: DonationsFailedProps) {
  const dispatch = useAppDispatch();
  const checkoutId = item?.checkoutId ?? '';
  const message = useLoaded(() => dispatch(loadFailureMessage(checkoutId))).data;
  useScreenVisit('DonationsFailed');
  return <FailurePage message={message || errorMsg} />;
}
