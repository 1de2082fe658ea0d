import { useState } from 'react';
import { addOnLines } from '../../domain/giving/addOnLines';
import { createAttempt } from '../../domain/giving/attempt';
import { cartPropChanged, learnBasket } from '../../domain/giving/basket';
import { type DonationTable, partsOf, tellProblem, totalOf } from '../../domain/giving/donation';
import { useAppDispatch } from '../../hooks/store';
import { useBusy } from '../../hooks/useBusy';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { useAddOns } from './AddOns';
import { useGift } from './GiftSlot';

const opened = <Choices extends object>({ identity, choices }: DonationTable<Choices>) => ({
  identity,
  choices,
  marked: [] as readonly (keyof Choices)[],
  attempt: createAttempt(),
});

interface Circumstances {
  /** The page was opened from the gift form: what the donor has filled in there stays. */
  keepsGift?: boolean;
}

/** Everything that the donor chooses, what it comes to, and what keeps it back. */
export function useDonation<Choices extends object>(table: DonationTable<Choices>, { keepsGift }: Circumstances = {}) {
  const dispatch = useAppDispatch();
  const [state, setState] = useState(() => opened(table));
  const now = state.identity === table.identity ? state : opened(table);
  if (now !== state) setState(now);
  const [addOns, changeAddOn] = useAddOns(table.addOns?.packageId);
  const gift = useGift(table.identity, keepsGift);
  const [isBusy, run] = useBusy();
  useScreenFocus(() => {
    dispatch(learnBasket());
    // What a page waits for covers no other.
    return () => dispatch(cartPropChanged('cartPageLoading', false));
  });
  const { choices, marked, attempt } = now;

  /** True to pay at once. */
  function give(payNow?: boolean) {
    const problem = table.problem?.(choices);
    setState(last => ({ ...last, marked: problem?.fields ?? [] }));
    if (problem) {
      dispatch(tellProblem(problem));
      return;
    }
    const press = {
      payNow,
      isGift: gift.isGiven(),
      addOns: { lines: addOnLines(addOns), onAccepted: table.addOns?.onAccepted },
      attempt,
    };
    void run(() => dispatch(table.give(choices, press)));
  }

  return {
    identity: table.identity,
    choices,
    choose: (changes: Partial<Choices>) =>
      setState(last => ({
        ...last,
        choices: { ...last.choices, ...changes },
        marked: last.marked.filter(field => !(field in changes)),
      })),
    marked,
    addOns,
    changeAddOn,
    gift,
    total: totalOf(table, choices, addOns),
    parts: partsOf(table, choices, addOns),
    isBusy,
    give,
  };
}

export type Donation<Choices extends object = object> = ReturnType<typeof useDonation<Choices>>;
