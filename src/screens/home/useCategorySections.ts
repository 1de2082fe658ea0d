import { useCallback, useEffect, useState } from 'react';
import { fetchSubCategory } from '../../domain/catalogue/catalogue';
import { useAppDispatch } from '../../hooks/store';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import type { DonationClassification } from '../../services/records/catalogue';

/** The sections of one category: nothing while they come, null when they didn't. Each page keeps its own. */
export function useCategorySections(categoryId: number) {
  const dispatch = useAppDispatch();
  const [sections, setSections] = useState<readonly DonationClassification[] | null>();

  const load = useCallback(async () => {
    setSections(undefined);
    setSections((await dispatch(fetchSubCategory(categoryId))) ?? null);
  }, [dispatch, categoryId]);

  useEffect(() => void load(), [load]);
  useScreenFocus(() => {
    if (sections === null) void load();
  });
  return { sections, load };
}
