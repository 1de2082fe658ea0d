/*
 * Reports visits to the profile tab and how many screenfuls down a drag begins. Focus sends the
 * visit and calls `tell`; the returned handler turns a scroll position into a page for `reach`.
 */
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { heads } from '../../components/page/heads';
import { useDepthReport } from '../../hooks/useDepthReport';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { trackScreen } from '../../platform/reports';
import { scrolledPage } from './scrolledPage';

const TAB_BAR = 55;

/** Reports each visit, and how far down the donor goes. Gives what the page does when a drag begins. */
export function useProfileVisits() {
  const { top, bottom } = useSafeAreaInsets();
  // What is left for the menu between header and tab bar; counting the full window would make
  // pages too tall and the reported depth too small.
  const pageHeight = useWindowDimensions().height - TAB_BAR - top - bottom - heads.profile.height;
  const { tell, reach } = useDepthReport('Profile');
  useScreenFocus(() => {
    trackScreen('Profile');
    tell();
  });

  return ({ nativeEvent: { contentOffset, contentSize } }: NativeSyntheticEvent<NativeScrollEvent>) =>
    reach(scrolledPage(contentOffset.y, contentSize.height, pageHeight));
}
