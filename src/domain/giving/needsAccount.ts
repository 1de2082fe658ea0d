import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { Id } from '../../services/records/replies';

const { contributionProject, sponsorshipsProject } = projectTypesPaidThroughID;

interface Given {
  PaidThroughId?: Id;
  /** "1" for a new sponsorship, or a project of the donor's own; whoever doesn't know leaves it out. */
  IsNew?: string | number | boolean;
  IsRecurrent?: boolean | number;
}

/** A guest pays for what ends with the payment. What goes on after it, or is followed up, needs an account. */
export const needsAccount = ({ PaidThroughId, IsNew = 1, IsRecurrent }: Given): boolean =>
  Boolean(IsRecurrent) ||
  (Number(IsNew) === 1 && [sponsorshipsProject, contributionProject].includes(Number(PaidThroughId)));

/** Whether a sum is within what guests may pay, `MaxGuestDonationAmount`. Until that is known, nothing is. */
export const isWithinGuestMaximum = (sum: number, maximum: number | undefined): boolean =>
  maximum !== undefined && sum <= maximum;
