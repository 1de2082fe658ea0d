import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { heads } from '../../components/page/heads';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { trackScreen } from '../../platform/reports';
import { windowSize } from '../../platform/windowSize';
import { scrolledPage } from './scrolledPage';

const TAB_BAR = 55;

/** Reports each visit, and how far down the donor goes. Gives what the page does when a drag begins. */
export function useProfileVisits() {
  const { top, bottom } = useSafeAreaInsets();
  const pageHeight = windowSize.height - TAB_BAR - top - bottom - heads.profile.height;
  const page = useRef(1);

  const tellPage = () =>
    trackScreen({
      recording: `Profile_{language}_Screen ${page.current}`,
      analytics: `Profile_Screen ${page.current}`,
    });
  useScreenFocus(() => {
    trackScreen('Profile');
    tellPage();
  });

  return ({ nativeEvent: { contentOffset, contentSize } }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const next = scrolledPage(contentOffset.y, contentSize.height, pageHeight, page.current);
    if (next === page.current) return;
    page.current = next;
    tellPage();
  };
}
