import { FormPage } from '../../components/form/FormPage';
import { passwordNeeds } from '../../components/form/newPassword';
import { PasswordField } from '../../components/form/PasswordField';
import { useForm } from '../../components/form/useForm';
import { Icon } from '../../components/Icon';
import { changePasswordAction } from '../../domain/account/profile';
import { useAppDispatch } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { sessionRecording } from '../../platform/sessionRecording';
import { Box, Text } from '../../theme/kit';
import { passwordRules } from './passwordRules';

export default function ChangePassword() {
  const dispatch = useAppDispatch();
  const { goBack } = useNavigation();
  const texts = appStrings.ProfileStrings;
  useScreenVisits('Change Password');
  const { field, send, values, isBusy } = useForm({
    initial: { current: '', password: '', repeated: '' },
    rules: passwordRules,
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
      <PasswordField {...field('current')} label={texts.currentPassword} />
      <Box gap="s">
        <PasswordField {...field('password')} label={texts.newPassword} autoComplete="new-password" />
        <Needs password={values.password} />
      </Box>
      <PasswordField {...field('repeated')} label={texts.conifrmNewPassword} autoComplete="new-password" />
    </FormPage>
  );
}

const needs = [
  ['length', 'atleast8characters'],
  ['capital', 'atleastOneCapitalLetter'],
  ['digit', 'atleastOneNumber'],
  ['special', 'atleastOneSpecialCharacter'],
] as const;

/** What makes a good password: advice, which the service may insist on. */
const Needs = ({ password }: { password: string }) => (
  <Box gap="ss" paddingHorizontal="s">
    {needs.map(([need, text]) => (
      <Box key={need} flexDirection="row" alignItems="center" gap="s">
        {password !== '' && <Mark isMet={passwordNeeds[need].test(password)} />}
        <Text variant="Caption_1_Regular" flex={1}>
          {appStrings.ProfileStrings[text]}
        </Text>
      </Box>
    ))}
  </Box>
);

const Mark = ({ isMet }: { isMet: boolean }) =>
  isMet ? <Icon name="check" size={14} color="Tertiary03_700" /> : <Icon name="close" size={14} color="Error" />;
