import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { ResultPage } from './ResultPage';

interface FailurePageProps {
  message?: string;
  /** No answer came: the donor may have paid. */
  isUnknown?: boolean;
}

/** A payment that didn't go through, or of which nobody knows. The checkout lies beneath, as it was. */
export function FailurePage({ message, isUnknown = false }: FailurePageProps) {
  const { goBack } = useNavigation();
  const { CartStrings, checkout } = appStrings;
  const button = { title: CartStrings.ReturnCheckout, onPress: goBack };
  if (isUnknown)
    return (
      <ResultPage
        drawing="failedToLoad"
        title={checkout.unknownOutcome}
        text={checkout.unknownOutcomeText}
        button={button}
      />
    );
  return (
    <ResultPage
      drawing="failedPayment"
      title={CartStrings.failedDonation}
      text={CartStrings.DonationFailedDescription}
      box={{ title: CartStrings.ErrorMessage, text: message }}
      button={button}
    />
  );
}
