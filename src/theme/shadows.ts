import { alpha, Colors } from './colors';

/** How far a thing stands above the page. */
export const shadows = {
  card: `0 2px 12px ${alpha(Colors.Secondary, 0.1)}`,
  /** Menus, toasts, knobs. */
  raised: `0 4px 16px ${alpha(Colors.Black, 0.16)}`,
  /** Sheets and bars at the lower edge. */
  sheet: `0 -4px 16px ${alpha(Colors.Black, 0.1)}`,
  /** Buttons that float over a list: a rim tells them apart from those in it. */
  floating: `0 0 0 4px ${Colors.White}, 0 6px 24px 4px ${alpha(Colors.Black, 0.3)}`,
};
