import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { isSignedIn } from '../store/selectors';
import { useAppSelector } from './store';
import { useNavigation } from './useNavigation';
import { useScreenFocus } from './useScreenFocus';

/**
 * Asks a guest to sign in on the way. A donor who comes back to this page goes on where the guest was stopped; whoever
 * comes back without a sign-in, or signs in elsewhere, has moved on.
 */
export function useSignInFirst(goOn: () => void, flow?: { skipNavigationFrom: string; isSkip: false }): () => void {
  const hasDonor = useAppSelector(isSignedIn);
  const { navigate } = useNavigation();
  const page = useContext(NavigationContext);
  const isWaiting = useRef(false);
  useEffect(() => {
    if (hasDonor && !page?.isFocused()) isWaiting.current = false;
  }, [hasDonor, page]);
  useScreenFocus(() => {
    const wasWaiting = isWaiting.current;
    isWaiting.current = false;
    if (wasWaiting && hasDonor) goOn();
  });
  return () => {
    isWaiting.current = true;
    navigate('LoginMainPage', { ...flow, navigateToCurrentScreenAfterAuthSuccess: true });
  };
}
