import { appStrings } from '../../localization/strings';
import { isGuest } from '../../store/selectors';
import { showRefusal } from '../common/toasts';
import { findCardOnly } from './cardOnly';
import { flows, stop } from './flows';
import { methodIds, methodOf } from './methods';
import { isInReview, type Order, type Phase, type Till } from './till';

/** The sheet with the question is gone after this long; only then can the wallet's own sheet come. */
const SHEET_LEAVES = 600;

/** The question of the start may have got lost. Guests aren't asked about: they pay for nothing that comes back. */
const knowsCardOnly = ({ run, state }: Till): boolean =>
  typeof state.get().isCardOnly === 'boolean' || isGuest(run.getState());

/** Whether part of it comes back every week or month. */
function isRecurring({ totals, state }: Till): boolean {
  const { ReccurentAmount, DailyPayement, WeeklyPayement, MonthlyPayement, EvryFridayPayement } = totals;
  const recurring = [ReccurentAmount, DailyPayement, WeeklyPayement, MonthlyPayement, EvryFridayPayement];
  return recurring.some(Boolean) || state.get().isCardOnly === true;
}

/** The method can't deduct what comes back: does the donor go on with it? */
async function goesOnWithout({ run, state }: Till): Promise<boolean> {
  const goesOn = await new Promise<boolean>(decide => state.set({ sheet: 'recurring', decide }));
  state.set({ sheet: undefined, decide: undefined });
  if (goesOn) await run.wait(SHEET_LEAVES);
  return goesOn && run.isHere();
}

/** From the press of the button to the end of the payment: what stands against it, and then the method's own way. */
export async function payOrder(till: Till, order: Order): Promise<Phase> {
  const { run, state } = till;
  const id = order.method ?? methodIds.debitCard;
  const { asksAboutRecurring, minimum, reports } = methodOf(id, run.device.os);
  const isCreditCard = id === methodIds.newCard || id === methodIds.savedCard;

  // A new card is kept where it is needed again.
  if ((asksAboutRecurring || id === methodIds.newCard) && !knowsCardOnly(till)) {
    const isCardOnly = await findCardOnly(run, order.ids);
    if (!run.isHere()) return 'open';
    if (isCardOnly === undefined) return stop(till);
    state.set({ isCardOnly });
  }
  if (asksAboutRecurring && isRecurring(till) && !(await goesOnWithout(till))) return 'open';
  if (id === methodIds.cash && order.amount < minimum) {
    state.set({ sheet: 'cashMinimum' });
    return 'open';
  }
  if (!(isCreditCard && isInReview(run))) {
    run.sessionRecording.logEvent('Payment method', { method: reports.paysBy });
    if (isCreditCard) run.attribution.trackEvent('cardPayment');
  }
  if (order.amount < minimum) {
    showRefusal(run, appStrings.CartStrings.cardsPaymentsIsAvailableOnlyForDonationsHigherThan10QR);
    return 'open';
  }
  return flows[id](till, order);
}
