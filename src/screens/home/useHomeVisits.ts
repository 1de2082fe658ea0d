import { useCallback } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDepthReport } from '../../hooks/useDepthReport';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { marketing } from '../../platform/marketing';
import { pageAt } from './homePages';

/** The header and the tab bar. */
const BARS = 90 + 55;

/** Reports each visit, and how far down the donor goes. Gives the list's scroll handler, which draws nothing. */
export function useHomeVisits() {
  const { top, bottom } = useSafeAreaInsets();
  const pageHeight = useWindowDimensions().height - BARS - top - bottom;
  const { tell, reach } = useDepthReport('Home page');

  useScreenFocus(() => {
    tell();
    marketing.visitHome();
    marketing.logEvent('visit_page', { page_name: 'Home page' });
  });

  return useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      reach(pageAt(nativeEvent.contentOffset.y, pageHeight)),
    [pageHeight, reach],
  );
}
