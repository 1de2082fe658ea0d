import { useEffect, useState } from 'react';
import {
  addMySponsorshipList,
  deleteMySponsorshipList,
  mySponsorshipPropChanged,
} from '../../domain/commitments/sponsorships';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useBackKey } from '../../hooks/useBackKey';
import type { sponsoredItem } from '../../services/records/commitments';
import { sponsorshipKey } from '../../store/slices/commitments';

const choose = (persons: readonly sponsoredItem[]) => mySponsorshipPropChanged('kafalatySelectList', persons);

/** Whom the donor selects to pay for together. The store knows them, the rows only show it. */
export function useSelection(rows: readonly sponsoredItem[]) {
  const dispatch = useAppDispatch();
  const selected = useAppSelector(({ kafalaty }) => kafalaty.kafalatySelectList);
  const [isOpen, setOpen] = useState(false);
  const [hadAll, setHadAll] = useState(false);

  function end() {
    dispatch(choose([]));
    setHadAll(false);
    setOpen(false);
  }
  useBackKey(isOpen, end);
  // A selection ends with its page, whichever way the donor leaves.
  useEffect(() => () => void dispatch(choose([])), [dispatch]);

  const hasAll = selected.length > 0 && selected.length === rows.length;
  const has = (person: sponsoredItem) => selected.map(sponsorshipKey).includes(sponsorshipKey(person));
  return {
    isOpen,
    selected,
    open: () => setOpen(true),
    end,
    has,
    toggle: (person: sponsoredItem) =>
      void dispatch(has(person) ? deleteMySponsorshipList(person) : addMySponsorshipList(person)),
    /** `mixed` once some of them have been taken out again. */
    all: hasAll || (hadAll && selected.length > 0 && ('mixed' as const)),
    toggleAll(isAll: boolean) {
      dispatch(choose(isAll ? rows : []));
      setHadAll(isAll);
    },
  };
}
