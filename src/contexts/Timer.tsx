import { createContext, type ReactNode, useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { type Countdown, createCountdown } from './countdown';

const nothing = () => {};

/** The seconds until the donor may ask for another code, by phone and by e-mail: the same on every screen. */
export const TimerContext = createContext({
  countDownTime: 0,
  startCountDownTimer: nothing as Countdown['start'],
  stopCountDownTimer: nothing,
  countDownTimeEmail: 0,
  startCountDownTimerEmail: nothing as Countdown['start'],
  stopCountDownTimerEmail: nothing,
});

/** A countdown of the component's own, and its seconds left. */
export function useCountdown() {
  const [countdown] = useState(createCountdown);
  useEffect(() => countdown.stop, [countdown]);
  return [countdown, useSyncExternalStore(countdown.subscribe, countdown.left)] as const;
}

export function TimerProvider({ children }: { children: ReactNode }) {
  const [phone, countDownTime] = useCountdown();
  const [email, countDownTimeEmail] = useCountdown();
  const value = useMemo(
    () => ({
      countDownTime,
      startCountDownTimer: phone.start,
      stopCountDownTimer: phone.stop,
      countDownTimeEmail,
      startCountDownTimerEmail: email.start,
      stopCountDownTimerEmail: email.stop,
    }),
    [phone, countDownTime, email, countDownTimeEmail],
  );
  return <TimerContext value={value}>{children}</TimerContext>;
}
