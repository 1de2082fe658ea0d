/*
 * Signs a donor in by user name and password. The form keeps both values, requires each of them,
 * and dispatches submitLogin when the button is pressed. CantLogin leads on for those who have
 * forgotten either.
 */
import { FormPage } from '../../components/form/FormPage';
import { PasswordField } from '../../components/form/PasswordField';
import { required } from '../../components/form/rules';
import { UsernameField } from '../../components/form/UsernameField';
import { useForm } from '../../components/form/useForm';
import { CantLogin } from '../../components/signIn/CantLogin';
import { submitLogin } from '../../domain/account/signIn';
import { useAppDispatch } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';

/**
 * Shared by the back handler and the visit report, which have to name the same page.
 */
const NAME = 'Login Username';

export default function UsernameLogin() {
  const dispatch = useAppDispatch();
  const goBack = useBack(NAME);
  useScreenVisits(NAME);
  // Both rules ask only that something is entered; whether the two belong together is for
  // submitLogin to find out.
  const { field, send, isBusy } = useForm({
    initial: { username: '', password: '' },
    rules: { username: required, password: required },
    // Returns what the dispatch gives, so the form gets the outcome of the sign-in.
    send: ({ username, password }) => dispatch(submitLogin(username, password)),
  });

  const texts = appStrings.authStrings;
  return (
    <FormPage
      title={texts.loginByUsername}
      onBack={goBack}
      drawing="signIn"
      isBusy={isBusy}
      button={{ title: texts.login, onPress: send }}
    >
      <UsernameField {...field('username')} />
      <PasswordField {...field('password')} label={texts.password} />
      <CantLogin />
    </FormPage>
  );
}
