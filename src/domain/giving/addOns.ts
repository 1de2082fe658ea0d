import type { DonationAddOn } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import { act } from '../../store/run';
import { addOnLine, type Line } from './giving';

/** A small donation beside the main one, as its row shows it. Its amount counts while it is chosen. */
export interface AddOnChoice {
  addOn: DonationAddOn;
  isChosen: boolean;
  amount: number;
}

export const stepOf = ({ TotalAmount = 0 }: DonationAddOn): number => TotalAmount;

export const offered = (addOn: DonationAddOn): AddOnChoice => ({ addOn, isChosen: false, amount: stepOf(addOn) });

/** What a donor can add to a donation; a list that doesn't load offers nothing. */
export const loadAddOns = act(async ({ api }, packageId: Id | undefined): Promise<AddOnChoice[]> => {
  const addOns = await api.GetDonationPackageAddOns(packageId).catch(() => undefined);
  return Array.isArray(addOns) ? addOns.map(offered) : [];
});

/** A choice taken back forgets its amount. */
export const toggled = (choice: AddOnChoice): AddOnChoice =>
  choice.isChosen ? offered(choice.addOn) : { ...choice, isChosen: true };

export const raised = (choice: AddOnChoice): AddOnChoice => ({
  ...choice,
  amount: choice.amount + stepOf(choice.addOn),
});

export const lowered = (choice: AddOnChoice): AddOnChoice => {
  const step = stepOf(choice.addOn);
  return choice.amount > step ? { ...choice, amount: choice.amount - step } : choice;
};

export const givenWith = ({ isChosen, amount }: AddOnChoice): number => (isChosen ? amount : 0);

export const addOnLines = (choices: readonly AddOnChoice[]): Line[] =>
  choices.filter(givenWith).map(({ addOn, amount }) => addOnLine(addOn, amount));
