import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { leadBack } from '../domain/account/returnAfterLogin';
import type { RootState } from '../store/store';
import { openRoutes } from './navigation';

/** For as long as the tabs exist, takes the donor back to whatever asked for a sign-in, in the moment it succeeds. */
export function useReturnAfterLogin(): void {
  const store = useStore<RootState>();
  useEffect(() => leadBack(store, openRoutes), [store]);
}
