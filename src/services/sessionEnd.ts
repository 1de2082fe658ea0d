import { responseIn } from './refused';
import type { ServiceSession, SessionValues } from './session';
import { shared } from './trust';

/** The signature is wrong, or the donor unknown. */
export const UNAUTHORIZED = 401;

/**
 * Tells whether a refusal means that the donor's session is over. `askForDonor` is refused only where the service doesn't
 * know them; one such question serves all who are refused at once.
 */
export function createSessionCheck(session: ServiceSession, askForDonor: () => Promise<unknown>) {
  /**
   * A wrong signature is refused in the same way, but not twice: the first refusal has brought a new handshake. Where that
   * is refused too, everybody is: the question isn't even asked.
   */
  const makeSure = shared(async (token: string): Promise<void> => {
    const status = await askForDonor().then(
      () => undefined,
      error => responseIn(error).status,
    );
    if (status === UNAUTHORIZED && session.read().token === token) session.end();
  });

  return async (status: number | undefined, { token }: SessionValues): Promise<boolean> => {
    if (status !== UNAUTHORIZED) return false;
    if (token && token === session.read().token) await makeSure(token);
    return Boolean(session.read().hasEnded);
  };
}
