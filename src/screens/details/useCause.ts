import { useRef, useState } from 'react';
import { fetchMosque, showCause } from '../../domain/catalogue/details';
import { useAppDispatch } from '../../hooks/store';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import type { ProjectItem } from '../../services/records/catalogue';
import type { requestFor } from './cause';

/**
 * Loads a cause and keeps it. The donation pages read the one cause in the store: whenever this page comes to the
 * front it puts its own there, whatever was opened above it.
 */
export function useCause(request: ReturnType<typeof requestFor>) {
  const dispatch = useAppDispatch();
  const [record, setRecord] = useState<ProjectItem>();
  const [isLoading, setLoading] = useState(true);
  const isUnderWay = useRef(false);

  async function load() {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setLoading(true);
    setRecord(await dispatch(fetchMosque(...request)));
    setLoading(false);
    isUnderWay.current = false;
  }
  useScreenFocus(() => {
    if (record) dispatch(showCause(record));
    else void load();
  });
  return { record, isLoading, load };
}
