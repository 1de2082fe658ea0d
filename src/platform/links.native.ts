/*
 * Connects the app to React Native's Linking. The first link and later ones both pass through
 * linkIn, and a later one for which it gives nothing does not reach the listener.
 */
import { Linking } from 'react-native';
import { linkIn } from './appLinks';
import type * as Browser from './links';

export const getInitialLink: typeof Browser.getInitialLink = async () =>
  linkIn((await Linking.getInitialURL()) ?? null);

export const subscribeLinks: typeof Browser.subscribeLinks = listener => {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    const link = linkIn(url);
    if (link) listener(link);
  });
  return () => subscription.remove();
};

export const openAppSettings: typeof Browser.openAppSettings = () => Linking.openSettings();

/**
 * A rejection of openURL passes on to the caller.
 */
export const openOutside: typeof Browser.openOutside = async address => {
  await Linking.openURL(address);
};
