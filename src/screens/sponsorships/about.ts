/*
 * Turns the service's records into the facts, countries and reports that the screens draw.
 * `factsOf` and `parentsOf` put together every line they could show and let `known` drop those
 * without a value, so callers need only look at the length. Missing parts of a record lead to
 * empty lists, not to errors.
 */
import type { IconName } from '../../assets/icons';
import { legacyStrings } from '../../localization/legacyStrings';
import { pick } from '../../localization/pick';
import type { sponsoredItem, sponsoredItemDetails } from '../../services/records/commitments';

/** What the service calls the country of somebody who belongs to none. */
const NO_COUNTRY = ['غير مشروطة', 'Unrestricted'];

/** Where somebody lives; without a flag where that is no country. */
export const countryOf = (person: sponsoredItem) => ({
  id: NO_COUNTRY.includes(person.ContryNameAr ?? '') ? undefined : person.ContryId,
  name: pick(person, 'ContryName'),
});

/**
 * Spread as props into `FactTile` and `CardLine`, so these names must match theirs.
 */
export interface Fact {
  icon?: IconName;
  title: string;
  value: string;
}

/** What nobody knows, nobody claims. */
const known = (facts: (Omit<Fact, 'value'> & { value?: string })[]): Fact[] =>
  facts.filter((fact): fact is Fact => Boolean(fact.value));

/** What the charity tells of somebody. */
export function factsOf({ Sponsored }: sponsoredItemDetails): Fact[] {
  return known([
    { icon: 'heart', title: legacyStrings.sponsershipType, value: Sponsored?.Category3Name },
    {
      icon: Sponsored?.IsMale ? 'male' : 'female',
      title: legacyStrings.sponseredGender,
      value: Sponsored?.Sex,
    },
    { icon: 'calendar', title: legacyStrings.dateOfBirth, value: Sponsored?.BirthDate },
    { icon: 'message', title: legacyStrings.myLanguage, value: Sponsored?.CountryLanguageName },
  ]);
}

/**
 * Tests the type, not the truth, to keep `false` apart from unknown: `false` becomes the word for
 * no, `undefined` stays so and is dropped by `known`.
 */
const yesOrNo = (value?: boolean) => (typeof value === 'boolean' ? legacyStrings[value ? 'yes' : 'no'] : undefined);

export function parentsOf({ Sponsored }: sponsoredItemDetails): Fact[] {
  // Without this, both job lines would claim that the parents don't work although nothing is known
  // of them.
  if (!Sponsored) return [];
  const { IsFatherLive, FatherJob, IsMotherLive, MotherJob } = Sponsored;
  const { fatherAlive, fathersJob, motherAlive, mothersJob, doesNotWork } = legacyStrings;
  return known([
    { title: fatherAlive, value: yesOrNo(IsFatherLive) },
    { title: fathersJob, value: FatherJob || doesNotWork },
    { title: motherAlive, value: yesOrNo(IsMotherLive) },
    { title: mothersJob, value: MotherJob || doesNotWork },
  ]);
}

/** The latest year first. */
export const reportsOf = ({ Reports }: sponsoredItemDetails) =>
  [...(Reports ?? [])].sort((one, other) => Number(other.ReportYear) - Number(one.ReportYear));
