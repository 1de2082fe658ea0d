import type { Ask } from '../ask.ts';

/** "m" or "f"; anything else asks for both. */
export function gender(ask: Ask): string | undefined {
  const value = ask.text('gender');
  return value === 'm' || value === 'f' ? value : undefined;
}
