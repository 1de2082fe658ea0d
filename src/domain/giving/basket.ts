import type { BasketLine, DeleteFromBasketReply } from '../../services/records/basket';
import { propSetter } from '../../store/propSetter';
import { request, submission } from '../../store/request';
import { act, type Run } from '../../store/run';
import { isGuest } from '../../store/selectors';
import type { AppAction } from '../../store/store';
import { roundMoney } from '../../theme/format';
import { getInsiderProductId } from '../common/productIdentity';
import { ensureBasketOwner, mergeGuestBasket } from '../session/guest';

export const idOf = ({ BasketId }: BasketLine): string => String(BasketId);

export const canBePaid = ({ IsAvailable }: BasketLine) => Boolean(IsAvailable);

export const sumOf = (lines: readonly BasketLine[]): number =>
  roundMoney(lines.reduce((sum, { Amount }) => sum + (Amount || 0), 0));

const productOf = (line: BasketLine, isRecurrent: boolean) => ({
  id: getInsiderProductId(line),
  name: line.ItemTitleEn,
  taxonomy: line.InsiderTexonomy?.split(',') ?? ['null'],
  image: line.Image ?? 'imageUrl',
  price: line.Amount,
  attributes: {
    category_id: line.PaidThroughId || undefined,
    category_name: line.categoryName || undefined,
    country_name: line.CountryNameEn || undefined,
    country_id: line.CountryId || undefined,
    recurrent: line.IsRecurrent ?? isRecurrent,
  },
});

/** The basket as it is now; a donor's holds what they chose as a guest, too. */
export async function loadBasket(run: Run): Promise<BasketLine[] | undefined> {
  const { api, getState } = run;
  await mergeGuestBasket(run);
  if (!(await ensureBasketOwner(run))) return undefined;
  const lines = await (isGuest(getState()) ? api.GetUnregisteredDonorBasket() : api.GetDonorBasket());
  return Array.isArray(lines) ? lines : undefined;
}

/** The basket as it is now; nothing where it can't be read. */
export const lookIntoBasket = (run: Run) => loadBasket(run).catch(() => undefined);

const inStore = (lines: BasketLine[]) => ({
  cartNumber: lines.length,
  dataSourceOneTime: lines,
  dataSourceMonthly: lines,
});

/** Marketing hears of it when the donor visits the basket: what loads it behind a payment or a removal is no visit. */
export const fetchCart = request(
  'CART_FETCH',
  run => (_reason?: 'visit') => loadBasket(run),
  lines => inStore(lines),
  {
    accepts: lines => lines.length > 0,
    after({ marketing, getState }, lines, [reason]) {
      if (!reason) return;
      const products = lines.map(line => productOf(line, false));
      // A guest's lines have always been reported twice, as one-time and as recurring donations.
      const recurring = isGuest(getState()) ? lines.map(line => productOf(line, true)) : [];
      marketing.visitBasket([...products, ...recurring]);
    },
    failure: lines => (lines ? {} : { isUnreachable: true }),
    failed({ dispatch, marketing }, lines, [reason]) {
      if (reason) marketing.logEvent('visit_page', { page_name: 'EmptyCart' });
      if (!lines) return;
      dispatch(resetBasketCount());
      dispatch(updateCartFocusIndicator(false));
    },
  },
);

/** Reads a basket that is on the screen: it stays there until it is known anew, unless the donor changes it meanwhile. */
export const rereadBasket = act(async (run): Promise<void> => {
  const { dispatch, getState } = run;
  const shown = getState().cart.dataSelected;
  const lines = await lookIntoBasket(run);
  if (lines && getState().cart.dataSelected === shown) dispatch({ type: 'CART_FETCH_SUCESS', ...inStore(lines) });
});

type HearRefusal = (reply: Partial<DeleteFromBasketReply> | undefined) => void;

const deletion = ({ api, getState }: Run, ids: string | number) =>
  isGuest(getState()) ? api.DeleteFromBasketWithDonor(ids) : api.DeleteFromBasket(ids);

const deleteLines = submission(
  'DELETEFROMCART',
  run => (ids: string | number, _refused?: HearRefusal) => deletion(run, ids),
  ({ BasketIds }, [ids]) => ({ deletedIds: BasketIds || ids }),
  { accepts: ({ Result }) => Result, failed: (_run, reply, [, refused]) => refused?.(reply) },
);

/** Takes one line's id, or several with a comma before each. */
export const deleteFromCart = act(({ attribution, dispatch }, ids: string | number, refused?: HearRefusal) => {
  attribution.trackEvent('deleteFromBasket');
  return dispatch(deleteLines(ids, refused));
});

/** What became of lines that were to leave the basket; nobody knows when it can't be read. */
export type Removal = 'gone' | 'left' | 'unknown';

/** Takes lines out by program, without a cover. */
export async function takeOut(run: Run, ids: readonly string[]): Promise<Removal> {
  const reply = await deletion(run, ids.map(id => `,${id}`).join('')).catch(() => undefined);
  const lines = reply?.Result ? [] : await lookIntoBasket(run);
  if (!lines) return 'unknown';
  if (lines.some(line => ids.includes(idOf(line)))) return 'left';
  run.dispatch({ type: 'DELETEFROMCART_SUCESS', deletedIds: ids.join() });
  return 'gone';
}

export const cartPropChanged = propSetter<'cart'>('CART_PROP_CHANGED');
export const incrementBasketCount = (): AppAction => ({ type: 'INCREMENT_BASKET_COUNT' });
export const resetBasketCount = (): AppAction => ({ type: 'RESET_BASKET_COUNT' });
/** The dot on the basket's tab. */
export const updateCartFocusIndicator = (payload: boolean): AppAction => ({
  type: 'UPDATE_CART_FOCUS_INDICATOR',
  payload,
});
