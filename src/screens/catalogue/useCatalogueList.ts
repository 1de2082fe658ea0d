import { useLayoutEffect, useRef, useState } from 'react';
import { type CatalogueInputs, countQuery, listQuery, type Occasion } from '../../domain/catalogue/catalogueQuery';
import type { Pages } from '../../hooks/pages';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import type { DonationItem } from '../../services/records/catalogue';
import type { Projects } from '../../store/slices/projects';
import type { Thunk } from '../../store/store';
import type { CatalogueKind, Held } from './catalogueKinds';
import { isSameList } from './categories';

const readProjects = (): Thunk<Projects> => (_dispatch, getState) => getState().projects;

/**
 * The rows of a catalogue, page by page. All catalogues of a kind share one list in the store: one that the donor has
 * left keeps what it showed, and loads its own rows again when another has taken their place.
 */
export function useCatalogueList({ clear, loadPage, count, read }: CatalogueKind, opening: CatalogueInputs) {
  const dispatch = useAppDispatch();
  const live = read(useAppSelector(state => state.projects));
  const [left, setLeft] = useState<Held>();
  const asked = useRef<[CatalogueInputs, Occasion]>([opening, 'opening']);

  const now = () => read(dispatch(readProjects()));
  const load = (page: number) => dispatch(loadPage(...listQuery(...asked.current, page)));

  function reload() {
    dispatch(clear());
    const firstPage = load(0);
    dispatch(count(...countQuery(...asked.current)));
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
    return () => setLeft(now());
  });

  const { total, pages: _pages, ...shown } = left ?? live;
  const list: Pages<DonationItem> = { ...shown, loadMore: () => load(now().pages), reload };
  return { list, total, ask };
}
