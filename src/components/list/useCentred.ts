import { useEffect, useRef } from 'react';
import type {
  LayoutChangeEvent,
  LayoutRectangle,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollViewInstance,
} from 'react-native';
import { isRTL } from '../../platform/layoutDirection';
import { prefersStillness } from '../motion/motion';
import { rowOffset } from './rowOffset';

/** Copies of one row, which always show the same stretch of it. */
export interface RowCopies {
  rows: Set<ScrollViewInstance>;
  /** Where they stand. */
  x: number;
}

export const createRowCopies = (): RowCopies => ({ rows: new Set(), x: 0 });

/** Scrolls a row so that the chosen one of its parts stands in the middle, as far as the row reaches. */
export function useCentred(chosen: number, copies?: RowCopies) {
  const scroller = useRef<ScrollViewInstance>(null);
  const measures = useRef({ window: 0, content: 0, tabs: [] as LayoutRectangle[] });

  /** How far the row can scroll. In Arabic, an iPhone also moves a row that can't when it is told to stand at 0. */
  const reachOf = ({ window, content }: typeof measures.current) => (window ? Math.max(0, content - window) : 0);

  function show(animated: boolean) {
    const { window, content, tabs } = measures.current;
    const tab = tabs[chosen];
    const reach = reachOf(measures.current);
    if (!tab || !reach) return;
    const start = isRTL ? content - tab.x - tab.width : tab.x;
    const fromStart = Math.min(reach, Math.max(0, start + tab.width / 2 - window / 2));
    scroller.current?.scrollTo({ x: rowOffset(fromStart, reach), animated });
  }
  function measure(changes: Partial<typeof measures.current>) {
    Object.assign(measures.current, changes);
    show(false);
  }
  useEffect(() => {
    const row = scroller.current;
    if (!row || !copies) return;
    copies.rows.add(row);
    return () => void copies.rows.delete(row);
  }, [copies]);
  function move({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { x } = nativeEvent.contentOffset;
    // A copy that was moved along reports that, too.
    if (!copies || x === copies.x || !reachOf(measures.current)) return;
    copies.x = x;
    for (const row of copies.rows) if (row !== scroller.current) row.scrollTo({ x, animated: false });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: it moves when another one is chosen
  useEffect(() => show(!prefersStillness()), [chosen]);

  return {
    row: {
      ref: scroller,
      onScroll: copies && move,
      scrollEventThrottle: 16,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => measure({ window: nativeEvent.layout.width }),
      onContentSizeChange: (content: number) => measure({ content }),
    },
    measureTab:
      (index: number) =>
      ({ nativeEvent }: LayoutChangeEvent) => {
        measures.current.tabs[index] = nativeEvent.layout;
        if (index === chosen) show(false);
      },
  };
}
