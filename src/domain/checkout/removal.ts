import { appStrings } from '../../localization/strings';
import type { BasketLine } from '../../services/records/basket';
import { act, type Run } from '../../store/run';
import type { SentOrder } from '../../store/slices/cart';
import { CHECKOUT } from '../../store/visit';
import { getInsiderProductId } from '../common/productIdentity';
import { showRefusal } from '../common/toasts';
import { deleteFromCart, fetchCart, idOf } from '../giving/basket';
import { idsIn } from '../giving/giving';
import { pendingFor } from '../giving/sentOrders';
import { checkoutOf, isSupport, joinIds, knownLines, linesOf } from './basketLines';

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

/** Why a line stays that is being paid. Of a page outside the app only the donor knows, whom the checkout asks. */
function explain({ getState, navigation, showToast }: Run, orders: readonly SentOrder[]) {
  const { beingPaid, beingPaidText, outside, outsideStays } = appStrings.checkout;
  if (orders.some(({ by }) => by === 'bank'))
    return showToast({ type: 'info', title: beingPaid, message: beingPaidText });
  const lines = linesOf(
    knownLines(getState().cart.dataSelected),
    orders.flatMap(({ ids }) => idsIn(ids)),
  );
  const order = checkoutOf(lines.filter(line => !isSupport(line)));
  showToast({
    type: 'info',
    title: outside,
    message: outsideStays,
    onPress: () => navigation.navigate(CHECKOUT, order),
  });
}

/**
 * Only the service's answer takes a line away. Without one the basket is loaded: nobody pays for what has gone, and what
 * is left is told. A line that is being paid for stays, or the bank would refuse the payment. Gives the ids that have
 * gone; nothing where lines are being paid for.
 */
async function remove(run: Run, ids: string, isAsked = true): Promise<readonly string[] | undefined> {
  const { dispatch, marketing } = run;
  const pending = await pendingFor(run, ids);
  if (pending.length > 0) {
    if (isAsked) explain(run, pending);
    return undefined;
  }
  let reason: string | undefined;
  const isDone = await dispatch(deleteFromCart(ids, reply => (reason = reply?.Message)));
  if (!isDone) await dispatch(fetchCart());
  const basket = known(run);
  const left = linesOf(basket ?? [], idsIn(ids)).map(idOf);
  if (left.length > 0 && isAsked) showRefusal(run, reason || appStrings.checkout.notRemoved);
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
