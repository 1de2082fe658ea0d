import { FailurePage } from './FailurePage';

interface WalletFailedProps {
  errorMessage?: string;
  paymentMethod?: 'applePay' | 'googlePay';
}

/** A payment by Apple Pay or Google Pay that didn't go through. */
export default function WalletPaymentFailed({ errorMessage }: WalletFailedProps) {
  return <FailurePage message={errorMessage} />;
}
