export type Language = 'ar' | 'en';

/** Requests name the language by a number. */
export const languageOf = (code: unknown): Language => (String(code) === '1' ? 'ar' : 'en');

/** One text in both languages: Arabic, English. */
export type Both = readonly [ar: string, en: string];

export const say = (text: Both, language: Language) => text[language === 'ar' ? 0 : 1];

/** For a request that names no language. */
export const inBoth = (text: Both) => text.join(' ');

/** Fills `{name}` places of a text in both languages. */
export const fill = (text: Both, values: Record<string, Both | number | string>): Both => {
  const filled = (side: 0 | 1) =>
    text[side].replace(/\{(\w+)\}/g, (place, name: string) => {
      const value = values[name];
      if (value === undefined) return place;
      return typeof value === 'object' ? value[side] : String(value);
    });
  return [filled(0), filled(1)];
};
