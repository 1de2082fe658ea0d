import { Results } from './Results';
import { type Place, resultsPages } from './resultsPages';

/** What a text finds in one country. */
export default function CountryTextResults(search: Place & { searchText: string }) {
  return <Results page={resultsPages.textInCountry} {...search} />;
}
