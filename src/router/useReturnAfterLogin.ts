import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { noteReturn, returnAfterLogin } from '../domain/account/returnAfterLogin';
import type { AppDispatch, RootState } from '../store/store';
import { container, openRoutes } from './navigation';

/** For as long as the tabs exist, takes the donor back to whatever asked for a sign-in, in the moment it succeeds. */
export function useReturnAfterLogin(): void {
  const store = useStore<RootState>();
  useEffect(() => {
    const dispatch = store.dispatch as AppDispatch;
    const stopNoting = container.addListener('state', () => dispatch(noteReturn(openRoutes())));

    let { donorId } = store.getState().auth;
    const stopHearing = store.subscribe(() => {
      const last = donorId;
      donorId = store.getState().auth.donorId;
      if (donorId && donorId !== last) dispatch(returnAfterLogin(openRoutes()));
    });
    return () => {
      stopNoting();
      stopHearing();
    };
  }, [store]);
}
