import { useLayoutEffect, useState } from 'react';
import { loadFailureMessage } from '../../domain/checkout/failure';
import { useAppDispatch } from '../../hooks/store';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import type { Id } from '../../services/records/replies';
import { FailurePage } from './FailurePage';

interface DonationsFailedProps {
  item?: { checkoutId?: Id };
  /** Shown as long as the service has no words of its own. */
  errorMsg?: string;
  isUnknown?: boolean;
}

/** A card payment that didn't go through. */
export default function DonationsFailed({ item, errorMsg, isUnknown }: DonationsFailedProps) {
  const dispatch = useAppDispatch();
  const [message, setMessage] = useState<string>();
  const checkoutId = item?.checkoutId ?? '';
  useLayoutEffect(() => {
    void dispatch(loadFailureMessage(checkoutId)).then(setMessage);
  }, [dispatch, checkoutId]);
  useScreenVisit('DonationsFailed');
  return <FailurePage message={message || errorMsg} isUnknown={isUnknown} />;
}
