import { useScreenVisits } from '../../hooks/useScreenVisit';
import type { Id } from '../../services/records/replies';
import type { SearchCategory, SearchTabs } from '../../services/records/search';
import { Found } from './Found';
import { resultsPages } from './resultsPages';

interface CategoryResultsProps {
  searchText: string;
  /** The category, and the countries that the text was found in. */
  tabItem: SearchCategory;
  countries?: SearchTabs['Countries'];
  countryId?: Id;
}

/** All that a text finds in one category. */
export default function CategoryResults({ tabItem, countries = [], ...search }: CategoryResultsProps) {
  const page = resultsPages.category;
  useScreenVisits(page.name);
  return <Found page={page} {...search} found={{ Data: [tabItem], Countries: countries }} />;
}
