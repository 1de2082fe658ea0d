import type { Id } from '../../services/records/replies';
import { act } from '../../store/run';
import { type AddOnChoice, givenWith, offered } from './addOns';
import { addOnLine, type Line } from './giving';

/** What a donor can add to a donation; a list that doesn't load offers nothing. */
export const loadAddOns = act(async ({ api }, packageId: Id | null | undefined): Promise<AddOnChoice[]> => {
  const addOns = await api.GetDonationPackageAddOns(packageId).catch(() => undefined);
  return (addOns ?? []).map(offered);
});

export const addOnLines = (choices: readonly AddOnChoice[]): Line[] =>
  choices.filter(givenWith).map(({ addOn, amount }) => addOnLine(addOn, amount));
