import type { GeneralGiftAccount } from '../../services/records/gifts';
import type { Prop } from '../../store/propSetter';
import { request } from '../../store/request';
import { act } from '../../store/run';
import type { GiftForm } from '../../store/slices/gift';
import type { AppAction, RootState } from '../../store/store';
import { actHere } from '../../store/visit';
import { showFailure } from '../common/toasts';
import { keepPhoneNumber, otpVerificationFailed } from '../session/session';

/** Who gets something again, and what was written to them. */
export type Recipient = Pick<GiftForm, 'RecieverName' | 'RecieverCountryCode' | 'RecieverMobileNumber'> &
  Partial<Pick<GiftForm, 'Message'>>;

/** Somebody in the record of an earlier gift, where calling codes have two more characters before them. */
export const personIn = (name?: string, countryCode?: string, number?: string): Recipient => ({
  RecieverName: name ?? '',
  RecieverCountryCode: countryCode?.slice(2) ?? '',
  RecieverMobileNumber: number ?? '',
});

export const giftPropsUpdate = <Field extends keyof RootState['gift']>(payload: Prop<'gift', Field>): AppAction => ({
  type: 'GIFT_PROPS',
  payload,
});
/** Sets one field of the gift in the store. */
export const giftSetter = <Field extends keyof RootState['gift']>(prop: Field, value: RootState['gift'][Field]) =>
  giftPropsUpdate({ prop, value });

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
    if (caller === 'fromGift') await keepPhoneNumber(run, { mobile, callingCode });
    navigation.pop(1);
    // The page on which another number was typed closes, too.
    if (navigation.current()?.name === 'SendPhoneCode') navigation.pop(1);
  },
);
