import { appStrings } from '../../localization/strings';
import type { Fault } from './form';
import { required } from './rules';

const SHORTEST = 8;

/** What a new password needs. */
export const passwordNeeds = {
  capital: /[A-Z]/,
  digit: /[0-9]/,
  special: /[!@#$%^&*()\-_=+{};:,<.>" ]/,
  length: new RegExp(`^.{${SHORTEST},}$`, 's'),
};

/** The order in which a donor is told of what is missing. */
const needs: [form: RegExp, fault: () => string][] = [
  [passwordNeeds.capital, () => appStrings.authStrings.passwordMustHaveCapitalLetter],
  [passwordNeeds.digit, () => appStrings.authStrings.passwordMustHaveNumber],
  [passwordNeeds.special, () => appStrings.authStrings.passwordMustHaveSpecialCharacter],
  [
    passwordNeeds.length,
    () => `${appStrings.authStrings.passwordMustBeAtLeast}${SHORTEST}${appStrings.ProfileStrings.characters}`,
  ],
];

export const newPassword = (password: string): Fault =>
  required(password) ?? needs.find(([form]) => !form.test(password))?.[1]();

/** The second time that a new password is typed. */
export function repeatedPassword(repeated: string, { password }: { password: string }): Fault {
  const { confirmPasswordRequired, passwordsDoNotMatch } = appStrings.authStrings;
  if (!repeated) return confirmPasswordRequired;
  return repeated === password ? undefined : passwordsDoNotMatch;
}
