import { pauseAfter } from '../../platform/wait';
import { act, type Run } from '../../store/run';
import { generalData } from '../../store/selectors';
import { GetHVAppHomePageInfo } from './home';

/**
 * Whoever wants home while a request for it is on its way waits for the answer to that one, however often they press:
 * further ones would keep a busy service down. One that is lost has failed after a minute.
 */
export const askForHome = act(({ dispatch, turns }) =>
  turns.alone('home', () => dispatch(GetHVAppHomePageInfo()).catch(() => {})),
);

/**
 * Where a donation goes that names no country. The answer that tells so may be late or lost: where the last visit hasn't
 * told either, nobody can say whom the money would reach.
 */
export async function generalCountry({ dispatch, getState }: Run): Promise<number | undefined> {
  const country = () => generalData(getState()).GeneralCountryId;
  const isTold = () => country() !== undefined || getState().globalData.isKnown;
  if (!isTold()) await dispatch(askForHome());
  if (!isTold()) throw new Error('The general country is unknown');
  return country();
}

/** By then a donor hears that nothing has come. The app goes on asking. */
export const HOME_PATIENCE = 7_000;

const FIRST_PAUSE = 10_000;
const WAITING = 'waiting for home';

/**
 * Asks for home until it has come: it also tells what guests may pay. Begun anew, it doesn't wait for the end of the last
 * pause; with a `failure`, only for a first one.
 */
export const waitForHome = act(async ({ dispatch, getState, turns, wait }, failure?: 'failure'): Promise<void> => {
  const isNewest = turns.take(WAITING);
  const isWaiting = () => isNewest() && !getState().globalData.isKnown;
  for (let failures = failure ? 1 : 0; isWaiting(); failures++) {
    if (failures > 0) await wait(pauseAfter(failures, FIRST_PAUSE));
    if (isWaiting()) await dispatch(askForHome());
  }
});

export const stopWaitingForHome = act(({ turns }): void => void turns.take(WAITING));
