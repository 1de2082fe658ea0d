/*
 * Shows a spinner over the pages while the newest look-up says that it `isHere`. That answer can
 * change with the look-ups or with the navigation state, so the component listens to both.
 */
import { useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { LoadingSpinner } from '../components/motion/LoadingSpinner';
import { appStrings } from '../localization/strings';
import { Box } from '../theme/kit';
import { shadows } from '../theme/shadows';
import { lookUps } from './links/lookUp';
import { container } from './navigation';

/**
 * Stands outside the component to stay the same function between renders; otherwise React would
 * subscribe anew each time.
 */
function subscribe(listener: () => void) {
  const ends = [lookUps.subscribe(listener), container.addListener('state', listener)];
  return () => {
    for (const end of ends) end();
  };
}

/**
 * React compares this value after each notice and draws again only when it differs. Without a
 * look-up it is false.
 */
const isWaiting = () => lookUps.get().newest?.isHere() ?? false;

/** Tells that a shortcut is looking for its page. The one beneath can be used meanwhile. */
export const OnItsWay = () =>
  useSyncExternalStore(subscribe, isWaiting) && (
    <Box pointerEvents="none" alignItems="center" justifyContent="center" style={styles.layer}>
      <Box
        role="status"
        aria-label={appStrings.kit.loading}
        backgroundColor="White"
        borderRadius="card"
        padding="s"
        style={{ boxShadow: shadows.raised }}
      >
        <LoadingSpinner />
      </Box>
    </Box>
  );

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, zIndex: 1000 } });
