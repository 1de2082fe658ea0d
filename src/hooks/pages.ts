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
  /** The first page again. */
  reload(): Promise<unknown>;
}

/** Pages are counted from 0; one that yields no rows has failed, whatever the service says in their place. */
export type LoadPage<Row> = (page: number) => Promise<readonly Row[] | null | undefined>;

/**
 * One page is on its way at a time, and one that failed is simply asked for again. A page with fewer rows than its size
 * is the last; without a size, the first is all there is. While the first is loaded again the rows stay, and older
 * answers count no more.
 */
export function createPages<Row>(load: LoadPage<Row>, pageSize = Number.POSITIVE_INFINITY) {
  const initial: PagesState<Row> = { rows: [], isLoading: false, hasFailed: false, isFinished: false };
  const { get, set, subscribe } = observable(initial);
  let next = 0;
  let newest: object;

  async function ask(page: number) {
    const turn = {};
    newest = turn;
    set({ isLoading: true, hasFailed: false });
    const rows = await load(page).catch(() => undefined);
    if (newest !== turn) return;
    if (!Array.isArray(rows)) return set({ isLoading: false, hasFailed: true });
    next = page + 1;
    set({
      rows: page === 0 ? rows : [...get().rows, ...rows],
      isLoading: false,
      isFinished: isLastPage(rows, pageSize),
    });
  }
  return {
    get,
    subscribe,
    loadMore() {
      const { isLoading, isFinished } = get();
      if (!isLoading && !isFinished) ask(next);
    },
    reload: () => ask(0),
  };
}
