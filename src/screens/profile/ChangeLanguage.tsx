import { FormPage } from '../../components/form/FormPage';
import { Icon } from '../../components/Icon';
import { Touch } from '../../components/Touch';
import { changeLanguage } from '../../domain/account/language';
import { useAppDispatch } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useBusy } from '../../hooks/useBusy';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { appStrings, type Language } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import { reportAction } from '../../platform/reports';
import { Box, Text } from '../../theme/kit';

const NAME = 'Change Language';

/** Each in its own script: whoever can't read one finds the other. */
const languages = [
  { language: 'en', name: 'English', font: 'FiraSans-Medium' },
  { language: 'ar', name: 'العربية', font: 'Almarai-Bold' },
] as const;

export default function ChangeLanguage() {
  const dispatch = useAppDispatch();
  const goBack = useBack(NAME);
  const [isBusy, run] = useBusy();
  useScreenVisit(NAME);

  function choose(language: Language) {
    reportAction(NAME, language);
    return dispatch(changeLanguage(language));
  }
  return (
    <FormPage onBack={goBack} heading={appStrings.ProfileStrings.chooseAppLanguage} isBusy={isBusy}>
      <Box accessibilityRole="radiogroup">
        {languages.map(({ language, name, font }) => {
          const isChosen = (language === 'ar') === isRTL;
          return (
            <Touch
              key={language}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => void run(() => choose(language))}
              flexDirection="row"
              alignItems="center"
              justifyContent="space-between"
              minHeight={56}
              borderBottomWidth={1}
              borderColor="LightStrock"
            >
              <Text fontFamily={font} fontSize={16} lineHeight={24} color="Black">
                {name}
              </Text>
              {isChosen && <Icon name="check" size={20} color="Success" />}
            </Touch>
          );
        })}
      </Box>
    </FormPage>
  );
}
