import { useRef } from 'react';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { analytics } from '../../platform/analytics';
import { marketing } from '../../platform/marketing';
import { trackScreen } from '../../platform/reports';
import type { DonationIcon } from '../../services/records/catalogue';
import type { CatalogueKind } from './catalogueKinds';
import { pageNames } from './categories';

/** Reports that the donor looks through a category. */
export function useCatalogueVisits({ pathOf, isToldOnce }: CatalogueKind, category: DonationIcon): void {
  const isTold = useRef(false);
  useScreenFocus(() => {
    const { marketing: page, ...names } = pageNames(category);
    const tellsMarketing = !(isToldOnce && isTold.current);
    isTold.current = true;
    trackScreen(tellsMarketing ? { ...names, marketing: page } : names);
    analytics.logEvent('view_item_list', { item_list_name: names.analytics });
    if (tellsMarketing) marketing.visitList(pathOf(category));
  });
}
