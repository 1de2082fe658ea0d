import { keepFollowedLink } from './firstLink';

/** Starts the app afresh, with nothing but what is stored. */
export async function restart(): Promise<void> {
  await keepFollowedLink();
  window.location.reload();
}
