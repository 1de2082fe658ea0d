import type { Rules } from '../../components/form/form';
import { appStrings } from '../../localization/strings';

interface NewPassword {
  current: string;
  password: string;
  repeated: string;
}

/** What must be right before the service is asked; how strong a password has to be is up to the service. */
export const passwordRules: Rules<NewPassword> = {
  current: current => (current ? undefined : appStrings.ProfileStrings.currentPasswordRequired),
  // The advice below the field says enough.
  password: password => (password ? undefined : ''),
  repeated(repeated, { password }) {
    const { passwordsDoNotMatch, confirmPasswordRequired } = appStrings.ProfileStrings;
    if (repeated !== password) return passwordsDoNotMatch;
    return repeated ? undefined : confirmPasswordRequired;
  },
};
