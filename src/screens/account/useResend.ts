import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { COUNTDOWN_TIMER_FOR_OTP_REQUEST } from '../../contexts/countdown';
import { useRecaptcha } from '../../contexts/Recaptcha';
import { TimerContext, useCountdown } from '../../contexts/Timer';
import { sendPhoneCode } from '../../domain/account/phoneCode';
import { resetOtpVerification } from '../../domain/session/session';
import { useAppDispatch } from '../../hooks/store';
import type { OtpAuthParams } from './codeChecks';

/** The captcha needs a moment. */
const FIRST_CODE_DELAY = 1500;

/** The code page's own countdown, and the way to a further code once it has run out. */
export function useResend({ mobile = '', countryCode: callingCode = '', fromNav }: OtpAuthParams) {
  const dispatch = useAppDispatch();
  const { generateToken } = useRecaptcha();
  const { startCountDownTimer } = useContext(TimerContext);
  const countdown = useCountdown();
  /** Whether the first code goes out from here: mostly the page before has just had it sent. */
  const sendsFirst = fromNav === 'fromKeshNewRequest';
  const [isSent, setSent] = useState(!sendsFirst);

  useEffect(() => countdown.start(COUNTDOWN_TIMER_FOR_OTP_REQUEST), [countdown]);

  async function resend() {
    const outcome = await dispatch(sendPhoneCode({ mobile, callingCode }, generateToken));
    countdown.stop();
    // Nobody waits for a code that wasn't asked for.
    if (outcome === 'notAsked') return;
    countdown.start(COUNTDOWN_TIMER_FOR_OTP_REQUEST);
    startCountDownTimer(COUNTDOWN_TIMER_FOR_OTP_REQUEST);
    dispatch(resetOtpVerification());
    if (outcome === 'sent') setSent(true);
  }

  const sendFirst = useEffectEvent(resend);
  useEffect(() => {
    if (!sendsFirst) return;
    const timer = setTimeout(() => void sendFirst(), FIRST_CODE_DELAY);
    return () => clearTimeout(timer);
  }, [sendsFirst]);

  return { countdown, resend, isSent };
}
