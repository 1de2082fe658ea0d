import { useState } from 'react';
import { useUnrecorded } from '../../hooks/useUnrecorded';
import { appStrings } from '../../localization/strings';
import { IconButton } from '../IconButton';
import { TextField, type TextFieldProps } from './TextField';

/** A password, hidden until the donor wants to see it, and never recorded. */
export function PasswordField({ autoComplete = 'current-password', ...field }: TextFieldProps) {
  const [isHidden, setHidden] = useState(true);
  useUnrecorded();
  return (
    <TextField
      {...field}
      secureTextEntry={isHidden}
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete={autoComplete}
    >
      <IconButton
        icon={isHidden ? 'eye' : 'eyeOff'}
        color="Secondary"
        label={isHidden ? appStrings.kit.showPassword : appStrings.kit.hidePassword}
        onPress={() => setHidden(!isHidden)}
        style={{ marginEnd: -8 }}
      />
    </TextField>
  );
}
