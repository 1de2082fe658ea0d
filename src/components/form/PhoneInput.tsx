import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import { latinDigits } from '../../theme/format';
import { Box } from '../../theme/kit';
import { CountryPicker } from './CountryPicker';
import type { Country } from './countries';
import { TextField, type TextFieldProps } from './TextField';

interface PhoneInputProps extends Omit<TextFieldProps, 'keyboardType'> {
  /** ISO code, "QA" to begin with. */
  country: string;
  onChangeCountry(country: Country): void;
  callingCode?: string;
}

/** A phone number with its country, which stands at the left in both languages, as numbers are read. */
export const PhoneInput = ({
  country,
  onChangeCountry,
  callingCode,
  label = appStrings.authStrings.phoneNumber,
  onChangeText,
  ...number
}: PhoneInputProps) => (
  <Box flexDirection={isRTL ? 'row-reverse' : 'row'} gap="xs">
    <Box width={124}>
      <CountryPicker country={country} onChange={onChangeCountry} callingCode={callingCode} />
    </Box>
    <Box flex={1}>
      <TextField
        {...number}
        label={label}
        onChangeText={text => onChangeText?.(latinDigits(text))}
        keyboardType="phone-pad"
      />
    </Box>
  </Box>
);
