import { useCallback, useEffect, useState } from 'react';
import { GetHVAppHomePageInfo } from '../../domain/session/home';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import type { Loaded } from '../../hooks/useLoaded';
import { subscribeConnection } from '../../platform/network';
import { onReconnection } from '../../platform/reconnection';
import { wait, within } from '../../platform/wait';
import type { DonationClassification } from '../../services/records/catalogue';

/**
 * The start has asked for the home page. When it isn't there by now, that request may be lost: ask again. There is no
 * hurry while the last one shows.
 */
const SECOND_TRY = { waiting: 3000, reading: 10_000 };
/** It also tells what guests may pay: without it they can't. */
const FURTHER_TRIES = 20_000;
const PATIENCE = 7000;

/** The sections of the home page: the new ones or, until they come, those of the last time. */
export function useHomePage(): Loaded<readonly DonationClassification[]> {
  const dispatch = useAppDispatch();
  const data = useAppSelector(({ main }) => main.mainList);
  const isNew = useAppSelector(({ globalData }) => globalData.isKnown ?? false);
  const [request, setRequest] = useState<'none' | 'running' | 'over'>('none');

  const again = useCallback(async () => {
    setRequest('running');
    await within(wait(PATIENCE), dispatch(GetHVAppHomePageInfo()));
    setRequest('over');
  }, [dispatch]);

  const isThere = isNew || data.length > 0;
  useEffect(() => {
    if (isNew) return;
    const askQuietly = () => void dispatch(GetHVAppHomePageInfo()).catch(() => {});
    const ask = isThere ? askQuietly : () => void again();
    const secondTry = setTimeout(ask, isThere ? SECOND_TRY.reading : SECOND_TRY.waiting);
    const furtherTries = setInterval(askQuietly, FURTHER_TRIES);
    // A start without a connection has asked in vain.
    const stopListening = subscribeConnection(onReconnection(ask));
    return () => {
      clearTimeout(secondTry);
      clearInterval(furtherTries);
      stopListening();
    };
  }, [isNew, isThere, again, dispatch]);

  if (isThere) return { state: 'there', data, again, isRefreshing: request === 'running' };
  return { state: request === 'over' ? 'failed' : 'waiting', again, isRefreshing: false };
}
