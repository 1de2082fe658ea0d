import { type ReactNode, useState } from 'react';
import type { CountryRow } from '../../domain/catalogue/catalogueFilters';
import { sessionRecording } from '../../platform/sessionRecording';
import { Box } from '../../theme/kit';
import type { BarButton } from '../page/Header';
import { LightPage } from '../page/LightPage';
import { filterButton, useDesignButton } from '../search/listButtons';
import { ProductFilterSheet } from '../search/ProductFilterSheet';
import type { ProductFilter } from '../search/useProductFilter';
import { useSheet } from '../sheet/Sheet';
import { CardList, type CardListProps } from './CardList';
import { EmptyResults } from './EmptyResults';

export interface CausesPageProps extends CardListProps {
  /** As reports know it. */
  pageName: string;
  /** Draws the bar at the top. The filter's button is there once there are countries to choose from. */
  bar: (design: BarButton, filter?: BarButton) => ReactNode;
  /** Between the bar and the list. */
  tabs?: ReactNode;
  filter: ProductFilter;
  /** Whether the filter's icon tells that something is left out. */
  isFiltered: boolean;
  countries: readonly CountryRow[];
  /** The list asks again with the filter's values. */
  onShowResults: () => void;
  /** Floats over the list. */
  floating?: ReactNode;
  /** The page's own panels and sheets. */
  children?: ReactNode;
}

const nothingFound = <EmptyResults isSought />;

/** A list of causes that the donor can narrow, and read as cards or as rows. */
export function CausesPage({
  pageName,
  bar,
  tabs,
  filter,
  isFiltered,
  countries,
  onShowResults,
  floating,
  children,
  ...list
}: CausesPageProps) {
  const designButton = useDesignButton();
  const sheet = useSheet();

  // Countries are asked for anew with every page: the button stays meanwhile.
  const [canFilter, setCanFilter] = useState(false);
  if (!canFilter && countries.length > 0) setCanFilter(true);

  function openFilter() {
    sessionRecording.logEvent('filter_modal_open', { pageName });
    sheet.open();
  }
  return (
    <LightPage backgroundColor="Background">
      {bar(designButton, canFilter ? filterButton({ isMarked: isFiltered, onOpen: openFilter }) : undefined)}
      {tabs}
      <Box flex={1}>
        <CardList {...list} {...(isFiltered && { empty: nothingFound })} />
        {floating}
      </Box>
      {children}
      <ProductFilterSheet {...sheet.props} filter={filter} countries={countries} onShowResults={onShowResults} />
    </LightPage>
  );
}
