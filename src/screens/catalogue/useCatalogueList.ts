import { useLayoutEffect, useRef, useState } from 'react';
import {
  fetchDonationProjectsTotalCount,
  fetchProjectsList,
  initialiseProjectList,
} from '../../domain/catalogue/catalogue';
import { type CatalogueInputs, countQuery, listQuery, type Occasion } from '../../domain/catalogue/catalogueQuery';
import type { Pages } from '../../hooks/pages';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import type { DonationItem } from '../../services/records/catalogue';
import type { Projects } from '../../store/slices/projects';
import type { Thunk } from '../../store/store';
import { isSameList } from './catalogue';

const readProjects = (): Thunk<Projects> => (_dispatch, getState) => getState().projects;

/**
 * The rows of a catalogue, page by page. All catalogues share one list in the store: one that the donor has left keeps
 * what it showed, and loads its own rows again when another has taken their place.
 */
export function useCatalogueList(opening: CatalogueInputs) {
  const dispatch = useAppDispatch();
  const live = useAppSelector(state => state.projects);
  const [left, setLeft] = useState<Projects>();
  const asked = useRef<[CatalogueInputs, Occasion]>([opening, 'opening']);

  const loadPage = (pageIndex: number) => dispatch(fetchProjectsList(...listQuery(...asked.current, pageIndex)));

  function reload() {
    dispatch(initialiseProjectList());
    const firstPage = loadPage(0);
    dispatch(fetchDonationProjectsTotalCount(...countQuery(...asked.current)));
    return firstPage;
  }

  function ask(...query: [CatalogueInputs, Occasion]) {
    asked.current = query;
    reload();
  }

  // Before the first frame: rows of an earlier catalogue never show.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the catalogue opens
  useLayoutEffect(() => void reload(), []);

  useScreenFocus(() => {
    if (left && !isSameList(left, live)) reload();
    setLeft(undefined);
    return () => setLeft(dispatch(readProjects()));
  });

  const { projectsList, loadingLatestData, finished, pageLoadingError, totalCount } = left ?? live;
  const list: Pages<DonationItem> = {
    rows: projectsList,
    isLoading: loadingLatestData,
    hasFailed: pageLoadingError,
    isFinished: finished,
    loadMore: () => loadPage(dispatch(readProjects()).pageIndex),
    reload,
  };
  return { list, total: totalCount, ask };
}
