import { isLastPage } from '../services/withoutNulls';
import { type ActionType, type Family, family, type Stem } from './family';
import { type Call, type LoadSteps, type Payload, request } from './request';
import { act } from './run';

/** The query that each list shows, and whether a page of it is on its way. */
export type Queries = Map<string, { args: unknown[]; isRunning: boolean }>;

interface Paging<Args extends unknown[], Reply> extends Omit<LoadSteps<Args, Reply>, 'place'> {
  /** The position of the page number among the arguments. */
  pageAt: number;
  /** The number of the first page. */
  firstPage: number;
  /** The position of a flag that starts the list over, whatever the page. */
  restartAt?: number;
  /** Goes out when a page has fewer rows than this. */
  end?: { type: ActionType; pageSize: number; rows: (reply: Reply) => unknown[] };
}

/**
 * An action that loads one page of a list. The first page sets the query, which every further page repeats; there is
 * one page on its way at a time; a new query voids the answers to the one before it. A page that failed is simply asked
 * for again. Its thunk resolves to the page, or to nothing.
 */
export function pagedList<Args extends unknown[], Reply>(
  types: Stem | Family,
  call: Call<Args, Reply>,
  payload: Payload<NoInfer<Args>, NoInfer<Reply>>,
  { pageAt, firstPage, restartAt = -1, end, after, ...steps }: Paging<NoInfer<Args>, NoInfer<Reply>>,
) {
  const place = family(types).success;
  const load = request(types, call, payload, {
    ...steps,
    place,
    after: (run, reply, args) => {
      if (end && isLastPage(end.rows(reply), end.pageSize)) run.dispatch({ type: end.type });
      return after?.(run, reply, args);
    },
  });

  return act(async ({ dispatch, queries }, ...args: Args): Promise<Reply | null | undefined> => {
    const shown = queries.get(place);
    const isNew = !shown || args[pageAt] === firstPage || Boolean(args[restartAt]);
    if (!isNew && shown.isRunning) return undefined;

    const repeated = (value: unknown, at: number) => (at === pageAt || at === restartAt ? args[at] : value);
    const query = { args: isNew ? args : shown.args.map(repeated), isRunning: true };
    queries.set(place, query);
    try {
      return await dispatch(load(...(query.args as Args)));
    } finally {
      query.isRunning = false;
    }
  });
}

/** An action that empties a list; pages still on their way stay out of it. */
export const listReset = (list: Stem, type: ActionType) =>
  act(({ dispatch, queries, turns }) => {
    const place = family(list).success;
    queries.delete(place);
    turns.take(place);
    dispatch({ type });
  });
