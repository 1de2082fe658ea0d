import { useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '../theme/kit';
import { LoadingSpinner } from './LoadingSpinner';

let isShown = false;
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function setShown(shown: boolean) {
  isShown = shown;
  for (const listener of listeners) listener();
}

/** Covers the whole app while something runs that the donor has to wait for. The root component draws it once. */
export function Loading() {
  if (!useSyncExternalStore(subscribe, () => isShown)) return null;
  return (
    <Box
      alignItems="center"
      justifyContent="center"
      style={[StyleSheet.absoluteFill, { zIndex: 1000, backgroundColor: 'rgba(255,255,255,0.5)' }]}
    >
      <LoadingSpinner color="Primary" />
    </Box>
  );
}

Loading.show = () => setShown(true);
Loading.hide = () => setShown(false);
