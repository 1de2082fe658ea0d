import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsLate } from '../../hooks/useIsLate';
import { useScreenFocus } from '../../hooks/useScreenFocus';

/** The second of two taps comes within it, and nobody reads what is new before it is over. */
const MOMENT = 350;

/** A second tap would press whatever is under the finger now: it meets this, which phones must keep though it draws nothing. */
const Cover = () => <View collapsable={false} style={StyleSheet.absoluteFill} />;

/** Lies over what has just come or gone. Another `key` begins anew. */
export const Pause = () => !useIsLate(MOMENT) && <Cover />;

/** Lies over a page until it has been in front for a moment, each time that it comes there. */
export function Arrival() {
  const [isOver, setOver] = useState(false);
  useScreenFocus(() => {
    const end = setTimeout(() => setOver(true), MOMENT);
    return () => {
      clearTimeout(end);
      setOver(false);
    };
  });
  return !isOver && <Cover />;
}
