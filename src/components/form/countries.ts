import { byName } from '../../localization/byName';
import { isRTL } from '../../platform/layoutDirection';
import { latinDigits } from '../../theme/format';
import { countryTable } from './countryTable';

export interface Country {
  /** Two letters, "QA". */
  iso: string;
  /** Digits only, "974". */
  callingCode: string;
  /** In the donor's language. */
  name: string;
  flag: string;
}

const REGIONAL_A = 0x1f1e6;

/** The flag's character is made of the two letters of the country. */
const flagOf = (iso: string): string =>
  String.fromCodePoint(...Array.from(iso, letter => REGIONAL_A + letter.charCodeAt(0) - 65));

const byIso = new Map(
  countryTable.map(([iso, callingCode, english, arabic]): [string, Country] => [
    iso,
    { iso, callingCode, name: isRTL ? arabic : english, flag: flagOf(iso) },
  ]),
);

/** Where donors are from unless they say otherwise. */
const HOME_COUNTRY = byIso.get('QA') as Country;

export const countryOf = (iso: string): Country => byIso.get(iso) ?? HOME_COUNTRY;

let inOrder: readonly Country[] | undefined;

/** Most forms show a single country: phones sort all of them when a donor first looks through the list. */
function countries(): readonly Country[] {
  inOrder ??= byName([...byIso.values()], ({ name }) => name);
  return inOrder;
}

/** Countries whose name holds the text, or whose calling code begins with it. */
export function findCountries(text: string): readonly Country[] {
  const wanted = latinDigits(text).trim().toLowerCase();
  const digits = /^(?:\+|00)?(\d+)$/.exec(wanted)?.[1];
  if (digits) return countries().filter(({ callingCode }) => callingCode.startsWith(digits));
  return countries().filter(({ name }) => name.toLowerCase().includes(wanted));
}
