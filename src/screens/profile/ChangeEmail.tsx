import { EmailField } from '../../components/form/EmailField';
import { FormPage } from '../../components/form/FormPage';
import { emailRequired } from '../../components/form/rules';
import { useForm } from '../../components/form/useForm';
import { submitEditEmail } from '../../domain/account/profile';
import { useAppDispatch } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { reportAction } from '../../platform/reports';
import { Text } from '../../theme/kit';

const NAME = 'Change Email';

export default function ChangeEmail() {
  const dispatch = useAppDispatch();
  const goBack = useBack(NAME);
  const texts = appStrings.ChangeEmailStrings;
  useScreenVisit(NAME);
  const { field, send, isBusy } = useForm({
    initial: { email: '' },
    rules: { email: emailRequired },
    send({ email }) {
      reportAction(NAME, texts.changeEmailButton);
      return dispatch(submitEditEmail(email));
    },
  });
  return (
    <FormPage
      title={texts.changeEmailTitle}
      onBack={goBack}
      drawing="letter"
      isBusy={isBusy}
      button={{ title: texts.changeEmailButton, onPress: send }}
    >
      <EmailField {...field('email')} label={texts.email} />
      {[texts.changeEmailGuide1, texts.changeEmailGuide2].map(guide => (
        <Text key={guide} variant="bodyRegular" color="Muted">
          {guide}
        </Text>
      ))}
    </FormPage>
  );
}
