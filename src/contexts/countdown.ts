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
  let end = 0;

  function stop() {
    clearInterval(timer);
    timer = undefined;
    set({ seconds: 0 });
  }
  /** A phone stands still while the donor looks for the code elsewhere, but time doesn't. */
  function tick() {
    const seconds = Math.min(get().seconds - 1, Math.ceil((end - Date.now()) / 1000));
    if (seconds <= 0) stop();
    else set({ seconds });
  }

  return {
    start(seconds) {
      if (timer) return;
      end = Date.now() + seconds * 1000;
      timer = setInterval(tick, 1000);
      set({ seconds });
    },
    stop,
    left: () => get().seconds,
    subscribe,
  };
}
