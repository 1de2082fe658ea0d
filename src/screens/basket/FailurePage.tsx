import { ResultPage } from '../../components/page/ResultPage';
import { useAnnounced } from '../../hooks/useAnnounced';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';

/** In the words of the bank. */
function BankMessage({ message }: { message: string }) {
  useAnnounced(message);
  return (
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
}

/** A payment that didn't go through. The checkout lies beneath, as it was. */
export function FailurePage({ message }: { message?: string }) {
  const { goBack } = useNavigation();
  const { CartStrings } = appStrings;
  return (
    <ResultPage
      drawing="failedPayment"
      title={CartStrings.failedDonation}
      text={CartStrings.DonationFailedDescription}
      buttons={[{ title: CartStrings.ReturnCheckout, onPress: goBack }]}
    >
      {message && <BankMessage message={message} />}
    </ResultPage>
  );
}
