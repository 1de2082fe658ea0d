import { useCallback, useEffect, useState } from 'react';
import { GetHVAppHomePageInfo } from '../../domain/session/home';
import { askForHome, HOME_PATIENCE } from '../../domain/session/homeRequest';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useIsLate } from '../../hooks/useIsLate';
import type { Loaded } from '../../hooks/useLoaded';
import { subscribeConnection } from '../../platform/network';
import { onReconnection } from '../../platform/reconnection';
import { wait, within } from '../../platform/wait';
import type { DonationClassification } from '../../services/records/catalogue';

/**
 * A request may be lost without a word, and fails after a minute. Whoever has nothing to look at yet doesn't wait for
 * that, nor for the app's next try: in a rush, they are few.
 */
const SECOND_TRY = 4_000;

/** The sections of the home page: the new ones or, until they come, those of the last time. */
export function useHomePage(): Loaded<readonly DonationClassification[]> {
  const dispatch = useAppDispatch();
  const data = useAppSelector(({ main }) => main.mainList);
  const isNew = useAppSelector(({ globalData }) => globalData.isKnown ?? false);
  const isLate = useIsLate(HOME_PATIENCE);
  const [isAsking, setAsking] = useState(false);

  const again = useCallback(async () => {
    setAsking(true);
    await within(wait(HOME_PATIENCE), dispatch(askForHome()));
    setAsking(false);
  }, [dispatch]);

  const isThere = isNew || data.length > 0;
  useEffect(() => {
    if (isThere) return;
    const ask = () => void dispatch(GetHVAppHomePageInfo()).catch(() => {});
    const secondTry = setTimeout(ask, SECOND_TRY);
    const stopListening = subscribeConnection(onReconnection(ask));
    return () => {
      clearTimeout(secondTry);
      stopListening();
    };
  }, [isThere, dispatch]);

  if (isThere) return { state: 'there', data, again, isRefreshing: isAsking };
  return { state: isLate && !isAsking ? 'failed' : 'waiting', again, isRefreshing: false };
}
