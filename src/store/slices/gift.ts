import type { BasketInsertReply } from '../../services/records/basket';
import type { GeneralGiftAccount, GiftDetailsRecord, GiftSummaryRecord } from '../../services/records/gifts';
import type { Id } from '../../services/records/replies';
import { slice } from '../slice';

/** What the gift form asks for; new basket lines can be wrapped with it. */
export interface GiftForm {
  RecieverName: string;
  RecieverMobileNumber: string;
  RecieverCountryCode: string;
  Message: string;
  hideAmountValue: boolean;
  DonorName: string;
  DonorMobileNumber: string;
  DonorCountryCode: string;
}

const initial = {
  generalGift: [] as GeneralGiftAccount[],
  pageLoadingError: false,
  pageLoading: true,
  pageLoadingSummary: true,
  pageLoadingDetails: true,
  pageLoadingDonation: false,
  createNewGiftLoading: false,
  /** Only what the donor has filled in, never a gift that is merely looked at: by the donation that it was filled in for. */
  giftDetails: {} as Readonly<Record<string, GiftForm>>,
  SentGifts: [] as GiftSummaryRecord[],
  RecievedGifts: [] as GiftSummaryRecord[],
  newDonorMobileNumber: '',
  newDonorCountryCode: '',
  codeVerificationLoading: false,
  RecieverName: '' as string | undefined,
  RecieverMobileNumber: '' as string | undefined,
  DonorName: '' as string | undefined,
  Message: '',
  DonorMobileNumber: '' as string | undefined,
  ActivationCode: '',
  RecieverMobileWithCountryCode: '',
  DonorCountryCode: '974',
  RecieverCountryCode: '974',
  RecieverDonorId: null as Id | null | undefined,
  /** The basket's whole answer to the line that becomes a gift. */
  basketId: null as Partial<BasketInsertReply> | null,
  newGift: null as unknown,
};

type Gift = typeof initial;

type Resent = GiftDetailsRecord & Partial<GiftForm> & { DonorId?: Id; RecieverDonorId?: Id };

export const gift = slice(initial, ({ loads, takes }) => ({
  GIFT_PROPS: (_state, { payload }: { payload: { prop: string; value: unknown } }) => ({
    [payload.prop]: payload.value,
  }),
  ...loads('GENERAL_GIFT_FETCH', { generalGift: 'generalGift' }),
  TGENERAL_GIFT_FETCH_STARTED: ({ giftDetails }, _action, start) => ({ ...start, giftDetails }),
  ...loads('FETCH_GIFT_DETAILS', {}, { loading: 'pageLoadingDetails' }),
  FETCH_GIFT_SUMMARY_STARTED: { pageLoadingSummary: true, pageLoadingError: false },
  FETCH_GIFT_SUMMARY_SUCCESS: (
    _state,
    { giftSummary }: { giftSummary: Partial<Pick<Gift, 'SentGifts' | 'RecievedGifts'>> },
  ) => ({
    SentGifts: giftSummary.SentGifts ?? [],
    RecievedGifts: giftSummary.RecievedGifts ?? [],
    pageLoadingSummary: false,
  }),
  FETCH_GIFT_SUMMARY_FAILED: { pageLoadingError: true, pageLoadingSummary: false },

  /** Whatever number was to be seen on a gift, the donor has another one now. */
  SAVE_NEW_MOBILE_SUCCESS({ giftDetails }, { phone }: { phone: { mobile: string; callingCode: string } }) {
    const sender = { DonorMobileNumber: phone.mobile, DonorCountryCode: phone.callingCode };
    const prepared = Object.entries(giftDetails).map(([donation, form]) => [donation, { ...form, ...sender }]);
    return { newDonorMobileNumber: '', newDonorCountryCode: '', giftDetails: Object.fromEntries(prepared) };
  },

  FETCH_NEW_GIFT: takes('newGift'),
  /** A thank-you: the sender of the gift becomes the receiver. */
  FILL_GIFT_RESENDER: (_state, { giftDetails }: { giftDetails: Resent }) => ({
    RecieverName: giftDetails.DonorName,
    RecieverMobileNumber: giftDetails.DonorMobileNumber,
    DonorName: giftDetails.RecieverName,
    DonorMobileNumber: giftDetails.RecieverMobileNumber,
    RecieverDonorId: giftDetails.DonorId,
  }),
  FILL_GIFT_RESENDER_AGAIN: (_state, { giftDetails }: { giftDetails: Resent }) => ({
    RecieverName: giftDetails.RecieverName,
    RecieverMobileNumber: giftDetails.RecieverMobileNumber,
    DonorName: giftDetails.DonorName,
    DonorMobileNumber: giftDetails.DonorMobileNumber,
    RecieverDonorId: giftDetails.RecieverDonorId,
  }),
}));
