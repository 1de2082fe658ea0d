import { Networking } from 'react-native';
import type { WebCookies } from './webCookies';

/** On an iPhone web pages leave no cookies behind: `pageLoads` sees to that. */
export const webCookies: WebCookies = { clear: () => Networking.clearCookies(() => {}) };
