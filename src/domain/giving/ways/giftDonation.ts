import { projectTypesPaidThroughID } from '../../../services/paidThrough';
import type { GeneralGiftAccount } from '../../../services/records/gifts';
import { type DonationTable, oneLine } from '../donation';
import { basketLine, GIFT_MOTIVATOR } from '../giving';

/** A sum for one of the accounts that gifts are made of. */
export const giftDonation = (account: GeneralGiftAccount): DonationTable<{ amount: number }> => {
  const line = {
    ItemId: account.Id,
    PaidThroughId: projectTypesPaidThroughID.generalProject,
    AccountTypeId: account.Id,
    CountryId: account.CountryId,
    ItemTitle: account.Name,
    ProjectName: '',
    MotivatorID: GIFT_MOTIVATOR,
  };
  return {
    choices: { amount: 0 },
    ...oneLine(({ amount }) => basketLine({ ...line, Amount: amount }), {
      opensHome: true,
      product: {
        ...line,
        CountryName: 'Qatar',
        CategoryName: 'Gift',
        TitleEn: account.Name,
        Image: account.Icon,
        InsiderTexonomy: account.Name,
      },
    }),
  };
};
