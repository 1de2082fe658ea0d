import { useLayoutEffect, useState } from 'react';
import { giftSetter } from '../../domain/giving/gifts';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { preparedGift } from '../../store/selectors';
import { AssignAsGift } from './AssignAsGift';
import { GiftDetails } from './GiftDetails';
import { giftRows } from './giftRows';

/** The gift that a donation page can go along with: none at first, whatever an earlier page has left. */
export function useGift() {
  const dispatch = useAppDispatch();
  const [isOn, setOn] = useState(true);
  const form = useAppSelector(preparedGift);
  useLayoutEffect(() => {
    dispatch(giftSetter('giftDetails', null));
  }, [dispatch]);
  return { form, isOn, setOn };
}

/** Asks whether the donation shall be a gift, then tells for whom. */
export const GiftSlot = ({ form, isOn, setOn }: ReturnType<typeof useGift>) =>
  form ? <GiftDetails giftDetailsArray={giftRows(form)} giftStatus={isOn} setGiftStatus={setOn} /> : <AssignAsGift />;
