import type { BasketInsertReply, BasketInsertRequest, BasketLine } from '../../services/records/basket';
import type { InvoiceLine } from '../../services/records/payment';
import type { Id } from '../../services/records/replies';
import { family, type Stem } from '../family';
import { type Changes, slice } from '../slice';

/** A line of the last load, or the record of one that was added since. */
export type SelectedLine = BasketLine | BasketInsertRequest;

/** Why an order wasn't paid: in the bank's words, or under this number. */
export interface Refusal {
  message?: string;
  checkoutId?: Id;
}

/** An order to pay that has left the app, and of which the basket has not told yet what became. */
export interface SentOrder {
  /** Tells it from a later one for the same lines. */
  id?: number;
  /** The basket lines that the order pays for, joined by commas. */
  ids: string;
  /** The bank works on it, or the donor does, on a page outside the app. */
  by: 'bank' | 'page';
  /** By the service's time, if that was known. */
  sentAt?: number;
  refusal?: Refusal;
}

/** A basket line that the donor went on to pay, by the service's answer. */
export interface WaitingLine {
  /** What was chosen. */
  key: string;
  amount: number;
  reply: Partial<BasketInsertReply>;
  /** No answer has named the line: it may still have come from another phone. */
  isFound?: boolean;
  /** The line, as marketing knows it. */
  productId?: string;
}

/** A donation that may have come back unpaid. What it is for and its keys are hashes: they name people. */
export interface WaitingDonation {
  purposes: readonly string[];
  lines: readonly WaitingLine[];
}

interface Cart {
  dataSelected: SelectedLine[];
  selectAll: boolean;
  dataSourceMonthlyList: BasketLine[];
  dataSourceOneTimeList: BasketLine[];
  cartNumber: number;
  cartPageLoadingError: boolean;
  cartPageLoading: boolean;
  cartFetching: boolean;
  loadingCredit: boolean;
  payementSuccess: boolean;
  keshRequestLoading: boolean;
  loadingSupport: boolean;
  showCartFocusIndicator: boolean;
  sentOrders?: readonly SentOrder[];
  waitingDonations?: readonly WaitingDonation[];
  /** The donor types a card's number, or confirms the payment: nothing may come over that. */
  isCardPageOpen?: boolean;
  /** The last load failed, which an empty basket does not. */
  isUnreachable?: boolean;
  errorMessage?: string;
  cartCount?: number;
  invoiceLoading?: boolean;
  invoiceLoadingError?: boolean;
  donationInvoice?: InvoiceLine[];
}

const initial: Cart = {
  dataSelected: [],
  selectAll: true,
  dataSourceMonthlyList: [],
  dataSourceOneTimeList: [],
  cartNumber: 0,
  cartPageLoadingError: false,
  cartPageLoading: false,
  cartFetching: true,
  loadingCredit: false,
  payementSuccess: false,
  keshRequestLoading: false,
  loadingSupport: false,
  showCartFocusIndicator: false,
};

const added = ({ cartNumber }: Cart) => ({ cartNumber: cartNumber + 1, cartPageLoading: false });

interface Loaded {
  cartNumber: number;
  dataSourceOneTime: BasketLine[];
  dataSourceMonthly: BasketLine[];
}

/** The service names several ids joined by commas, with one in front as well. */
function removeLines(state: Cart, { deletedIds }: { deletedIds?: string | number }) {
  const ids = String(deletedIds ?? '')
    .split(',')
    .filter(Boolean);
  const isLeft = (line: BasketLine) => !ids.includes(String(line.BasketId));
  const monthly = state.dataSourceMonthlyList.filter(isLeft);
  const oneTime = state.dataSourceOneTimeList.filter(isLeft);
  return {
    dataSourceMonthlyList: monthly,
    dataSourceOneTimeList: oneTime,
    dataSelected: oneTime,
    cartNumber: Math.max(state.cartNumber - ids.length, 0),
    cartPageLoading: false,
    selectAll: true,
    showCartFocusIndicator: monthly.length > 0 || oneTime.length > 0,
  };
}

