const FEWEST_DIGITS = 6;

/** The digits of a counter in groups of three from the right, with zeros in front: [['0','0','1'], ['2','3','4']]. */
export function counterGroups(count = 0): string[][] {
  const digits = String(Math.trunc(count)).padStart(FEWEST_DIGITS, '0');
  return digits
    .replace(/\B(?=(\d{3})+$)/g, ',')
    .split(',')
    .map(group => [...group]);
}
