import type { PersonName } from '../../assets/people';
import type { ColorName } from '../../theme/colors';

export interface Portrait {
  person: PersonName;
  background: ColorName;
}

const portraits: Record<number, Portrait> = {
  2: { person: 'family', background: 'Gray_4' },
  3: { person: 'specialCase', background: 'Gray_4' },
  5: { person: 'teacher', background: 'Gray_4' },
  8: { person: 'student', background: 'Gray_4' },
};
const CHILD = 1;

/** A drawing of who is sponsored, by the category of the sponsorship: their photographs are not shown. */
export const portraitOf = (category: number | undefined, genderShortForm: string | undefined): Portrait =>
  category === CHILD && genderShortForm !== 'M'
    ? { person: 'girl', background: 'Primary_100' }
    : (portraits[category ?? 0] ?? { person: 'boy', background: 'Additional_2_Light' });
