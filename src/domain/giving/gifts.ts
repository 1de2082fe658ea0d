import type { GeneralGiftAccount, GiftDetailsRecord } from '../../services/records/gifts';
import type { Id } from '../../services/records/replies';
import { request } from '../../store/request';
import { act } from '../../store/run';
import type { GiftForm } from '../../store/slices/gift';
import type { AppAction } from '../../store/store';
import { actHere } from '../../store/visit';
import { showFailure, showRefusal } from '../common/toasts';
import { checkNewAdsPopPup } from '../session/home';
import { keepPhoneNumber, otpVerificationFailed } from '../session/session';

/** Who gets something again, and what was written to them. */
export type Recipient = Pick<GiftForm, 'RecieverName' | 'RecieverCountryCode' | 'RecieverMobileNumber'> &
  Partial<Pick<GiftForm, 'Message'>>;

/** Somebody in the record of an earlier gift, where calling codes have two more characters before them. */
export const personIn = (name?: string | null, countryCode?: string | null, number?: string | null): Recipient => ({
  RecieverName: name ?? '',
  RecieverCountryCode: countryCode?.slice(2) ?? '',
  RecieverMobileNumber: number ?? '',
});

export const giftSetter = (prop: string, value: unknown): AppAction => ({
  type: 'GIFT_PROPS',
  payload: { prop, value },
});
/** The same, for pages that hand over a record. */
export const giftPropsUpdate = ({ prop, value }: { prop: string; value: unknown }) => giftSetter(prop, value);

/** Keeps what the gift form asked for. */
export const prepareGift = act(({ dispatch, getState }, form: GiftForm, donation?: string) =>
  dispatch(giftPropsUpdate({ prop: 'giftDetails', value: { ...getState().gift.giftDetails, [donation ?? '']: form } })),
);

export const fetchGeneralGiftAccounts = request(
  'GENERAL_GIFT_FETCH',
  ({ api }) => api.generalGiftAccounts,
  ({ Data }) => ({ generalGift: Data }),
);
/** What gifts can be given to: a list that came once is there to stay. */
export const loadGiftAccounts = act(async ({ dispatch, getState }): Promise<GeneralGiftAccount[] | undefined> => {
  const { generalGift } = getState().gift;
  return generalGift.length > 0 ? generalGift : (await dispatch(fetchGeneralGiftAccounts()))?.Data;
});
export const fetchGiftDetails = request(
  'FETCH_GIFT_DETAILS',
  ({ api }) => api.giftDetails,
  ({ data }) => ({ giftDetails: data.Data }),
  { accepts: ({ data }) => data.IsSuccess && data.Data },
);
export const fectchDonorGiftSummary = request(
  'FETCH_GIFT_SUMMARY',
  ({ api }) => api.FectchDonorGiftSummary,
  ({ data }) => ({ giftSummary: data }),
  { accepts: ({ data }) => data.IsSuccess },
);

/** Confirms the number of a gift's sender. The gift form's own code page makes it the donor's number as well. */
export const MobileOtpVertification = actHere(
  async (run, mobile: string, callingCode: string, code: string, caller?: string | null): Promise<void> => {
    const { api, dispatch, navigation } = run;
    const reply = await api.MobileLoginVerification(mobile, code, callingCode);
    if (!reply?.Succeed) {
      if (reply) dispatch(otpVerificationFailed());
      return showFailure(run, reply);
    }
    dispatch(giftSetter('newDonorCountryCode', callingCode));
    dispatch(giftSetter('newDonorMobileNumber', mobile));
    if (caller !== 'fromGift') return navigation.pop(2);

    await keepPhoneNumber(run, { mobile, callingCode });
    navigation.pop(1);
  },
);

export const submitMobileGiftVerification = act(
  async (run, sentNumber: string, mobile: string, countryCode: string): Promise<void> => {
    const reply = await run.api.SendMobileVerification(sentNumber);
    if (reply?.Success) run.navigation.navigate('OtpAuth', { mobile, countryCode });
    else if (reply) showRefusal(run, reply.Message);
  },
);

/** Looks for a gift that the donor has received; the advert waits for a start without a new one. */
export const checkNewGift = act(async ({ api, dispatch, storage }): Promise<void> => {
  const newGift = (await api.CheckNewGift())?.data;
  if (!newGift?.IsSuccess) return;
  const giftId = String(newGift.Data);
  if ((await storage.get('giftId')) === giftId) void dispatch(checkNewAdsPopPup());
  else await storage.setMany({ giftId, repeatGift: '1' });
  dispatch({ type: 'FETCH_NEW_GIFT', newGift });
});

/** A thank-you from the receiver of a gift to its sender. */
export const fillGiftResender = (giftDetails: GiftDetailsRecord): AppAction => ({
  type: 'FILL_GIFT_RESENDER',
  giftDetails,
});
/** The same gift once more. */
export const fillGiftResenderAgain = (giftDetails: GiftDetailsRecord): AppAction => ({
  type: 'FILL_GIFT_RESENDER_AGAIN',
  giftDetails,
});

/** Hands over the gifts that were sent to a number before its owner had an account. */
export const UpdateUnknownGifts = act(({ api }, donorId: Id, callingCode: Id, mobile: Id) =>
  api.UpdateUnknownGifts(donorId, callingCode, mobile),
);
