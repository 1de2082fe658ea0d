import type { ReactNode } from 'react';
import { LightPage } from '../../components/page/LightPage';
import { ClearSearches } from '../../components/search/ClearSearches';
import { SearchEntry } from '../../components/search/SearchEntry';
import { useBack } from '../../hooks/useBack';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { legacyStrings } from '../../localization/legacyStrings';
import { reportSearch } from './searchReports';

interface SearchTextProps {
  /** Opens what there is for a text. */
  show: (searchText: string) => void;
  /** One of the recent searches is about to be repeated. */
  onRepeat?: (text: string) => void;
  /** Stands across from the heading of the recent searches. */
  control?: ReactNode;
  /** More ways to a cause, below. */
  children?: ReactNode;
}

/** Takes the text of a search. */
export function SearchText({ show, onRepeat, control, children }: SearchTextProps) {
  const leave = useBack('Search');
  useScreenVisits('Search');
  const search = (text: string) => {
    reportSearch(text);
    show(text);
  };
  const repeat = (text: string) => {
    onRepeat?.(text);
    search(text);
  };
  return (
    <LightPage>
      <SearchEntry
        hasSuggestions
        onCancel={leave}
        onSearch={search}
        onRepeat={repeat}
        control={clear => control ?? <ClearSearches title={legacyStrings.clear} onClear={clear} />}
      >
        {children}
      </SearchEntry>
    </LightPage>
  );
}
