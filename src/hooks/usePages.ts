import { useEffect, useMemo, useSyncExternalStore } from 'react';
import { createPages, type LoadPage, type Pages } from './pages';

/**
 * A list whose pages the screen loads itself, by the identity of what it lists: another identity is another list, and
 * all its pages are loaded as the first one was.
 */
export function usePages<Row>(identity: unknown, load: LoadPage<Row>, pageSize?: number): Pages<Row> {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the identity stands for all that `load` depends on
  const { get, subscribe, loadMore, reload } = useMemo(() => createPages(load, pageSize), [identity]);
  useEffect(() => void reload(), [reload]);
  return { ...useSyncExternalStore(subscribe, get, get), loadMore, reload };
}
