/*
 * Recognises speech through the browser's own API, with a new recogniser for each start. The
 * latest one stays in the module, where `stopSpeech` and the owner's abort find it. Events go to
 * whoever owns speech when they come, so a caller takes ownership before it starts.
 */
import { createSpeechOwner } from './speechOwner';

interface Recognition {
  lang: string;
  maxAlternatives: number;
  onspeechstart: () => void;
  onend: () => void;
  onresult: (event: { results: ArrayLike<ArrayLike<{ transcript: string }>> }) => void;
  onerror: () => void;
  start(): void;
  stop(): void;
  abort(): void;
}

declare global {
  interface Window {
    SpeechRecognition?: new () => Recognition;
    webkitSpeechRecognition?: new () => Recognition;
  }
}

let recognition: Recognition | undefined;

const owner = createSpeechOwner(() => recognition?.abort());

export const takeSpeech = owner.take;

/** Listens in a language, for example "ar-QA"; rejects when the device cannot. */
export async function startSpeech(locale: string): Promise<void> {
  const Recogniser = window.SpeechRecognition ?? window.webkitSpeechRecognition;
  if (!Recogniser) throw new Error('This browser recognises no speech');
  recognition = new Recogniser();
  recognition.lang = locale;
  recognition.maxAlternatives = 5;
  recognition.onspeechstart = () => owner.current()?.onStart?.();
  recognition.onend = () => owner.current()?.onEnd();
  // The outer list holds phrases, the inner one the alternatives for a phrase. Only the first
  // phrase is read, and with `maxAlternatives` at 5 it brings up to five texts.
  recognition.onresult = ({ results }) =>
    owner.current()?.onResults(Array.from(results[0], ({ transcript }) => transcript));
  recognition.onerror = () => owner.current()?.onError();
  recognition.start();
}

export async function stopSpeech(): Promise<void> {
  recognition?.stop();
}
