/*
 * Takes donations by saved card or by wallet and answers questions about what was paid. Both ways
 * of paying hand payOnce a key and a function that builds the order, and get back an outcome
 * holding either a receipt or a declined entry, which each handler recasts into its own response
 * shape. The reading handlers start from the same payments state, from the donor's account or from
 * the basket.
 */
import { randomUUID } from 'node:crypto';
import type { Ask, Routes } from '../ask.ts';
import { openId } from '../identity.ts';
import { say } from '../language.ts';
import { invoiceLine } from '../records/receipts.ts';
import { readSavedCardOrder } from '../savedCard.ts';
import { readIds } from '../state/baskets.ts';

/** A card that every bank turns down. */
export const REFUSED_CARD = '0002';

const CREDIT_CARD = 8;

/**
 * The CTH header is both the key of the payment and the source of the order: donation ids, amount
 * and donor are read out of it with the saved card secret, and the request body is not consulted.
 */
async function payBySavedCard(ask: Ask) {
  const language = ask.language('languageId');
  const { settings, payments, now } = ask.state;
  const token = ask.header('CTH');
  const outcome = await payments.payOnce(token, () => {
    const order = readSavedCardOrder(token, settings.savedCardSecret, now());
    const donor = ask.donor(order.DonorId);
    return {
      ids: order.donationIds,
      amount: order.DonationAmount,
      donorId: donor.donorId,
      paymentTypeId: CREDIT_CARD,
      refused: !donor.card || donor.card === REFUSED_CARD ? 'card' : undefined,
    };
  });
  if ('declined' in outcome)
    return { success: 'false', transId: 0, donationAmount: 0, message: say(outcome.declined.reason, language) };
  return { success: 'true', transId: outcome.receipt.checkoutId, donationAmount: outcome.receipt.amount, message: '' };
}

async function payByWallet(ask: Ask) {
  const { DonorId, DonationIds, DonationAmount, ApplePaytoken, GooglePayToken, PaymentTypeId } = ask.body;
  const token = ApplePaytoken || GooglePayToken;
  // Without a wallet token a random key is used, so two such requests do not share one, and the
  // order is marked as refused with reason 'card'.
  const outcome = await ask.state.payments.payOnce(String(token || randomUUID()), () => ({
    ids: String(DonationIds ?? ''),
    amount: Number(DonationAmount),
    donorId: ask.donorOrGuest(DonorId)?.donorId ?? 0,
    paymentTypeId: Number(PaymentTypeId),
    refused: token ? undefined : 'card',
  }));
  if ('receipt' in outcome)
    return { IsSuccess: true, Data: { CheckoutId: outcome.receipt.checkoutId, ErrorMessage: '' } };
  // A declined payment has a checkout number as well; GetFailedCheckoutMessage looks a refusal up
  // by such a number.
  const { checkoutId, reason } = outcome.declined;
  return { IsSuccess: false, Data: { CheckoutId: checkoutId, ErrorMessage: say(reason, ask.language('languageId')) } };
}

function receipt(ask: Ask) {
  const language = ask.language('LangId');
  const isSealed = ask.header('EncryptedCheckoutId') === '1';
  const id = isSealed ? openId(ask.state.ciphers, ask.text('CheckOutId')) : ask.number('CheckOutId');
  // An id without a receipt gives Success false and an empty list rather than an error.
  const found = ask.state.payments.receipt(id);
  return { Success: Boolean(found), Data: found?.lines.map(line => invoiceLine(found, line, language)) ?? [] };
}

export const paymentRoutes: Routes = {
  'POST api/donations/PayByCreditCard': payBySavedCard,
  'POST api/Donations/PayByWallet': payByWallet,
  'GET api/donations/GetDonorFourDigitCredit': ask => ({ fourDigitCredit: ask.donor(ask.text('DonorId')).card }),
  // What repeats is charged to a card again; nothing else can do that.
  'GET api/Donations/PayOnlyByCreditCard': ask => {
    const { donorId } = ask.donor(ask.text('DonorId'));
    const ids = readIds(ask.text('DonationIds'));
    // Only lines of the donor's own basket count. One line with a period above 0 is enough for a
    // yes; ids that match nothing give a no.
    const lines = ask.state.baskets.of(`donor ${donorId}`).filter(({ basketId }) => ids.includes(basketId));
    return { IsSuccess: lines.some(({ period }) => period > 0) };
  },
  'GET api/donations/GetDonorFavPaymentMethod': ask => ({
    IsSuccess: true,
    Data: { PaymentTypeId: ask.donor(ask.text('DonorId')).favouritePaymentTypeId },
  }),
  'GET api/donation/ThanksDonationSuccess': receipt,
  'POST api/Donations/GetFailedCheckoutMessage': ask => {
    const declined = ask.state.payments.declined(ask.number('checkoutId'));
    return { Message: declined ? say(declined.reason, ask.language('languageId')) : '' };
  },
};
