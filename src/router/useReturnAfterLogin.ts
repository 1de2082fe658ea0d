import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { returnAfterLogin } from '../domain/account/returnAfterLogin';
import type { AppDispatch, RootState } from '../store/store';
import { openRoutes } from './navigation';

/** For as long as the tabs exist, takes the donor back to whatever asked for a sign-in, in the moment it succeeds. */
export function useReturnAfterLogin(): void {
  const store = useStore<RootState>();
  useEffect(() => {
    let { token } = store.getState().auth;
    return store.subscribe(() => {
      const last = token;
      token = store.getState().auth.token;
      if (token && token !== last) (store.dispatch as AppDispatch)(returnAfterLogin(openRoutes()));
    });
  }, [store]);
}
