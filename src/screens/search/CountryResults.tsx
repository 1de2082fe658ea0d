import { Results } from './Results';
import { type Place, resultsPages } from './resultsPages';

/** Everything that can be given to in one country. */
export default function CountryResults({ countryId, countryName, category }: Place & { searchText?: null }) {
  return <Results page={resultsPages.country} {...{ countryId, countryName, category }} />;
}
