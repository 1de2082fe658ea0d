import { type ReactNode, useEffect, useState } from 'react';
import { useDesign } from '../../contexts/DesignContext';
import { designStyleCard } from '../../contexts/design';
import type { CountryRow } from '../../domain/catalogue/catalogueFilters';
import { sessionRecording } from '../../platform/sessionRecording';
import { Box } from '../../theme/kit';
import { FocusAwareStatusBar } from '../page/FocusAwareStatusBar';
import type { ListTools } from '../search/ListHeader';
import { ProductFilterSheet } from '../search/ProductFilterSheet';
import type { ProductFilter } from '../search/useProductFilter';
import { useSheet } from '../sheet/Sheet';
import { CardList, type CardListProps } from './CardList';

interface CausesPageProps extends CardListProps {
  /** As reports know it. */
  pageName: string;
  /** Draws the bar at the top, with what changes the list below. */
  bar: (tools: ListTools) => ReactNode;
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
  const { design, toggleDesign, userSelectedStyleGetter } = useDesign();
  const sheet = useSheet();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the choice is read once, when the page opens
  useEffect(() => void userSelectedStyleGetter(), []);

  // Countries are asked for anew with every page: the button stays meanwhile.
  const [canFilter, setCanFilter] = useState(false);
  if (!canFilter && countries.length > 0) setCanFilter(true);

  function openFilter() {
    sessionRecording.logEvent('filter_modal_open', { pageName });
    sheet.open();
  }
  return (
    <Box flex={1} backgroundColor="Background">
      <FocusAwareStatusBar barStyle="dark-content" />
      {bar({
        isCards: design === designStyleCard,
        onToggleDesign: toggleDesign,
        isFiltered,
        onOpenFilter: canFilter ? openFilter : undefined,
      })}
      {tabs}
      <Box flex={1}>
        <CardList {...list} />
        {floating}
      </Box>
      {children}
      <ProductFilterSheet {...sheet.props} filter={filter} countries={countries} onShowResults={onShowResults} />
    </Box>
  );
}
