import { useCallback, useLayoutEffect } from 'react';
import { fetchProfile } from '../domain/account/profile';
import { isGuest } from '../store/selectors';
import { useAppDispatch, useAppSelector } from './store';
import { useScreenFocus } from './useScreenFocus';

/** The donor's profile, as the store has it: whoever changes it loads it again. A guest has none, and waits for none. */
export function useProfile() {
  const dispatch = useAppDispatch();
  const isDonor = !useAppSelector(isGuest);
  const { profileItem, pageLoading, pageLoadingError } = useAppSelector(({ profile }) => profile);
  const isMissing = isDonor && !profileItem;
  const state = isMissing && pageLoading ? 'waiting' : isMissing && pageLoadingError ? 'failed' : 'there';

  const reload = useCallback(() => void dispatch(fetchProfile()), [dispatch]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, before the first frame; a sign-in loads its own
  useLayoutEffect(() => {
    if (isDonor) reload();
  }, []);
  useScreenFocus(() => {
    if (state === 'failed') reload();
  });
  return { profile: profileItem, state, reload };
}
