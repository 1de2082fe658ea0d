/*
 * Draws a banner with an orb, a short text and a badge, which opens the first step of the voice
 * assistant's introduction. Whether it should be seen is for the caller to decide.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../../components/Icon';
import { Touch } from '../../components/Touch';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { voiceLanguage } from './hub/voiceLanguage';
import { Orb } from './voice/Orb';

/**
 * Chosen once, as the module loads. The Arabic parts are later joined by a line break, the English
 * ones by a space.
 */
const words = isRTL ? ['الان،', 'يمكن التبرع باستخدام سيري'] : ['Now,', 'You can donate using Siri.'];

/** Tells that a donation can be spoken. */
export function VoiceTip() {
  // The voice language is asked for at the tap and not while drawing, so one that was read in the
  // meantime still counts.
  const { navigate } = useNavigation();
  return (
    <Touch style={styles.tip} onPress={() => navigate('siriOnboardStep1', { siriLang: voiceLanguage() })}>
      <Orb size={40} />
      <Text variant="bodyMeduim" flex={1}>
        {words.join(isRTL ? '\n' : ' ')}
      </Text>
      <Icon name="chevronForward" size={18} />
      <Box style={styles.badge}>
        <Text variant="Caption_2_Meduim" color="White">
          {appStrings.home.new}
        </Text>
      </Box>
    </Touch>
  );
}

/**
 * The badge hangs 8 over the upper edge of the tip; its place is given from the start side, so it
 * changes sides with the direction of the text.
 */
const styles = StyleSheet.create({
  tip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 24,
    marginTop: 8,
    padding: 12,
    borderRadius: 16,
    backgroundColor: Colors.Secondary_100,
  },
  badge: {
    position: 'absolute',
    top: -8,
    start: 16,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: Colors.Primary,
  },
});
