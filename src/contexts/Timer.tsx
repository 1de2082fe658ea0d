import { createContext, type ReactNode, useContext, useEffect, useState, useSyncExternalStore } from 'react';
import { type Countdown, createCountdown } from './countdown';

const nothing = () => {};
const idle: Countdown = { start: nothing, stop: nothing, left: () => 0, subscribe: () => nothing };

const timerOf = (phone: Countdown, email: Countdown) => ({
  get countDownTime() {
    return phone.left();
  },
  startCountDownTimer: phone.start,
  stopCountDownTimer: phone.stop,
  get countDownTimeEmail() {
    return email.left();
  },
  startCountDownTimerEmail: email.start,
  stopCountDownTimerEmail: email.stop,
  subscribe(listener: () => void) {
    const ends = [phone.subscribe(listener), email.subscribe(listener)];
    return () => {
      for (const end of ends) end();
    };
  },
});

type Timer = ReturnType<typeof timerOf>;

/** The seconds until the donor may ask for another code, by phone and by e-mail: the same on every screen. */
export const TimerContext = createContext(timerOf(idle, idle));

/** Follows the seconds, and draws anew only when what is read of them changes. */
export function useTimer<Value>(read: (timer: Timer) => Value): Value {
  const timer = useContext(TimerContext);
  return useSyncExternalStore(timer.subscribe, () => read(timer));
}

/** A countdown of the component's own. */
export function useCountdown(): Countdown {
  const [countdown] = useState(createCountdown);
  useEffect(() => countdown.stop, [countdown]);
  return countdown;
}

export function TimerProvider({ children }: { children: ReactNode }) {
  const phone = useCountdown();
  const email = useCountdown();
  const [timer] = useState(() => timerOf(phone, email));
  return <TimerContext value={timer}>{children}</TimerContext>;
}
