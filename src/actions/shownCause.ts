import type { ProjectItem } from '../services/records/catalogue';
import { act } from '../store/run';

/**
 * Puts a cause that was loaded before back where the donation pages find it. Requests for any other cause that are
 * still under way come too late.
 */
export const showCause = act(({ dispatch, getState, turns }, mosque: ProjectItem) => {
  turns.take('MOSQUE_FETCH_SUCESS');
  if (getState().project.projectItem !== mosque) dispatch({ type: 'MOSQUE_FETCH_SUCESS', mosque });
});
