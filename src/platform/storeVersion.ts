import { browserStore } from './browserStore';
import { report } from './preview';

/** The version of the app in its store; a browser has no store, and is told one by `store.version` in its own. */
export async function getStoreVersion(): Promise<string | undefined> {
  return browserStore().getItem('store.version') ?? undefined;
}

export async function openStorePage(): Promise<void> {
  report('store', 'openPage');
}
