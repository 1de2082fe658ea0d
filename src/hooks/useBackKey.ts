import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { hearBackKey } from '../platform/backKey';

/** While something lies open over its screen, Android's back key closes that, and the screen stays. */
export function useBackKey(isOpen: boolean, close: () => void): void {
  const navigation = useContext(NavigationContext);
  const closeLatest = useEffectEvent(close);

  useEffect(() => {
    if (!isOpen) return;
    return hearBackKey(() => {
      if (navigation && !navigation.isFocused()) return false;
      closeLatest();
      return true;
    });
  }, [isOpen, navigation]);
}
