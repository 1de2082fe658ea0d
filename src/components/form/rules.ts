/*
 * Turns a missing or malformed value into the message for its field, and a good one into
 * `undefined`. The rules for phone and email test the form first, then let `required` tell an
 * empty value from a wrong one.
 */
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import type { Fault } from './form';
import { canExist, type Phone } from './phone';

/** The rules that many forms share. */
export const required = (value: unknown): Fault => (value ? undefined : appStrings.authStrings.required);

export function phoneRequired(phone: Phone): Fault {
  if (canExist(phone)) return undefined;
  return required(phone.digits) ?? appStrings.componentsStrings.invalidPhone;
}

/** Only what no address can lack. */
const emailForm = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

/**
 * Spaces fail as well, also around the address.
 */
export function emailRequired(email: string): Fault {
  if (emailForm.test(email)) return undefined;
  return required(email) ?? legacyStrings.invalidEmail;
}
