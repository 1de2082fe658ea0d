import { useEffect, useMemo, useSyncExternalStore } from 'react';
import { createPages, type LoadPage, type Pages } from './pages';

interface Options {
  /** What is listed, where that changes under the open page: another identity is another list. */
  identity?: unknown;
  pageSize?: number;
}

/** A list whose pages the screen loads itself, all of them as the first one was. */
export function usePages<Row>(load: LoadPage<Row>, { identity, pageSize }: Options = {}): Pages<Row> {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the identity stands for all that `load` depends on
  const { get, subscribe, loadMore, reload } = useMemo(() => createPages(load, pageSize), [identity]);
  useEffect(() => void reload(), [reload]);
  return { ...useSyncExternalStore(subscribe, get, get), loadMore, reload };
}
