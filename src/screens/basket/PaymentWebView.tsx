import { useEffect, useState } from 'react';
import { Modal, StyleSheet } from 'react-native';
import { LoadingSpinner } from '../../components/motion/LoadingSpinner';
import { Pause } from '../../components/motion/Pause';
import { AboveKeyboard } from '../../components/page/AboveKeyboard';
import { Header } from '../../components/page/Header';
import { PictureMessage } from '../../components/page/PictureMessage';
import { useFoot } from '../../components/page/useFoot';
import type { CardPage } from '../../domain/checkout/till';
import { cartPropChanged } from '../../domain/giving/basket';
import { useAppDispatch } from '../../hooks/store';
import { useUnrecorded } from '../../hooks/useUnrecorded';
import { appStrings } from '../../localization/strings';
import { analytics } from '../../platform/analytics';
import { WebFrame } from '../../platform/WebFrame';
import { Box } from '../../theme/kit';

/** The card page slides away for this long; nothing else can come over the app meanwhile. */
const LEAVES = 600;

function Page({ address, follow, submit, close }: CardPage) {
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  const paddingBottom = useFoot();
  const { kit } = appStrings;
  const dispatch = useAppDispatch();
  useUnrecorded();
  useEffect(() => {
    dispatch(cartPropChanged('isCardPageOpen', true));
    return () => void setTimeout(() => dispatch(cartPropChanged('isCardPageOpen', false)), LEAVES);
  }, [dispatch]);

  function fail() {
    setFailed(true);
    setLoading(false);
  }
  function endLoad() {
    setLoading(false);
    analytics.logEvent('add_payment_info', { payment_type: 'Credit Card' });
  }
  return (
    <Box flex={1} backgroundColor="White" style={{ paddingBottom }}>
      <Header onClose={close} />
      {isLoading && (
        <Box alignItems="center" padding="xl">
          <LoadingSpinner />
        </Box>
      )}
      <Box flex={1}>
        <WebFrame
          address={address}
          title={appStrings.checkout.cardPage}
          onAddress={follow}
          onLeave={submit}
          onLoadStart={() => setFailed(false)}
          onLoadEnd={endLoad}
          onFail={fail}
        />
        {hasFailed && (
          <Box backgroundColor="White" style={StyleSheet.absoluteFill}>
            <PictureMessage
              drawing="offline"
              title={kit.failedToLoad}
              button={{ title: kit.back, onPress: close }}
              isNews
            />
          </Box>
        )}
      </Box>
      <Pause key={String(isLoading)} />
    </Box>
  );
}

/** The charity's card page over the checkout. Where it moves to tells how the payment ended. */
export const PaymentWebView = ({ page }: { page: CardPage | undefined }) => (
  <Modal
    aria-label={appStrings.checkout.cardPage}
    visible={Boolean(page)}
    animationType="slide"
    statusBarTranslucent
    onRequestClose={page?.close}
  >
    {page && (
      <AboveKeyboard isWeb>
        <Page {...page} />
      </AboveKeyboard>
    )}
  </Modal>
);
