import { appStrings } from '../../localization/strings';
import { Icon } from '../Icon';
import { Touch } from '../Touch';
import { useVoiceSearch, type VoiceSearchOptions } from './useVoiceSearch';
import { VoiceSheet } from './VoiceSheet';

/** The microphone of a search bar, and the sheet that listens. */
export function VoiceSearch({ text, ...options }: VoiceSearchOptions & { text: string }) {
  const { isOpen, isListening, open, close, toggle } = useVoiceSearch(options);
  return (
    <>
      <Touch
        label={appStrings.kit.voiceSearch}
        onPress={open}
        width={38}
        height={38}
        alignItems="center"
        justifyContent="center"
      >
        <Icon name="mic" size={20} color="Primary" />
      </Touch>
      <VoiceSheet isOpen={isOpen} isListening={isListening} text={text} onToggle={toggle} onClose={close} />
    </>
  );
}
