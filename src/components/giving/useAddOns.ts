import { useEffect, useState } from 'react';
import { type AddOnChoice, loadAddOns } from '../../domain/giving/addOns';
import { useAppDispatch } from '../../hooks/store';
import type { Id } from '../../services/records/replies';

/** The add-ons of a package, with what the donor makes of them. Without a package there are none. */
export function useAddOns(packageId?: Id) {
  const dispatch = useAppDispatch();
  const [choices, setChoices] = useState<readonly AddOnChoice[]>([]);
  useEffect(() => {
    setChoices([]);
    if (!packageId) return;
    let isWanted = true;
    dispatch(loadAddOns(packageId)).then(offers => isWanted && setChoices(offers));
    return () => {
      isWanted = false;
    };
  }, [packageId, dispatch]);
  const change = (changed: AddOnChoice) =>
    setChoices(now => now.map(choice => (choice.addOn === changed.addOn ? changed : choice)));
  return [choices, change] as const;
}
