import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import { Box } from '../../theme/kit';
import { CountryPicker } from './CountryPicker';
import { edited, inCountry, type Phone } from './phone';
import { TextField } from './TextField';
import type { Field } from './useForm';

interface PhoneFieldProps extends Field<Phone> {
  label?: string;
}

/** A phone number with its country, which stands at the left in both languages, as numbers are read. */
export const PhoneField = ({
  value: phone,
  onChange,
  label = `${appStrings.authStrings.phoneNumber} *`,
  ...field
}: PhoneFieldProps) => (
  <Box flexDirection={isRTL ? 'row-reverse' : 'row'} gap="xs">
    <Box width={104}>
      <CountryPicker country={phone.country} onChange={country => onChange(inCountry(phone, country))} />
    </Box>
    <Box flex={1}>
      <TextField
        {...field}
        label={label}
        value={phone.digits}
        onChange={text => onChange(edited(phone, text))}
        keyboardType="phone-pad"
        autoComplete="tel-national"
      />
    </Box>
  </Box>
);
