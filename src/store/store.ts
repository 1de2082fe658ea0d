import { applyMiddleware, legacy_createStore } from 'redux';
import { type ThunkAction, type ThunkDispatch, withExtraArgument } from 'redux-thunk';
import type { ServiceSession } from '../services/session';
import type { WebServices } from '../services/webServices';
import type { ActionType } from './family';
import type { Queries } from './pagedList';
import type { Services } from './ports';
import { type RootState, rootReducer } from './rootReducer';
import { createTurns, type Turns } from './turns';

export type { RootState } from './rootReducer';

/** A type and the fields that its slice reads. */
export interface AppAction {
  type: ActionType;
  [field: string]: unknown;
}

/** The services, and what the engines remember between requests. */
export type Extra = Services & { turns: Turns; queries: Queries };

export type AppDispatch = ThunkDispatch<RootState, Extra, AppAction>;

/** An action that runs: it may wait, call the service and dispatch others. */
export type Thunk<Result = void> = ThunkAction<Result, RootState, Extra, AppAction>;

/** The client reads the session afresh for every call, and puts the handshake's values into it. */
const sessionOf = (
  store: { getState(): RootState; dispatch: AppDispatch },
  storage: Services['storage'],
  endSession: StoreParts['endSession'],
): ServiceSession => ({
  read: () => store.getState().auth,
  change: (prop, value) => void store.dispatch({ type: 'LOGIN_PROP_CHANGED', prop, value }),
  forgetGuest: () => storage.remove('tempDonorId'),
  end: () => void store.dispatch(endSession()),
});

export interface StoreParts extends Omit<Services, 'api'> {
  /** Makes the web-service client for the store's own session. */
  connect(session: ServiceSession): WebServices;
  /** What follows when the service has ended the donor's session. */
  endSession(): Thunk<unknown>;
}

export function createStore({ connect, endSession, ...services }: StoreParts) {
  const extra = { ...services, turns: createTurns(), queries: new Map() } as Extra;
  const store = legacy_createStore(
    rootReducer,
    applyMiddleware<AppDispatch, RootState>(withExtraArgument<RootState, AppAction, Extra>(extra)),
  );
  extra.api = connect(sessionOf(store, services.storage, endSession));
  return Object.assign(store, { api: extra.api });
}
