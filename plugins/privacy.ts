import type { ExpoConfig } from 'expo/config';

type Manifest = NonNullable<NonNullable<ExpoConfig['ios']>['privacyManifests']>;

/** What the app sends to the charity, by Apple's names; the packages of outside services name theirs. */
const collected = [
  'Name',
  'EmailAddress',
  'PhoneNumber',
  'PhysicalAddress',
  'Contacts',
  'PreciseLocation',
  'PhotosorVideos',
  'SearchHistory',
  'PurchaseHistory',
  'UserID',
  'DeviceID',
  'OtherDataTypes',
];

/** What attribution joins with what other companies know. */
const tracked = ['PurchaseHistory', 'DeviceID'];

/** Where tracked data goes. Apple refuses a tracking app that names no address, and blocks these until donors agree. */
const trackers = ['consent.adjust.com'];

export const privacy = (isTracking: boolean): Manifest => ({
  NSPrivacyTracking: isTracking,
  NSPrivacyTrackingDomains: isTracking ? trackers : [],
  NSPrivacyCollectedDataTypes: collected.map(name => ({
    NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${name}`,
    NSPrivacyCollectedDataTypeLinked: true,
    NSPrivacyCollectedDataTypeTracking: isTracking && tracked.includes(name),
    NSPrivacyCollectedDataTypePurposes: ['NSPrivacyCollectedDataTypePurposeAppFunctionality'],
  })),
});
