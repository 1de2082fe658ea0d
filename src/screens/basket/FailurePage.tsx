import { ResultPage } from '../../components/page/ResultPage';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';

/** In the words of the bank. */
const BankMessage = ({ message }: { message: string }) => (
  <Box alignSelf="stretch" borderWidth={1} borderColor="Gray_2" borderRadius="card" overflow="hidden" marginTop="xl">
    <Box height={50} justifyContent="center" backgroundColor="Gray_4" borderBottomWidth={1} borderColor="Gray_2">
      <Text variant="bodyMeduim" textAlign="center">
        {appStrings.CartStrings.ErrorMessage}
      </Text>
    </Box>
    <Box padding="m" minHeight={56} justifyContent="center" role="alert">
      <Text variant="bodyRegular" textAlign="center">
        {message}
      </Text>
    </Box>
  </Box>
);

interface FailurePageProps {
  message?: string;
  /** No answer came: the donor may have paid. */
  isUnknown?: boolean;
}

/** A payment that didn't go through, or of which nobody knows. The checkout lies beneath, as it was. */
export function FailurePage({ message, isUnknown = false }: FailurePageProps) {
  const { goBack } = useNavigation();
  const { CartStrings, checkout } = appStrings;
  const buttons = [{ title: CartStrings.ReturnCheckout, onPress: goBack }];
  if (isUnknown)
    return (
      <ResultPage
        drawing="failedToLoad"
        title={checkout.unknownOutcome}
        text={checkout.unknownOutcomeText}
        buttons={buttons}
      />
    );
  return (
    <ResultPage
      drawing="failedPayment"
      title={CartStrings.failedDonation}
      text={CartStrings.DonationFailedDescription}
      buttons={buttons}
    >
      {message && <BankMessage message={message} />}
    </ResultPage>
  );
}
