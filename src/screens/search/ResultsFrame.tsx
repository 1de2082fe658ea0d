/*
 * Puts a page of results under one of two bars, chosen by page.isPlainList: a list header titled
 * with the country, or a header around a search bar that can't be typed in. The back arrow and the
 * bar's clear button both go through leave, which may report the step and then pops.
 */
import type { ReactNode } from 'react';
import { Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { ListHeader } from '../../components/search/ListHeader';
import { filterButton, useDesignButton } from '../../components/search/listButtons';
import { SearchBar } from '../../components/search/SearchBar';
import { useDesign } from '../../contexts/DesignContext';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { reportBack } from '../../platform/reports';
import type { Place, ResultsPage } from './resultsPages';

export interface ResultsFrameProps extends Place {
  page: ResultsPage;
  searchText?: string;
  /** Once there is something to filter. */
  filter?: { isMarked: boolean; onOpen: () => void };
  children: ReactNode;
}

/** A page of results under its bar, which tells what was searched for. */
export function ResultsFrame({ page, searchText, filter, children, ...place }: ResultsFrameProps) {
  const { userSelectedStyleGetter, oneTimeCardStyleDesignSetter } = useDesign();
  const designButton = useDesignButton();
  const { navigate, pop } = useNavigation();
  // The card design follows the same flag as the bar: only the plain list, which uses the donor's
  // selected style, also offers the design button.
  useScreenFocus(() => {
    if (page.isPlainList) userSelectedStyleGetter();
    else oneTimeCardStyleDesignSetter();
  });

  // Pops in either case, but reports only when the way taken is the one that page.reportsBack
  // names. The arrow goes back page.pagesBack screens, or 1 when that is undefined; the cross goes
  // back 1.
  const leave = (way: ResultsPage['reportsBack'], pages = 1) => {
    if (way === page.reportsBack) reportBack(page.name);
    pop(pages);
  };
  const onBack = () => leave('arrow', page.pagesBack);
  // Neither bar gets buttons while filter is undefined. On a page with isReentered, a press on the
  // search bar pops one screen without a report.
  return (
    <LightPage backgroundColor="Background">
      {page.isPlainList ? (
        <ListHeader
          title={place.countryName ?? ''}
          onBack={onBack}
          onOpenSearch={() => navigate('SearchTextCountry', place)}
          buttons={filter && [designButton, filterButton(filter)]}
        />
      ) : (
        <Header backgroundColor="White" onBack={onBack} buttons={filter && [filterButton(filter)]} side={0}>
          <SearchBar
            isTextInputEnabled
            typingEnabled={false}
            text={searchText ?? ''}
            onPress={page.isReentered ? () => pop(1) : undefined}
            showSmallCloseButton={false}
            showClearTextButton
            onPressClearSearch={() => leave('cross')}
          />
        </Header>
      )}
      {children}
    </LightPage>
  );
}
