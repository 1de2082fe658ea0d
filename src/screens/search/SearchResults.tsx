import type { Id } from '../../services/records/replies';
import { Results } from './Results';
import { resultsPages } from './resultsPages';

interface SearchResultsProps {
  searchText?: string;
  /** Where the search began, for reports. */
  searchLocation?: string;
  /** The filter begins with it. */
  countryId?: Id;
}

/** Everything that a text finds. */
export default function SearchResults(search: SearchResultsProps) {
  return <Results page={resultsPages.text} {...search} />;
}
