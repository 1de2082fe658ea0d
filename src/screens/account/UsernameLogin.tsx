import { useRef, useState } from 'react';
import { Keyboard, type TextInputInstance } from 'react-native';
import { DonateButton } from '../../components/DonateButton';
import { TextField } from '../../components/form/TextField';
import { IconButton } from '../../components/IconButton';
import { submitLogin } from '../../domain/account/signIn';
import { useAppDispatch } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useBusy } from '../../hooks/useBusy';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import { AccountPage } from './AccountPage';
import { CantLogin } from './CantLogin';
import { flowOf, type SignInParams } from './loginHub';

const NAME = 'Login Username';

export default function UsernameLogin(params: SignInParams) {
  const dispatch = useAppDispatch();
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const [left, setLeft] = useState({ username: false, password: false });
  const [isHidden, setHidden] = useState(true);
  const passwordField = useRef<TextInputInstance>(null);
  const [isBusy, run] = useBusy();
  const goBack = useBack(NAME);
  useScreenVisits(NAME);

  const texts = appStrings.authStrings;
  const leave = (field: keyof typeof left) => () => setLeft(fields => ({ ...fields, [field]: true }));

  function logIn() {
    setLeft({ username: true, password: true });
    if (!username || !password) return;
    Keyboard.dismiss();
    void run(() => dispatch(submitLogin(username, password, flowOf(params))));
  }

  return (
    <AccountPage
      title={texts.loginByUsername}
      onBack={goBack}
      drawing="signIn"
      isBusy={isBusy}
      footer={<DonateButton text={{ title: texts.login }} onPress={logIn} />}
    >
      <Box gap="l">
        <TextField
          label={texts.username}
          value={username}
          onChangeText={setUsername}
          onBlur={leave('username')}
          error={username ? undefined : texts.required}
          touched={left.username}
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="username"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => passwordField.current?.focus()}
        />
        <TextField
          ref={passwordField}
          label={texts.password}
          value={password}
          onChangeText={setPassword}
          onBlur={leave('password')}
          error={password ? undefined : texts.required}
          touched={left.password}
          secureTextEntry={isHidden}
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="current-password"
          returnKeyType="go"
          onSubmitEditing={logIn}
        >
          <IconButton
            icon={isHidden ? 'eye' : 'eyeOff'}
            color="Secondary"
            label={isHidden ? appStrings.kit.showPassword : appStrings.kit.hidePassword}
            onPress={() => setHidden(!isHidden)}
            style={{ marginEnd: -8 }}
          />
        </TextField>
      </Box>
      <CantLogin />
    </AccountPage>
  );
}
