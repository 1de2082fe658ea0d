import {
  adapt,
  asGiven,
  askByPost,
  emptyRecord,
  evenRefused,
  get,
  getOnce,
  post,
  type ServiceResponse,
  whole,
} from '../endpoint';
import type {
  CardPaymentReply,
  InvoiceLine,
  KeshDonationType,
  KeshRequest,
  ThankYouSupportInfo,
  WalletPaymentRequest,
} from '../records/payment';
import type { DataReply, Id, IsSuccessReply, SuccessReply } from '../records/replies';

export type Position = [longitude: number, latitude: number];

/** An answer that comes after the donor has stopped waiting still brings the receipt. */
const paying = { refusals: 'explained', patience: 15 * 60_000 } as const;

/** Payments, receipts, the home collector and Kesh. Nothing here may ever be sent twice on its own. */
export const payment = {
  /** The signed token is the whole order. */
  PayByCreditCard: adapt(
    post<CardPaymentReply, [token: string]>('api/donations/PayByCreditCard?languageId={language}', emptyRecord),
    {
      ...paying,
      headers: (signed, token) => ({ ...signed, CTH: token }),
      /** The bank's words stand under a name of their own, the service's under the usual one. */
      result(response: ServiceResponse) {
        const reply = response.data as CardPaymentReply | undefined;
        return reply && { ...reply, message: reply.message || reply.Message };
      },
    },
  ),
  initiateWalletPayment: adapt(
    post<IsSuccessReply<{ CheckoutId?: Id; ErrorMessage?: string }>, [WalletPaymentRequest]>(
      'api/Donations/PayByWallet?languageId=2',
      asGiven,
      'error',
    ),
    paying,
  ),
  GetDonorFourDigitCredit: get<{ fourDigitCredit?: string }>(
    'api/donations/GetDonorFourDigitCredit?DonorId={donorId}',
    'error',
  ),
  PayOnlyByCreditCard: evenRefused(
    get<IsSuccessReply, [ids: Id]>('api/Donations/PayOnlyByCreditCard?DonorId={donorId}&DonationIds={0}', 'error'),
  ),
  GetDonorFavPaymentMethod: get<IsSuccessReply<{ PaymentTypeId: number }>>(
    'api/donations/GetDonorFavPaymentMethod?DonorId={donorId}&LangId={language}',
    'error',
  ),

  getDonationInvoice: adapt(
    get<SuccessReply<InvoiceLine[]>, [checkoutId: Id, isEncrypted?: boolean]>(
      'api/donation/ThanksDonationSuccess?CheckOutId={0}&LangId={language}',
    ),
    { headers: (signed, _checkoutId, isEncrypted) => ({ ...signed, EncryptedCheckoutId: isEncrypted ? '1' : '0' }) },
  ),
  GetFailedCheckoutMessage: evenRefused(
    askByPost<{ Message?: string }, [checkoutId: Id]>(
      'api/Donations/GetFailedCheckoutMessage?checkoutId={0}&languageId={language}',
      emptyRecord,
    ),
  ),
  GetThankyouForYourSupport: get<ThankYouSupportInfo>(
    'api/User/GetThankyouForYourSupport?DonorId={donorId}&LanguageId={language}',
    'error',
  ),

  /** Any answer sends a collector unless it says no. */
  DonorRequestAgent: adapt(
    getOnce<Partial<IsSuccessReply>, [sex: string, ...Position]>(
      'api/Collector/DonorRequestAgent?DonorId={donorId}&Sex={0}&Long={1}&Lat={2}',
      'error',
    ),
    { refusals: 'explained', result: ({ data }) => data ?? {} },
  ),
  GetCollectorMessages: get<DataReply>('api/collector/GetCollectorMessages?languageId={language}'),

  AddNewKeshRequest: post<IsSuccessReply<number>, [KeshRequest]>('api/collector/AddNewKESHRequest', asGiven),
  /** The body is the order number of the pending request, 0 when there is none. */
  GetDonorPendingKeshRequest: whole(get<number>('api/collector/GetDonorPendingKESHRequest?DonorId={donorId}')),
  GetKeshDonationTypes: get<KeshDonationType[]>(
    'api/collector/GetKESHDonationTypes?DonorId={donorId}&LanguageId={language}',
  ),
};
