import type { Wallet } from '../../platform/wallet';
import type { BasketLine } from '../../services/records/basket';
import type { Id } from '../../services/records/replies';
import type { Observable } from '../../store/observable';
import type { Run } from '../../store/run';
import { isInReview as isVersionInReview } from '../../store/selectors';
import type { Visit } from '../../store/visit';
import type { Charge } from '../giving/giving';
import type { MethodId } from './methods';

const totals = [
  'ReccurentAmount',
  'OneTimePayement',
  'DailyPayement',
  'WeeklyPayement',
  'MonthlyPayement',
  'EvryFridayPayement',
] as const;

/** What the basket is worth, by how often it is paid. */
type CheckoutTotals = { [Total in (typeof totals)[number]]?: number };

/** The totals alone, as one page hands them to the next. */
export const pickTotals = (page: CheckoutTotals): CheckoutTotals =>
  Object.fromEntries(totals.map(total => [total, page[total]]));

/** What opens the checkout. Links and older pages bring ids as a list or as 0. */
export interface CheckoutParams extends CheckoutTotals {
  amount?: number;
  ids?: Id | readonly Id[];
  withDetails?: boolean;
  checkBoxCredit?: boolean;
  /** From the basket: `dataCart` holds the lines to be paid. */
  fromCart?: boolean;
  dataCart?: readonly BasketLine[];
  isFromSiriCommand?: boolean;
  donationCategroyIdFrmSiri?: number;
}

/** Why there is nothing to pay here, or not yet. */
export type Notice =
  /** Nobody knows whether the last payment went through: until that is certain, there is nothing to pay. */
  | 'unsure'
  /** The donor was to pay on a page outside the app, and the basket is as it was. */
  | 'outside'
  /** The service doesn't know the donor any more. */
  | 'signedOut'
  /** Some of the lines can't be paid any more, or not for this sum: the donor looks the basket over and begins anew. */
  | 'changed'
  /** All lines have left the basket. */
  | 'gone';

/** What the basket can tell: in 'open' the donor can pay. */
export type Standing = 'open' | Notice;

export type Phase = Standing | 'paying' | 'paid';

/** What the sheet of a saved-card payment says. */
export type Progress = 'paying' | 'paid' | 'refused' | 'unknown';

export type CheckoutSheet = 'methods' | 'recurring' | 'cashMinimum' | 'progress';

/** The charity's card page, while it is open. */
export interface CardPage {
  address: string;
  /** Hears every address that the page moves to. */
  follow(address: string): void;
  /** The donor has sent a form off: from now on the card may be charged. */
  submit(): void;
  close(): void;
}

export interface CheckoutState {
  phase: Phase;
  /** The checkout looks into the basket. */
  isLooking?: boolean;
  /** Of the donation, in QAR, without the support for the app. */
  amount: number;
  ids: string;
  /** Added for the app; 0 for nothing. */
  support: number;
  /** Absent until the first default is known. */
  method?: MethodId;
  /** Last digits of the donor's saved card, if this build can charge it. */
  savedCard?: string;
  /** Nobody knows whether the donor has a saved card. */
  isCardMissing?: boolean;
  /** Whether only a credit card can pay for these lines; null until the service has said. */
  isCardOnly: boolean | null;
  sheet?: CheckoutSheet;
  /** Answers the question whether to go on with a method that can't deduct recurring donations. */
  decide?(goesOn: boolean): void;
  progress: Progress;
  cardPage?: CardPage;
}

/** What is paid, fixed when the donor presses the button. */
export interface Order extends Charge {
  support: number;
  method: MethodId | undefined;
}

/** What a way to pay works with. */
export interface Till {
  run: Visit;
  wallet: Wallet;
  /** Opens a page outside the app. */
  openOutside(address: string): Promise<void>;
  state: Observable<CheckoutState>;
  totals: CheckoutTotals;
  /** How the checkout stands after a refusal, or when nothing was sent: the basket tells. */
  findOut(): Promise<Standing>;
  /** An answer has come after the donor had stopped waiting. */
  check(): Promise<void>;
}

/** Whether the checkout shows itself to Apple's reviewers. */
export const isInReview = ({ api, device, getState }: Run): boolean =>
  isVersionInReview(getState(), { os: device.os, version: api.currentVersion });
