import { asGiven, checksCode, get, getOnce, listing, post, whole } from '../endpoint';
import type { GeneralGiftAccount, GiftDetailsRecord, GiftRecord, GiftSummaryRecord } from '../records/gifts';
import type { DataReply, Id, IsSuccessReply, SucceedReply } from '../records/replies';

/** Presents to somebody. */
export const gifts = {
  generalGiftAccounts: listing(
    get<DataReply<GeneralGiftAccount[]>>('api/Gift/GeneralGiftAccounts?languageId={language}'),
  ),
  CreateNewGift: post<IsSuccessReply & { StatusID?: number }, [GiftRecord]>(
    'api/Gift/CreateNewGift?languageId={language}',
    asGiven,
  ),
  giftDetails: whole(
    get<IsSuccessReply<GiftDetailsRecord>, [giftId: Id, openFromPopup: number]>(
      'api/Gift/GiftDetails?giftId={0}&languageId={language}&openFromPopup={1}&donorId={donorId}',
    ),
  ),
  FectchDonorGiftSummary: whole(
    get<{ IsSuccess: boolean; SentGifts: GiftSummaryRecord[]; RecievedGifts: GiftSummaryRecord[] }>(
      '/api/Gift/DonorGiftSummary?languageId={language}&donorId={donorId}',
    ),
  ),
  VerificationGifCode: checksCode(
    whole(
      getOnce<SucceedReply, [mobile: string, code: string, callingCode: string]>(
        'api/Gift/MobileLoginVerification?mobile={0}&userActivationCode={1}&countryCode={2}&languageId={language}',
      ),
    ),
  ),
  CheckNewGift: whole(get<IsSuccessReply<Id>>('/api/Gift/CheckNewGifts?languageId={language}&donorId={donorId}')),
  /** The service takes code and number as whole numbers. */
  UpdateUnknownGifts: whole(
    get<unknown, [donorId: Id | null | undefined, callingCode: Id, mobile: Id]>(
      (_donorId, callingCode, mobile) =>
        `/api/Gift/UpdateUnknownGifts?donorId={0}&countryCode=${parseInt(String(callingCode), 10)}&mobile=${parseInt(String(mobile), 10)}&languageId={language}`,
    ),
  ),
};
