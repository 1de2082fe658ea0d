/** Lists that the service sent with empty places, as they came. */
const listsWithGaps = new WeakMap<readonly unknown[], readonly unknown[]>();

/** What a text in a field of this name stands for. */
type ReadText = (name: string, text: string) => unknown;

/**
 * The service writes null for what it doesn't have, in lists too. Beyond this, a field or an entry is there or it isn't;
 * an answer that is null as a whole stays so.
 */
export function withoutNulls(answer: unknown, readText: ReadText = (_name, text) => text): unknown {
  if (Array.isArray(answer)) return withoutEmptyPlaces(answer, readText);
  if (typeof answer !== 'object' || answer === null) return answer;
  const record = answer as Record<string, unknown>;
  for (const name of Object.keys(record)) {
    const value = record[name];
    if (value === null) delete record[name];
    else if (typeof value === 'object') record[name] = withoutNulls(value, readText);
    else if (typeof value === 'string') record[name] = readText(name, value);
  }
  return record;
}

function withoutEmptyPlaces(list: unknown[], readText: ReadText): unknown[] {
  const entries = list.map(entry => (entry === null ? undefined : withoutNulls(entry, readText)));
  if (!entries.includes(undefined)) return entries;
  const full = entries.filter(entry => entry !== undefined);
  listsWithGaps.set(full, entries);
  return full;
}

/** The list with the places that the service left empty, for where a place tells something: which day, which phase. */
export const withGaps = <Entry>(list: readonly Entry[]): readonly (Entry | undefined)[] =>
  (listsWithGaps.get(list) as readonly (Entry | undefined)[] | undefined) ?? list;

/** An answer as text, for the device to keep: a copy would forget which places were empty. */
export const toJson = (answer: unknown): string =>
  JSON.stringify(answer, (_name, value) => (Array.isArray(value) ? withGaps(value) : value));

/** Each entry whose place stands for a row of a table, with that row. */
export const byPlace = <Entry, Row>(list: readonly Entry[], table: readonly Row[]): [entry: Entry, row: Row][] =>
  withGaps(list).flatMap((entry, place): [Entry, Row][] => {
    const row = table[place];
    return entry === undefined || row === undefined ? [] : [[entry, row]];
  });

/** Fewer rows than were asked for are the last ones. An empty place counts as a row. */
export const isLastPage = (rows: readonly unknown[], pageSize: number): boolean => withGaps(rows).length < pageSize;
