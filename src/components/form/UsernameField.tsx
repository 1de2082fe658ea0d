import { appStrings } from '../../localization/strings';
import { TextField } from './TextField';
import type { Field } from './useForm';

export const UsernameField = (field: Field<string>) => (
  <TextField
    {...field}
    label={appStrings.authStrings.username}
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete="username"
  />
);
