import { appStrings } from '../localization/strings';
import { act } from '../store/run';
import { AddNewKeshRequest } from './payment';
import type { PhoneCheck } from './registration';
import { otpVerificationFailed } from './session';
import { showRefusal } from './toasts';

/** Proves to the service that a person asks; nothing when there is no proof to be had. */
export type GenerateToken = (action: string) => Promise<string | undefined>;

export type CodeOutcome = 'sent' | 'refused' | 'failed' | 'notAsked';

/** Has the service send a code by SMS. */
export const sendPhoneCode = act(
  async (run, phone: Omit<PhoneCheck, 'code'>, generateToken: GenerateToken): Promise<CodeOutcome> => {
    const captchaToken = await generateToken('submit');
    if (!captchaToken) return 'notAsked';
    try {
      const mobile = phone.callingCode + phone.mobile;
      const reply = await run.api.GetMobileActivationCode({ mobile, captchaToken });
      return reply?.Success ? 'sent' : 'refused';
    } catch (error) {
      const { ErrorMessage } = (error ?? {}) as { ErrorMessage?: string };
      showRefusal(run, ErrorMessage || appStrings.addToBasket.anErrorOcuured);
      return 'failed';
    }
  },
);

export interface CodeRequest {
  /** What the code's page gets beside the number. */
  page: { fromNav?: string; headerTitle?: string | false };
  /** Tells all pages how long no further code may be asked for. */
  startCountdown?: () => void;
  /** A code may be under way even if the service didn't say so. */
  opensAfterFailure?: boolean;
}

/** Sends a first code and opens the page that takes it. */
export const requestPhoneCode = act(
  async (run, phone: Omit<PhoneCheck, 'code'>, generateToken: GenerateToken, request: CodeRequest): Promise<void> => {
    const outcome = await run.dispatch(sendPhoneCode(phone, generateToken));
    if (outcome !== 'sent' && !(outcome === 'failed' && request.opensAfterFailure)) return;
    // The keyboard goes down first.
    await run.wait(200);
    request.startCountdown?.();
    run.navigation.navigate('OtpAuth', { ...request.page, mobile: phone.mobile, countryCode: phone.callingCode });
  },
);

/** Donations in kind that wait to be collected, under the names that the form hands on. */
export interface CollectionForm {
  requestorName: string;
  /** Ids, joined by commas. */
  donationsData: string;
  zone: string;
  street: string;
  buildingNo: string;
  unitNo: string;
  phoneNumber: string;
}

/** Asks for a collector once the code proves that the donor can be called. */
export const requestCollection = act(
  async (run, form: CollectionForm, { mobile, code, callingCode }: PhoneCheck): Promise<void> => {
    const reply = await run.api.MobileLoginVerification(mobile, code, callingCode);
    if (!reply?.Succeed) {
      const { data } = (reply ?? {}) as { data?: { ErrorMessage?: string } };
      run.dispatch(otpVerificationFailed());
      return showRefusal(run, data?.ErrorMessage || 'Something went wrong.');
    }
    await run.dispatch(
      AddNewKeshRequest({
        RequestorName: form.requestorName,
        AreaName: '',
        KESHDonationTypeIds: form.donationsData,
        UnitNumber: form.unitNo,
        BuildingNumber: form.buildingNo,
        Street: form.street,
        BlueBoardZone: form.zone,
        Phone: form.phoneNumber,
      }),
    );
  },
);
