import { projectTypesPaidThroughID } from '../../../services/paidThrough';
import { type DonationTable, oneLine } from '../donation';
import { basketLine } from '../giving';

/** The account that pays for whichever case needs it most. */
const ACCOUNT = 1240;
const NAME = 'Fast donation assistance case';

/** A quick donation to people in need, without choosing one of them. */
export const anyCase: DonationTable<{ amount: number }> = {
  choices: { amount: 0 },
  ...oneLine(({ amount }) =>
    basketLine({
      ItemId: ACCOUNT,
      AccountTypeId: ACCOUNT,
      PaidThroughId: projectTypesPaidThroughID.generalProject,
      CountryId: 542,
      Amount: amount,
      ItemTitle: NAME,
      ItemDiscription: NAME,
      ProjectName: NAME,
      seasonal: false,
      AppID: 1,
    }),
  ),
};
