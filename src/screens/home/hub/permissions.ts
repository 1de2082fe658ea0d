import { messaging } from '../../../platform/messaging';
import { isTrackingUndecided } from '../../../platform/tracking';
import { act } from '../../../store/run';

/** Asks for notifications, unless the donor has decided. */
export async function askForNotifications(): Promise<void> {
  if ((await messaging.getPermission()) === 'askable') await messaging.requestPermission();
}

const SEEN = 'isAttShownBeforeHome';

/** Prepares the donor for the phone's question about tracking: at every start but the first, until it is answered. */
export const prepareForTracking = act(async ({ storage, navigation }) => {
  if ((await storage.get(SEEN)) !== 'false') return storage.set(SEEN, 'false');
  if (await isTrackingUndecided()) navigation.navigate('CustomizedATTPermissionScreen', { restartNeeded: false });
});
