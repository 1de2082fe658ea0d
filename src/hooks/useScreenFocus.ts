import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';

/**
 * Runs whenever the screen comes to the front: at the first visit and after each return. What it gives back runs when
 * the screen is left. It always runs as it was last drawn.
 */
// biome-ignore lint/suspicious/noConfusingVoidType: an effect may give nothing back
export function useScreenFocus(enter: () => void | (() => void)): void {
  const navigation = useContext(NavigationContext);
  const latest = useRef(enter);
  latest.current = enter;

  useEffect(() => {
    let isInside = false;
    let leave: ReturnType<typeof enter>;
    function onFocus() {
      if (isInside) return;
      isInside = true;
      leave = latest.current();
    }
    function onBlur() {
      if (isInside) leave?.();
      isInside = false;
    }

    if (!navigation || navigation.isFocused()) onFocus();
    const stopFocus = navigation?.addListener('focus', onFocus);
    const stopBlur = navigation?.addListener('blur', onBlur);
    return () => {
      stopFocus?.();
      stopBlur?.();
      onBlur();
    };
  }, [navigation]);
}

/** Runs whenever the donor comes back to the screen, but not at the first visit. */
export function useScreenReturn(comeBack: () => void): void {
  const isFirst = useRef(true);
  useScreenFocus(() => {
    if (!isFirst.current) comeBack();
    isFirst.current = false;
  });
}
