import { countryOf } from '../data/countries.ts';
import { type Both, type Language, say } from '../language.ts';
import type { Line } from '../state/baskets.ts';
import { METHODS, type Receipt } from '../state/payments.ts';
import { PERIODS } from './basket.ts';
import { kindName } from './items.ts';

const THANKS: [Both, Both] = [
  ['تقبل الله منك', 'Thank you for your kindness'],
  ['وصل تبرعك، وسنخبرك بما صنع.', 'Your gift has arrived. We will tell you what becomes of it.'],
];

export const methodName = (paymentTypeId: number): Both => METHODS[paymentTypeId] ?? (METHODS[8] as Both);

/** One line of a receipt, in the language of the request. */
export const invoiceLine = (receipt: Receipt, line: Line, language: Language) => ({
  ReceiptNo: receipt.receiptNo,
  Description: `${say(line.title, language)}${line.countryId ? ` (${say(countryOf(line.countryId).name, language)})` : ''}`,
  PaymentType: say(line.period ? (PERIODS[line.period] as Both) : methodName(receipt.paymentTypeId), language),
  PaymentTypeName: methodName(receipt.paymentTypeId)[1],
  TotalAmount: line.amount,
  PaidThroughId: line.paidThroughId,
  PaidForAccountId: line.accountTypeId,
  PaidForId: line.itemId,
  ItemId: line.itemId,
  IsRecurrent: line.period > 0,
  ProductName: line.title[1],
  CampaignName: '',
  Image: line.picture,
  InsiderTexonomy: line.item ? kindName(line.item)[1] : 'General donations',
  ThanksMessage1: say(THANKS[0], language),
  ThanksMessage2: say(THANKS[1], language),
});
