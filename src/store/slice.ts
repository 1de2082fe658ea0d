import type { UnknownAction } from 'redux';
import { type ActionType, type Family, family, type Stem } from './family';

type Field<State> = keyof State & string;

/**
 * What an action changes: the fields themselves, or a rule that yields them. `never` lets each rule name the fields
 * of its own action.
 */
type Change<State> = Partial<State> | ((state: State, action: never, initial: State) => Partial<State>);

export type Changes<State> = { [Type in ActionType]?: Change<State> };

interface Flags<State> {
  /** True while the request runs. */
  loading?: Field<State> | Field<State>[];
  /** True after a failure. */
  error?: Field<State> | Field<State>[] | null;
}

interface Growth<State, Row> extends Flags<State> {
  /** The field of the success action that brings the page, where it isn't named as the list. */
  page?: string;
  /** Counts the pages that came: the number of the next one. */
  next?: Field<State>;
  /** Whether a request begins the list anew; otherwise an action of its own empties it. */
  restarts?: (started: never) => unknown;
  /** What else a page brings. */
  also?: (page: Row[], success: never) => Partial<State>;
}

type RowOf<List> = List extends (infer Row)[] ? Row : never;

interface ChangeKit<State> {
  /** A request whose answer fills fields, each from a field of the success action. */
  loads(
    request: Stem | Family,
    filled: { [Name in Field<State>]?: string },
    flags?: Flags<State> & {
      /** The fields keep their values until the new ones arrive. */
      keepsOld?: boolean;
    },
  ): Changes<State>;
  /** A request whose answers are the pages of a list: each adds its rows to those before it. */
  grows<List extends Field<State>>(
    request: Stem | Family,
    list: List,
    growth?: Growth<State, RowOf<State[List]>>,
  ): Changes<State>;
  /** A request that only sets the flag of a loading. */
  busyDuring(request: Stem | Family, loading?: Field<State>): Changes<State>;
  /** Sets the field that the action names in `prop` to its `value`. */
  setsProp: Change<State>;
  /** Sets one field to a field of the action. */
  takes(field: Field<State>, actionField?: string): Change<State>;
}

type Fields = Record<string, unknown>;

const assigned = <State>(fields: Fields) => fields as Partial<State>;

/** What each action of a request does to the flags. */
function flagged<State>({
  loading = 'pageLoading' as Field<State>,
  error = 'pageLoadingError' as Field<State>,
}: Flags<State>) {
  const flag = (names: string | string[] | null, value: boolean): Fields =>
    Object.fromEntries([names ?? []].flat().map(name => [name, value]));
  return {
    started: () => ({ ...flag(loading, true), ...flag(error, false) }),
    success: () => flag(loading, false),
    failed: () => ({ ...flag(error, true), ...flag(loading, false) }),
  };
}

/** Worked out when the action comes: a start makes the tables of all slices. */
type Stages = Record<keyof Family, (state: Fields, action: Fields) => Fields>;

/** The changes of a request, under those of its types that there are. */
function staged<State>(request: Stem | Family, stages: Stages): Changes<State> {
  const { started, success, failed } = family(request);
  return {
    ...(started && { [started]: stages.started }),
    [success]: stages.success,
    ...(failed && { [failed]: stages.failed }),
  } as Changes<State>;
}

function changeKit<State extends object>(initial: State): ChangeKit<State> {
  const emptied = (fields: string[]): Fields =>
    Object.fromEntries(fields.map(field => [field, field in initial ? initial[field as keyof State] : []]));

  const kit: ChangeKit<State> = {
    loads(request, filled, { keepsOld, ...flags } = {}) {
      const { started, success, failed } = flagged(flags);
      const blank = () => emptied(Object.keys(filled));
      return staged(request, {
        started: () => ({ ...(keepsOld ? {} : blank()), ...started() }),
        success(_state, action) {
          const entries = Object.entries(filled) as [string, string][];
          const before = blank();
          // Readers count on lists: one that the service leaves out is empty.
          const given = ([field, actionField]: [string, string]) =>
            action[actionField] ?? (Array.isArray(before[field]) ? before[field] : action[actionField]);
          return { ...Object.fromEntries(entries.map(entry => [entry[0], given(entry)])), ...success() };
        },
        failed,
      });
    },
    grows(request, list, { page: pageField = list, next, restarts, also, ...flags } = {}) {
      const { started, success, failed } = flagged(flags);
      return staged(request, {
        started: (_state, action) => ({ ...(restarts?.(action as never) ? { [list]: [] } : {}), ...started() }),
        success(state, action) {
          const page = (action[pageField] ?? []) as RowOf<State[typeof list]>[];
          return {
            [list]: [...(state[list] as unknown[]), ...page],
            ...(next && { [next]: Number(state[next]) + 1 }),
            ...success(),
            ...also?.(page, action as never),
          };
        },
        failed,
      });
    },
    busyDuring: (request, loading) => kit.loads(request, {}, { loading, error: null }),
    setsProp: (_state, { prop, value }: { prop: string; value: unknown }) => assigned({ [prop]: value }),
    takes:
      (field, actionField = field) =>
      (_state: State, action: Fields) =>
        assigned({ [field]: action[actionField] }),
  };
  return kit;
}

/** A slice is its first record and a table: what each action type changes. */
export function slice<State extends object>(
  initial: State,
  table: (kit: ChangeKit<State>) => Changes<State> = () => ({}),
) {
  const changes = table(changeKit(initial));

  return (state: State = initial, action: UnknownAction): State => {
    const change = Object.hasOwn(changes, action.type) ? changes[action.type as ActionType] : undefined;
    if (change === undefined) return state;
    const fields = typeof change === 'function' ? change(state, action as never, initial) : change;
    return fields === state ? state : { ...state, ...fields };
  };
}
