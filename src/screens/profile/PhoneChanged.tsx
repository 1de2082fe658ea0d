/*
 * Confirms a new phone number by handing it to ChangedPage with its texts. The plus sign is added
 * here, so the calling code must come without one: 974 and 12345 become "+974 12345".
 */
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { ChangedPage } from './ChangedPage';

interface PhoneChangedProps {
  mobile: string;
  /** Calling code. */
  countryCode: string;
}

export default function PhoneChanged({ mobile, countryCode }: PhoneChangedProps) {
  useScreenVisits('Phone Number Changed Success');
  const { yourPhoneNumberChangedSuccessfully, yourNewPhoneNumber, ok } = appStrings.ProfileStrings;
  return (
    <ChangedPage
      drawing="newPhone"
      title={yourPhoneNumberChangedSuccessfully}
      text={yourNewPhoneNumber}
      value={`+${countryCode} ${mobile}`}
      button={ok}
      isLast
    />
  );
}
