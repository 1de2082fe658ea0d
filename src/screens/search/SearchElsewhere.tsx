import { useNavigation } from '../../hooks/useNavigation';
import type { RouteName } from '../../store/ports';
import { SearchText } from './SearchText';

interface SearchElsewhereProps {
  navigateTo: RouteName;
  data?: unknown;
}

/** Takes the text for a route that its caller names. */
export default function SearchElsewhere({ navigateTo, data }: SearchElsewhereProps) {
  const { navigate } = useNavigation();
  return <SearchText show={searchText => navigate(navigateTo, { searchText, data })} />;
}
