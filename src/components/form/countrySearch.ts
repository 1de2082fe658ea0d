export interface CountryChoice {
  id: number;
  /** In the donor's language. */
  name: string;
  /** In every language that the service gives. */
  names: readonly (string | undefined)[];
  /** Address of the flag; none for entries that are no country. */
  flag?: string;
}

/** Countries whose name holds the text, in any language, in their order. Keyboards leave a blank behind a word. */
export function countriesWith(text: string, countries: readonly CountryChoice[]): readonly CountryChoice[] {
  const wanted = text.trim();
  return wanted ? countries.filter(({ names }) => names.some(name => name?.includes(wanted))) : countries;
}
