// Refuses a build for donors that lacks a setting, or would talk to the charity in the open. `android` or `ios` may be named alone.
import '../plugins/companions.ts';
import { attributionEvents, settings } from '../src/settings.ts';

const inTheOpen = Object.entries(settings).filter(
  ([name, value]) => name.endsWith('Url') && value && !value.startsWith('https://'),
);
const faults = inTheOpen.map(([name, value]) => `${name} is ${value}, and must begin with https://`);
const [, , only] = process.argv;
if (only !== 'android' && !settings.appStoreId)
  faults.push('Without EXPO_PUBLIC_APP_STORE_ID no iPhone hears of an update that it needs');
if (only !== 'ios' && !process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY)
  faults.push('Without EXPO_PUBLIC_GOOGLE_MAPS_KEY Android draws markers on an empty map');
const unheard = settings.adjustToken ? attributionEvents.filter(name => !settings.adjustEvents[name]) : [];
if (unheard.length > 0) faults.push(`EXPO_PUBLIC_ADJUST_EVENTS has no token for ${unheard.join(', ')}`);
if (faults.length > 0) {
  console.error(faults.join('\n'));
  process.exit(1);
}
