/*
 * Reads and asks the iPhone's tracking question through expo-tracking-transparency. Both functions
 * check `hasTrackingQuestion` before they call `load`, since the `require` would fail where the
 * package is absent.
 */
import { Platform } from 'react-native';
import { settings } from '../settings';
import type * as Browser from './tracking';

type Sdk = typeof import('expo-tracking-transparency');

export const hasTrackingQuestion: typeof Browser.hasTrackingQuestion =
  Platform.OS === 'ios' && settings.adjustToken !== undefined;

// Without the question, the project lacks the package.
const load = (): Sdk => require('expo-tracking-transparency');

export const isTrackingUndecided: typeof Browser.isTrackingUndecided = async () =>
  hasTrackingQuestion && (await load().getTrackingPermissionsAsync()).status === 'undetermined';

/**
 * Resolves once the question is answered, and at once where there is none.
 */
export const requestTracking: typeof Browser.requestTracking = async () => {
  if (hasTrackingQuestion) await load().requestTrackingPermissionsAsync();
};
