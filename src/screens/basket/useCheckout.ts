import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { openCheckout } from '../../domain/checkout/checkout';
import type { CheckoutParams, Phase } from '../../domain/checkout/till';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useAppReturn } from '../../hooks/useAppReturn';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { useReading } from './useReading';

/** Phases that may end by themselves. */
const passing: readonly Phase[] = ['unsure', 'outside', 'signedOut'];
const BETWEEN_LOOKS = 10_000;

/** One visit of the checkout, as its screen draws it. */
export function useCheckout(params: CheckoutParams) {
  const dispatch = useAppDispatch();
  const [checkout] = useState(() => dispatch(openCheckout(params)));
  const state = useSyncExternalStore(checkout.subscribe, checkout.get);
  const isLoading = useAppSelector(({ cart }) => cart.loadingCredit || cart.loadingSupport || cart.cartPageLoading);

  useEffect(() => {
    checkout.start();
    return checkout.leave;
  }, [checkout]);
  // It looks by itself while the donor is here, perhaps back from paying elsewhere or from a sign-in.
  const look = () => void checkout.check();
  useScreenFocus(look);
  useAppReturn(look);
  const isWaiting = useIsFocused() && passing.includes(state.phase);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setInterval(checkout.check, BETWEEN_LOOKS);
    return () => clearInterval(timer);
  }, [checkout, isWaiting]);

  // A sheet covers the page by itself.
  const isBusy = !state.sheet && (isLoading || state.phase === 'paying');
  return { checkout, state, isBusy, isRead: useReading(state, isBusy) };
}
