import type { ReactNode } from 'react';
import { observable } from '../../store/observable';
import type { ToastOptions as Message } from '../../store/ports';

export type ToastKind = NonNullable<Message['type']>;

/** One toast. A field that is left out takes the provider's default. */
export interface ToastOptions extends Omit<Message, 'type'> {
  /** One of the usual kinds, or one that the provider was given. */
  type?: ToastKind | (string & {});
  /** A toast has come into sight. */
  onShow?: (toast: ToastOptions) => void;
  /** Another toast has taken its place. */
  onHide?: (toast: ToastOptions) => void;
  /** Milliseconds until it leaves by itself. */
  autoHideDuration?: number;
  /** Milliseconds of its way in. */
  transitionDuration?: { enter: number };
  /** Stands for the panel's height until it has been measured. */
  height?: number;
  /** Distance from the top of the screen. */
  topOffset?: number;
  renderIcon?: ToastPart;
  renderTitle?: ToastPart;
  renderMessage?: ToastPart;
  renderCloseButton?: ToastPart;
}

/** A toast as it is drawn, with the defaults filled in. */
export interface DrawnToast extends ToastOptions {
  onClose: () => void;
}

type ToastPart = (toast: DrawnToast) => ReactNode;

/** All that a toast says, for those who hear it. */
export const spoken = ({ title, message }: ToastOptions): string => [title, message].filter(Boolean).join('. ');

/** The toasts that wait their turn. The first one is in sight. */
export function createToastQueue() {
  const queue = observable<{ toasts: readonly ToastOptions[] }>({ toasts: [] });
  const getToasts = () => queue.get().toasts;
  const change = (toasts: readonly ToastOptions[]) => queue.set({ toasts });

  return {
    getToasts,
    subscribe: queue.subscribe,
    /** Takes the place of the toast in sight. */
    showToast: (toast: ToastOptions) => change([toast, ...getToasts().slice(1)]),
    /** Waits behind the others. */
    queueToast: (toast: ToastOptions) => change([...getToasts(), toast]),
    hideToast: () => change(getToasts().slice(1)),
    clearToastQueue: () => change([]),
    problemInSight() {
      const [toast] = getToasts();
      return () => {
        const isProblem = toast?.type === 'error' || toast?.type === 'warning';
        if (isProblem && getToasts()[0] === toast) change(getToasts().slice(1));
      };
    },
  };
}

export type ToastQueue = ReturnType<typeof createToastQueue>;

/** The app's own queue, for those who speak from outside the screens as well. */
export const toasts = createToastQueue();

/** How fast a panel that was let go leaves: the faster the finger went up, the sooner. */
export const leavingTime = (speed: number): number => Math.max(0, 500 + speed / 7);

/** A panel let go less than this above its place returns to it. */
const PULL = 12;
export const returnsAfter = (released: number, open: number): boolean => released > open - PULL;
