import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from '../../platform/keyboard';

/** What a page leaves free at its lower edge: so much at least, and the phone's own bar, unless the keyboard lies over that. */
export function useFoot(least = 0): number {
  const { bottom } = useSafeAreaInsets();
  const hidden = useKeyboardHeight();
  // On a tab, the tab bar below keeps clear of it.
  const isOnTab = use(NavigationContext)?.getState().type === 'tab';
  return Math.max(least, isOnTab ? 0 : bottom - hidden);
}
