import { existsSync, readFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { expect, test } from 'vitest';

const source = join(import.meta.dirname, '..');

/**
 * What every start loads before the first page stands. A page's own code, and what only inner pages share, comes with
 * the first that needs it: by `import()`, as in the table of routes, or by `useCode`.
 */
const atStart = [
  /^(main|App|settings)\b/,
  /^(assets|contexts|hooks|localization|platform|router|services|store|theme)\/(?!legacyStrings)/,
  /^screens\/(home|start)\//,
  /^domain\/(session\/|common\/|account\/(device|returnAfterLogin)|giving\/basket)/,
  /^components\/\w+\.tsx$/,
  /^components\/(motion|toast)\//,
  /^components\/page\/(BusyCover|FailedToLoad|FocusAwareStatusBar|Header|HeaderLogo|Heading|Loading|LightPage|LogoAnimation|PictureMessage|Skeleton|TrendBar|logoDocument|useScroll)\./,
  /^components\/list\/RefreshControl\./,
  /^(react|react-native|react-redux|redux|redux-thunk|react-native-safe-area-context|react-native-screens|react-native-svg)$/,
  /^(expo|expo-image|expo-linear-gradient)$/,
  /^@(expo-google-fonts|noble|react-navigation)\//,
];

const imports = /^(?:import|export) (?!type )(?:([^'";]*?) from )?'([^']+)';/gm;
const onlyTypes = /^\{(\s*type [^,}]+,?)+\s*\}$/;

const fileOf = (path: string) => ['.ts', '.tsx'].map(ending => path + ending).find(existsSync);

/** Everything that `main.ts` brings with it, each with the way there. */
function startCode(): Map<string, string> {
  const found = new Map<string, string>();
  const visit = (file: string, way: string[]) => {
    const name = relative(source, file);
    if (found.has(name)) return;
    const here = [...way, name];
    found.set(name, here.join(' > '));
    for (const [, names = '', used = ''] of readFileSync(file, 'utf8').matchAll(imports)) {
      if (onlyTypes.test(names)) continue;
      const path = used.startsWith('.') ? fileOf(join(file, '..', used)) : undefined;
      if (path) visit(path, here);
      else if (!used.startsWith('.')) found.set(used, found.get(used) ?? [...here, used].join(' > '));
    }
  };
  visit(join(source, 'main.ts'), []);
  return found;
}

test('no start waits for code that only inner pages need', () => {
  const code = startCode();
  expect(code.has('screens/home/Home.tsx')).toBe(true);
  const late = [...code].filter(([name]) => !atStart.some(pattern => pattern.test(name))).map(([, way]) => way);
  expect(late).toEqual([]);
});
