const titles = [
  'Education',
  'Water And Wells',
  'Mosques And Culture',
  'Health',
  'Income Improvement',
  'Social Welfare',
  'Relief Campaigns',
];

/** What a donor may pick from; each field stands in the list twice. */
export const areas = [...titles, ...titles].map((title, at) => ({ id: at + 1, title }));

export const MOST = 5;

/** Picks an area, or takes it back; there is room for five. */
export function togglePick(picks: readonly number[], id: number): readonly number[] {
  if (picks.includes(id)) return picks.filter(pick => pick !== id);
  return picks.length < MOST ? [...picks, id] : picks;
}
