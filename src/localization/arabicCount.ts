/** The words for one and for two of a thing, and what follows a figure from three to ten, and from eleven on. */
type Forms = readonly [one: string, two: string, few: string, many: string];

/** A count of things in words: Arabic tells one and two without a figure. */
export function arabicCount(count: number, [one, two, few, many]: Forms): string {
  if (count === 1) return one;
  if (count === 2) return two;
  return `${count} ${count >= 3 && count <= 10 ? few : many}`;
}
