import type { Id } from '../../services/records/replies';
import type { WebServices } from '../../services/webServices';

export const pageLanguage = ({ language }: Pick<WebServices, 'language'>) => (language === '1' ? 'ar' : 'en');

/** Nothing in a value can break or add a key; the commas between ids stay readable. */
const encode = (value: unknown) => encodeURIComponent(String(value)).replace(/%2C/g, ',');

/** A page of the charity's site, with the values of its query. */
export const pageAddress = (base: string, path: string, query: Record<string, unknown>) =>
  `${base.replace(/\/$/, '')}/${path}?${Object.entries(query)
    .map(([key, value]) => `${key}=${encode(value)}`)
    .join('&')}`;

interface CardPageOrder {
  amount: number;
  ids: string;
  /** The donor's encrypted id. */
  payer: string;
  /** Null while the service has not said; left out on the page that opens outside the app. */
  isRecurrent?: boolean | null;
}

/** The charity's page for a new credit card. */
export const cardPageAddress = (
  base: string,
  language: 'ar' | 'en',
  { amount, ids, payer, isRecurrent }: CardPageOrder,
): string =>
  pageAddress(base, `${language}/creditcard/index`, {
    amount,
    donationIds: ids,
    donorid: payer,
    ...(isRecurrent !== undefined && { isRecurrent }),
  });

interface DebitPageOrder {
  ids: string;
  donorId: Id;
  payer: string;
  /** The method's number. */
  type: number;
}

export const debitPageAddress = (
  base: string,
  language: 'ar' | 'en',
  { ids, donorId, payer, type }: DebitPageOrder,
): string =>
  pageAddress(base, `${language}/qa/donation/MobileCheckout`, {
    donationIds: ids,
    donorid: donorId,
    auth: payer,
    type,
    IsNewApp: true,
  });

export interface CardPageResult {
  isPaid: boolean;
  checkoutId: string;
}

/** By which words in its address the card page tells the result, and under which key the id follows. */
const results = [
  { word: 'creditcard/paymentsuccessgateway', key: 'checkOutId=', isPaid: true },
  { word: 'creditcard/paymentfailedgateway', key: 'checkoutId=', isPaid: false },
];

export function cardPageResult(address: string): CardPageResult | undefined {
  const result = results.find(({ word }) => address.includes(word));
  if (!result) return undefined;
  const [checkoutId = ''] = (address.split(result.key)[1] ?? '').split(/[&#]/);
  return { isPaid: result.isPaid, checkoutId };
}
