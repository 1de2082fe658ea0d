import type { ActionType } from './family';
import type { AppAction, RootState } from './store';

/** A field of a slice, and what it becomes. */
export interface Prop<Slice extends keyof RootState, Field extends keyof RootState[Slice]> {
  prop: Field;
  value: RootState[Slice][Field];
}

/** An action that sets any one field of a slice. */
export const propSetter =
  <Slice extends keyof RootState>(type: ActionType) =>
  <Field extends keyof RootState[Slice]>(prop: Field, value: RootState[Slice][Field]): AppAction => ({
    type,
    prop,
    value,
  });
