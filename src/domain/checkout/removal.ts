import { appStrings } from '../../localization/strings';
import type { BasketLine } from '../../services/records/basket';
import { act, type Run } from '../../store/run';
import { getInsiderProductId } from '../common/productIdentity';
import { showRefusal } from '../common/toasts';
import { deleteFromCart, fetchCart, idOf } from '../giving/basket';
import { idsIn } from '../giving/giving';
import { isSupport, joinIds, knownLines, linesOf } from './basketLines';
import { mayBeCharged, sentFor } from './sentOrders';

/** English, and Arabic behind it where that says something else. */
const both = (english = '', arabic = '', between = ' ') =>
  english === arabic ? english : `${english}${between}${arabic}`;

function reportRemoval({ marketing }: Run, line: BasketLine, between: string) {
  const id = getInsiderProductId(line);
  marketing.removedFromBasket(id);
  marketing.logEvent('item_removed_from_cart_detail', {
    product_id: Number.parseInt(id ?? '', 10) || undefined,
    name: both(line.ItemTitleEn, line.ItemTitle, between),
    amount: Math.trunc(line.Amount),
    recurrent: Boolean(line.IsRecurrent),
    user_id: String(line.DonorId ?? ''),
    description: both(line.ItemDiscriptionEn, line.ItemDiscription, between),
    country_name: both(line.CountryNameEn, line.CountryNameAr),
  });
}

const reportIds = ({ analytics }: Run, item_id: string) =>
  analytics.logEvent('remove_from_cart', { items: [{ item_id }] });

/** The basket as far as it is known: no load is on its way, and the last one hasn't failed. */
function known({ getState }: Run): BasketLine[] | undefined {
  const { cartFetching, dataSelected, isUnreachable } = getState().cart;
  return cartFetching || isUnreachable ? undefined : knownLines(dataSelected);
}

/**
 * Only the service's answer takes a line away. Without one the basket is loaded: nobody pays for what has gone, and what
 * is left is told. A line that is being paid for stays, or the bank would refuse the payment. Gives the ids that have
 * gone; nothing where lines are being paid for.
 */
async function remove(run: Run, ids: string, isAsked = true): Promise<readonly string[] | undefined> {
  const { dispatch, marketing, showToast } = run;
  const { beingPaid: title, beingPaidText: message, notRemoved } = appStrings.checkout;
  if ((await sentFor(run, ids)).some(mayBeCharged)) {
    if (isAsked) showToast({ type: 'info', title, message });
    return undefined;
  }
  let reason: string | undefined;
  const isDone = await dispatch(deleteFromCart(ids, reply => (reason = reply?.Message)));
  if (!isDone) await dispatch(fetchCart());
  const basket = known(run);
  const left = linesOf(basket ?? [], idsIn(ids)).map(idOf);
  if (left.length > 0 && isAsked) showRefusal(run, reason || notRemoved);
  const gone = isDone || basket ? idsIn(ids).filter(id => !left.includes(id)) : [];
  if (gone.length > 0 && basket?.length === 0) marketing.basketCleared();
  return gone;
}

/** Takes one line out of the basket. */
export const removeLine = act(async (run, line: BasketLine): Promise<void> => {
  const gone = await remove(run, idOf(line));
  if (!gone?.length || isSupport(line)) return;
  reportRemoval(run, line, ' - ');
  reportIds(run, idOf(line));
});

/** Takes a line out that can't be paid any more. */
export const dropLine = act((run, line: BasketLine) => remove(run, idOf(line)));

/** Support for the app is given at the checkout only; an unfinished one leaves its line behind. False: it is being paid. */
export const dropSupport = act(async (run, line: BasketLine) => Boolean(await remove(run, idOf(line), false)));

export const removeLines = act(async (run, lines: readonly BasketLine[]): Promise<void> => {
  const gone = linesOf(lines, (await remove(run, joinIds(lines))) ?? []);
  if (gone.length === 0) return;
  for (const line of gone) reportRemoval(run, line, ' ');
  reportIds(run, joinIds(gone));
});
