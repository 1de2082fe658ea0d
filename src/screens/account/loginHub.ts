import type { AskingPage } from '../../domain/account/returnAfterLogin';
import { isWithinGuestMaximum, needsAccount } from '../../domain/giving/needsAccount';
import { projectTypesPaidThroughID } from '../../services/paidThrough';
import type { Id } from '../../services/records/replies';

export interface LoginMainPageParams extends AskingPage {
  /** What the guest is about to pay. */
  amount?: number;
  ids?: Id;
  /** Whether guests may go on; while the caller doesn't say, the basket does. */
  isSkip?: boolean;
}

interface Line {
  Amount?: number | string;
  PaidThroughId?: number | string;
  IsRecurrent?: boolean | number;
}

/** Guests may pay for general donations up to a maximum, and for nothing that goes on or that is followed up. */
export function shouldEnableSkipLogin(lines: readonly Line[] | undefined, maximum: number | undefined): boolean {
  if (!lines?.length) return false;
  if (
    lines.some(({ PaidThroughId, IsRecurrent }) => needsAccount({ PaidThroughId, IsRecurrent: IsRecurrent === true }))
  )
    return false;
  const general = lines.filter(
    ({ PaidThroughId }) => Number(PaidThroughId) === projectTypesPaidThroughID.generalProject,
  );
  const sum = general.reduce((total, { Amount = 0 }) => total + Math.trunc(Number(Amount)), 0);
  return isWithinGuestMaximum(sum, maximum);
}

interface SkipQuestion {
  params: LoginMainPageParams;
  /** `MaxGuestDonationAmount` of the service. */
  maximum?: number;
  /** The lines that are about to be paid. */
  lines: readonly Line[];
  /** The route under the hub. */
  below?: string;
  /** Whether a guest could skip so far. */
  wasOffered: boolean;
}

/** Whether a guest may go on to pay without signing in. */
export function offersSkip({ params, maximum, lines, below, wasOffered }: SkipQuestion): boolean {
  const { isSkip, amount } = params;
  if (isSkip === false) return false;
  if (amount !== undefined && !isWithinGuestMaximum(amount, maximum)) return false;
  // At exactly the maximum the caller's word isn't enough: the lines decide.
  if (isSkip && amount !== undefined && amount !== maximum) return true;
  if (lines.length > 0 && below !== 'MainPage') return shouldEnableSkipLogin(lines, maximum);
  return wasOffered;
}
