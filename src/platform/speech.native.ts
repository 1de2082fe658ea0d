/*
 * Keeps one native recogniser for the app and sends its events to whoever owns speech at that
 * moment. A caller has to take ownership with `takeSpeech` before it starts, or its events reach
 * nobody.
 */
import type { ExpoSpeechRecognitionModule } from 'expo-speech-recognition';
import type * as Browser from './speech';
import { createSpeechOwner } from './speechOwner';

type Recogniser = typeof ExpoSpeechRecognitionModule;

/**
 * Empty until the first start; until then stopping and aborting do nothing.
 */
let loaded: Recogniser | undefined;

const owner = createSpeechOwner(() => loaded?.abort());

export const takeSpeech: typeof Browser.takeSpeech = owner.take;

/** Loaded at its first use, since Expo Go lacks it. */
function load(): Recogniser {
  const recogniser: Recogniser = require('expo-speech-recognition').ExpoSpeechRecognitionModule;
  // The listeners are added once, with the loading. Each looks up the owner when its event comes,
  // so a change of owner needs no new listeners.
  recogniser.addListener('speechstart', () => owner.current()?.onStart?.());
  recogniser.addListener('end', () => owner.current()?.onEnd());
  recogniser.addListener('error', () => owner.current()?.onError());
  recogniser.addListener('result', ({ results }) =>
    owner.current()?.onResults(results.map(({ transcript }) => transcript)),
  );
  return recogniser;
}

export const startSpeech: typeof Browser.startSpeech = async locale => {
  loaded ??= load();
  const { granted } = await loaded.requestPermissionsAsync();
  if (!granted) throw new Error('The donor does not let the app listen');
  loaded.start({ lang: locale, maxAlternatives: 5 });
};

export const stopSpeech: typeof Browser.stopSpeech = async () => loaded?.stop();
