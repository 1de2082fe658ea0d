import type { BasketLine } from '../../services/records/basket';
import { act, type Run } from '../../store/run';
import { getInsiderProductId } from '../common/productIdentity';
import { deleteFromCart, fetchCart } from '../giving/basket';
import { idOf, isSupport, joinIds } from './basketLines';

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

/** Only the service's answer takes a line away. Without one the basket is loaded: nobody pays for what has gone. */
async function remove({ dispatch }: Run, ids: string) {
  if (!(await dispatch(deleteFromCart(ids)))) await dispatch(fetchCart());
}

/** Takes one line out of the basket. */
export const removeLine = act(async (run, line: BasketLine) => {
  const removal = remove(run, idOf(line));
  if (!isSupport(line)) {
    reportRemoval(run, line, ' - ');
    reportIds(run, idOf(line));
  }
  await removal;
});

/** Takes a line out that can't be paid any more, or that the checkout had added. */
export const dropLine = act((run, line: BasketLine) => remove(run, idOf(line)));

export const removeLines = act(async (run, lines: readonly BasketLine[]) => {
  const removal = remove(run, joinIds(lines));
  for (const line of lines) reportRemoval(run, line, ' ');
  reportIds(run, joinIds(lines));
  await removal;
});
