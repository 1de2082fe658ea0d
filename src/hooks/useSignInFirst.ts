import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { partOf } from '../domain/session/signInPages';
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
  const key = useContext(NavigationRouteContext)?.key;
  const isWaiting = useRef(false);
  useEffect(() => {
    if (!hasDonor || page?.isFocused()) return;
    const [below, front] = page?.getState().routes.slice(-2) ?? [];
    // Over the page that they come back to, whoever has joined is first asked for what is missing.
    if (!front || partOf(front) !== 'completion' || below?.key !== key) isWaiting.current = false;
  }, [hasDonor, page, key]);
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
