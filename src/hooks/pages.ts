import { isLastPage } from '../services/withoutNulls';
import { observable } from '../store/observable';

interface PagesState<Row> {
  rows: readonly Row[];
  /** A page is on its way. */
  isLoading: boolean;
  /** The last page did not come. */
  hasFailed: boolean;
  /** No further page exists. */
  isFinished: boolean;
}

/** A list that grows page by page, whoever keeps its rows. */
export interface Pages<Row> extends PagesState<Row> {
  /** The next page, or the one that failed. */
  loadMore(): void;
  /** All pages that are shown again, or the first. */
  reload(): Promise<unknown>;
}

/** Pages are counted from 0; one that yields no rows has failed, whatever the service says in their place. */
export type LoadPage<Row> = (page: number) => Promise<readonly Row[] | null | undefined>;

/**
 * One page is on its way at a time, and one that failed is simply asked for again. A page with fewer rows than its size
 * is the last; without a size, the first is all there is. While a list is loaded again its rows stay until all of them
 * are there, so that it keeps its place, and older answers count no more. The first load is up to the caller.
 */
export function createPages<Row>(load: LoadPage<Row>, pageSize = Number.POSITIVE_INFINITY) {
  const initial: PagesState<Row> = { rows: [], isLoading: true, hasFailed: false, isFinished: false };
  const { get, set, subscribe } = observable(initial);
  let next = 0;
  let newest: object;

  async function ask(from: number, to = from) {
    const turn = {};
    newest = turn;
    set({ isLoading: true, hasFailed: false });
    const rows = from === 0 ? [] : [...get().rows];
    let isFinished = false;
    let page = from;
    for (; page <= to && !isFinished; page++) {
      const found = await load(page).catch(() => undefined);
      if (newest !== turn) return;
      if (!Array.isArray(found)) return set({ isLoading: false, hasFailed: true });
      rows.push(...found);
      isFinished = isLastPage(found, pageSize);
    }
    next = page;
    set({ rows, isLoading: false, isFinished });
  }
  return {
    get,
    subscribe,
    loadMore() {
      const { isLoading, isFinished } = get();
      if (!isLoading && !isFinished) ask(next);
    },
    reload: () => ask(0, Math.max(0, next - 1)),
  };
}
