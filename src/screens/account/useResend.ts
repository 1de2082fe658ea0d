import { useContext, useEffect } from 'react';
import { COUNTDOWN_TIMER_FOR_OTP_REQUEST } from '../../contexts/countdown';
import { useRecaptcha } from '../../contexts/Recaptcha';
import { TimerContext, useCountdown } from '../../contexts/Timer';
import { sendPhoneCode } from '../../domain/account/phoneCode';
import { resetOtpVerification } from '../../domain/session/session';
import { useAppDispatch } from '../../hooks/store';

/** The code page's own countdown, and the way to a further code once it has run out. */
export function useResend(mobile: string, callingCode: string) {
  const dispatch = useAppDispatch();
  const { generateToken } = useRecaptcha();
  const { startCountDownTimer } = useContext(TimerContext);
  const countdown = useCountdown();

  // The page that opened this one has just had a code sent.
  useEffect(() => countdown.start(COUNTDOWN_TIMER_FOR_OTP_REQUEST), [countdown]);

  async function resend() {
    const outcome = await dispatch(sendPhoneCode({ mobile, callingCode }, generateToken));
    if (outcome === 'notAsked') return;
    countdown.stop();
    countdown.start(COUNTDOWN_TIMER_FOR_OTP_REQUEST);
    startCountDownTimer(COUNTDOWN_TIMER_FOR_OTP_REQUEST);
    dispatch(resetOtpVerification());
  }
  return { countdown, resend };
}
