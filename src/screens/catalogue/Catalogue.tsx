import { useEffect, useState } from 'react';
import { FastDonationButton } from '../../components/cause/FastDonationButton';
import { CardList } from '../../components/list/CardList';
import { EmptyResults } from '../../components/list/EmptyResults';
import { Tabs } from '../../components/list/Tabs';
import { pills } from '../../components/list/tabLooks';
import { FocusAwareStatusBar } from '../../components/page/FocusAwareStatusBar';
import { ListHeader } from '../../components/search/ListHeader';
import { ProductFilterSheet } from '../../components/search/ProductFilterSheet';
import { useSheet } from '../../components/sheet/Sheet';
import { useDesign } from '../../contexts/DesignContext';
import { designStyleCard } from '../../contexts/design';
import type { ProjectCardsPageParams } from '../../domain/catalogue/catalogueQuery';
import { projectTypesPaidThroughID } from '../../domain/common/kinds';
import { useAppSelector } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { pick } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import { analytics } from '../../platform/analytics';
import { marketing } from '../../platform/marketing';
import { inLanguage, trackScreen } from '../../platform/reports';
import { sessionRecording } from '../../platform/sessionRecording';
import type { DonationIcon } from '../../services/records/catalogue';
import { Box } from '../../theme/kit';
import { listingPath, menuTab, newCampaignTile, pageNames } from './catalogue';
import { MirelIntroduction, NewCampaignButton, PickProjectHeading } from './MirelParts';
import { CreateProjectButton, CreateProjectSheet, EmptyContributionProject } from './PrivateProjectParts';
import { SearchPanel } from './SearchPanel';
import { useCatalogue } from './useCatalogue';

/** The causes of one category. */
export default function Catalogue(params: ProjectCardsPageParams) {
  const { category, countryId, almostDone, fewDirham, isMirel, isSubMirel } = params;
  // The same route may come back with another category: that is another page.
  const identity = [category.CategoryId, countryId, almostDone, fewDirham, isMirel, isSubMirel].join();
  return <CategoryPage key={identity} {...params} />;
}

function CategoryPage(params: ProjectCardsPageParams) {
  const { title, category, isMirel, isSubMirel, isCreateMirelCampaign, privateCategoryData } = params;
  const { goBack, navigate } = useNavigation();
  const { design, toggleDesign, userSelectedStyleGetter } = useDesign();
  const { list, tabs, filter, countries, ...catalogue } = useCatalogue(params);
  const [openPanel, setOpenPanel] = useState<'search' | 'filter'>();
  const createPrivately = useCreatePrivately(privateCategoryData);
  const pageName = inLanguage(pageNames(category).recording);
  const closePanel = () => setOpenPanel(undefined);

  useCatalogueVisits(category);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the choice is read once, when the page opens
  useEffect(() => void userSelectedStyleGetter(), []);

  const [hasTools, setHasTools] = useState(false);
  if (!hasTools && countries.length > 0) setHasTools(true);

  const [first] = list.rows;
  const menu = tabs.length > 0 && (
    <Tabs tabs={tabs.map(menuTab)} selected={catalogue.selectedTab} onSelect={catalogue.selectTab} look={pills} />
  );
  return (
    <Box flex={1} backgroundColor="Background">
      <FocusAwareStatusBar barStyle="dark-content" />
      <ListHeader
        title={title}
        onBack={() => {
          sessionRecording.logEvent('backbutton', { pageName });
          goBack();
        }}
        txtSearch={catalogue.txtSearch}
        onOpenSearch={() => setOpenPanel('search')}
        onClearSearch={() => {
          setOpenPanel('search');
          catalogue.search('');
        }}
        tools={
          hasTools
            ? {
                isCards: design === designStyleCard,
                onToggleDesign: toggleDesign,
                isFiltered: catalogue.isMarked,
                onOpenFilter: () => {
                  sessionRecording.logEvent('filter_modal_open', { pageName });
                  setOpenPanel('filter');
                },
              }
            : undefined
        }
      />
      {isSubMirel && <PickProjectHeading />}
      {!isMirel && menu}
      <Box flex={1}>
        <CardList
          list={list}
          total={catalogue.total}
          isCreateMirelCampaign={isCreateMirelCampaign}
          header={isMirel ? <MirelIntroduction /> : undefined}
          pinned={(isMirel && menu) || undefined}
          endSpace={120}
          empty={
            privateCategoryData ? (
              <EmptyContributionProject category={privateCategoryData} onPress={createPrivately.begin} />
            ) : (
              <EmptyResults title={appStrings.projects.noDataFound} desc={appStrings.projects.noDataFoundDesc} />
            )
          }
        />
        {isMirel && <NewCampaign />}
        <Box position="absolute" bottom={32} start={24} end={24} alignItems="center" gap="s" pointerEvents="box-none">
          {first?.PaidThroughId === projectTypesPaidThroughID.urgentCases && (
            <FastDonationButton
              onPress={() => {
                sessionRecording.logEvent('Quick Assistance case Fast Donation BTN');
                navigate('QuickFastDonationAssistanceCase');
              }}
            />
          )}
          {first && privateCategoryData && (
            <CreateProjectButton
              category={privateCategoryData}
              onPress={() => {
                sessionRecording.logEvent('Private project Float BTN');
                createPrivately.begin();
              }}
            />
          )}
        </Box>
      </Box>
      {privateCategoryData && (
        <CreateProjectSheet
          sheet={createPrivately.sheet}
          category={privateCategoryData}
          onChoose={createPrivately.choose}
        />
      )}
      <SearchPanel
        isOpen={openPanel === 'search'}
        onClose={closePanel}
        txtSearch={catalogue.txtSearch}
        onSearch={catalogue.search}
      />
      <ProductFilterSheet
        isOpen={openPanel === 'filter'}
        onClose={closePanel}
        filter={filter}
        countries={countries}
        onShowResults={catalogue.showResults}
      />
    </Box>
  );
}

function useCatalogueVisits(category: DonationIcon) {
  useScreenFocus(() => {
    const names = pageNames(category);
    trackScreen(names);
    analytics.logEvent('view_item_list', { item_list_name: names.analytics });
    marketing.visitList(listingPath(category));
  });
}

function NewCampaign() {
  const { navigate } = useNavigation();
  const item = useAppSelector(({ main }) => newCampaignTile(main.mainList));
  return <NewCampaignButton onPress={() => navigate('ChooseProjectTypeScreen', { item })} />;
}

/** The way from shared projects to those that one donor funds alone. */
function useCreatePrivately(category?: DonationIcon) {
  const { navigate } = useNavigation();
  const sheet = useSheet();
  const open = (isFundraising?: boolean) =>
    navigate('PrivateProjectCards', {
      title: category && pick(category, 'CategoryName'),
      category,
      ...(isFundraising && { fundraising: true }),
    });
  return {
    sheet,
    begin: () => (category?.IsHaveMirel ? sheet.open() : open()),
    choose: (choice: 'SponsorProject' | 'createFundraising') => {
      sessionRecording.logEvent('Create project or campaign Popup', { ButtonName: appStrings.projects[choice] });
      open(choice === 'createFundraising');
    },
  };
}
