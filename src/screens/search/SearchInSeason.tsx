import { useNavigation } from '../../hooks/useNavigation';
import { SearchText } from './SearchText';

/** Takes the text for a search among the products of a seasonal campaign. */
export default function SearchInSeason({ comapignDetails = {} }: { comapignDetails?: object }) {
  const { navigate } = useNavigation();
  return <SearchText show={searchText => navigate('SeasonCompaignSearchResults', { searchText, comapignDetails })} />;
}
