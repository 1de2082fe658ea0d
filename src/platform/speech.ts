export interface SpeechHandlers {
  onStart?(): void;
  onEnd(): void;
  /** The recognised alternatives, the likeliest first. */
  onResults(texts: string[]): void;
  onError(): void;
}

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

let owner: SpeechHandlers | undefined;
let recognition: Recognition | undefined;

/** Takes the app's one recogniser over. The result lets go of it, and ends its listening unless another took over. */
export function takeSpeech(handlers: SpeechHandlers): () => void {
  owner = handlers;
  return () => {
    if (owner !== handlers) return;
    owner = undefined;
    recognition?.abort();
  };
}

/** Listens in a language, for example "ar-QA"; rejects when the device cannot. */
export async function startSpeech(locale: string): Promise<void> {
  const Recogniser = window.SpeechRecognition ?? window.webkitSpeechRecognition;
  if (!Recogniser) throw new Error('This browser recognises no speech');
  recognition = new Recogniser();
  recognition.lang = locale;
  recognition.maxAlternatives = 5;
  recognition.onspeechstart = () => owner?.onStart?.();
  recognition.onend = () => owner?.onEnd();
  recognition.onresult = ({ results }) => owner?.onResults(Array.from(results[0], ({ transcript }) => transcript));
  recognition.onerror = () => owner?.onError();
  recognition.start();
}

export async function stopSpeech(): Promise<void> {
  recognition?.stop();
}
