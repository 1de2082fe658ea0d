import type { ReturnParams } from '../../domain/account/returnAfterLogin';
import { type AskingFlow, type CheckoutTotals, totals } from '../../domain/account/signIn';
import { isWithinGuestMaximum, needsAccount } from '../../domain/giving/needsAccount';
import { projectTypesPaidThroughID } from '../../services/paidThrough';

const basketFields = [...totals, 'withDetails'] as const;

/** What a sign-in page knows of the flow that asked for it. */
export interface SignInParams extends CheckoutTotals, Omit<AskingFlow, 'cart'> {
  withDetails?: boolean;
}

export interface LoginMainPageParams extends SignInParams, ReturnParams {
  /** The caller lets guests pay this amount. */
  isSkip?: boolean;
}

const pick = <Values extends object, Name extends keyof Values>(values: Values, names: readonly Name[]) =>
  Object.fromEntries(names.map(name => [name, values[name]])) as Pick<Values, Name>;

/** What the hub hands on to the page that signs the donor in. */
export const forwarded = (params: LoginMainPageParams): SignInParams =>
  params.skipNavigationFrom === 'cartPage'
    ? pick(params, ['skipNavigationFrom', 'amount', 'ids', ...basketFields])
    : pick(params, ['skipNavigationFrom']);

/** The same, as the end of the sign-in wants it. */
export const flowOf = (params: SignInParams): AskingFlow => ({
  ...pick(params, ['skipNavigationFrom', 'item', 'amount', 'ids']),
  cart: pick(params, basketFields),
});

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
  if (amount !== undefined && !isWithinGuestMaximum(amount, maximum)) return false;
  // At exactly the maximum the caller's word isn't enough: the lines decide.
  if (isSkip && amount !== undefined && amount !== maximum) return true;
  if (lines.length > 0 && below !== 'MainPage') return shouldEnableSkipLogin(lines, maximum);
  return wasOffered;
}
