import { useState } from 'react';
import {
  clearedFilter,
  type FilterDefaults,
  type FilterOffer,
  freshFilter,
  isFiltered,
  type ProductFilterState,
} from '../../domain/catalogue/catalogueFilters';

export interface ProductFilter {
  /** What the list's next request narrows by: every choice counts at once. */
  values: ProductFilterState;
  offer: FilterOffer;
  /** Whether the filter's icon tells that something is left out. */
  isMarked: boolean;
  change(changes: Partial<ProductFilterState>): void;
  clear(): void;
  /** Begins afresh for a list that offers something else, and tells with which values. */
  restart(offer: FilterOffer): ProductFilterState;
}

/** The filter of a list. The offer may change while the donor moves between tabs; the choices stay. */
export function useProductFilter(offer: FilterOffer, defaults: FilterDefaults): ProductFilter {
  const [values, setValues] = useState(() => freshFilter(offer, defaults));
  return {
    values,
    offer,
    isMarked: isFiltered(values),
    change: changes => setValues(current => ({ ...current, ...changes })),
    clear: () => setValues(clearedFilter(offer, defaults)),
    restart(next) {
      const fresh = freshFilter(next, defaults);
      setValues(fresh);
      return fresh;
    },
  };
}
