import type { BasketInsertRequest, BasketLine, DeleteFromBasketReply } from '../../services/records/basket';
import { request, submission } from '../../store/request';
import { act, type Run } from '../../store/run';
import { isSignedIn } from '../../store/selectors';
import type { SelectedLine } from '../../store/slices/cart';
import type { AppAction } from '../../store/store';
import { getInsiderProductId } from '../common/productIdentity';
import { ensureBasketOwner, mergeGuestBasket } from '../session/guest';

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
  await mergeGuestBasket(run);
  if (!(await ensureBasketOwner(run))) return undefined;
  return isSignedIn(run.getState()) ? run.api.GetDonorBasket() : run.api.GetUnregisteredDonorBasket();
}

export const fetchCart = request(
  'CART_FETCH',
  run => () => loadBasket(run),
  lines => ({ cartNumber: lines.length, dataSourceOneTime: lines, dataSourceMonthly: lines }),
  {
    accepts: lines => lines.length > 0,
    after: ({ marketing, getState }, lines) => {
      const products = lines.map(line => productOf(line, false));
      // A guest's lines have always been reported twice, as one-time and as recurring gifts.
      const recurring = isSignedIn(getState()) ? [] : lines.map(line => productOf(line, true));
      marketing.visitBasket([...products, ...recurring]);
    },
    failure: lines => (lines ? {} : { isUnreachable: true }),
    failed: ({ dispatch, marketing }, lines) => {
      marketing.logEvent('visit_page', { page_name: 'EmptyCart' });
      if (lines) dispatch(resetBasketCount());
    },
  },
);

export const fetchCartCount = request(
  'CART_COUNT_FETCH',
  ({ api }) => api.getCartNumber,
  cartCount => ({ cartCount }),
);

type HearRefusal = (reply: Partial<DeleteFromBasketReply> | undefined) => void;

const deleteLines = submission(
  'DELETEFROMCART',
  ({ api, getState }) =>
    (ids: string | number, _refused?: HearRefusal) =>
      isSignedIn(getState()) ? api.DeleteFromBasket(ids) : api.DeleteFromBasketWithDonor(ids),
  ({ BasketIds }) => ({ deletedIds: BasketIds }),
  { accepts: ({ Result }) => Result, failed: (_run, reply, [, refused]) => refused?.(reply) },
);

/** Takes one line's id, or several with a comma before each. */
export const deleteFromCart = act(({ attribution, dispatch }, ids: string | number, refused?: HearRefusal) => {
  attribution.trackEvent('deleteFromBasket');
  return dispatch(deleteLines(ids, refused));
});

export const cartPropChanged = (prop: string, value: unknown): AppAction => ({
  type: 'CART_PROP_CHANGED',
  prop,
  value,
});
export const incrementBasketCount = (): AppAction => ({ type: 'INCREMENT_BASKET_COUNT' });
export const decrementBasketCount = (): AppAction => ({ type: 'DECREMENT_BASKET_COUNT' });
export const resetBasketCount = (): AppAction => ({ type: 'RESET_BASKET_COUNT' });
/** The dot on the basket's tab. */
export const updateCartFocusIndicator = (payload: boolean): AppAction => ({
  type: 'UPDATE_CART_FOCUS_INDICATOR',
  payload,
});
export const addItemToBasket = (payload: BasketInsertRequest): AppAction => ({ type: 'ADD_ITEM_TO_BASKET', payload });
export const addSelectItem = (payload: SelectedLine): AppAction => ({ type: 'ADD_SELECT_ITEM_CARD', payload });
export const deleteSelectItem = (payload: SelectedLine): AppAction => ({ type: 'DELETE_SELECT_ITEM_CARD', payload });
