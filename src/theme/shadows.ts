import { alpha, Colors } from './colors';

/** How far a thing stands above the page. */
export const shadows = {
  card: `0 2px 12px ${alpha(Colors.Secondary, 0.1)}`,
  /** Menus, toasts, knobs. */
  raised: `0 4px 16px ${alpha(Colors.Black, 0.16)}`,
  /** Sheets and bars at the lower edge. */
  sheet: `0 -4px 16px ${alpha(Colors.Black, 0.1)}`,
  /** Coloured buttons that float over a list. */
  floating: `0 4px 16px ${alpha(Colors.Primary, 0.33)}`,
};
