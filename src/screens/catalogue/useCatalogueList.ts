import { useState } from 'react';
import {
  type CatalogueInputs,
  countQuery,
  listQuery,
  type Occasion,
  PAGE_SIZE,
} from '../../domain/catalogue/catalogueQuery';
import { useLoaded } from '../../hooks/useLoaded';
import { usePages } from '../../hooks/usePages';
import { webServices } from '../../services/client';

type Asked = [CatalogueInputs, Occasion];

/** The causes of a catalogue, page by page, and how many there are in all. Asked the same again, both begin anew. */
export function useCatalogueList(opening: CatalogueInputs) {
  const [asked, setAsked] = useState<Asked>([opening, 'opening']);
  const pages = usePages(page => webServices.fetchProjectsListWithPagination(...listQuery(...asked, page)), {
    identity: asked,
    pageSize: PAGE_SIZE,
  });
  const count = useLoaded(() => webServices.fetchDonationProjectsTotalCount(...countQuery(...asked)), {
    identity: asked,
  });

  function reload() {
    count.again();
    return pages.reload();
  }
  return {
    list: { ...pages, reload },
    total: count.data?.TotalCount,
    ask: (...query: Asked) => setAsked(query),
  };
}
