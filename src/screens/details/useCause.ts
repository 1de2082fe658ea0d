import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { fetchMosque, rereadMosque, showCause } from '../../domain/catalogue/details';
import { useAppDispatch } from '../../hooks/store';
import { useLoaded } from '../../hooks/useLoaded';
import type { ProjectItem } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import { type ListingItem, requestFor } from './cause';

/**
 * Loads a cause and keeps it. The donation pages read the one cause in the store: whenever this page comes to the
 * front it puts its own there, whatever was opened above it.
 */
export function useCause(item: ListingItem, campaignId?: Id) {
  const dispatch = useAppDispatch();
  const request = requestFor(item, campaignId);
  const cause = useLoaded<ProjectItem>(shown => dispatch((shown ? rereadMosque : fetchMosque)(...request)), {
    identity: request.join(),
    ages: true,
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && cause.data) dispatch(showCause(cause.data));
  }, [isFocused, cause.data, dispatch]);
  return cause;
}
