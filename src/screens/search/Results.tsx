/*
 * Loads the tabs of a search and hands them to Found once they are there. Until then the same
 * frame stands around placeholders, or around a retry when loading failed. CountryResults and
 * CountryTextResults are both this component with a different page from resultsPages.
 */
import { useEffect } from 'react';
import { CardPlaceholders } from '../../components/list/CardSkeletons';
import { FailedToLoad } from '../../components/page/FailedToLoad';
import { useDesign } from '../../contexts/DesignContext';
import { useLoaded } from '../../hooks/useLoaded';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { attribution } from '../../platform/attribution';
import { webServices } from '../../services/client';
import { Found } from './Found';
import { ResultsFrame, type ResultsFrameProps } from './ResultsFrame';
import { SectionSkeleton } from './SectionView';
import { reportResults } from './searchReports';

interface ResultsProps extends Omit<ResultsFrameProps, 'filter' | 'children'> {
  /** Where the search began, for reports. */
  searchLocation?: string;
}

/** Asks what there is for a text, in a country or both. */
export function Results({ searchLocation, ...search }: ResultsProps) {
  const { page, searchText, countryId } = search;
  const { design } = useDesign();
  // A page with an overview asks without a country even if countryId is given; the others narrow
  // the question to it.
  const place = page.hasOverview ? undefined : countryId;
  const found = useLoaded(() => webServices.getGeneralDonationSearchTabs(searchText ?? '', place));

  useEffect(() => attribution.trackEvent('search', { parameters: { searchText: searchText ?? '' } }), [searchText]);
  useScreenFocus(() => reportResults(page.name, searchText, searchLocation));

  // The frame below gets no filter, so its filter button appears only after Found has taken over.
  if (found.state === 'there') return <Found {...search} found={found.data} />;
  return (
    <ResultsFrame {...search}>
      {found.state === 'failed' ? (
        <FailedToLoad onRetry={found.again} />
      ) : page.hasOverview ? (
        <SectionSkeleton />
      ) : (
        <CardPlaceholders design={design} />
      )}
    </ResultsFrame>
  );
}
