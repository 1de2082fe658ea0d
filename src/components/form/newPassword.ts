import { appStrings } from '../../localization/strings';
import type { Fault } from './form';
import { required } from './rules';

const SHORTEST = 8;

/** What a new password needs, in the order in which a donor is told of what is missing. */
const needs: [form: RegExp, fault: () => string][] = [
  [/[A-Z]/, () => appStrings.authStrings.passwordMustHaveCapitalLetter],
  [/[0-9]/, () => appStrings.authStrings.passwordMustHaveNumber],
  [/[!@#$%^&*()\-_=+{};:,<.>" ]/, () => appStrings.authStrings.passwordMustHaveSpecialCharacter],
  [
    new RegExp(`^.{${SHORTEST},}$`, 's'),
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
