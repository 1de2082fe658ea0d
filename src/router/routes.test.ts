import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { giftRoutes, routes, tabs } from './routes';

/** Names that links, tiles and the service still use, and that no screen answers to. */
const openNothing = [
  'CustomSubCategory',
  'GoodnessFeedDetailsPage',
  'MyPersonalCompaigns',
  'Tavrin',
  'dailySadakaLandingPage',
];

const source = join(import.meta.dirname, '..');
const files = readdirSync(source, { recursive: true, encoding: 'utf8' }).filter(file =>
  /(?<!\.test)\.tsx?$/.test(file),
);

const asked = /\b(?:navigate|push|replace|reset|openOrLogin|to|withItem)\(\s*'([\w ]+)'|\broute: '([\w ]+)'/g;

test('every route that the app asks for has a screen, but for the few that open nothing', () => {
  const known = { ...routes, ...tabs, ...giftRoutes };
  const missing = files.flatMap(file =>
    [...readFileSync(join(source, file), 'utf8').matchAll(asked)]
      .map(([, name = '', other = '']) => name || other)
      .filter(name => !(name in known) && !openNothing.includes(name))
      .map(name => `${file}: ${name}`),
  );
  expect(missing).toEqual([]);
});
