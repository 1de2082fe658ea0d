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
  const listeners = new Set<() => void>();
  let seconds = 0;
  let timer: ReturnType<typeof setInterval> | undefined;

  function change(left: number) {
    seconds = left;
    for (const listener of listeners) listener();
  }
  function stop() {
    clearInterval(timer);
    timer = undefined;
    change(0);
  }

  return {
    start(from) {
      if (timer) return;
      timer = setInterval(() => (seconds <= 1 ? stop() : change(seconds - 1)), 1000);
      change(from);
    },
    stop,
    left: () => seconds,
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
