import type { UnknownAction } from 'redux';
import { type ActionType, type Family, family, type Stem } from './family';

type Field<State> = keyof State & string;

/**
 * What an action changes: the fields themselves, or a rule that yields them. `never` lets each rule name the fields
 * of its own action.
 */
export type Change<State> = Partial<State> | ((state: State, action: never, initial: State) => Partial<State>);

export type Changes<State> = { [Type in ActionType]?: Change<State> };

interface Flags<State> {
  /** True while the request runs. */
  loading?: Field<State> | Field<State>[] | null;
  /** True after a failure. */
  error?: Field<State> | null;
  /** The fields keep their values until the new ones arrive. */
  keepsOld?: boolean;
}

interface ChangeKit<State> {
  /** A request whose answer fills fields, each from a field of the success action. */
  loads(request: Stem | Family, filled: { [Name in Field<State>]?: string }, flags?: Flags<State>): Changes<State>;
  /** A request that only sets the flag of a loading. */
  busyDuring(request: Stem | Family, loading?: Field<State>): Changes<State>;
  /** Sets the field that the action names in `prop` to its `value`. */
  setsProp: Change<State>;
  /** Sets one field to a field of the action. */
  takes(field: Field<State>, actionField?: string): Change<State>;
}

type Fields = Record<string, unknown>;

const assigned = <State>(fields: Fields) => fields as Partial<State>;

function changeKit<State extends object>(initial: State): ChangeKit<State> {
  const emptied = (fields: string[]) =>
    Object.fromEntries(fields.map(field => [field, field in initial ? initial[field as keyof State] : []]));

  const kit: ChangeKit<State> = {
    loads(request, filled, flags = {}) {
      const types = family(request);
      const { loading = 'pageLoading', error = 'pageLoadingError', keepsOld } = flags;
      const flag = (names: string | string[] | null, value: boolean): Fields =>
        Object.fromEntries([names ?? []].flat().map(name => [name, value]));
      const entries = Object.entries(filled) as [string, string][];
      const blank: Fields = emptied(Object.keys(filled));
      /** Readers count on lists: one that the service leaves out is empty. */
      const orEmpty = (field: string, value: unknown) => value ?? (Array.isArray(blank[field]) ? blank[field] : value);
      const changes: Changes<State> = {
        [types.success]: (_state: State, action: Fields) =>
          assigned({
            ...Object.fromEntries(entries.map(([field, actionField]) => [field, orEmpty(field, action[actionField])])),
            ...flag(loading, false),
          }),
      };
      if (types.started) {
        changes[types.started] = assigned({
          ...(keepsOld ? {} : blank),
          ...flag(loading, true),
          ...flag(error, false),
        });
      }
      if (types.failed) changes[types.failed] = assigned({ ...flag(error, true), ...flag(loading, false) });
      return changes;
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
