/*
 * Asks for the app's language and brings the app up in it. A tap on a card runs `choose`, which
 * saves the language first and only then either opens the tracking question or restarts the app.
 * If saving fails, the donor is told so and goes on to the main page without a restart. The fixed
 * texts stand in both languages.
 */
import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconTile } from '../../components/IconTile';
import { Touch } from '../../components/Touch';
import { switchLanguage } from '../../domain/session/language';
import { useAppDispatch } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import type { Language } from '../../localization/texts';
import { hideLaunchScreen } from '../../platform/launchScreen';
import { showNativeToast } from '../../platform/nativeToast';
import { restart } from '../../platform/restart';
import { hasTrackingQuestion } from '../../platform/tracking';
import type { ColorName } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { shadows } from '../../theme/shadows';

/**
 * What one card needs to present a language in its own script.
 */
interface Choice {
  language: Language;
  name: string;
  /** The letter that stands for the language. */
  letter: string;
  /**
   * Used for the letter and the name alike, so it must contain the script of both: Fira Sans for
   * Latin, Almarai for Arabic.
   */
  font: string;
  ink: ColorName;
  /**
   * Colour of the disc behind the letter, which is drawn in `ink`.
   */
  ground: ColorName;
}

/**
 * The cards stand in this order, and `language` is their key, so it may occur once only.
 */
const choices: Choice[] = [
  {
    language: 'en',
    name: 'English',
    letter: 'A',
    font: 'FiraSans-SemiBold',
    ink: 'Secondary',
    ground: 'Secondary_200',
  },
  { language: 'ar', name: 'العربية', letter: 'ع', font: 'Almarai-Bold', ink: 'Primary', ground: 'Primary_200' },
];

/** Says the same in both languages: the donor has yet to choose one. */
const Bilingual = ({ ar, en, isTitle = false }: { ar: string; en: string; isTitle?: boolean }) => (
  <Box alignItems="center">
    <Text
      fontFamily={isTitle ? 'Almarai-Bold' : 'Almarai-Regular'}
      fontSize={isTitle ? 20 : 14}
      lineHeight={isTitle ? 32 : 24}
      textAlign="center"
      color="Black"
    >
      {ar}
    </Text>
    <Text
      fontFamily={isTitle ? 'FiraSans-Medium' : 'FiraSans-Regular'}
      fontSize={isTitle ? 18 : 14}
      lineHeight={isTitle ? 28 : 22}
      textAlign="center"
      color="Black"
    >
      {en}
    </Text>
  </Box>
);

/**
 * The disc with the letter is hidden from screen readers, which leaves the name as what they read.
 * The height is a minimum, so larger text can stretch the card.
 */
const Card = ({ choice, onPress }: { choice: Choice; onPress: () => void }) => (
  <Touch
    onPress={onPress}
    width={130}
    minHeight={138}
    marginHorizontal="s"
    alignItems="center"
    justifyContent="center"
    backgroundColor="White"
    borderRadius="sheet"
    style={{ boxShadow: shadows.card }}
  >
    <Box
      aria-hidden
      width={56}
      height={56}
      alignItems="center"
      justifyContent="center"
      backgroundColor={choice.ground}
      style={{ borderRadius: 28 }}
    >
      <Text fontFamily={choice.font} fontSize={26} lineHeight={36} color={choice.ink} textAlign="center">
        {choice.letter}
      </Text>
    </Box>
    <Text fontFamily={choice.font} fontSize={16} lineHeight={24} marginTop="m" textAlign="center" color="Black">
      {choice.name}
    </Text>
  </Touch>
);

/** The first screen of a new installation. */
export default function ChooseLanguage() {
  // The page has no frame that keeps clear of notches and system bars, so the insets become
  // padding. Below, 32 is added: an inset of 34 gives 66.
  const { top, bottom } = useSafeAreaInsets();
  const { navigate, reset } = useNavigation();
  const dispatch = useAppDispatch();
  useScreenVisit('Choose Language');
  // Effects run after the first render is committed, so the launch screen goes away only once this
  // page can take its place. The empty list keeps it to one call per mount.
  useEffect(hideLaunchScreen, []);

  async function choose(language: Language) {
    try {
      // Has to finish before anything below: a restart during the save could bring the app up
      // without the choice.
      await dispatch(switchLanguage(language));
    } catch {
      // The `return` after this message ends `choose`, so a failed save leads neither to the
      // tracking question nor to a restart.
      showNativeToast(appStrings.start.notSaved, { long: true });
      // After a restart the app would ask again.
      return reset('MainPage');
    }
    // Where the question exists, the restart is still owed when this function ends;
    // `restartNeeded` tells the next screen so. Elsewhere the app restarts right here.
    if (hasTrackingQuestion) navigate('CustomizedATTPermissionScreen', { restartNeeded: true });
    else await restart();
  }

  // The inner box takes all free height and centres the question with its cards, which pushes the
  // hint about the settings to the bottom edge.
  return (
    <Box
      flex={1}
      backgroundColor="Background"
      alignItems="center"
      style={{ paddingTop: top, paddingBottom: bottom + 32 }}
    >
      <Box flex={1} alignItems="center" justifyContent="center">
        <IconTile icon="globe" size={88} isRound marginBottom="l" />
        <Bilingual isTitle ar="قم باختيار لغتك المفضلة" en="Choose your default language" />
        <Box flexDirection="row" marginTop="xl">
          {choices.map(choice => (
            <Card key={choice.language} choice={choice} onPress={() => void choose(choice.language)} />
          ))}
        </Box>
      </Box>
      <Bilingual ar="يمكنك تغيير اللغة لاحقاً من الإعدادات" en="You can change app language later from app settings" />
    </Box>
  );
}
