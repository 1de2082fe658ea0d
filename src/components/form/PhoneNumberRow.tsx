import { appStrings } from '../../localization/strings';
import { PhoneInput } from './PhoneInput';
import { inCountry, type Phone } from './phone';
import { typedDigits } from './typedDigits';

interface PhoneNumberRowProps {
  phone: Phone;
  onChange(phone: Phone): void;
  onLeave?(): void;
  /** What is wrong with the number. */
  message?: string;
  label?: string;
  /** The return key of the keyboard. */
  onSubmit?(): void;
}

/** Asks for a phone number: the country with its flag and calling code, then the number. */
export function PhoneNumberRow({ phone, onChange, onLeave, message, label, onSubmit }: PhoneNumberRowProps) {
  return (
    <PhoneInput
      label={label ?? `${appStrings.authStrings.phoneNumber} *`}
      country={phone.country}
      callingCode={phone.callingCode}
      onChangeCountry={country => onChange(inCountry(phone, country))}
      value={phone.number}
      onChangeText={text => onChange({ ...phone, number: typedDigits(text) })}
      onBlur={onLeave}
      onSubmitEditing={onSubmit}
      autoComplete="tel-national"
      error={message}
      touched
    />
  );
}
