import type { wait } from '../platform/wait';
import { responseIn } from './refused';
import type { ServiceSession, SessionValues } from './session';
import { shared } from './trust';

/** The signature is wrong, or the donor unknown. */
export const UNAUTHORIZED = 401;

const TRIES = 5;
const PAUSE = 1000;

/**
 * Whether the service doesn't know a donor: for some seconds it may refuse everybody who is signed in. `ask` tells the
 * status of an answer; any but this refusal, or none at all, leaves them signed in.
 */
export async function isUnknown(ask: () => Promise<number | undefined>, pause: typeof wait): Promise<boolean> {
  for (let tries = 1; (await ask()) === UNAUTHORIZED; tries++) {
    if (tries === TRIES) return true;
    await pause(PAUSE);
  }
  return false;
}

/**
 * Tells whether a refusal means that the donor's session is over. `askForDonor` is refused only where the service doesn't
 * know them; one such series of questions serves all who are refused at once.
 */
export function createSessionCheck(session: ServiceSession, askForDonor: () => Promise<unknown>, pause: typeof wait) {
  /**
   * A wrong signature is refused in the same way, but not twice: the first refusal has brought a new handshake. Where that
   * is refused too, everybody is: the question isn't even asked.
   */
  const makeSure = shared(async (token: string): Promise<void> => {
    // The donor may leave, or sign in again, between two questions.
    const isSame = () => session.read().token === token;
    const ask = async () =>
      isSame()
        ? askForDonor().then(
            () => undefined,
            error => responseIn(error).status,
          )
        : undefined;
    if ((await isUnknown(ask, pause)) && isSame()) session.end();
  });

  return async (status: number | undefined, { token }: SessionValues): Promise<boolean> => {
    if (status !== UNAUTHORIZED) return false;
    if (token && token === session.read().token) await makeSure(token);
    return Boolean(session.read().hasEnded);
  };
}
