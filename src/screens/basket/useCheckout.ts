import { useEffect, useState, useSyncExternalStore } from 'react';
import { openCheckout } from '../../domain/checkout/checkout';
import type { CheckoutParams, Phase } from '../../domain/checkout/till';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { subscribeAppState } from '../../platform/appState';
import { useReading } from './useReading';

/** These may end by themselves. */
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
  useScreenFocus(checkout.resume);
  useEffect(() => subscribeAppState(app => app === 'active' && checkout.resume()), [checkout]);
  const isPassing = passing.includes(state.phase);
  useEffect(() => {
    if (!isPassing) return;
    const timer = setInterval(checkout.resume, BETWEEN_LOOKS);
    return () => clearInterval(timer);
  }, [checkout, isPassing]);

  // A sheet covers the page by itself.
  const isBusy = !state.sheet && (isLoading || state.phase === 'paying');
  return { checkout, state, isBusy, isRead: useReading(state, isBusy) };
}
