import { appStrings } from '../../localization/strings';
import type { Fault } from './form';
import { required } from './rules';

const SHORTEST = 8;

/** What a new password needs, in the order in which a donor is told. */
export const passwordNeeds = {
  capital: /[A-Z]/,
  digit: /[0-9]/,
  special: /[!@#$%^&*()\-_=+{};:,<.>" ]/,
  length: new RegExp(`^[^]{${SHORTEST},}$`),
};

/** Says what a new password lacks first. */
export function newPassword(password: string): Fault {
  const texts = appStrings.authStrings;
  const missing = (need: keyof typeof passwordNeeds) => !passwordNeeds[need].test(password);
  if (!password) return required(password);
  if (missing('capital')) return texts.passwordMustHaveCapitalLetter;
  if (missing('digit')) return texts.passwordMustHaveNumber;
  if (missing('special')) return texts.passwordMustHaveSpecialCharacter;
  if (missing('length')) return `${texts.passwordMustBeAtLeast}${SHORTEST}${appStrings.ProfileStrings.characters}`;
  return undefined;
}

/** The second time that a new password is typed. */
export function repeatedPassword(repeated: string, { password }: { password: string }): Fault {
  const { confirmPasswordRequired, passwordsDoNotMatch } = appStrings.authStrings;
  if (!repeated) return confirmPasswordRequired;
  return repeated === password ? undefined : passwordsDoNotMatch;
}
