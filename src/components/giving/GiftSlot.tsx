import { useEffect, useId, useLayoutEffect, useRef, useState } from 'react';
import { giftSetter } from '../../domain/giving/gifts';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { preparedGift } from '../../store/selectors';
import { AssignAsGift } from './AssignAsGift';
import { GiftDetails } from './GiftDetails';
import { giftRows } from './giftRows';

/**
 * The gift that a donation becomes: the one that was filled in from its own page, or before it opened if that is kept.
 * What any other page has left is gone.
 */
export function useGift(identity: string, isKept = false) {
  const dispatch = useAppDispatch();
  const [isOn, setOn] = useState(true);
  const page = useId();
  const donation = isKept ? undefined : `${page}${identity}`;
  const form = useAppSelector(state => preparedGift(state, donation));
  const isShown = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each donation begins anew
  useLayoutEffect(() => {
    if (!isKept) dispatch(giftSetter('giftDetails', null));
    setOn(true);
  }, [identity, dispatch]);
  return {
    form,
    /** By this name the gift form knows whom it asks for. */
    donation,
    isOn,
    setOn,
    isShown,
    /** A page that shows no gift gives none, whatever another page has prepared. */
    given: () => (isOn && isShown.current && form ? form : undefined),
  };
}

export type PageGift = ReturnType<typeof useGift>;

/** Asks whether the donation shall be a gift, then tells for whom. */
export function GiftSlot({ form, donation, isOn, setOn, isShown }: PageGift) {
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, [isShown]);
  return form ? (
    <GiftDetails donation={donation} giftDetailsArray={giftRows(form)} giftStatus={isOn} setGiftStatus={setOn} />
  ) : (
    <AssignAsGift donation={donation} />
  );
}
