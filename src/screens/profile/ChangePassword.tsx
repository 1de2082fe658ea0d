import { FormPage } from '../../components/form/FormPage';
import { PasswordField } from '../../components/form/PasswordField';
import { PasswordNeeds } from '../../components/form/PasswordNeeds';
import { useForm } from '../../components/form/useForm';
import { TextButton } from '../../components/TextButton';
import { changePasswordAction } from '../../domain/account/profile';
import { useAppDispatch } from '../../hooks/store';
import { useKept } from '../../hooks/useKept';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { sessionRecording } from '../../platform/sessionRecording';
import { Box } from '../../theme/kit';
import { passwordRules } from './passwordRules';

export default function ChangePassword() {
  const dispatch = useAppDispatch();
  // Who has signed in by a code is asked for no old password, and may have none.
  const isByCode = useKept('loginType') === '1';
  const { goBack, navigate } = useNavigation();
  const texts = appStrings.ProfileStrings;
  useScreenVisits('Change Password');
  const { field, send, values, isBusy } = useForm({
    initial: { current: '', password: '', repeated: '' },
    rules: isByCode ? { ...passwordRules, current: undefined } : passwordRules,
    send({ current, password }) {
      const { changePassword } = texts;
      sessionRecording.logEvent('custom_call_to_action', { pageName: changePassword, action: changePassword });
      return dispatch(changePasswordAction(current, password));
    },
  });
  return (
    <FormPage
      title={texts.changePassword}
      onBack={goBack}
      isBusy={isBusy}
      button={{ title: texts.changePassword, onPress: send }}
    >
      <Box>
        <PasswordField
          {...field('current')}
          label={isByCode ? `${texts.currentPassword} ${appStrings.projects.optional}` : texts.currentPassword}
        />
        <TextButton
          title={appStrings.authStrings.forgetPassword}
          onPress={() => navigate('RecoveryOptionsPassword')}
          alignSelf="flex-start"
        />
      </Box>
      <Box gap="s">
        <PasswordField {...field('password')} label={texts.newPassword} autoComplete="new-password" />
        <PasswordNeeds password={values.password} />
      </Box>
      <PasswordField {...field('repeated')} label={texts.conifrmNewPassword} autoComplete="new-password" />
    </FormPage>
  );
}
