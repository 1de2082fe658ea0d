import type { ExpoSpeechRecognitionModule } from 'expo-speech-recognition';
import type * as Browser from './speech';

type Recogniser = typeof ExpoSpeechRecognitionModule;

let owner: Browser.SpeechHandlers | undefined;
let loaded: Recogniser | undefined;

/** Loaded at its first use, since Expo Go lacks it. */
function load(): Recogniser {
  const recogniser: Recogniser = require('expo-speech-recognition').ExpoSpeechRecognitionModule;
  recogniser.addListener('speechstart', () => owner?.onStart?.());
  recogniser.addListener('end', () => owner?.onEnd());
  recogniser.addListener('error', () => owner?.onError());
  recogniser.addListener('result', ({ results }) => owner?.onResults(results.map(({ transcript }) => transcript)));
  return recogniser;
}

export const takeSpeech: typeof Browser.takeSpeech = handlers => {
  owner = handlers;
  return () => {
    if (owner !== handlers) return;
    owner = undefined;
    loaded?.abort();
  };
};

export const startSpeech: typeof Browser.startSpeech = async locale => {
  loaded ??= load();
  const { granted } = await loaded.requestPermissionsAsync();
  if (!granted) throw new Error('The donor does not let the app listen');
  loaded.start({ lang: locale, maxAlternatives: 5 });
};

export const stopSpeech: typeof Browser.stopSpeech = async () => loaded?.stop();
