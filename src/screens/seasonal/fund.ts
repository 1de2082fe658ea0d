import { pauseAfter } from '../../platform/wait';
import type { Id } from '../../services/records/replies';
import { settings } from '../../settings';

const MINUTE = 60_000;

/** Timers can't count further. */
const LONGEST = 35_791;

/** How often the figures are asked for, in milliseconds, from the minutes that a link or a tile brings; nothing: once. */
export function refreshPeriod(minutes: unknown): number | undefined {
  const whole = Number.parseInt(String(minutes), 10);
  return whole >= 1 && whole <= LONGEST ? whole * MINUTE : undefined;
}

/** When to ask for the figures next: after failures more seldom, and never sooner than the charity wants it. */
export const nextLook = (period: number, failures: number): number =>
  failures > 0 ? Math.max(period, pauseAfter(failures + 1, period)) : period;

/** The address that the printed code holds. */
export const codeAddress = (scanId: Id): string =>
  `${settings.siteUrl}ar/qa/donation/qrscanlogin?scanid=${encodeURIComponent(scanId)}`;
