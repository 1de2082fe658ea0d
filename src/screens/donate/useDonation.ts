import { useRef, useState } from 'react';
import { useAddOns } from '../../components/giving/AddOns';
import { useGift } from '../../components/giving/GiftSlot';
import type { TakenLines } from '../../domain/giving/giving';
import { useAppDispatch } from '../../hooks/store';
import {
  addOnPackageOf,
  type Cause,
  type Choices,
  firstChoices,
  type ProjectField,
  partsOf,
  problemOf,
  totalOf,
} from './addToBasket';
import { giveToCause, tellProblem } from './giveToCause';

/** Everything that the donor chooses on the page of a cause, and what it comes to. */
export function useDonation(cause: Cause) {
  const dispatch = useAppDispatch();
  const [choices, setChoices] = useState(() => firstChoices(cause));
  const [emptyFields, setEmptyFields] = useState<readonly ProjectField[]>([]);
  const [addOns, changeAddOn] = useAddOns(addOnPackageOf(cause));
  const gift = useGift();
  const taken = useRef<TakenLines>([]);

  function give(payNow?: boolean) {
    const problem = problemOf(cause.kind, choices);
    setEmptyFields(problem?.fields ?? []);
    if (problem) dispatch(tellProblem(problem));
    else dispatch(giveToCause({ cause, choices, addOns, taken: taken.current, isGift: gift.isOn, payNow }));
  }

  return {
    cause,
    choices,
    choose: (changes: Partial<Choices>) => setChoices(now => ({ ...now, ...changes })),
    emptyFields,
    clearMark: (field: ProjectField) => setEmptyFields(now => now.filter(other => other !== field)),
    addOns,
    changeAddOn,
    gift,
    total: totalOf(cause, choices, addOns),
    parts: partsOf(cause, choices, addOns),
    give,
  };
}

export type Donation = ReturnType<typeof useDonation>;
