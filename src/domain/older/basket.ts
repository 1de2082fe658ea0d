import type { BasketInsertRequest } from '../../services/records/basket';
import { request } from '../../store/request';
import { act } from '../../store/run';
import type { SelectedLine } from '../../store/slices/cart';
import type { AppAction } from '../../store/store';
import { totalOfReceipt } from '../checkout/receipt';
import { showAddFailure } from '../giving/additionToasts';
import { cartPropChanged, fetchCart } from '../giving/basket';
import { supportLine } from '../giving/giving';
import { insertLines } from '../giving/press/lines';

export const fetchCartCount = request(
  'CART_COUNT_FETCH',
  ({ api }) => api.getCartNumber,
  cartCount => ({ cartCount }),
);

export const decrementBasketCount = (): AppAction => ({ type: 'DECREMENT_BASKET_COUNT' });
export const addItemToBasket = (payload: BasketInsertRequest): AppAction => ({ type: 'ADD_ITEM_TO_BASKET', payload });
export const addSelectItem = (payload: SelectedLine): AppAction => ({ type: 'ADD_SELECT_ITEM_CARD', payload });
export const deleteSelectItem = (payload: SelectedLine): AppAction => ({ type: 'DELETE_SELECT_ITEM_CARD', payload });

/** Adds a donation that keeps the app going, then loads the basket again. */
export const AddSupportAmmount = act(async (run, amount: number, motivatorId?: number) => {
  run.attribution.trackEvent('addToBasket');
  run.dispatch(cartPropChanged('loadingSupport', true));
  const { loss } = await run.dispatch(insertLines([supportLine(amount, motivatorId)]));
  if (loss === 'missing') showAddFailure(run);
  await run.dispatch(fetchCart());
  run.dispatch(cartPropChanged('loadingSupport', false));
});

/** The lines of a receipt, which also tell attribution what the donation was worth. */
export const GetDonationInvoice = request(
  'GET_DONATION_INVOICE',
  ({ api }) => api.getDonationInvoice,
  ({ Data }) => ({ donationInvoice: Data }),
  {
    accepts: reply => reply.Success,
    after: ({ attribution }, { Data }) => attribution.trackEvent('purchase', { revenue: totalOfReceipt(Data ?? []) }),
  },
);

export const fetchCollectorMessages = request(
  'Collectors_Fetch_Messages',
  ({ api }) => api.GetCollectorMessages,
  ({ Data }) => ({ messages: Data }),
);
