import type { BasketLine } from '../../../services/records/basket';
import type { Id } from '../../../services/records/replies';
import { roundMoney } from '../../../theme/format';
import { idOf } from '../basket';
import { type InsertReply, idsIn, type Line, lineTotal } from '../giving';

/** How the basket shows a record once it is a line. What only the service knows is left out. */
export interface Mark {
  amount: number;
  itemId?: Id;
}

export const markOf = (line: Line): Mark => ({ amount: lineTotal(line), itemId: line.ItemId });

const isLike = ({ amount, itemId }: Mark, { Amount, ItemId, PaidForId }: BasketLine): boolean =>
  amount === roundMoney(Amount) &&
  (itemId === undefined || [ItemId, PaidForId].some(id => String(id) === String(itemId)));

/** Whether the basket already holds what can't be there twice. Where it can't be read, the service's word counts. */
export const isThere = ({ itemId }: Mark, lines: readonly BasketLine[] | undefined): boolean =>
  !lines ||
  lines.some(({ ItemId, PaidForId }) =>
    [ItemId, PaidForId].some(id => idsIn(String(id)).some(one => idsIn(String(itemId)).includes(one))),
  );

/**
 * The line that a record has become, by the basket as it was when the record was sent: it is new, and looks like the
 * record. Nobody can tell where only one of the two is sure.
 */
export function lineFor(
  mark: Mark,
  lines: readonly BasketLine[],
  before: readonly string[] | undefined,
): BasketLine | 'missing' | 'unknown' {
  const isNew = (line: BasketLine) => before?.includes(idOf(line)) === false;
  const own = lines.find(line => isNew(line) && isLike(mark, line));
  return own ?? (lines.some(line => isNew(line) || isLike(mark, line)) ? 'unknown' : 'missing');
}

/** What the service would have answered for a line that it holds. */
export function answerFor({ BasketId, Amount }: BasketLine): InsertReply {
  const added = { Amount, BasketIds: String(BasketId) };
  return { Succeed: true, Result: true, Success: true, ...added, Data: added };
}
