/*
 * Loads the home page's sections and shows them as tabs under a search bar that only leads to the
 * search page. The chosen place lives in Fields; the tab found there decides between the
 * recommendation page and a category page, which loads its own content and reports the visit.
 */
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EmptyResults } from '../../components/list/EmptyResults';
import { Tabs } from '../../components/list/Tabs';
import { LightPage } from '../../components/page/LightPage';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { SearchBar } from '../../components/search/SearchBar';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { pick } from '../../localization/pick';
import { marketing } from '../../platform/marketing';
import { trackScreen } from '../../platform/reports';
import type { DonationClassification, DonationIcon } from '../../services/records/catalogue';
import { CategorySections } from './CategorySections';
import { SectionsSkeleton } from './SectionsSkeleton';
import { isRecommendation, sectionTabs, shownTab } from './sectionTabs';
import ThankYou from './ThankYou';
import { useHomePage } from './useHomePage';

function SectionPage({ item }: { item: DonationIcon }) {
  const name = item.CategoryNameEn ?? '';
  useScreenFocus(() => {
    // Without a dollar sign, {language} isn't filled in here: trackScreen receives it as plain
    // text.
    trackScreen({ recording: `All Section_{language} ${name}`, analytics: `All Section_ ${name}` });
    marketing.visitList(['All Section', name]);
    marketing.logEvent('visit_page', { page_name: `All Section_${name}` });
  });
  return <CategorySections item={item} AllSection />;
}

/** A tab for each field, and its page. */
function Fields({ sections }: { sections: readonly DonationClassification[] }) {
  const tabs = sectionTabs(sections);
  const [chosen, choose] = useState(0);
  // The choice is a place in the row, not a category, and the row may have another length after a
  // reload. So the place is worked out again from the present length at each drawing.
  const index = shownTab(chosen, tabs.length);
  const tab = tabs[index];
  if (!tab) return <EmptyResults />;
  // The key makes a new SectionPage for each category, so that one category's loaded content isn't
  // carried into the next.
  return (
    <>
      <Tabs
        tabs={tabs.map((each, id) => ({ id, title: pick(each, 'CategoryName') ?? '', icon: each.ImagePath }))}
        selected={index}
        onSelect={({ id }) => choose(id)}
      />
      {isRecommendation(tab) ? <ThankYou hideheader /> : <SectionPage key={tab.CategoryId} item={tab} />}
    </>
  );
}

/** All that the charity does. */
export default function AllSections() {
  const { top } = useSafeAreaInsets();
  const { navigate } = useNavigation();
  return (
    <LightPage>
      <SearchBar
        typingEnabled={false}
        onPress={() => navigate('LandingSearchPage')}
        style={{ marginTop: top + 12, marginBottom: 22, marginHorizontal: 24 }}
      />
      <WhenLoaded page={useHomePage()} waiting={<SectionsSkeleton />}>
        {sections => <Fields sections={sections} />}
      </WhenLoaded>
    </LightPage>
  );
}
