import { wait } from '../platform/wait';
import { createTrust } from './trust';
import { createWebServices, type ServiceParts, shakeHands } from './webServices';

const PATIENCE = 20_000;

/** A client whose requests wait for the handshake, which the first of them begins. */
export function createTrustedServices(
  parts: Omit<ServiceParts, 'isTrusted' | 'renewTrust'>,
  patience: () => Promise<void> = () => wait(PATIENCE),
) {
  const webServices = createWebServices({
    ...parts,
    isTrusted: () => handshake.proof(),
    renewTrust: () => handshake.newProof(),
  });
  const handshake = createTrust(isOvertaken => shakeHands(webServices, parts, isOvertaken), patience);
  return {
    webServices,
    /** Goes before any other request; false when the service cannot be reached or understood. */
    performHandshake: handshake.proof,
  };
}
