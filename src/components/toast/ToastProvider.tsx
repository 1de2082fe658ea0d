import { type ReactNode, useMemo, useSyncExternalStore } from 'react';
import { Toaster } from './Toaster';
import {
  OperationsContext,
  type ToastColors,
  ToastContext,
  type ToastContextValue,
  type ToastDefaults,
  toastColors,
  toastDefaults,
} from './toastContext';
import { toasts } from './toastQueue';

interface ToastProviderProps {
  defaults?: Partial<ToastDefaults>;
  colors?: Partial<ToastColors>;
  customToasts?: ToastContextValue['customToasts'];
  /** Off: the queue goes on, but nothing is drawn. */
  renderToaster?: boolean;
  children: ReactNode;
}

const noToasts = {};

export function ToastProvider({
  defaults,
  colors,
  customToasts = noToasts,
  renderToaster = true,
  children,
}: ToastProviderProps) {
  const waiting = useSyncExternalStore(toasts.subscribe, toasts.getToasts);
  const activeToast = waiting[0] ?? null;
  const value = useMemo(
    () => ({
      ...toasts,
      defaults: { ...toastDefaults, ...defaults },
      colors: { ...toastColors, ...colors },
      toasts: waiting,
      activeToast,
      customToasts,
    }),
    [defaults, colors, waiting, activeToast, customToasts],
  );
  return (
    <OperationsContext value={toasts}>
      <ToastContext value={value}>
        {children}
        {renderToaster && activeToast && <Toaster toast={activeToast} />}
      </ToastContext>
    </OperationsContext>
  );
}
