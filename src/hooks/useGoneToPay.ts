import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { CHECKOUT } from '../store/visit';

/** Runs when the checkout opens over this screen, also where a guest has signed in on the way. */
export function useGoneToPay(begin: () => void): void {
  const navigation = useContext(NavigationContext);
  const beginLatest = useEffectEvent(begin);
  useEffect(
    () =>
      navigation?.addListener('state', ({ data: { state } }) => {
        if (state.routes.at(-1)?.name === CHECKOUT) beginLatest();
      }),
    [navigation],
  );
}
