import { createContext, type ReactNode, useContext } from 'react';
import type { DrawnToast, ToastKind, ToastOptions, ToastQueue } from './toastQueue';

type Color = `#${string}`;
export type ToastColors = Record<'background' | 'title' | 'message' | 'closeIcon' | ToastKind, Color>;
export type ToastDefaults = ToastOptions &
  Required<Pick<ToastOptions, 'type' | 'autoHideDuration' | 'transitionDuration' | 'height' | 'topOffset'>>;

export const toastDefaults: ToastDefaults = {
  type: 'info',
  autoHideDuration: 5000,
  transitionDuration: { enter: 250 },
  height: 60,
  topOffset: 50,
};

export const toastColors: ToastColors = {
  background: '#fff',
  title: '#221D23',
  message: '#221D23',
  closeIcon: '#221D23',
  info: '#00c9ff',
  error: '#fe3618',
  warning: '#fcc603',
  success: '#00ac31',
};

type Operations = Pick<ToastQueue, 'showToast' | 'queueToast' | 'hideToast' | 'clearToastQueue'>;

export interface ToastContextValue extends Operations {
  defaults: ToastDefaults;
  colors: ToastColors;
  toasts: readonly ToastOptions[];
  activeToast: ToastOptions | null;
  /** Further kinds, or other looks for the usual ones. */
  customToasts: Record<string, (toast: DrawnToast) => ReactNode>;
}

export const ToastContext = createContext<ToastContextValue | null>(null);
ToastContext.displayName = 'ToastContext';

/** The operations alone; they stay the same, so who only speaks is not drawn again with every toast. */
export const OperationsContext = createContext<Operations | null>(null);

function inside<Value>(value: Value | null): Value {
  if (!value) throw new Error('useToastContext must be used within a ToastProvider');
  return value;
}

export const useToastContext = (): ToastContextValue => inside(useContext(ToastContext));
export const useToast = (): Operations => inside(useContext(OperationsContext));
