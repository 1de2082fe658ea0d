import type { BasketLine } from '../../services/records/basket';
import type { Id } from '../../services/records/replies';
import { roundMoney } from '../../theme/format';
import { type InsertReply, type Line, lineTotal } from './giving';

/** How the basket shows a record once it is a line. What only the service knows is left out. */
export interface Mark {
  amount?: number;
  itemId?: Id;
  accountTypeId?: Id;
}

export const markOf = (line: Line): Mark => ({
  amount: lineTotal(line),
  itemId: line.ItemId,
  accountTypeId: line.AccountTypeId,
});

const isSame = (one: Id | undefined, other: Id | undefined) => one !== undefined && String(one) === String(other);

export const costs = ({ amount }: Mark, { Amount }: BasketLine): boolean =>
  amount === undefined || amount === roundMoney(Number(Amount));

export const isOfItem = ({ itemId }: Mark, { ItemId, PaidForId }: BasketLine): boolean =>
  itemId === undefined || isSame(itemId, ItemId) || isSame(itemId, PaidForId);

/** An account can hold many items: it tells only where no item fits. */
export const isOfAccount = ({ accountTypeId }: Mark, { AccountTypeId }: BasketLine): boolean =>
  isSame(accountTypeId, AccountTypeId);

/** What the service would have answered for a line that it holds. */
export function answerFor({ BasketId, Amount }: BasketLine): InsertReply {
  const added = { Amount, BasketIds: String(BasketId) };
  return { Succeed: true, Result: true, Success: true, ...added, Data: added };
}
