export interface Theme {
  /** The number by which the service asks for it. */
  id: number;
  hasTitle?: true;
  arrangement: 'pairs' | 'threes' | 'row' | 'stack' | 'card';
  tile: 'colour' | 'chip' | 'line' | 'banner' | 'story' | 'picture' | 'square' | 'case' | 'country';
  /** What the section has beside its title and tiles. */
  extra?: 'allCases' | 'allCountries';
}

/** The layouts that the service can choose for a section. */
const themes = {
  Theme1: { id: 1, hasTitle: true, arrangement: 'pairs', tile: 'colour' },
  Theme2: { id: 2, hasTitle: true, arrangement: 'row', tile: 'chip' },
  Theme3: { id: 3, hasTitle: true, arrangement: 'card', tile: 'line' },
  Theme5: { id: 4, arrangement: 'stack', tile: 'banner' },
  Theme4: { id: 5, hasTitle: true, arrangement: 'row', tile: 'story' },
  Theme6: { id: 6, hasTitle: true, arrangement: 'threes', tile: 'picture' },
  Theme7: { id: 7, hasTitle: true, arrangement: 'row', tile: 'square' },
  Theme13: { id: 13, hasTitle: true, arrangement: 'row', tile: 'case', extra: 'allCases' },
  Theme14: { id: 14, hasTitle: true, arrangement: 'row', tile: 'country', extra: 'allCountries' },
} satisfies Record<string, Theme>;

/** Nothing for sections that other screens draw, and for layouts of later versions. */
export const themeOf = (id: unknown): Theme | undefined => Object.values<Theme>(themes).find(theme => theme.id === id);
