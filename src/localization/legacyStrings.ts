import { followLanguage, type Read, type Switchable, supportNumber, textsIn } from './texts';
import { legacy } from './texts/legacy';
import { unreadLegacy } from './texts/unreadLegacy';

const texts = { ...unreadLegacy, ...legacy, supportNumber: [supportNumber, supportNumber] as const };

/** The flat texts of the older screens. No start needs them: they come with the first page that does. */
export const legacyStrings = {
  setLanguage: language => void Object.assign(legacyStrings, textsIn(texts, language)),
} as Switchable<Read<typeof texts>>;

followLanguage(legacyStrings.setLanguage);
