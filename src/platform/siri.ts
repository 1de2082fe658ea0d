import { settings } from '../settings';

/** The language of the phone's voice assistant, for example "en-US"; nothing where the app has no bridge to it. */
export async function getSelectedSiriLanguage(): Promise<string | undefined> {
  return settings.previewOs === 'ios' ? navigator.language : undefined;
}
