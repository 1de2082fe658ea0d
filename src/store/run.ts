import type { AppDispatch, Extra, RootState, Thunk } from './store';

/** What an action has at hand while it runs. The session is read from the state at that moment, never earlier. */
export interface Run extends Extra {
  dispatch: AppDispatch;
  getState: () => RootState;
}

/** An action creator that does more than one request: `act` hands it what it works with, before its own arguments. */
export const act =
  <Args extends unknown[], Result>(work: (run: Run, ...args: Args) => Result) =>
  (...args: Args): Thunk<Result> =>
  (dispatch, getState, extra) =>
    work({ ...extra, dispatch, getState }, ...args);
