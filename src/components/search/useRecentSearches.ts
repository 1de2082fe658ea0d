import { useState } from 'react';
import {
  clearRecentSearches,
  deleteRecentSearch,
  loadRecentSearches,
  type RecentSearch,
  saveRecentSearch,
} from '../../domain/catalogue/recentSearches';
import { useScreenFocus } from '../../hooks/useScreenFocus';

/** What was last searched for on this device, read anew whenever the screen comes to the front. */
export function useRecentSearches() {
  const [recent, setRecent] = useState<RecentSearch[]>([]);
  useScreenFocus(() => void loadRecentSearches().then(setRecent));
  return {
    recent,
    /** Keeps a text and searches for it, unless it is blank. */
    async keep(text: string, search: (text: string) => void) {
      const searches = await saveRecentSearch(text);
      if (!searches) return;
      setRecent(searches);
      search(text);
    },
    async remove(id: number) {
      setRecent(await deleteRecentSearch(id));
    },
    async clear() {
      if (await clearRecentSearches()) setRecent([]);
    },
  };
}
