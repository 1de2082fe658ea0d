import { beforeEach, expect, test, vi } from 'vitest';
import { storage } from '../../platform/storage';
import {
  cleanSearchText,
  clearRecentSearches,
  deleteRecentSearch,
  loadRecentSearches,
  saveRecentSearch,
} from './recentSearches';

const KEY = 'recentSearches';
const texts = async () => (await loadRecentSearches()).map(({ text }) => text);

beforeEach(() => storage.remove(KEY));

test.each([
  ['  water wells! ', 'water wells'],
  ['مَسْجِدٌ في ٢٠٢٤', 'مسجد في ٢٠٢٤'],
  ['orphan - school', 'orphan  school'],
  ['water .', 'water '],
  ['a\tb_c\u00a0d²½', 'abcd²½'],
  ['?!', ''],
])('cleans %j', (typed, searched) => {
  expect(cleanSearchText(typed)).toBe(searched);
});

test('the newest search stands first, once, and the oldest of thirty makes room', async () => {
  for (let at = 1; at <= 30; at++) await saveRecentSearch(`search ${at}`);
  await saveRecentSearch('search 5');
  expect(await texts()).toHaveLength(30);
  const searches = await saveRecentSearch('Water');
  expect(searches?.slice(0, 3)).toEqual([
    { id: 1, text: 'Water' },
    { id: 2, text: 'search 5' },
    { id: 3, text: 'search 30' },
  ]);
  expect(await texts()).not.toContain('search 1');
  expect(await storage.get(KEY)).toBe(JSON.stringify(searches));
});

test('a blank text is no search', async () => {
  expect(await saveRecentSearch('  ')).toBeUndefined();
  expect(await storage.get(KEY)).toBeNull();
});

test.each(['not json', '{"id":1}', '[null,5,{"text":7}]'])('searching goes on over a damaged list: %s', async kept => {
  await storage.set(KEY, kept);
  expect(await loadRecentSearches()).toEqual([]);
  expect(await saveRecentSearch('water')).toEqual([{ id: 1, text: 'water' }]);
});

test('searching goes on when the device keeps nothing', async () => {
  const broken = vi.spyOn(storage, 'set').mockRejectedValue(new Error('full'));
  expect(await saveRecentSearch('water')).toEqual([{ id: 1, text: 'water' }]);
  broken.mockRestore();
});

test('deletes one search, then all', async () => {
  await saveRecentSearch('water');
  await saveRecentSearch('food');
  expect(await deleteRecentSearch(1)).toEqual([{ id: 2, text: 'water' }]);
  await clearRecentSearches();
  expect(await texts()).toEqual([]);
});
