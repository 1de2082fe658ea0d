/*
 * Runs the start of the app and stands in for the first screen until that is known. A start that
 * fails puts a message and a retry button on the picture, and the button runs the same `start`
 * again. Success draws nothing here, as the start itself opens the next screen. A reconnection
 * restarts the app.
 */
import { useCallback, useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BUTTON_HEIGHT, DonateButton } from '../../components/DonateButton';
import { whyMissing } from '../../domain/common/whyMissing';
import { useAppDispatch } from '../../hooks/store';
import { useAnnounced } from '../../hooks/useAnnounced';
import { useIsLate } from '../../hooks/useIsLate';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { hideLaunchScreen } from '../../platform/launchScreen';
import { subscribeConnection } from '../../platform/network';
import { onReconnection } from '../../platform/reconnection';
import { restart } from '../../platform/restart';
import { started } from '../../router/prepare';
import { webServices } from '../../services/client';
import { Box, Text } from '../../theme/kit';
import { LaunchPicture } from './LaunchPicture';

function NotStarted({ onRetry }: { onRetry: () => void }) {
  const { bottom } = useSafeAreaInsets();
  const { text } = whyMissing(webServices);
  // Title and reason are announced as one sentence, since the message appears without any touch by
  // the donor.
  useAnnounced(`${appStrings.start.notStarted}. ${text}`);
  return (
    <Box position="absolute" bottom={bottom + 24} start={24} end={24} role="alert" alignItems="center">
      <Text variant="title_2_SemiBold" textAlign="center">
        {appStrings.start.notStarted}
      </Text>
      <Text variant="bodyRegular" textAlign="center" marginTop="s" marginBottom="l">
        {text}
      </Text>
      <DonateButton
        dimension={{ height: BUTTON_HEIGHT, width: '100%' }}
        text={{ title: appStrings.start.tryAgain }}
        onPress={onRetry}
      />
    </Box>
  );
}

/** The system's own picture stands until here; a start that is over sooner needs no other. */
const PATIENCE = 400;

/** The launch picture, until the first screen is known. */
export default function Launch() {
  const dispatch = useAppDispatch();
  const [hasFailed, setFailed] = useState(false);
  const isLate = useIsLate(PATIENCE);
  useScreenVisit('SplashScreen');
  useScreenFocus(() => hideLaunchScreen);
  useEffect(() => subscribeConnection(onReconnection(() => void restart())), []);

  const start = useCallback(async () => {
    // Takes the message away while a new attempt runs; the picture stays if the patience is over.
    setFailed(false);
    setFailed(!(await started(dispatch)));
  }, [dispatch]);
  // `void` drops the promise, because an effect may return nothing but a cleanup function.
  useEffect(() => void start(), [start]);

  // A start that ends after 300 ms never draws the picture; one that fails after 100 ms draws it
  // at once, with the message.
  if (!isLate && !hasFailed) return null;
  return <LaunchPicture>{hasFailed && <NotStarted onRetry={start} />}</LaunchPicture>;
}
