/** What is wrong with a value: the words that stand under its field, or `true` where a mark is enough. */
export type Fault = string | true | undefined;

/** A rule looks at its own value first; some need the others too. */
export type Rules<Values> = {
  readonly [Name in keyof Values]?: (value: Values[Name], values: Values) => Fault;
};

export interface Entries<Values> {
  /** What the donor has entered. All other values are those that the page brings, however late. */
  entered: Partial<Values>;
  /** Fields that the donor has left or tried to send: they tell what is wrong with them. */
  visited: ReadonlySet<keyof Values>;
}

/** What was entered, for a donor who leaves the page to correct an earlier one and comes back. */
export interface Draft<Values> {
  entries?: Entries<Values>;
}

export const noEntries = { entered: {}, visited: new Set<never>() };

/** What a form holds by now, which fields are wrong, in their order, and what each of them says. */
export function readForm<Values extends object>(
  initial: Values,
  rules: Rules<Values>,
  { entered, visited }: Entries<Values>,
) {
  const values: Values = { ...initial, ...entered };
  const names = Object.keys(initial) as (keyof Values)[];
  const faults = new Map(names.map(name => [name, rules[name]?.(values[name], values)]));
  return {
    values,
    names,
    wrong: names.filter(name => faults.get(name) !== undefined),
    faultOf: (name: keyof Values) => (visited.has(name) ? faults.get(name) : undefined),
  };
}
