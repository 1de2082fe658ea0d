import { newAdsData, showKeptHome } from '../../domain/session/home';
import { waitForHome } from '../../domain/session/homeRequest';
import { switchLanguage } from '../../domain/session/language';
import { restoreSession } from '../../domain/session/session';
import type { Language } from '../../localization/texts';
import { isRTL } from '../../platform/layoutDirection';
import { within } from '../../platform/wait';
import type { AdsPopUp } from '../../services/records/startUp';
import { act, type Run } from '../../store/run';

const firstRunDefaults = {
  isFirstUseNew: 'true',
  SHOW_NOTIFICATION_INDICATOR: 'false',
  ENABLE_LOGIN_BY_FACEID: 'true',
  ENABLE_LOGIN_BY_FINGERPRINT: 'true',
  SMS_OPT_IN: 'true',
  EMAIL_OPT_IN: 'true',
};

/** How much longer the tabs wait for an advert, by whether one went before them the last time. At first, nobody knows. */
const patience: Partial<Record<string, number>> = { true: 2_000, false: 0 };
const FIRST_PATIENCE = 300;
/** A later answer is left for the next start. */
const ADVERT_LIMIT = 5_000;

/** Whether there was an advert that goes before the tabs, "true" or "false". */
const START_ADVERT = 'startAdvert';

interface Kept {
  isFirstUseNew: string | null;
  /** The advert that the donor saw last, in the active language. */
  advertId: string | null;
  [START_ADVERT]: string | null;
}

async function readKept({ storage }: Run): Promise<Kept> {
  const { AdsIdAr, AdsIdEn, ...kept } = await storage.getMany(['isFirstUseNew', 'AdsIdAr', 'AdsIdEn', START_ADVERT]);
  return { ...kept, advertId: isRTL ? AdsIdAr : AdsIdEn };
}

const isForStart = (advert: AdsPopUp) => Boolean(advert.MobileImageFullUrl && advert.IsSplashScreen);

/** Asks for the advert of today, and remembers for the next start whether it comes before the tabs. */
async function askForAdvert(run: Run): Promise<AdsPopUp | undefined> {
  const advert = await within(run.wait(ADVERT_LIMIT), run.api.CheckNewAds());
  if (advert) run.storage.set(START_ADVERT, String(isForStart(advert))).catch(() => {});
  return advert;
}

/**
 * Opens the tabs as soon as they can be drawn, with the home page of the last time: all that they ask the service for
 * follows. A start-up advert goes first when its answer is there in time.
 */
async function welcomeBack(run: Run, kept: Kept, screens: Promise<unknown>): Promise<void> {
  const { dispatch, navigation, wait } = run;
  const asked = askForAdvert(run);
  await dispatch(showKeptHome()).catch(() => {});
  await screens;
  const time = patience[kept[START_ADVERT] ?? ''] ?? FIRST_PATIENCE;
  const advert = await Promise.race([asked, time ? wait(time).then(() => undefined) : undefined]);

  if (advert && isForStart(advert)) {
    const { StoryId, Duration, MobileImageFullUrl = '' } = advert;
    dispatch(newAdsData(advert)).catch(() => {});
    const firstTimeAd = kept.advertId !== String(StoryId);
    return navigation.navigate('AdsSplash', { firstTimeAd, Duration, MobileImageFullUrl });
  }
  navigation.reset('MainPage');
  const late = await asked;
  if (late?.MobileImageFullUrl && !isForStart(late)) dispatch(newAdsData(late)).catch(() => {});
}

async function welcome({ storage, marketing, device, api, navigation }: Run, screens: Promise<unknown>): Promise<void> {
  // A phone that keeps nothing begins anew each time.
  await storage.setMany(firstRunDefaults).catch(() => {});
  marketing.logEvent('app_install', { device_type: device.os, date: new Date(), app_version: api.currentVersion });
  await screens;
  navigation.reset('ChooseLanguage');
}

/**
 * The donor's language, where the layout runs against it. An update over the versions without a key chain has phones
 * forget once that Arabic was chosen; where it doesn't last, as in Expo Go, the app would start anew for ever.
 */
async function languageToRestore({ storage }: Run): Promise<Language | undefined> {
  const { language, installed } = await storage.getMany(['language', 'installed']);
  if (isRTL) return language === 'en' ? language : undefined;
  return language === 'ar' && !installed ? language : undefined;
}

async function start(run: Run, performHandshake: () => Promise<boolean>, screens: Promise<unknown>): Promise<boolean> {
  const { dispatch, restart } = run;
  const language = await languageToRestore(run);
  if (language) {
    await dispatch(switchLanguage(language));
    await restart();
    return true;
  }
  const kept = await readKept(run);
  // A new donor has nothing to look at yet.
  if (!kept.isFirstUseNew && !(await performHandshake())) return false;
  await dispatch(restoreSession());
  void dispatch(waitForHome());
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
