/*
 * Collects a user name and a password typed twice, and hands the name and one password to the next
 * step as navigation parameters. The form hook holds values and rules, while a separate set
 * remembers which names turned out to be taken. Leaving the user name field starts that lookup,
 * and a hit shows as the field's fault. It is not among the rules, so it comes second to a fault
 * of the form itself.
 */
import { useEffect, useState } from 'react';
import { FormPage } from '../../components/form/FormPage';
import { newPassword, repeatedPassword } from '../../components/form/newPassword';
import { PasswordField } from '../../components/form/PasswordField';
import { PasswordNeeds } from '../../components/form/PasswordNeeds';
import { required } from '../../components/form/rules';
import { UsernameField } from '../../components/form/UsernameField';
import { useForm } from '../../components/form/useForm';
import { isNameTaken } from '../../domain/account/registration';
import { useAppDispatch } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import { forgetDrafts, stepNames } from './registrationSteps';

/** User names that others have, as far as the service was asked. A late answer is still about the name that it is about. */
function useTakenNames() {
  const dispatch = useAppDispatch();
  const [taken, setTaken] = useState<ReadonlySet<string>>(new Set());
  async function ask(name: string) {
    // An empty name is not asked about. The updater builds on the newest set, so two answers that
    // come close together both stay, and it makes a new Set because React skips the render when
    // state keeps the same reference.
    if (name && (await dispatch(isNameTaken(name)))) setTaken(now => new Set([...now, name]));
  }
  return { taken, ask };
}

/** The first page of a registration by user name. */
export default function AccountStep() {
  const { navigate } = useNavigation();
  const { taken, ask } = useTakenNames();
  const goBack = useBack(stepNames.account);
  useScreenVisits(stepNames.account);
  // Nothing happens on mount: forgetDrafts is the cleanup, so the drafts last as long as this page
  // stays mounted, also under later steps.
  useEffect(() => forgetDrafts, []);
  const { field, send, values } = useForm({
    initial: { username: '', password: '', repeated: '' },
    rules: { username: required, password: newPassword, repeated: repeatedPassword },
    // The repetition serves only its rule and goes no further.
    send: async ({ username, password }) => navigate('CompleteDataStep2', { username, password }),
  });

  const texts = appStrings.authStrings;
  const username = field('username');
  return (
    <FormPage onBack={goBack} title={texts.registerByUsername} button={{ title: texts.next, onPress: send }}>
      <UsernameField
        {...username}
        // The service refuses a taken name when the account is made; here it is only told.
        fault={username.fault ?? (taken.has(username.value) ? texts.usernameAlreadyExist : undefined)}
        onLeave={() => {
          // This prop replaces the onLeave that came with the spread, so the form's own handler
          // has to be called from here. The lookup is not awaited.
          username.onLeave?.();
          void ask(username.value);
        }}
      />
      <Box gap="s">
        <PasswordField {...field('password')} label={texts.password} autoComplete="new-password" />
        <PasswordNeeds password={values.password} />
      </Box>
      <PasswordField {...field('repeated')} label={texts.confirmPassword} autoComplete="new-password" />
    </FormPage>
  );
}
