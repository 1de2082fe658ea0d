import { keepLinks } from './incomingLinks';

/** Starts the app afresh, with nothing but what is stored. */
export async function restart(): Promise<void> {
  await keepLinks();
  window.location.reload();
}
