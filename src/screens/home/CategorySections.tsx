import { ScrollView } from 'react-native';
import { EmptyResults } from '../../components/list/EmptyResults';
import { FailedToLoad } from '../../components/page/FailedToLoad';
import { appStrings } from '../../localization/strings';
import type { DonationIcon } from '../../services/records/catalogue';
import { SectionsSkeleton } from './SectionsSkeleton';
import { ThemeSelector } from './sections/ThemeSelector';
import type { Host } from './sections/useTileTap';
import { useCategorySections } from './useCategorySections';

interface CategorySectionsProps extends Host {
  item: DonationIcon;
}

function Content({ item, ...host }: CategorySectionsProps) {
  const { sections, load } = useCategorySections(item.CategoryId ?? 0);
  if (sections === null) return <FailedToLoad onRetry={load} />;
  if (!sections) return <SectionsSkeleton />;
  const { noDataFound, noDataFoundDesc } = appStrings.projects;
  if (sections.length === 0) return <EmptyResults title={noDataFound} desc={noDataFoundDesc} />;
  return <ThemeSelector themeData={sections} {...host} />;
}

/** What belongs under a category, in the layouts that the service chose. */
export const CategorySections = (props: CategorySectionsProps) => (
  <ScrollView
    showsVerticalScrollIndicator={false}
    contentContainerStyle={{ flexGrow: 1, paddingTop: 16, paddingBottom: 40 }}
  >
    <Content key={props.item.CategoryId} {...props} />
  </ScrollView>
);
