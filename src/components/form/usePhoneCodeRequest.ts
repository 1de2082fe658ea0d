import { useContext, useState } from 'react';
import { Keyboard } from 'react-native';
import { COUNTDOWN_TIMER_FOR_OTP_REQUEST } from '../../contexts/countdown';
import { useRecaptcha } from '../../contexts/Recaptcha';
import { TimerContext } from '../../contexts/Timer';
import { type CodeRequest, requestPhoneCode } from '../../domain/account/phoneCode';
import { useAppDispatch } from '../../hooks/store';
import { useBusy } from '../../hooks/useBusy';
import { appStrings } from '../../localization/strings';
import { useToast } from '../toast/toastContext';
import { canExist, hasPhoneForm, noPhone } from './phone';

interface PhoneCodeForm extends Omit<CodeRequest, 'startCountdown'> {
  /** Tells at once when the country has no such numbers. */
  checksPlan?: boolean;
  /** Whether a request here makes all such forms wait for a minute. */
  countsDown?: boolean;
}

/** A form that asks for a phone number and has a code sent to it. */
export function usePhoneCodeRequest({ checksPlan = false, countsDown = true, ...request }: PhoneCodeForm) {
  const dispatch = useAppDispatch();
  const { showToast } = useToast();
  const { generateToken } = useRecaptcha();
  const { countDownTime, startCountDownTimer } = useContext(TimerContext);
  const [phone, setPhone] = useState(noPhone);
  const [isChecked, setChecked] = useState(false);
  const [isBusy, run] = useBusy();
  const { error, invalidPhone, required } = appStrings.componentsStrings;
  const message = phone.number ? invalidPhone : required;

  function send() {
    if (checksPlan && !canExist(phone)) return showToast({ title: error, message: invalidPhone, type: 'error' });
    setChecked(true);
    if (!hasPhoneForm(phone)) return;
    Keyboard.dismiss();
    const startCountdown = countsDown ? () => startCountDownTimer(COUNTDOWN_TIMER_FOR_OTP_REQUEST) : undefined;
    const { number: mobile, callingCode } = phone;
    void run(() => dispatch(requestPhoneCode({ mobile, callingCode }, generateToken, { ...request, startCountdown })));
  }

  return {
    /** For the row that asks for the number. */
    row: {
      phone,
      onChange: setPhone,
      onLeave: () => setChecked(isChecked || phone.number !== ''),
      message: isChecked && !hasPhoneForm(phone) ? message : undefined,
    },
    send,
    isBusy,
    /** Until another code may be asked for. */
    secondsLeft: countsDown ? countDownTime : 0,
  };
}
