interface Titled {
  Title?: string;
}

const SHORTEST = 2;

/** What a text that is still being typed may become, in any letter case. */
export function suggestionsFor<Suggestion extends Titled>(typed: string, all: readonly Suggestion[]): Suggestion[] {
  const start = typed.toLowerCase();
  return start.length < SHORTEST ? [] : all.filter(({ Title }) => Title?.toLowerCase().startsWith(start));
}
