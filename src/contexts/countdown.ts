import { observable } from '../store/observable';

/** Seconds before another code may be asked for, by phone or e-mail. */
export const COUNTDOWN_TIMER_FOR_OTP_REQUEST = 60;

export interface Countdown {
  /** Ignored while it runs. */
  start(seconds: number): void;
  stop(): void;
  /** Seconds left; 0 when it doesn't run. */
  left(): number;
  subscribe(listener: () => void): () => void;
}

export function createCountdown(): Countdown {
  const { get, set, subscribe } = observable({ seconds: 0 });
  let timer: ReturnType<typeof setInterval> | undefined;

  function stop() {
    clearInterval(timer);
    timer = undefined;
    set({ seconds: 0 });
  }
  function tick() {
    const { seconds } = get();
    if (seconds <= 1) stop();
    else set({ seconds: seconds - 1 });
  }

  return {
    start(seconds) {
      if (timer) return;
      timer = setInterval(tick, 1000);
      set({ seconds });
    },
    stop,
    left: () => get().seconds,
    subscribe,
  };
}
