/*
 * Puts a microphone button beside the sheet that it opens: the hook keeps whether the sheet is
 * open and listening, while the text stays with the caller, who receives it through setText and
 * passes it back as a prop.
 */
import { appStrings } from '../../localization/strings';
import { IconButton } from '../IconButton';
import { useVoiceSearch, type VoiceSearchOptions } from './useVoiceSearch';
import { VoiceSheet } from './VoiceSheet';

/** The microphone of a search bar, and the sheet that listens. */
export function VoiceSearch({ text, ...options }: VoiceSearchOptions & { text: string }) {
  const { isOpen, isListening, open, close, toggle } = useVoiceSearch(options);
  return (
    <>
      <IconButton icon="mic" size={20} color="Primary" label={appStrings.kit.voiceSearch} onPress={open} />
      <VoiceSheet isOpen={isOpen} isListening={isListening} text={text} onToggle={toggle} onClose={close} />
    </>
  );
}
