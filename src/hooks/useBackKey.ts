import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** While something lies open over its screen, Android's back key closes that, and the screen stays. */
export function useBackKey(isOpen: boolean, close: () => void): void {
  const navigation = useContext(NavigationContext);
  const closeLatest = useEffectEvent(close);

  useEffect(() => {
    if (!isOpen) return;
    const back = BackHandler.addEventListener('hardwareBackPress', () => {
      if (navigation && !navigation.isFocused()) return false;
      closeLatest();
      return true;
    });
    return () => back.remove();
  }, [isOpen, navigation]);
}
