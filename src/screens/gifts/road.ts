import type { Recipient } from '../../domain/giving/gifts';

/** What a donor who gives to the same person again brings along to the page where the amount is set. */
export interface Road {
  /** Whom the gift form shall name. */
  to?: Recipient;
  /** The gift form is filled in. */
  hasGift?: boolean;
}
