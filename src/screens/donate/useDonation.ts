/*
 * Keeps the state of a donation page: choices, names, add-ons and gift. The blocks read and change
 * it, totals are worked out anew on each render, and `give` sends either a problem or the donation
 * to the store.
 */
import { useRef, useState } from 'react';
import { useForm } from '../../components/form/useForm';
import { useAddOns } from '../../components/giving/AddOns';
import { useGift } from '../../components/giving/GiftSlot';
import type { TakenLines } from '../../domain/giving/giving';
import { useAppDispatch } from '../../hooks/store';
import {
  addOnPackageOf,
  type Cause,
  type Choices,
  firstChoices,
  partsOf,
  problemOf,
  projectRules,
  totalOf,
} from './addToBasket';
import { giveToCause, tellProblem } from './giveToCause';

/** Everything that the donor chooses on the page of a cause, and what it comes to. */
export function useDonation(cause: Cause) {
  const dispatch = useAppDispatch();
  // Set up on the first render only; another `cause` later doesn't reset it.
  const [chosen, setChoices] = useState(() => firstChoices(cause));
  const names = useForm({ initial: { projectName: '', inNameOf: '' }, rules: projectRules });
  const choices: Choices = { ...chosen, ...names.values };
  const [addOns, changeAddOn] = useAddOns(addOnPackageOf(cause));
  const gift = useGift();
  // A ref, so that each press passes on the same list.
  const taken = useRef<TakenLines>([]);

  function give(payNow?: boolean) {
    const problem = problemOf(cause.kind, choices);
    // Runs even when `problemOf` finds nothing.
    names.check();
    if (problem) dispatch(tellProblem(problem));
    else dispatch(giveToCause({ cause, choices, addOns, taken: taken.current, isGift: gift.isOn, payNow }));
  }

  return {
    cause,
    choices,
    // Builds on the latest state, so two changes in a row both hold.
    choose: (changes: Partial<Choices>) => setChoices(now => ({ ...now, ...changes })),
    names,
    addOns,
    changeAddOn,
    gift,
    total: totalOf(cause, choices, addOns),
    parts: partsOf(cause, choices, addOns),
    give,
  };
}

export type Donation = ReturnType<typeof useDonation>;
