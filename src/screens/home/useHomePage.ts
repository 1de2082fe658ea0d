import { useCallback, useState } from 'react';
import { askForHome, HOME_PATIENCE } from '../../domain/session/homeRequest';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useIsLate } from '../../hooks/useIsLate';
import type { Loaded } from '../../hooks/useLoaded';
import { wait, within } from '../../platform/wait';
import type { DonationClassification } from '../../services/records/catalogue';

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

  if (isNew || data.length > 0) return { state: 'there', data, again, isRefreshing: isAsking };
  return { state: isLate && !isAsking ? 'failed' : 'waiting', again, isRefreshing: false };
}
