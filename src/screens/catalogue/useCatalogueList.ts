import { useLayoutEffect, useRef, useState } from 'react';
import {
  fetchDonationProjectsTotalCount,
  fetchProjectsList,
  initialiseProjectList,
} from '../../domain/catalogue/catalogue';
import { type CatalogueInputs, countQuery, listQuery, type Occasion } from '../../domain/catalogue/catalogueQuery';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useScreenFocus } from '../../hooks/useScreenFocus';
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

  function load() {
    dispatch(initialiseProjectList());
    loadPage(0);
    dispatch(fetchDonationProjectsTotalCount(...countQuery(...asked.current)));
  }

  function ask(...query: [CatalogueInputs, Occasion]) {
    asked.current = query;
    load();
  }

  // Before the first frame: rows of an earlier catalogue never show.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the catalogue opens
  useLayoutEffect(load, []);

  useScreenFocus(() => {
    if (left && !isSameList(left, live)) load();
    setLeft(undefined);
    return () => setLeft(dispatch(readProjects()));
  });

  const { projectsList, loadingLatestData, finished, pageLoadingError, totalCount } = left ?? live;
  return {
    items: projectsList,
    isLoading: loadingLatestData,
    isFinished: finished,
    hasFailed: pageLoadingError,
    total: totalCount,
    ask,
    loadMore: () => loadPage(dispatch(readProjects()).pageIndex),
    retry: load,
  };
}
