import type { Services } from './ports';

/**
 * The gate above the screens opens once the device's store has answered. Nothing of the basket is kept on the device:
 * the service holds it.
 */
export function createPersistor(storage: Pick<Services['storage'], 'get'>) {
  const whenReady = storage.get('cart').then(
    () => {},
    () => {},
  );
  return { whenReady };
}