export const cart = slice(initial, ({ busyDuring, loads, setsProp, takes }) => {
  const adds = (stem: Stem): Changes<Cart> => ({
    ...loads(stem, {}, { loading: 'cartPageLoading', error: 'cartPageLoadingError' }),
    [family(stem).success]: added,
  });

  return {
    CART_FETCH_STARTED: {
      dataSelected: [],
      dataSourceMonthlyList: [],
      dataSourceOneTimeList: [],
      cartPageLoading: true,
      cartPageLoadingError: false,
      cartFetching: true,
      isUnreachable: false,
    },
    CART_FETCH_SUCESS: (_state, { cartNumber, dataSourceOneTime, dataSourceMonthly }: Loaded) => ({
      cartNumber,
      dataSelected: dataSourceOneTime,
      dataSourceOneTimeList: dataSourceOneTime,
      dataSourceMonthlyList: dataSourceMonthly,
      cartPageLoading: false,
      cartFetching: false,
      showCartFocusIndicator: dataSourceOneTime.length > 0 || dataSourceMonthly.length > 0,
    }),
    CART_FETCH_FAILED: (_state, { isUnreachable = false }: { isUnreachable?: boolean }) => ({
      cartPageLoadingError: true,
      cartPageLoading: false,
      cartFetching: false,
      isUnreachable,
    }),
    CART_COUNT_FETCH_SUCESS: takes('cartCount'),

    ...loads('DELETEFROMCART', {}, { loading: 'cartPageLoading', error: 'cartPageLoadingError' }),
    DELETEFROMCART_SUCESS: removeLines,

    ...adds('ADDFASTDONATIONSADAKATOBASKET_FETCH'),
    ADDFASTDONATIONSADAKATOBASKET_FETCH_FAILED: (_state, { data }: { data?: string }) => ({
      cartPageLoadingError: true,
      cartPageLoading: false,
      errorMessage: data,
    }),
    ...adds('AddPAYMENTINSTALLMENTSTOBASKET_FETCH'),
    ...adds('ADD_QUICK_DONATION_TOBASKET_FETCH'),
    ...adds('ADD_MiREL_SPONSOR_TOBASKET_FETCH'),
    ...adds('ADD_Adahy_TOBASKET_FETCH'),
    ...adds('MY_SPONSERSHIP_TOBASKET_FETCH'),
    ...adds('ADD_SADAKA_TOBASKET_FETCH'),
    ...adds('ADDDEDUCTIONTOBASKET_FETCH'),
    ...adds('ADD_Pellu_DONATION_TOBASKET_FETCH'),
    ...adds('ADD_MiREL_CONTRIBUTED_TOBASKET_FETCH'),
    ...adds('ADDFASTDONATIONSPONSORSHIPTOBASKET_FETCH'),
    ADDFASTDONATIONSPONSORSHIPTOBASKET_FETCH_SUCESS: ({ cartNumber }, { count }: { count: number }) => ({
      cartNumber: cartNumber + count,
      cartPageLoading: false,
    }),

    ADD_ITEM_TO_BASKET: (state, { payload }: { payload: BasketInsertRequest }) => ({
      ...added(state),
      dataSelected: [...state.dataSelected, payload],
    }),
    ADD_SELECT_ITEM_CARD: ({ dataSelected }, { payload }: { payload: SelectedLine }) => ({
      dataSelected: [...dataSelected, payload],
    }),
    DELETE_SELECT_ITEM_CARD: ({ dataSelected }, { payload }: { payload: SelectedLine }) => ({
      dataSelected: dataSelected.filter(line => line !== payload),
    }),
    INCREMENT_BASKET_COUNT: ({ cartNumber }) => ({ cartNumber: cartNumber + 1 }),
    DECREMENT_BASKET_COUNT: ({ cartNumber }) => ({ cartNumber: Math.max(cartNumber - 1, 0) }),
    RESET_BASKET_COUNT: { cartNumber: 0 },
    RESET_PERSIST_DATA: { cartNumber: 0 },
    UPDATE_CART_FOCUS_INDICATOR: takes('showCartFocusIndicator', 'payload'),
    CART_PROP_CHANGED: setsProp,

    ...busyDuring('ADD_NEW_KESH_REQUEST', 'keshRequestLoading'),
    PAYMENT_CREDIT_CARD_STARTED: { loadingCredit: true, payementSuccess: false },
    PAYMENT_CREDIT_CARD_SUCCESS: { loadingCredit: false, payementSuccess: true },
    PAYMENT_CREDIT_CARD_DONE: { payementSuccess: false },
    PAYMENT_CREDIT_CARD_FAILED: { loadingCredit: false },
    ...loads(
      'GET_DONATION_INVOICE',
      { donationInvoice: 'donationInvoice' },
      { loading: 'invoiceLoading', error: 'invoiceLoadingError' },
    ),
  };
});
