import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { giftSetter } from '../../domain/giving/gifts';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { preparedGift } from '../../store/selectors';
import { AssignAsGift } from './AssignAsGift';
import { GiftDetails } from './GiftDetails';
import { giftRows } from './giftRows';

/** The gift that a donation can go along with: none at first, whatever an earlier one has left, unless it is kept. */
export function useGift(identity: string, isKept = false) {
  const dispatch = useAppDispatch();
  const [isOn, setOn] = useState(true);
  const form = useAppSelector(preparedGift);
  const isShown = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each donation begins anew
  useLayoutEffect(() => {
    if (!isKept) dispatch(giftSetter('giftDetails', null));
    setOn(true);
  }, [identity, dispatch]);
  return {
    form,
    isOn,
    setOn,
    isShown,
    /** A page that shows no gift gives none, whatever another page has prepared. */
    isGiven: () => isOn && isShown.current,
  };
}

export type PageGift = ReturnType<typeof useGift>;

/** Asks whether the donation shall be a gift, then tells for whom. */
export function GiftSlot({ form, isOn, setOn, isShown }: PageGift) {
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, [isShown]);
  return form ? (
    <GiftDetails giftDetailsArray={giftRows(form)} giftStatus={isOn} setGiftStatus={setOn} />
  ) : (
    <AssignAsGift />
  );
}
