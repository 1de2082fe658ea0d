import { isRTL } from './layoutDirection';

/** Somebody in the phone's address book. */
export interface Contact {
  id: string;
  name: string;
  /** As it is written there; nothing when there is none. */
  phone?: string;
  /** Address of a small picture. */
  picture?: string;
}

/** A browser keeps no address book: a few people stand in for it, one of them abroad and one without a number. */
const people: readonly [arabic: string, english: string, phone?: string][] = [
  ['خالد', 'Khalid', '+974 3322 2333'],
  ['نورة', 'Noura', '5512 3456'],
  ['أمي', 'Mum', '00974 6678 1200'],
  ['سارة', 'Sara', '+966 50 123 4567'],
  ['يوسف', 'Yousef', '7011-4590'],
  ['مريم', 'Maryam', '+44 20 7946 0958'],
  ['جدتي', 'Grandmother'],
  ['عبد الله', 'Abdullah', '(+974) 5098 7712'],
  ['هند', 'Hind', '3377 6614'],
  ['جاسم', 'Jassim', '6601 8832'],
  ['فاطمة', 'Fatima', '5590 2471'],
  ['راشد', 'Rashid', '+971 50 765 4321'],
];

/** Everybody, in the phone's order. A donor who doesn't allow it has no contacts here. */
export const readContacts = async (): Promise<readonly Contact[]> =>
  people.map(([arabic, english, phone]) => ({ id: english, name: isRTL ? arabic : english, phone }));
