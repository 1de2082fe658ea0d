import type { Device } from '../../platform/device';
import type { GeneralData } from '../../services/records/startUp';

const switches = { ios: 'HV_IOS_Mobile_Must_Update', android: 'HV_Android_Mobile_Must_Update' } as const;

/** Whether the charity wants old versions on this system to be updated. */
export const mustUpdate = (general: GeneralData, os: Device['os']): boolean => String(general[switches[os]]) === '1';

const numbersOf = (version: string) => version.split('.').map(part => Number.parseInt(part, 10) || 0);

/** Compares number by number: 1.10 is newer than 1.9. */
export function isNewer(published: string, installed: string): boolean {
  const [theirs, ours] = [numbersOf(published), numbersOf(installed)];
  const length = Math.max(theirs.length, ours.length);
  for (let place = 0; place < length; place++) {
    const difference = (theirs[place] ?? 0) - (ours[place] ?? 0);
    if (difference !== 0) return difference > 0;
  }
  return false;
}
