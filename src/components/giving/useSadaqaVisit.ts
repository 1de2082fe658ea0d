/*
 * Reports a donor's visit to a sadaqa page and returns the handler that leads back. Two triggers
 * are kept apart: an effect keyed by the category's id logs the page visit and the begun donation,
 * while the screen focus hook reports the screen and the product.
 */
import { useEffect } from 'react';
import { getInsiderProductId } from '../../domain/common/productIdentity';
import type { SadaqaCategory } from '../../domain/giving/ways/sadaqa';
import { useBack } from '../../hooks/useBack';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { pick } from '../../localization/pick';
import { type MarketingProduct, marketing } from '../../platform/marketing';
import { sameName, trackScreen } from '../../platform/reports';
import { useBeginning } from './useBeginning';

/**
 * A remainder that the record states wins, even if it is 0, since ?? passes over only null and
 * undefined. Otherwise it is worked out: a cost of 1000 with 400 paid leaves 600.
 */
const remaining = ({ AmountRemaining, TotalCost, AmountPaid }: SadaqaCategory): number =>
  AmountRemaining ?? (TotalCost && AmountPaid ? TotalCost - AmountPaid : 0);

const viewedSadaqa = (category: SadaqaCategory, kind: string): MarketingProduct => ({
  id: getInsiderProductId(category),
  name: pick(category, 'CategoryName'),
  taxonomy: [kind],
  image: category.Image ?? category.ImagePath ?? 'imageUrl',
  price: category.Amount || category.TotalCost || 0,
  attributes: {
    total_amount: String(category.TotalCost ?? 0),
    paid_amount: String(category.AmountPaid ?? 0),
    remaining_amount: String(remaining(category)),
  },
});

interface SadaqaVisit {
  category: SadaqaCategory;
  pageName: string;
  /** As marketing sorts it. */
  kind: string;
  isRecurrent: boolean;
  /** What the donor begins to give. */
  purpose?: { name: string; taxonomy: string };
}

/**
 * Stands in only when the caller passes no purpose at all; a purpose that is given must bring both
 * fields.
 */
const SADAKA = { name: 'Sadaka', taxonomy: 'Sadaka' };

/** Tells of a visit to a sadaqa, and gives the way back. */
export function useSadaqaVisit({
  category,
  pageName,
  kind,
  isRecurrent,
  purpose: { name, taxonomy } = SADAKA,
}: SadaqaVisit): () => void {
  const begin = useBeginning();
  // One page name yields several: the marketing one goes into the visit event, the rest go to
  // trackScreen.
  const { marketing: page_name, ...names } = sameName(pageName);
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once for each sadaqa
  useEffect(() => {
    marketing.logEvent('visit_page', { page_name });
    begin({
      name,
      category: category.CategoryNameEn ?? category.CategoryNameAr ?? 'null',
      isRecurrent,
      taxonomy: [taxonomy],
    });
  }, [category.CategoryId]);
  useScreenFocus(() => {
    trackScreen(names);
    marketing.visitProduct(viewedSadaqa(category, kind));
  });
  return useBack(pageName);
}
