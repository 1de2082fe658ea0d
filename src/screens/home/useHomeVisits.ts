import { useCallback, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { marketing } from '../../platform/marketing';
import { trackScreen } from '../../platform/reports';
import { windowSize } from '../../platform/windowSize';
import { pageAt } from './homePages';

/** The header and the tab bar. */
const BARS = 90 + 55;

/** Reports each visit, and how far down the donor goes. Gives the list's scroll handler, which draws nothing. */
export function useHomeVisits() {
  const { top, bottom } = useSafeAreaInsets();
  const pageHeight = windowSize.height - BARS - top - bottom;
  const page = useRef(1);

  const tell = useCallback(
    () =>
      trackScreen({
        recording: `Home page_{language}_Screen ${page.current}`,
        analytics: `Home page_Screen ${page.current}`,
      }),
    [],
  );
  useScreenFocus(() => {
    tell();
    marketing.visitHome();
    marketing.logEvent('visit_page', { page_name: 'Home page' });
  });

  return useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const next = pageAt(nativeEvent.contentOffset.y, pageHeight);
      if (next === page.current) return;
      page.current = next;
      tell();
    },
    [pageHeight, tell],
  );
}
