import { appStrings } from '../../localization/strings';
import type { SucceedReply } from '../../services/records/replies';
import type { Routes } from '../../store/ports';
import type { Run } from '../../store/run';
import { actHere } from '../../store/visit';
import { showFailure, showRefusal } from '../common/toasts';
import { loginPropChanged, otpVerificationFailed } from '../session/session';

/** A number that an SMS code has been sent to. */
export interface PhoneCheck {
  mobile: string;
  callingCode: string;
  code: string;
}

const proofOf = ({ callingCode, mobile, code }: PhoneCheck) => [callingCode, mobile, code].join();

const isProven = ({ getState }: Run, check: PhoneCheck) => getState().auth.proof === proofOf(check);
/** Remembers a code that the service has found right. */
export const keepProof = ({ dispatch }: Run, check: PhoneCheck) => dispatch(loginPropChanged('proof', proofOf(check)));

/** Has a code checked, once: to be right uses it up, and what comes after it may need another press. */
export async function prove(
  run: Run,
  check: PhoneCheck,
  ask: (mobile: string, code: string, callingCode: string) => Promise<Partial<SucceedReply> | undefined>,
): Promise<Partial<SucceedReply> | undefined> {
  if (isProven(run, check)) return { Succeed: true };
  const reply = await ask(check.mobile, check.code, check.callingCode);
  if (reply?.Succeed) keepProof(run, check);
  return reply;
}

/** Tells of a refused code that it was right before, and is used up by that; false when it wasn't. */
export function tellUsed(run: Run, check: PhoneCheck): boolean {
  const isUsed = isProven(run, check);
  if (isUsed) run.dispatch(otpVerificationFailed(appStrings.kit.codeUsed));
  return isUsed;
}

/** Proves to the service that a person asks; nothing when there is no proof to be had. */
type GenerateToken = (action: string) => Promise<string | undefined>;

type CodeOutcome = 'sent' | 'refused' | 'failed' | 'notAsked';

/** Has the service send a code by SMS. */
export const sendPhoneCode = actHere(
  async (run, phone: Omit<PhoneCheck, 'code'>, generateToken: GenerateToken): Promise<CodeOutcome> => {
    const captchaToken = await generateToken('submit');
    if (!captchaToken) {
      showRefusal(run, appStrings.kit.noCaptcha);
      return 'notAsked';
    }
    try {
      const mobile = phone.callingCode + phone.mobile;
      const reply = await run.api.GetMobileActivationCode({ mobile, captchaToken });
      if (reply?.Success) return 'sent';
      showFailure(run, reply);
      return 'refused';
    } catch (error) {
      showFailure(run, error instanceof Error ? undefined : (error as Parameters<typeof showFailure>[1]));
      return 'failed';
    }
  },
);

export interface CodeRequest {
  /** What the code's page gets beside the number. */
  page: Omit<Routes['OtpAuth'], 'mobile' | 'countryCode'>;
  /** The service was asked for a code, whatever it said. */
  onAsked?: () => void;
  /** Tells all pages how long no further code may be asked for. */
  startCountdown?: () => void;
  /** A code may be under way even if the service didn't say so. */
  opensAfterFailure?: boolean;
}

/** Sends a first code and opens the page that takes it. */
export const requestPhoneCode = actHere(
  async (run, phone: Omit<PhoneCheck, 'code'>, generateToken: GenerateToken, request: CodeRequest): Promise<void> => {
    const outcome = await run.dispatch(sendPhoneCode(phone, generateToken));
    if (outcome !== 'notAsked') request.onAsked?.();
    if (outcome !== 'sent' && !(outcome === 'failed' && request.opensAfterFailure)) return;
    // The keyboard goes down first.
    await run.wait(200);
    request.startCountdown?.();
    // Who has gone on is only told of a code that was sent.
    if (outcome === 'sent' || run.isHere())
      run.navigation.navigate('OtpAuth', { ...request.page, mobile: phone.mobile, countryCode: phone.callingCode });
  },
);
