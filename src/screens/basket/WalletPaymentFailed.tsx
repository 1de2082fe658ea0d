import { FailurePage } from './FailurePage';

interface WalletFailedProps {
  errorMessage?: string;
  paymentMethod?: 'applePay' | 'googlePay';
  isUnknown?: boolean;
}

/** A payment by Apple Pay or Google Pay that didn't go through. */
export default function GoogleApplePayDonationsFailed({ errorMessage, isUnknown }: WalletFailedProps) {
  return <FailurePage message={errorMessage} isUnknown={isUnknown} />;
}
