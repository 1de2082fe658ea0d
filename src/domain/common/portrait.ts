import type { PersonName } from '../../assets/people';
import type { ColorName } from '../../theme/colors';

export interface Portrait {
  person: PersonName;
  background: ColorName;
}

/** The drawing of a child who is up to that old. */
const ages = [4, 6, 8, 10, 12, 16] as const;

function childOf(sex: 'boy' | 'girl', age = 8): PersonName {
  const upTo = ages.find(limit => age <= limit) ?? 16;
  return upTo === 8 ? sex : `${sex}${upTo}`;
}

const CHILD = 1;

/** Whoever is no child, by the category of the sponsorship; some women have a drawing of their own. */
const grownUps: Record<number, readonly [person: PersonName, woman?: PersonName]> = {
  2: ['family'],
  3: ['specialCase'],
  5: ['teacher', 'teacherWoman'],
  8: ['student', 'studentWoman'],
};

const MALE = ['ذكر', 'Male'];

/** What lists tell by a letter, other records write out. */
export const genderOf = ({ Sex = '' }: { Sex?: string }): 'M' | 'F' => (MALE.includes(Sex) ? 'M' : 'F');

/** A drawing of who is sponsored: their photographs are not shown. */
export function portraitOf(category = 0, genderShortForm?: string, age?: number): Portrait {
  if (category === CHILD && genderShortForm !== 'M') return { person: childOf('girl', age), background: 'Primary_100' };
  const grownUp = grownUps[category];
  if (!grownUp) return { person: childOf('boy', age), background: 'Additional_2_Light' };
  const [person, woman = person] = grownUp;
  return { person: genderShortForm === 'F' ? woman : person, background: 'Gray_4' };
}
