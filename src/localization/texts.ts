import { allowRTL, forceRTL, isRTL } from '../platform/layoutDirection';
import { settings } from '../settings';

export type Language = 'en' | 'ar';

/** A text in English and Arabic; `undefined` where a language has none of its own. */
export type Texts = Record<string, readonly [english: string | undefined, arabic: string | undefined]>;

/** How a table of texts reads in the active language. */
export type Read<T extends Texts> = { readonly [Key in keyof T]: string };
export type Switchable<Table> = Table & { setLanguage(language: Language): void };

forceRTL(isRTL);
allowRTL(isRTL);

let active: Language = isRTL ? 'ar' : 'en';
const followers: ((language: Language) => void)[] = [];

/** Tells a table of texts which language to read in, now and with each change. */
export function followLanguage(follow: (language: Language) => void): void {
  followers.push(follow);
  follow(active);
}

/** From now on all texts are read in this language. */
export function setLanguage(language: Language): void {
  active = language;
  for (const follow of followers) follow(language);
}

/** Arabic falls back on English, never the other way round. */
const inLanguage = ([english, arabic]: Texts[string], language: Language) =>
  language === 'ar' ? (arabic ?? english) : english;

export const textsIn = (texts: Texts, language: Language) =>
  Object.fromEntries(Object.entries(texts).map(([key, text]) => [key, inLanguage(text, language)]));

/** As it is dialled within the country. */
export const supportNumber = settings.supportPhone.replace(/^974/, '');
