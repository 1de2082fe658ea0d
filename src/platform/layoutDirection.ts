import { browserStore, remember } from './browserStore';

const FORCED = 'layout.forceRTL';
const ALLOWED = 'layout.allowRTL';

/** As a phone decides it: forced, or allowed and the device's own direction. */
function startsRTL(): boolean {
  const store = browserStore();
  if (store.getItem(FORCED) === 'true') return true;
  return store.getItem(ALLOWED) !== 'false' && navigator.language.startsWith('ar');
}

/** Whether the app runs from right to left, which is the same as in Arabic. */
export let isRTL = startsRTL();

if (typeof document !== 'undefined') {
  document.documentElement.dir = isRTL ? 'rtl' : 'ltr';
  document.documentElement.lang = isRTL ? 'ar' : 'en';
}

/** Changes what the screens read at once; the layout itself follows `forceRTL` and `allowRTL` at the next start. */
export function markRTL(flag: boolean): void {
  isRTL = flag;
}

/** From the next start on: right to left, whatever the device's language. */
export function forceRTL(flag: boolean): void {
  remember(FORCED, String(flag));
}

/** From the next start on: right to left if the device's language is. */
export function allowRTL(flag: boolean): void {
  remember(ALLOWED, String(flag));
}
