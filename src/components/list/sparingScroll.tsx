import { useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

/** How far the list moves, in points, before it hears of it. */
const STEP = 250;
/** The list hears of slow movements, and of the last one, after so many ms. */
const PAUSE = 100;

function SparingScroll({ onScroll, ...view }: ScrollViewProps) {
  const told = useRef({ offset: 0, time: 0 });
  const tell: ScrollViewProps['onScroll'] = event => {
    const offset = event.nativeEvent.contentOffset.y;
    const time = Date.now();
    if (Math.abs(offset - told.current.offset) < STEP && time - told.current.time < PAUSE) return;
    told.current = { offset, time };
    onScroll?.(event);
  };
  return <ScrollView {...view} scrollEventThrottle={1} onScroll={tell} />;
}

/**
 * A browser draws and scrolls in one thread: a list that looked for new rows with every movement would hold it up. This
 * one looks less often, and further ahead.
 */
export const sparingScroll = { renderScrollComponent: SparingScroll, drawDistance: 2 * STEP };
