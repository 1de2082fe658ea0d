import { TextField, type TextFieldProps } from './TextField';

/** An e-mail address. Some keyboards add a blank to what they suggest, and no address holds one. */
export const EmailField = ({ onChange, ...field }: TextFieldProps) => (
  <TextField
    {...field}
    onChange={text => onChange(text.replace(/\s/g, ''))}
    keyboardType="email-address"
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete="email"
  />
);
