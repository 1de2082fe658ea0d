/*
 * Finds out which version the phone's store offers, and opens the app's page there. Android reads
 * it from the HTML of the Play page, an iPhone from Apple's lookup service. The version is
 * undefined where the answer holds none, while a failed request rejects.
 */
import { applicationId } from 'expo-application';
import { settings } from '../settings';
import { device } from './device';
import { openOutside } from './links';
import type * as Browser from './storeVersion';

const COUNTRY = 'qa';

const playPage = () =>
  `https://play.google.com/store/apps/details?id=${settings.playStoreId ?? applicationId}&gl=${COUNTRY}&hl=en`;

async function inAppStore(): Promise<string | undefined> {
  const answer = await fetch(`https://itunes.apple.com/lookup?id=${settings.appStoreId}&country=${COUNTRY}`);
  const { results = [] } = (await answer.json()) as { results?: { version?: string }[] };
  return results[0]?.version;
}

/** The page names the version in the data of its scripts, in three pairs of brackets. */
async function inPlayStore(): Promise<string | undefined> {
  const page = await (await fetch(playPage())).text();
  // At least one dot is required: `[[["2.10.3"]]` gives "2.10.3", while `[[["7"]]` gives nothing.
  return /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(page)?.[1];
}

export const getStoreVersion: typeof Browser.getStoreVersion = async () => {
  if (device.os === 'android') return inPlayStore();
  return settings.appStoreId ? inAppStore() : undefined;
};

/**
 * The query goes into the App Store address alone; on Android both callers open the same page.
 */
const openPage = (appStoreQuery = '') => {
  const appStorePage = `https://apps.apple.com/${COUNTRY}/app/id${settings.appStoreId}${appStoreQuery}`;
  return openOutside(device.os === 'android' ? playPage() : appStorePage);
};

export const openStorePage: typeof Browser.openStorePage = () => openPage();

export const rateApp: typeof Browser.rateApp = () => openPage('?action=write-review');
