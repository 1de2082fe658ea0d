import { appStrings } from '../localization/strings';
import { showAlert } from './alert';
import { browserStore } from './browserStore';
import { report } from './preview';

/** The version of the app in its store; a browser has no store, and is told one by `store.version` in its own. */
export async function getStoreVersion(): Promise<string | undefined> {
  return browserStore().getItem('store.version') ?? undefined;
}

export async function openStorePage(): Promise<void> {
  report('store', 'openPage');
}

/** Lets the donor rate the app where it was bought; a browser asks by itself. */
export async function rateApp(): Promise<void> {
  const { RateApp, RateAppDescription } = appStrings.ProfileStrings;
  const answers = [5, 4, 3, 2, 1].map(stars => ({
    text: '★'.repeat(stars),
    onPress: () => report('store', 'rate', stars),
  }));
  showAlert(RateApp, RateAppDescription, answers);
}
