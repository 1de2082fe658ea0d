import { useContext } from 'react';
import { COUNTDOWN_TIMER_FOR_OTP_REQUEST } from '../../contexts/countdown';
import { useRecaptcha } from '../../contexts/Recaptcha';
import { TimerContext, useTimer } from '../../contexts/Timer';
import { type CodeRequest, requestPhoneCode } from '../../domain/account/phoneCode';
import { useAppDispatch } from '../../hooks/store';
import { appStrings } from '../../localization/strings';
import { useToast } from '../toast/toastContext';
import type { Draft } from './form';
import { canExist, dialled, noPhone, type Phone } from './phone';
import { phoneRequired } from './rules';
import { useForm } from './useForm';

export interface PhoneCodeForm extends Omit<CodeRequest, 'startCountdown'> {
  /** A press tells of a number that can't exist in a message, not at its field. */
  alerts?: boolean;
  /** Whether a request here makes all such forms wait for a minute. */
  countsDown?: boolean;
  /** The button stays grey until a number is typed; otherwise a press tells that it is missing. */
  waitsForNumber?: boolean;
  draft?: Draft<{ phone: Phone }>;
}

/** A form that asks for a phone number and has a code sent to it. */
export function usePhoneCodeRequest({
  alerts = false,
  countsDown = true,
  waitsForNumber = countsDown,
  draft,
  ...request
}: PhoneCodeForm) {
  const dispatch = useAppDispatch();
  const { showToast } = useToast();
  const { generateToken } = useRecaptcha();
  const { startCountDownTimer } = useContext(TimerContext);
  const isWaiting = useTimer(({ countDownTime }) => countsDown && countDownTime > 0);
  const form = useForm({
    initial: { phone: noPhone },
    rules: { phone: phoneRequired },
    draft,
    send({ phone }) {
      const startCountdown = countsDown ? () => startCountDownTimer(COUNTDOWN_TIMER_FOR_OTP_REQUEST) : undefined;
      return dispatch(requestPhoneCode(dialled(phone), generateToken, { ...request, startCountdown }));
    },
  });
  const { phone } = form.values;
  const isOff = isWaiting || (waitsForNumber && phone.digits === '');

  function send() {
    const { error, invalidPhone } = appStrings.componentsStrings;
    if (alerts && !canExist(phone)) showToast({ title: error, message: invalidPhone, type: 'error' });
    else form.send();
  }

  return {
    /** Asks for the number. */
    phone: { ...form.field('phone'), onSubmit: isOff ? undefined : send },
    /** Has the code sent; off until another one may be asked for. */
    button: { onPress: send, isOff, countsDown },
    /** Brings a donor who has typed no number yet to its field. */
    check: form.check,
    isBusy: form.isBusy,
    /** A code was sent less than a minute ago. */
    isWaiting,
  };
}
