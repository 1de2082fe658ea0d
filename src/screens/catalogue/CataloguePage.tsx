import { type ReactNode, useState } from 'react';
import { FastDonationButton } from '../../components/cause/FastDonationButton';
import type { CardListProps } from '../../components/list/CardList';
import { CausesPage } from '../../components/list/CausesPage';
import { EmptyResults } from '../../components/list/EmptyResults';
import { Tabs } from '../../components/list/Tabs';
import { pills } from '../../components/list/tabLooks';
import { useFoot } from '../../components/page/useFoot';
import { ListHeader } from '../../components/search/ListHeader';
import { useListDesign } from '../../contexts/DesignContext';
import { useNavigation } from '../../hooks/useNavigation';
import { inLanguage } from '../../platform/reports';
import { sessionRecording } from '../../platform/sessionRecording';
import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { DonationIcon } from '../../services/records/catalogue';
import { Box } from '../../theme/kit';
import { menuTab, pageNames } from './categories';
import { SearchPanel } from './SearchPanel';
import type { useCatalogue } from './useCatalogue';

interface CataloguePageProps
  extends Pick<CardListProps, 'header' | 'empty' | 'endSpace' | 'isCreateMirelCampaign' | 'onChoosePayment'> {
  title: string;
  category: DonationIcon;
  catalogue: ReturnType<typeof useCatalogue>;
  /** Stands above the tabs. */
  heading?: ReactNode;
  /** Float over the list, in the middle. */
  buttons?: ReactNode;
  children?: ReactNode;
}

/** The causes of one category: its tabs, a search among them, and the shortest way to give to people in need. */
export function CataloguePage({ title, category, catalogue, heading, buttons, children, ...page }: CataloguePageProps) {
  const { tabs, list, txtSearch, search, selectedTab, selectTab, showResults, ...listed } = catalogue;
  const { goBack, navigate } = useNavigation();
  const bottom = useFoot(32);
  const [isSearching, setSearching] = useState(false);
  useListDesign();
  const pageName = inLanguage(pageNames(category).recording);

  function leave() {
    sessionRecording.logEvent('backbutton', { pageName });
    goBack();
  }
  function giveFast() {
    sessionRecording.logEvent('Quick Assistance case Fast Donation BTN');
    navigate('QuickFastDonationAssistanceCase');
  }
  const menu = tabs.length > 0 && (
    <Tabs tabs={tabs.map(menuTab)} selected={selectedTab} onSelect={selectTab} look={pills} />
  );
  return (
    <CausesPage
      {...page}
      {...(txtSearch && { empty: <EmptyResults isSought /> })}
      {...listed}
      list={list}
      onShowResults={showResults}
      pageName={pageName}
      bar={(design, filter) => (
        <ListHeader
          title={title}
          onBack={leave}
          txtSearch={txtSearch}
          onOpenSearch={() => setSearching(true)}
          onClearSearch={() => {
            setSearching(true);
            search('');
          }}
          buttons={filter && [design, filter]}
        />
      )}
      tabs={
        <>
          {heading}
          {!page.header && menu}
        </>
      }
      pinned={(page.header && menu) || undefined}
      floating={
        <Box
          position="absolute"
          bottom={bottom}
          start={24}
          end={24}
          alignItems="center"
          gap="s"
          pointerEvents="box-none"
        >
          {list.rows[0]?.PaidThroughId === projectTypesPaidThroughID.urgentCases && (
            <FastDonationButton onPress={giveFast} />
          )}
          {buttons}
        </Box>
      }
    >
      {children}
      <SearchPanel isOpen={isSearching} onClose={() => setSearching(false)} txtSearch={txtSearch} onSearch={search} />
    </CausesPage>
  );
}
