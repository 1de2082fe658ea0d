/*
 * Loads what belongs to one category and hands it to ThemeSelector, with a skeleton while waiting
 * and a notice when the list is empty. The remaining props pass through untouched as the host's
 * settings.
 */
import { ScrollView } from 'react-native';
import { EmptyResults } from '../../components/list/EmptyResults';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { fetchSubCategory } from '../../domain/catalogue/catalogueLists';
import { useAppDispatch } from '../../hooks/store';
import { useLoaded } from '../../hooks/useLoaded';
import type { DonationIcon } from '../../services/records/catalogue';
import { SectionsSkeleton } from './SectionsSkeleton';
import { ThemeSelector } from './sections/ThemeSelector';
import type { Host } from './sections/useTileTap';

interface CategorySectionsProps extends Host {
  item: DonationIcon;
}

/** What belongs under a category, in the layouts that the service chose. */
export function CategorySections({ item, ...host }: CategorySectionsProps) {
  const dispatch = useAppDispatch();
  const id = item.CategoryId ?? 0;
  // The id is seen only inside this function, not given to useLoaded as a value to watch.
  // AllSections gives its page a key by category, so another category starts with a fresh load.
  const page = useLoaded(() => dispatch(fetchSubCategory(id)));
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ flexGrow: 1, paddingTop: 16, paddingBottom: 40 }}
    >
      <WhenLoaded page={page} waiting={<SectionsSkeleton />}>
        {sections => (sections.length > 0 ? <ThemeSelector themeData={sections} {...host} /> : <EmptyResults />)}
      </WhenLoaded>
    </ScrollView>
  );
}
