import { createChannel } from './channel';

export interface NativeToast {
  text: string;
  /** 3.5 seconds instead of 2. */
  long: boolean;
  /** In the middle of the screen instead of near its lower edge. */
  centred: boolean;
}

const toasts = createChannel<NativeToast>();

/** The system's short text over the app, without a button. Only Android has one; elsewhere the root component draws it. */
export function showNativeToast(text: string, { long = false, centred = false } = {}): void {
  toasts.send({ text, long, centred });
}

export const subscribeNativeToasts = toasts.subscribe;
