import { LEAST_PAYMENT } from '../../localization/leastPayment';
import type { CartStrings } from '../../localization/texts/CartStrings';
import type { Device } from '../../platform/device';

type CartText = keyof typeof CartStrings;

/** The methods by the numbers that the debit-card page knows them by. */
export const methodIds = { newCard: 0, savedCard: 1, debitCard: 2, cash: 3, wallet: 4 } as const;
export type MethodId = (typeof methodIds)[keyof typeof methodIds];

export type MethodMark = 'card' | 'visa' | 'debit' | 'cash' | 'applePay' | 'googlePay';

interface PaymentMethod {
  mark: MethodMark;
  /** The saved card is called by its last digits instead. */
  label?: CartText;
  /** The text of the button that pays; the wallet's has a mark. */
  button: CartText;
  isButtonForward: boolean;
  /** In QAR. */
  minimum: number;
  /** It can't deduct what comes back every month: the donor is asked first. */
  asksAboutRecurring: boolean;
  /** Names in reports. */
  reports: {
    paysBy: string;
    changedTo: string;
    /** None is sent for credit cards: their page reports itself. */
    paymentInfo?: string;
  };
}

const COLLECTOR = 1000;

const walletMethod = (mark: MethodMark, label: CartText, paysBy: string, paymentInfo: string): PaymentMethod => ({
  mark,
  label,
  button: 'PayWith',
  isButtonForward: false,
  minimum: LEAST_PAYMENT,
  asksAboutRecurring: true,
  reports: { paysBy, changedTo: paysBy, paymentInfo },
});

const wallets: Record<Device['os'], PaymentMethod> = {
  ios: walletMethod('applePay', 'applePay', 'Apple Pay', 'ApplePay'),
  android: walletMethod('googlePay', 'googlePay', 'Google Pay', 'GooglePay'),
};

const methods: Record<Exclude<MethodId, 4>, PaymentMethod> = {
  [methodIds.newCard]: {
    mark: 'card',
    label: 'newCreditCard',
    button: 'proceed',
    isButtonForward: true,
    minimum: LEAST_PAYMENT,
    asksAboutRecurring: false,
    reports: { paysBy: 'Credit card', changedTo: 'New Credit card' },
  },
  [methodIds.savedCard]: {
    mark: 'visa',
    button: 'DonateNow',
    isButtonForward: false,
    minimum: LEAST_PAYMENT,
    asksAboutRecurring: false,
    reports: { paysBy: 'Saved credit card', changedTo: 'Saved credit card' },
  },
  [methodIds.debitCard]: {
    mark: 'debit',
    label: 'DebitCard',
    button: 'proceed',
    isButtonForward: true,
    minimum: LEAST_PAYMENT,
    asksAboutRecurring: true,
    reports: { paysBy: 'Debit Card', changedTo: 'Debit card', paymentInfo: 'Debit Card' },
  },
  [methodIds.cash]: {
    mark: 'cash',
    label: 'CashOrCheck',
    button: 'setAddress',
    isButtonForward: true,
    minimum: COLLECTOR,
    asksAboutRecurring: false,
    reports: { paysBy: 'Home Collector', changedTo: 'Home collector', paymentInfo: 'Cash or Check' },
  },
};

export const methodOf = (id: MethodId, os: Device['os']): PaymentMethod =>
  id === methodIds.wallet ? wallets[os] : methods[id];

export interface Circumstances {
  /** The store's reviewers see neither wallet nor saved card. */
  isInReview: boolean;
  hasWallet: boolean;
  /** Last digits of the donor's card. */
  savedCard?: string;
}

/** What the donor can choose from, in this order. */
export function offeredMethods({ isInReview, hasWallet, savedCard }: Circumstances): MethodId[] {
  const { wallet, newCard, savedCard: kept, debitCard, cash } = methodIds;
  return [
    ...(hasWallet && !isInReview ? [wallet] : []),
    newCard,
    ...(savedCard && !isInReview ? [kept] : []),
    debitCard,
    cash,
  ];
}

/** The service's payment types; any other stands for the wallet. */
const favourites: Partial<Record<number, MethodId>> = {
  1: methodIds.cash,
  8: methodIds.savedCard,
  9: methodIds.debitCard,
};

/** The method that a donor pays by most, as far as it is on offer. */
export function favouriteMethod(paymentTypeId: number | undefined, circumstances: Circumstances): MethodId {
  if (circumstances.isInReview) return methodIds.debitCard;
  const favourite = favourites[paymentTypeId ?? 0] ?? methodIds.wallet;
  return offeredMethods(circumstances).includes(favourite) ? favourite : methodIds.newCard;
}
