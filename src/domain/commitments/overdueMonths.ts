import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { LatePayments } from '../../services/records/commitments';
import type { Id } from '../../services/records/replies';
import { donorIdOf } from '../../store/selectors';
import { roundMoney } from '../../theme/format';
import { showThanks } from '../common/toasts';
import type { DonationTable } from '../giving/donation';
import { type Line, plainLine } from '../giving/giving';
import { giveLines } from '../giving/press/insertLine';
import { trackingRemark } from '../giving/trackingRemark';

const { sponsorshipsProject } = projectTypesPaidThroughID;

/** One overdue month of a sponsorship that is paid by deduction. */
function overdueMonthLine(arrears: LatePayments, month: string, donorId: Id | null | undefined): Line {
  const { SponsorshipId: ItemId, CountryId, AccountTypeId3: AccountTypeId, Amount, PaymentTypeId } = arrears;
  const sent = {
    ItemId,
    PaidThroughId: sponsorshipsProject,
    CountryId: CountryId || 0,
    Amount,
    AccountTypeId,
    LateMonth: month,
    SponsorshipPaymentTypeId: PaymentTypeId,
    IsNew: '0',
  };
  return plainLine({
    ...sent,
    CountryId,
    Remarks: trackingRemark({
      parentScreen: 'Kafalaty',
      screen: '_LatePaymentsModal',
      search: `User/GetDonorSponsorShipWithAmount?DonorId=${donorId}`,
      details: `SponsershipId_${ItemId}_PaidThroughId_${sponsorshipsProject}_Title_`,
      sent,
      request: 'Basket/InsertWithValidation',
    }),
  });
}

/** The donor ticks months, and each becomes a line of its own. `onAdded` follows once they wait in the basket. */
export const overdueDonation = (
  arrears: LatePayments,
  onAdded: () => void,
): DonationTable<{ months: readonly string[] }> => ({
  choices: { months: [] },
  price: ({ months }) => roundMoney(months.length * arrears.Amount),
  problem: ({ months }) =>
    months.length > 0
      ? undefined
      : { title: appStrings.addToBasket.announcementError, message: appStrings.sponsorships.chooseMonth },
  give:
    ({ months }, press) =>
    (dispatch, getState) => {
      const donorId = donorIdOf(getState());
      const lines = months.map(month => overdueMonthLine(arrears, month, donorId));
      return dispatch(
        giveLines(lines, {
          ...press,
          thank: run => showThanks(run, legacyStrings.itemAddedToBasketSuccessfully),
          closes: onAdded,
        }),
      );
    },
});
