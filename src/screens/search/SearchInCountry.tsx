import { useNavigation } from '../../hooks/useNavigation';
import type { Place } from './resultsPages';
import { SearchText } from './SearchText';

/** Takes the text for a search in one country. */
export default function SearchInCountry(place: Place) {
  const { navigate } = useNavigation();
  return <SearchText show={searchText => navigate('CountryWithTextSearchResults', { ...place, searchText })} />;
}
