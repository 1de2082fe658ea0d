/*
 * Draws the voice sheet from its props alone and keeps no state. The headline follows isListening,
 * the line below the waves shows what was heard, and taps go back to the owner through onToggle
 * and onClose.
 */
import { Modal, Pressable, StyleSheet } from 'react-native';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { Pause } from '../motion/Pause';
import { Touch } from '../Touch';
import { ListeningWaves } from './ListeningWaves';

interface VoiceSheetProps {
  isOpen: boolean;
  isListening: boolean;
  /** What was heard. */
  text: string;
  onToggle(): void;
  onClose(): void;
}

/**
 * The closing area is drawn before the card, so the card lies above it, and a tap on the card
 * toggles listening instead of closing. An empty text is drawn as a blank, so that its line keeps
 * its height.
 */
export function VoiceSheet({ isOpen, isListening, text, onToggle, onClose }: VoiceSheetProps) {
  const { listening, tapToSpeech } = appStrings.componentsStrings;
  // Serves as both the card's label and its live headline, so the two can't disagree.
  const state = isListening ? listening : tapToSpeech;
  return (
    <Modal
      aria-label={appStrings.kit.voiceSearch}
      visible={isOpen}
      transparent
      animationType="slide"
      onRequestClose={onClose}
    >
      <Box flex={1} justifyContent="center" padding="l">
        <Pressable
          style={StyleSheet.absoluteFill}
          onPress={onClose}
          accessibilityRole="button"
          accessibilityLabel={appStrings.kit.close}
        />
        <Touch
          label={state}
          onPress={onToggle}
          pressedOpacity={1}
          height={300}
          alignItems="center"
          justifyContent="space-between"
          padding="m"
          borderRadius="sheet"
          backgroundColor="Secondary_700"
        >
          <Text variant="title_3_Meduim" color="White" aria-live="polite">
            {state}
          </Text>
          <ListeningWaves isPlaying={isListening} />
          <Text variant="title_1_Meduim" color="White" fontStyle="italic" numberOfLines={1}>
            {text || ' '}
          </Text>
        </Touch>
        <Pause />
      </Box>
    </Modal>
  );
}
