import { updateDeviceToken } from '../../../domain/account/device';
import { createReloadClock } from '../../../domain/common/reloadClock';
import { ensureBasketOwner, mergeGuestBasket } from '../../../domain/session/guest';
import { askForHome, stopWaitingForHome, waitForHome } from '../../../domain/session/homeRequest';
import { subscribeAppState } from '../../../platform/appState';
import { attribution } from '../../../platform/attribution';
import { device } from '../../../platform/device';
import { takeLink } from '../../../platform/incomingLinks';
import { isRTL } from '../../../platform/layoutDirection';
import { marketing } from '../../../platform/marketing';
import { messaging } from '../../../platform/messaging';
import { subscribeConnection } from '../../../platform/network';
import { pushService } from '../../../platform/pushService';
import { onReconnection } from '../../../platform/reconnection';
import { sessionRecording } from '../../../platform/sessionRecording';
import { act, type Run } from '../../../store/run';
import { askForNotifications, prepareForTracking } from './permissions';
import { readVoiceLanguage } from './voiceLanguage';

const foregroundClock = createReloadClock();

function reloadAfterLongAbsence({ dispatch }: Run): void {
  subscribeAppState(state => {
    if (state === 'background') foregroundClock.restart();
    if (state === 'active' && foregroundClock.isDue()) void dispatch(askForHome());
  });
}

/** Nobody waits in the background. Whoever comes back, or has a connection again, isn't kept waiting by the last pause. */
function waitInFront({ dispatch }: Run): void {
  let isAway = false;
  subscribeAppState(state => {
    if (state === 'background') dispatch(stopWaitingForHome());
    if (state === 'active' && isAway) void dispatch(waitForHome());
    if (state !== 'inactive') isAway = state === 'background';
  });
  // A mast that works again brings back many phones at once.
  subscribeConnection(onReconnection(() => !isAway && void dispatch(waitForHome('failure'))));
}

async function sharePushToken(): Promise<void> {
  const token = await messaging.getToken();
  if (!token) return;
  attribution.setPushToken(token);
  marketing.setPushToken(token);
}

function receiveMessages(): void {
  messaging.subscribe(({ data }) => {
    if (data?.source === 'Insider') marketing.handleNotification(data);
  });
}

/** What the service should know of this phone can wait until the first page is drawn. */
const DRAWING = 500;

async function nameGuest(run: Run): Promise<void> {
  await run.wait(DRAWING);
  await ensureBasketOwner(run);
}

async function registerDevice({ dispatch, wait }: Run): Promise<void> {
  const register = (playerId = '') => dispatch(updateDeviceToken(0, playerId, 'true'));
  pushService.start({ onOpened: ({ Url }) => takeLink(Url, 200), onPlayerId: register });
  await wait(DRAWING);
  await register(await pushService.getPlayerId());
}

function describeDevice(): void {
  sessionRecording.setUserProperty('Country', device.region);
  sessionRecording.setUserProperty('Language', isRTL ? 'ar' : 'en');
}

let isStarted = false;

/** Starts what the app does beside its screens: once in a process, however often the home tab is made. */
export const startHub = act(run => {
  if (isStarted) return;
  isStarted = true;
  attribution.start(takeLink);
  marketing.start(({ hv_dl }) => takeLink(hv_dl, 300));
  reloadAfterLongAbsence(run);
  waitInFront(run);
  receiveMessages();
  describeDevice();
  const errands = [
    askForNotifications(),
    run.dispatch(prepareForTracking()),
    sharePushToken(),
    nameGuest(run),
    mergeGuestBasket(run),
    registerDevice(run),
    readVoiceLanguage(),
  ];
  // The app carries on without any of them.
  for (const errand of errands) errand.catch(() => {});
});
