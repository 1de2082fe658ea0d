import { GetHVAppHomePageInfo, newAdsData } from '../../domain/session/home';
import { switchLanguage } from '../../domain/session/language';
import { restoreSession } from '../../domain/session/session';
import { isRTL } from '../../platform/layoutDirection';
import type { Connection } from '../../platform/network';
import { act, type Run } from '../../store/run';

const firstRunDefaults = {
  isFirstUseNew: 'true',
  SHOW_NOTIFICATION_INDICATOR: 'false',
  ENABLE_LOGIN_BY_FACEID: 'true',
  ENABLE_LOGIN_BY_FINGERPRINT: 'true',
  SMS_OPT_IN: 'true',
  EMAIL_OPT_IN: 'true',
};

const HANDSHAKE_LIMIT = 20_000;
/** An advert is not worth a longer wait. */
const ADVERT_LIMIT = 5_000;

/** The answer, or nothing once the time is up. */
const within = <Answer>({ wait }: Run, milliseconds: number, answer: Promise<Answer>) =>
  Promise.race([answer, wait(milliseconds).then(() => undefined)]);

interface Kept {
  isFirstUseNew: string | null;
  /** The advert that the donor saw last, in the active language. */
  advertId: string | null;
}

async function readKept({ storage }: Run): Promise<Kept> {
  const { isFirstUseNew, AdsIdAr, AdsIdEn } = await storage.getMany(['isFirstUseNew', 'AdsIdAr', 'AdsIdEn']);
  return { isFirstUseNew, advertId: isRTL ? AdsIdAr : AdsIdEn };
}

/** The start-up advert, when there is one; else the tabs, whatever goes wrong on the way. */
async function welcomeBack(run: Run, { advertId }: Kept, screens: Promise<unknown>): Promise<void> {
  const { api, dispatch, navigation } = run;
  const advert = await within(run, ADVERT_LIMIT, api.CheckNewAds()).catch(() => undefined);
  if (advert?.MobileImageFullUrl) dispatch(newAdsData(advert)).catch(() => {});
  await screens;
  if (!advert?.MobileImageFullUrl || !advert.IsSplashScreen) return navigation.reset('MainPage');
  const { StoryId, Duration, MobileImageFullUrl } = advert;
  navigation.navigate('AdsSplash', { firstTimeAd: advertId !== String(StoryId), Duration, MobileImageFullUrl });
}

async function welcome({ storage, marketing, device, api, navigation }: Run, screens: Promise<unknown>): Promise<void> {
  await storage.setMany(firstRunDefaults);
  marketing.logEvent('app_install', { device_type: device.os, date: new Date(), app_version: api.currentVersion });
  await screens;
  navigation.reset('ChooseLanguage');
}

async function start(run: Run, performHandshake: () => Promise<boolean>, screens: Promise<unknown>): Promise<boolean> {
  const { storage, dispatch, restart } = run;
  if (isRTL && (await storage.get('language')) === 'en') {
    await dispatch(switchLanguage('en'));
    await restart();
    return true;
  }
  if (!(await within(run, HANDSHAKE_LIMIT, performHandshake()))) return false;
  const kept = await readKept(run);
  await dispatch(restoreSession());
  dispatch(GetHVAppHomePageInfo()).catch(() => {});
  await (kept.isFirstUseNew ? welcomeBack(run, kept, screens) : welcome(run, screens));
  return true;
}

/**
 * From the launch picture to the first screen, which opens once `screens` can be drawn. False: it opened none, and can
 * be tried again.
 */
export const startUp = act(
  (run, performHandshake: () => Promise<boolean>, screens: Promise<unknown> = Promise.resolve()) =>
    start(run, performHandshake, screens).catch(() => false),
);

/** Calls once the device, known to have been offline, is connected again. */
export function onReconnection(reconnected: () => void): (connection: Connection) => void {
  let wasOffline = false;
  return connection => {
    if (connection === 'connected' && wasOffline) reconnected();
    if (connection !== 'unknown') wasOffline = connection === 'disconnected';
  };
}
