/*
 * Sets up PhonePage for a social account that isn't registered yet. The account's details travel
 * as page params, so they are at hand when the code is checked under 'fromPhoneSocialRegister'.
 */
import type { SocialAccount } from '../../domain/account/registration';
import { appStrings } from '../../localization/strings';
import { PhonePage } from './PhonePage';

/**
 * The check passes ExternalOrganizationId on as providerId and fullname as firstName.
 */
interface SocialPhoneProps {
  fullname: string;
  ExternalOrganizationId: string;
  AccountType: SocialAccount['accountType'];
}

/** A new social account needs a phone number before the charity knows it. */
export default function SocialPhone({ fullname, ExternalOrganizationId, AccountType }: SocialPhoneProps) {
  const { addYourPhoneNumber, addYourPhoneNumberDesc, verify } = appStrings.authStrings;
  return (
    <PhonePage
      drawing="phoneCode"
      title={addYourPhoneNumber}
      text={addYourPhoneNumberDesc}
      button={verify}
      request={{
        opensAfterFailure: true,
        page: {
          fullname,
          ExternalOrganizationId,
          AccountType,
          fromNav: 'fromPhoneSocialRegister',
          headerTitle: false,
        },
      }}
    />
  );
}
