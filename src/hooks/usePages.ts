import { useEffect, useMemo, useSyncExternalStore } from 'react';
import { createPages, type LoadPage, type Pages } from './pages';
import { type Ages, useAges } from './useAges';

interface Options {
  /** What is listed, where that changes under the open page: another identity is another list. */
  identity?: unknown;
  pageSize?: number;
  ages?: Ages;
}

/**
 * A list whose pages the screen loads itself, all of them as the first one was. A donor who comes back to one that has
 * failed, and has no rows, has it loaded again.
 */
export function usePages<Row>(load: LoadPage<Row>, { identity, pageSize, ages = false }: Options = {}): Pages<Row> {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the identity stands for all that `load` depends on
  const { get, subscribe, loadMore, reload } = useMemo(() => createPages(load, pageSize), [identity]);
  useEffect(() => void reload(), [reload]);
  const list = useSyncExternalStore(subscribe, get, get);
  const hasNothing = list.hasFailed && list.rows.length === 0;
  useAges(ages, { state: list.isLoading ? 'waiting' : hasNothing ? 'failed' : 'there', again: reload });
  return { ...list, loadMore, reload };
}
