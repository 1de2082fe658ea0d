import { useState } from 'react';
import { addOnLines } from '../../domain/giving/addOns';
import { cartPropChanged } from '../../domain/giving/basket';
import { type DonationTable, donationParts, donationTotal, tellProblem } from '../../domain/giving/donation';
import { createAttempt } from '../../domain/giving/press/attempt';
import { useAppDispatch } from '../../hooks/store';
import { useBusy } from '../../hooks/useBusy';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { useForm } from '../form/useForm';
import { useAddOns } from './useAddOns';
import { usePreparedGift } from './usePreparedGift';

let count = 0;

/** A donation as it begins: nothing is in the basket, and no other has its name. */
const begin = () => ({ name: String(++count), attempt: createAttempt() });

function useChoices<Choices extends object>({ choices, rules }: DonationTable<Choices>) {
  const form = useForm({ initial: choices, rules });
  const [begun, setBegun] = useState(begin);
  function beginAnew() {
    setBegun(begin());
    form.change(choices);
  }
  return { ...form, ...begun, beginAnew };
}

interface Circumstances {
  /** The gift form was filled in before the page opened: what stands there is for this donation. */
  keepsGift?: boolean;
}

/** Everything that the donor chooses, what it comes to, and what keeps it back. */
export function useDonation<Choices extends object>(table: DonationTable<Choices>, { keepsGift }: Circumstances = {}) {
  const dispatch = useAppDispatch();
  const { values: choices, change: choose, field, check, name, attempt, beginAnew } = useChoices(table);
  const [known, changeAddOn] = useAddOns(table.addOns?.packageId);
  // What the page doesn't show is not given.
  const addOns = table.addOns?.isOffered?.(choices) === false ? [] : known;
  const gift = usePreparedGift(name, keepsGift);
  const [isBusy, run] = useBusy();
  // What a page waits for covers no other.
  useScreenFocus(() => () => dispatch(cartPropChanged('cartPageLoading', false)));

  /** True to pay at once. A button of its own may choose something for its press alone. */
  function give(payNow?: boolean, just: Partial<Choices> = {}) {
    const given = { ...choices, ...just };
    const isRight = check();
    const problem = table.problem?.(given);
    if (problem) {
      dispatch(tellProblem(problem));
      choose(problem.instead ?? {});
    }
    if (problem || !isRight) return;
    const press = {
      payNow,
      gift: gift.given,
      addOns: { lines: addOnLines(addOns), ...table.addOns?.reports },
      attempt,
    };
    void run(() => dispatch(table.give(given, press)));
  }

  return {
    choices,
    choose,
    /** For text fields: they tell what is wrong with them. */
    field,
    addOns,
    changeAddOn,
    gift,
    total: donationTotal(table, choices, addOns),
    parts: donationParts(table, choices, addOns),
    isBusy,
    give,
    /** As if the page had just opened: what was given from it stays given. */
    beginAnew,
  };
}

export type Donation<Choices extends object = object> = ReturnType<typeof useDonation<Choices>>;
