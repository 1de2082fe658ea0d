import { useEffect, useState } from 'react';
import { Modal } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CardPage } from '../../checkout/till';
import { Icon } from '../../components/Icon';
import { LoadingSpinner } from '../../components/LoadingSpinner';
import { Touch } from '../../components/Touch';
import { appStrings } from '../../localization/strings';
import { analytics } from '../../platform/analytics';
import { sessionRecording } from '../../platform/sessionRecording';
import { WebFrame } from '../../platform/WebFrame';
import { Box } from '../../theme/kit';

function Page({ address, follow, close }: CardPage) {
  const { top } = useSafeAreaInsets();
  const [isLoading, setLoading] = useState(true);

  // Nobody records how a card's number is typed.
  useEffect(() => {
    sessionRecording.pause();
    return () => void sessionRecording.resume();
  }, []);

  function endLoad() {
    setLoading(false);
    analytics.logEvent('add_payment_info', { payment_type: 'Credit Card' });
  }
  return (
    <Box flex={1} backgroundColor="White">
      <Box paddingHorizontal="s" justifyContent="center" style={{ height: 50 + top, paddingTop: top }}>
        <Touch
          label={appStrings.kit.close}
          onPress={close}
          width={40}
          height={40}
          alignItems="center"
          justifyContent="center"
        >
          <Icon name="close" size={20} />
        </Touch>
      </Box>
      {isLoading && (
        <Box alignItems="center" padding="xl">
          <LoadingSpinner color="Primary" />
        </Box>
      )}
      <WebFrame
        address={address}
        title={appStrings.checkout.cardPage}
        onAddress={follow}
        onLoadEnd={endLoad}
        onFail={() => setLoading(false)}
      />
    </Box>
  );
}

/** The charity's card page over the checkout. Where it moves to tells how the payment ended. */
export const PaymentWebView = ({ page }: { page: CardPage | undefined }) => (
  <Modal visible={Boolean(page)} animationType="slide" statusBarTranslucent onRequestClose={page?.close}>
    {page && <Page {...page} />}
  </Modal>
);
