import type { DonationAddOn } from '../../services/records/catalogue';

/** A small donation beside the main one, as its row shows it. Its amount counts while it is chosen. */
export interface AddOnChoice {
  addOn: DonationAddOn;
  isChosen: boolean;
  amount: number;
}

export const offered = (addOn: DonationAddOn): AddOnChoice => ({ addOn, isChosen: false, amount: addOn.TotalAmount });

/** A choice taken back forgets its amount. */
export const toggled = (choice: AddOnChoice): AddOnChoice =>
  choice.isChosen ? offered(choice.addOn) : { ...choice, isChosen: true };

export const raised = (choice: AddOnChoice): AddOnChoice => ({
  ...choice,
  amount: choice.amount + choice.addOn.TotalAmount,
});

export const lowered = (choice: AddOnChoice): AddOnChoice => {
  const step = choice.addOn.TotalAmount;
  return choice.amount > step ? { ...choice, amount: choice.amount - step } : choice;
};

export const givenWith = ({ isChosen, amount }: AddOnChoice): number => (isChosen ? amount : 0);
