import { storage } from '../../platform/storage';

/** `id` counts from 1, the newest, at the last save. */
export interface RecentSearch {
  id: number;
  text: string;
}

const KEY = 'recentSearches';
const KEPT = 30;

/** Letters and digits of every script, and plain blanks; Arabic loses its vowel marks, not its letters. */
export const cleanSearchText = (text: string): string => text.trim().replace(/[^\p{L}\p{N} ]/gu, '');

const isSearch = (entry: unknown): entry is RecentSearch =>
  typeof (entry as RecentSearch | null)?.text === 'string' && typeof (entry as RecentSearch).id === 'number';

/** Newest first. A list that can't be read counts as empty: what the device keeps never stops a search. */
export async function loadRecentSearches(): Promise<RecentSearch[]> {
  try {
    const kept: unknown = JSON.parse((await storage.get(KEY)) ?? '[]');
    return Array.isArray(kept) ? kept.filter(isSearch) : [];
  } catch {
    return [];
  }
}

const keep = (searches: RecentSearch[]) => storage.set(KEY, JSON.stringify(searches)).catch(() => undefined);

/** Puts a text first in the list and returns the list; nothing for a blank text, which nobody searches for. */
export async function saveRecentSearch(text: string): Promise<RecentSearch[] | undefined> {
  if (!text.trim()) return undefined;
  const others = (await loadRecentSearches()).filter(search => search.text !== text);
  const searches = [{ text }, ...others].slice(0, KEPT).map((search, at) => ({ id: at + 1, text: search.text }));
  await keep(searches);
  return searches;
}

export async function deleteRecentSearch(id: number): Promise<RecentSearch[]> {
  const others = (await loadRecentSearches()).filter(search => search.id !== id);
  await keep(others);
  return others;
}

/** Tells whether the device has forgotten them. */
export const clearRecentSearches = (): Promise<boolean> =>
  storage.remove(KEY).then(
    () => true,
    () => false,
  );
