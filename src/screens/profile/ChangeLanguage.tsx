import { FormPage } from '../../components/form/FormPage';
import { RadioRow } from '../../components/form/RadioRow';
import { changeLanguage } from '../../domain/account/language';
import { useAppDispatch } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useBusy } from '../../hooks/useBusy';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import type { Language } from '../../localization/texts';
import { isRTL } from '../../platform/layoutDirection';
import { reportAction } from '../../platform/reports';
import { Box } from '../../theme/kit';

const NAME = 'Change Language';

/** Each in its own script: whoever can't read one finds the other. */
const languages = [
  { language: 'en', name: 'English' },
  { language: 'ar', name: 'العربية' },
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
    <FormPage onBack={goBack} title={appStrings.ProfileStrings.chooseAppLanguage} isBusy={isBusy}>
      <Box accessibilityRole="radiogroup">
        {languages.map(({ language, name }) => (
          <RadioRow
            key={language}
            label={name}
            isChosen={(language === 'ar') === isRTL}
            onPress={() => void run(() => choose(language))}
          />
        ))}
      </Box>
    </FormPage>
  );
}
