import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';

/** As many places as a person reads. */
const MOST = 6;

/** Tells faults in the app's code by the places in its source. */
export function createFaults(bundle: string) {
  let map: SourceMap | undefined;
  let lines: string[] | undefined;

  /** Lines and columns of the bundle in a stack, innermost first. */
  const placesIn = (stack: string) =>
    stack
      .split('\n')
      .filter(line => line.includes(bundle))
      .map(line => [...line.matchAll(/:(\d+)/g)].slice(-2).map(([, number]) => Number(number) - 1));

  function sourceAt([line, column]: number[]): string {
    map ??= new SourceMap(JSON.parse(readFileSync(`${bundle}.map`, 'utf8')));
    const { originalSource = '?', originalLine = 0 } = map.findEntry(line, column) as Record<string, never>;
    return `${originalSource}:${originalLine + 1}`;
  }

  return {
    describe(error: unknown): string {
      const { stack = String(error) } = (error ?? {}) as Partial<Error>;
      const places = placesIn(stack).map(sourceAt);
      if (places.length === 0) return stack;
      const own = places.filter((place, index) => index === 0 || !place.includes('node_modules'));
      return [stack.split(/\n\s+at /)[0], ...(own.length > 1 ? own : places).slice(0, MOST)].join('\n    at ');
    },
    /** Whether the running code goes on with what it reads by this name, not only asks if it is there. */
    isUsed(name: string, { stack = '' }: Error): boolean {
      lines ??= readFileSync(bundle, 'utf8').split('\n');
      const [line, column] = placesIn(stack)[0] ?? [0, 0];
      return new RegExp(`^(\\?\\.)?${name}\\)?[.(]`).test(lines[line].slice(column));
    },
  };
}
