import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { announce } from '../platform/announce';

/** Says what comes into sight without a press, to those who don't see it come. What lies under another page is silent. */
export function useAnnounced(text?: string | false): void {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    if (text && navigation?.isFocused() !== false) announce(text);
  }, [text, navigation]);
}
