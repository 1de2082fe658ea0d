import { useEffect, useRef, useState } from 'react';
import { whyMissing } from '../domain/common/whyMissing';
import { signInAgain } from '../domain/session/ended';
import { appStrings } from '../localization/strings';
import { webServices } from '../services/client';
import { hasSessionEnded } from '../store/selectors';
import { useAppDispatch, useAppSelector } from './store';

/**
 * Why something didn't load, and what the donor can do: have it loaded again, or sign in where the session is over. Then
 * it loads by itself.
 */
export function useFailure(onRetry: () => void) {
  const [why] = useState(() => whyMissing(webServices));
  const dispatch = useAppDispatch();
  const isOver = useAppSelector(hasSessionEnded);
  const wasOver = useRef(isOver);
  const retry = useRef(onRetry);
  useEffect(() => {
    retry.current = onRetry;
  });
  useEffect(() => {
    if (wasOver.current && !isOver) retry.current();
    wasOver.current = isOver;
  }, [isOver]);

  const { authStrings, kit } = appStrings;
  const button = why.isSignedOut
    ? { title: authStrings.login, onPress: () => dispatch(signInAgain()) }
    : { title: kit.reload, onPress: onRetry };
  return { ...why, button };
}
