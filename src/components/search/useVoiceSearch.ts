/*
 * Turns speech into a search. While the screen has focus the hook takes the recogniser's
 * callbacks; a result is shown at once and searched for after READING_TIME. The timer in one ref
 * links the steps: listening again, resting, closing or losing focus clears it, so the waiting
 * search is dropped.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef, useState } from 'react';
import { cleanSearchText } from '../../domain/catalogue/recentSearches';
import { isRTL } from '../../platform/layoutDirection';
import { startSpeech, stopSpeech, takeSpeech } from '../../platform/speech';

/** How long the donor sees what was heard before the search begins. */
const READING_TIME = 1500;

export interface VoiceSearchOptions {
  /** Shows what was heard; emptied when listening begins. */
  setText(text: string): void;
  onSearch?(text: string): void;
}

/** Listens for a search text while its screen is in front. */
export function useVoiceSearch({ setText, onSearch }: VoiceSearchOptions) {
  const [isOpen, setOpen] = useState(false);
  const [isListening, setListening] = useState(false);
  const beginning = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Drops a waiting search first, so a tap during READING_TIME starts over instead of searching
  // for the old words. When starting fails, only the listening ends and the sheet stays open for
  // another try.
  const listen = async () => {
    clearTimeout(beginning.current);
    setListening(true);
    setText('');
    await startSpeech(isRTL ? 'ar-QA' : 'en-US').catch(() => setListening(false));
  };
  const rest = () => {
    clearTimeout(beginning.current);
    setListening(false);
    stopSpeech().catch(() => undefined);
  };
  const close = () => {
    rest();
    setOpen(false);
  };

  const search = useEffectEvent((text: string) => {
    close();
    onSearch?.(text);
  });
  // An effect event, because the focus effect has no dependencies and keeps its first callbacks;
  // this way they still reach the latest setText and onSearch.
  const hear = useEffectEvent(([likeliest = '']: readonly string[]) => {
    const text = cleanSearchText(likeliest);
    setText(text);
    setListening(false);
    beginning.current = setTimeout(() => search(text), READING_TIME);
  });
  useFocusEffect(
    useCallback(() => {
      const fallSilent = () => setListening(false);
      const giveBack = takeSpeech({ onEnd: fallSilent, onError: fallSilent, onResults: texts => hear(texts) });
      return () => {
        clearTimeout(beginning.current);
        giveBack();
        setListening(false);
        setOpen(false);
      };
    }, []),
  );

  return {
    isOpen,
    isListening,
    open() {
      setOpen(true);
      listen();
    },
    close,
    toggle: () => (isListening ? rest() : listen()),
  };
}
