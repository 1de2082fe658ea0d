import { appStrings } from '../../../localization/strings';
import { hasSessionEnded } from '../../../store/selectors';
import { actHere, type Visit } from '../../../store/visit';
import { showRefusal } from '../../common/toasts';
import { signInAgain } from '../../session/ended';
import { reasonOf, tellPart, tellRefused, tellShare, tellUnsure } from '../additionToasts';
import { cartPropChanged } from '../basket';
import { type Charge, type InsertReply, idsIn, joinCharges } from '../giving';
import { type Attempt, createAttempt, type Loss, makeRoom, nothing, type Posting, putIn, withdraw } from './attempt';
import { type Ending, finishDonation } from './finishDonation';
import { chargeOf } from './lines';
import { nameOf, type Purpose } from './purpose';
import { leadOn, takeUp } from './waiting';

/**
 * The life of a press, whatever it gives:
 *
 * - `press` lets one at a time begin for each donation.
 * - `takeUp` goes on from what has come back unpaid, whichever page it was given on.
 * - `makeRoom` takes out what an earlier press has put in, and the donor has changed since.
 * - `putIn` makes each record a basket line, the add-ons first; after a lost answer the basket tells.
 * - `leadOn` remembers what is on its way to be paid.
 * - `finishDonation` makes the lines a gift, if they shall be one, and leads to the checkout or back with thanks.
 * - `giveUp` ends it otherwise: the basket is again as it was, or the donor hears that it isn't.
 */
export async function give<Reply extends InsertReply>(run: Visit, donation: Donation<Reply>): Promise<void> {
  const { attempt = createAttempt(), addOns = [], records, ending, failed } = donation;
  const purposes = donation.purposes.map(purpose => nameOf(purpose));
  const takenUp = await takeUp(run, attempt, purposes);
  const room = await makeRoom(run, attempt, [...addOns, ...records]);
  if (room === 'unknown') return giveUp(run, attempt, room);
  if (room === 'left') tellPart(run);

  const extra = await putIn(run, attempt, addOns);
  const { taken, refused, loss } = extra.loss ? { ...nothing, loss: extra.loss } : await putIn(run, attempt, records);
  const [refusal] = refused;
  const reason = reasonOf(refusal);
  const [line] = taken;
  if (loss || !line) return giveUp(run, attempt, loss, () => failed(refusal), reason);

  const end = ending(line.reply, chargeOf(taken));
  const charge = joinCharges(end, chargeOf(extra.taken));
  // A checkout charges lines by their ids: where one has none by now, the donor pays from the basket.
  const payNow = end.payNow && idsIn(charge.ids).length >= extra.taken.length + taken.length;
  await leadOn(run, attempt, { purposes, takenUp, toPay: payNow });
  const isDone = await run.dispatch(finishDonation({ ...end, ...charge, payNow, isRetry: line.isOlder }));
  // From the checkout it may come back unpaid.
  if (isDone && !payNow) attempt.entries = [];
  tellRefused(run, extra.refused);
  if (refusal) tellShare(run, taken.length, records.length, reason);
}

interface Donation<Reply extends InsertReply> {
  /** What the earlier presses have come to. */
  attempt?: Attempt;
  purposes: readonly Purpose[];
  /** Small donations that go along, and are paid together with it. */
  addOns?: readonly Posting[];
  records: readonly Posting<Reply>[];
  /** How it goes on with what the basket has taken. */
  ending(reply: Reply, charge: Charge): Ending;
  /** Tells that the basket has taken nothing. A refusal comes with its answer. */
  failed(refusal?: Reply): void;
}

async function giveUp(run: Visit, attempt: Attempt, loss?: Loss, tellWhy = () => {}, reason?: string) {
  if (loss === 'unknown') {
    tellUnsure(run);
  } else {
    tellWhy();
    if ((await withdraw(run, attempt)) !== 'gone') tellPart(run, reason);
  }
  askToSignIn(run);
}

/** Where the session has ended, nothing can be given: the donor signs in, and comes back to the page as it was. */
function askToSignIn(run: Visit): void {
  if (!hasSessionEnded(run.getState()) || !run.isHere()) return;
  const { signedOut, signedOutText } = appStrings.checkout;
  run.dispatch(signInAgain());
  showRefusal(run, signedOutText, signedOut);
}

/**
 * An action behind a button that gives. Until it ends, a further press of the same donation does nothing; the donor can
 * leave the page meanwhile, and what follows then is offered.
 */
export const press = <Args extends unknown[]>(
  work: (run: Visit, ...args: Args) => Promise<unknown>,
  attemptOf: (...args: Args) => Attempt | undefined = () => undefined,
) =>
  actHere((run, ...args: Args) =>
    (attemptOf(...args) ?? run).turns.alone('donation', async () => {
      run.dispatch(cartPropChanged('cartPageLoading', true));
      try {
        await work(run, ...args);
      } finally {
        run.dispatch(cartPropChanged('cartPageLoading', false));
      }
    }),
  );
