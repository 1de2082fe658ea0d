// Expo translates this file alone, and leaves those that it imports to others.
import 'tsx/cjs';
import type { ExpoConfig } from 'expo/config';
import type { ConfigPlugin } from 'expo/config-plugins';
import { version } from './package.json';
import './plugins/companions';
import {
  kept,
  marketingRepositories,
  withFewerNeeds,
  withLeftOut,
  withLinks,
  withMarketing,
  withNotificationIcon,
  withReleaseKey,
  withSendOnce,
} from './plugins/android';
import { withFirebaseStart, withoutPackages, withRequests } from './plugins/ios';
import { privacy } from './plugins/privacy';
import nativeConfig from './react-native.config';

/**
 * Settings come from the environment of the build. Expo also writes EXPO_PUBLIC_ values into the
 * app's JavaScript wherever that code reads them, so a value that must stay out of the app can't
 * take this prefix. The two defaults step in for a variable that is unset, not for one that is set
 * but empty.
 */
const {
  EXPO_PUBLIC_SITE_URL,
  EXPO_PUBLIC_SHORT_LINKS_URL,
  EXPO_PUBLIC_ATTRIBUTION_LINKS_URL,
  EXPO_PUBLIC_FACEBOOK_APP_ID,
  EXPO_PUBLIC_GOOGLE_CLIENT_ID,
  EXPO_PUBLIC_APPLE_PAY_MERCHANT = '',
  EXPO_PUBLIC_INSIDER_APP_GROUP,
  EXPO_PUBLIC_GOOGLE_MAPS_KEY,
  FACEBOOK_CLIENT_TOKEN,
  APPLE_TEAM_ID,
  BUILD_NUMBER = '1',
} = process.env;

/**
 * ExpoConfig leaves its plugins optional. Without undefined in the type, Plugins[number] can name
 * the type of a single entry for the constants below.
 */
type Plugins = NonNullable<ExpoConfig['plugins']>;

/**
 * Serves as the iOS bundle identifier and the Android package alike, so a change here renames the
 * app on both platforms.
 */
const ID = 'org.halvera.app';
/**
 * The keys of this map are the native packages that this build goes without. The optional plugins,
 * entitlements, permissions and build rules below are chosen by this list.
 */
const absent = Object.keys(nativeConfig.dependencies);
/**
 * Tells whether a package is missing from the absent list, not whether it is installed. A misspelt
 * name therefore counts as present, and its plugin would be switched on.
 */
const has = (name: string) => !absent.includes(name);
/**
 * Asked of the app package alone; messaging, the service files and withFirebaseStart follow its
 * answer.
 */
const hasFirebase = has('@react-native-firebase/app');
/**
 * One of the three is enough. The answer decides together on the push entitlement, the background
 * mode for remote notifications and withNotificationIcon, so that none of them is there without
 * the others.
 */
const hasPush = hasFirebase || has('react-native-onesignal') || has('react-native-insider');
/** Attribution joins what a donor does here with what advertisers know. */
const isTracking = has('react-native-adjust');

/** Web addresses that open the app. */
const linkHosts = [EXPO_PUBLIC_SITE_URL, EXPO_PUBLIC_SHORT_LINKS_URL, EXPO_PUBLIC_ATTRIBUTION_LINKS_URL]
  .filter(address => address?.startsWith('https://'))
  .map(address => new URL(address ?? '').host);

/**
 * What iOS shows when it asks for a permission. The English texts go into the Info.plist as the
 * fallback and both languages into the locales, so a key added to one language belongs in the
 * other too. Without attribution, isTracking is false, spreading it adds nothing, and the tracking
 * text is absent from both.
 */
const reasons = {
  en: {
    NSCalendarsFullAccessUsageDescription: 'Add the year’s occasions to give to your calendar, each of them once.',
    NSCalendarsUsageDescription: 'Add the year’s occasions to give to your calendar, each of them once.',
    NSCameraUsageDescription: 'Take a picture for your profile or your campaign.',
    NSContactsUsageDescription: 'Choose who gets your gift from your contacts.',
    NSFaceIDUsageDescription: 'Sign in to Halvera with a glance.',
    NSLocationWhenInUseUsageDescription: 'See who needs help near you, and have your donation collected at your door.',
    NSMicrophoneUsageDescription: 'Search for a cause by saying its name.',
    NSPhotoLibraryAddUsageDescription: 'Keep pictures and films of your projects.',
    NSPhotoLibraryUsageDescription: 'Choose a picture for your profile or your campaign.',
    NSSpeechRecognitionUsageDescription: 'Halvera writes down what you say to search for it.',
    ...(isTracking && {
      NSUserTrackingUsageDescription: 'Let us learn which causes you care about, to make giving easier for you.',
    }),
  },
  ar: {
    NSCalendarsFullAccessUsageDescription: 'أضف مناسبات التبرع خلال العام إلى تقويمك، كل منها مرة واحدة.',
    NSCalendarsUsageDescription: 'أضف مناسبات التبرع خلال العام إلى تقويمك، كل منها مرة واحدة.',
    NSCameraUsageDescription: 'التقط صورة لملفك الشخصي أو لحملتك.',
    NSContactsUsageDescription: 'اختر من يتلقى هديتك من جهات الاتصال لديك.',
    NSFaceIDUsageDescription: 'سجّل الدخول إلى هالفيرا بنظرة واحدة.',
    NSLocationWhenInUseUsageDescription:
      'اعرف من يحتاج إلى المساعدة بالقرب منك، ودع محصلنا يصل إلى بابك لاستلام تبرعك.',
    NSMicrophoneUsageDescription: 'ابحث عن مشروع خيري بنطق اسمه.',
    NSPhotoLibraryAddUsageDescription: 'احفظ صور مشاريعك وأفلامها.',
    NSPhotoLibraryUsageDescription: 'اختر صورة لملفك الشخصي أو لحملتك.',
    NSSpeechRecognitionUsageDescription: 'يكتب تطبيق هالفيرا ما تقوله ليبحث عنه.',
    ...(isTracking && {
      NSUserTrackingUsageDescription: 'ساعدنا على معرفة المشاريع التي تهمّك لنسهّل عليك التبرع.',
    }),
  },
};

/**
 * These two go in together or not at all. As hasFirebase implies hasPush, withNotificationIcon
 * runs in every build that has these entries.
 */
const firebasePlugins: Plugins = [
  ['@react-native-firebase/app', { ios: { disableSPM: true } }],
  ['@react-native-firebase/messaging', { android: { notificationIcon: 'notification_icon' } }],
];

/** Firebase and the proof that a person asks come as frameworks. */
const hasFrameworks = hasFirebase || has('@google-cloud/recaptcha-enterprise-react-native');
/**
 * Reaches the build through buildPlugin when hasFrameworks holds; otherwise the iOS part there
 * stays an empty object and the default way of linking remains.
 */
const frameworks = { useFrameworks: 'static', forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBMessaging'] };

/** What packages ask for on their own pages. */
const buildPlugin: Plugins[number] = [
  'expo-build-properties',
  {
    ios: hasFrameworks ? frameworks : {},
    android: {
      manifestQueries: {
        package: ['com.whatsapp'],
        intent: ['tel', 'mailto'].map(scheme => ({ action: 'VIEW', data: { scheme } })),
      },
      extraMavenRepos: has('react-native-insider') ? marketingRepositories : [],
      extraProguardRules: Object.keys(kept)
        .filter(has)
        .flatMap(name => kept[name])
        .join('\n'),
    },
  },
];

/**
 * Built in every case, but put into the plugins only if its package is present. The scheme is the
 * app ID behind "fb", so the ID 123 gives fb123. Without attribution the tracking text is
 * undefined here, in step with the Info.plist.
 */
const facebookPlugin: Plugins[number] = [
  'react-native-fbsdk-next',
  {
    appID: EXPO_PUBLIC_FACEBOOK_APP_ID,
    clientToken: FACEBOOK_CLIENT_TOKEN,
    displayName: 'Halvera',
    scheme: `fb${EXPO_PUBLIC_FACEBOOK_APP_ID}`,
    iosUserTrackingPermission: reasons.en.NSUserTrackingUsageDescription,
  },
];

/**
 * Google's URL scheme for iOS is the client ID with its dotted parts in reverse order: a.b.c
 * becomes c.b.a. Without a client ID the optional chain ends early and the scheme is undefined.
 */
const googlePlugin: Plugins[number] = [
  '@react-native-google-signin/google-signin',
  { iosUrlScheme: EXPO_PUBLIC_GOOGLE_CLIENT_ID?.split('.').reverse().join('.') },
];

/** Android's map stops the app without any key; with a wrong one it only stays empty. */
const mapsPlugin: Plugins[number] = [
  'react-native-maps',
  { androidGoogleMapsApiKey: EXPO_PUBLIC_GOOGLE_MAPS_KEY || 'none' },
];

/** Only while the app is open, and no closer than a street. */
const positionPlugin: Plugins[number] = [
  'expo-location',
  {
    locationAlwaysPermission: false,
    locationAlwaysAndWhenInUsePermission: false,
    locationFullAccuracyPermission: false,
    motionUsagePermission: false,
  },
];

/**
 * The entry names the plugin file inside the package, while has() is asked for the bare package
 * name, as that is how the absent list would spell it.
 */
const walletPlugin: Plugins[number] = [
  '@rnw-community/react-native-payments/app.plugin',
  { merchantIdentifier: EXPO_PUBLIC_APPLE_PAY_MERCHANT },
];

/**
 * The configuration before the app's own plugins change it. Each link host is used twice, as an
 * applinks domain on iOS and as a verified https filter on Android; with no valid web address both
 * lists are empty. BUILD_NUMBER stays text for iOS but becomes a number for Android, so it has to
 * be a whole number in digits.
 */
const config: ExpoConfig = {
  name: 'Halvera',
  slug: 'halvera',
  scheme: 'halvera',
  version,
  icon: './src/assets/app/icon.png',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  backgroundColor: '#FFFFFF',
  updates: { enabled: false },
  experiments: { chunking: { mode: 'granular' } },
  locales: { en: { ios: reasons.en }, ar: { ios: reasons.ar } },
  ios: {
    bundleIdentifier: ID,
    buildNumber: BUILD_NUMBER,
    appleTeamId: APPLE_TEAM_ID,
    // Nothing but the standard ciphers, for signing in and paying.
    config: { usesNonExemptEncryption: false },
    privacyManifests: privacy(isTracking),
    googleServicesFile: hasFirebase ? './GoogleService-Info.plist' : undefined,
    associatedDomains: linkHosts.map(host => `applinks:${host}`),
    entitlements: {
      // Xcode puts "production" in its place for the store.
      ...(hasPush && { 'aps-environment': 'development' }),
      ...(EXPO_PUBLIC_INSIDER_APP_GROUP && {
        'com.apple.security.application-groups': [EXPO_PUBLIC_INSIDER_APP_GROUP],
      }),
    },
    infoPlist: { ...reasons.en, ...(hasPush && { UIBackgroundModes: ['remote-notification'] }) },
  },
  android: {
    package: ID,
    versionCode: Number(BUILD_NUMBER),
    // The app adds to the donor's pictures and looks at none; the contacts it only reads; it draws over no other app.
    blockedPermissions: [
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'android.permission.WRITE_CONTACTS',
      'android.permission.SYSTEM_ALERT_WINDOW',
      ...(isTracking ? [] : ['com.google.android.gms.permission.AD_ID']),
    ],
    adaptiveIcon: { foregroundImage: './src/assets/app/iconForeground.png', backgroundColor: '#B10C5F' },
    googleServicesFile: hasFirebase ? './google-services.json' : undefined,
    intentFilters: linkHosts.map(host => ({
      action: 'VIEW',
      autoVerify: true,
      data: { scheme: 'https', host },
      category: ['BROWSABLE', 'DEFAULT'],
    })),
  },
  web: { bundler: 'metro', output: 'single', themeColor: '#B10C5F', favicon: './src/assets/app/favicon.png' },
  plugins: [
    ['expo-localization', { supportsRTL: true, forcesRTL: false, supportedLocales: ['en', 'ar'] }],
    ['expo-splash-screen', { backgroundColor: '#FFFFFF', image: './src/assets/app/launch.png', imageWidth: 112 }],
    'expo-contacts',
    'expo-font',
    ['expo-media-library', { granularPermissions: [] }],
    'expo-secure-store',
    'expo-local-authentication',
    'expo-speech-recognition',
    ['expo-calendar', { remindersPermission: false }],
    positionPlugin,
    mapsPlugin,
    buildPlugin,
    // An iPhone ends an app that asks for this without a text: both are there with attribution, or neither.
    ...(isTracking ? ['expo-tracking-transparency'] : []),
    ...(hasFirebase ? firebasePlugins : []),
    ...(has('react-native-fbsdk-next') ? [facebookPlugin] : []),
    ...(has('@react-native-google-signin/google-signin') ? [googlePlugin] : []),
    ...(has('@rnw-community/react-native-payments') ? [walletPlugin] : []),
  ],
};

/**
 * Plugins that are called here as functions, in this order, and not named in config.plugins for
 * Expo to look up. Two are wrapped in arrows because they need a second argument: withoutPackages
 * takes the list of absent names, withLeftOut the question itself. The config inside those arrows
 * is the one handed on so far, not the constant above.
 */
const ownPlugins: ConfigPlugin[] = [
  config => withoutPackages(config, absent),
  withSendOnce,
  withRequests,
  withLinks,
  withFewerNeeds,
  withReleaseKey,
  config => withLeftOut(config, has),
  ...(hasFirebase ? [withFirebaseStart] : []),
  ...(hasPush ? [withNotificationIcon] : []),
  ...(has('react-native-insider') ? [withMarketing] : []),
];

/**
 * Starts from config and gives each plugin what the one before it returned, so every plugin has to
 * return a configuration, even if it changes nothing. Seven run in every build and up to three
 * more with Firebase, push or react-native-insider.
 */
export default ownPlugins.reduce((changed, plugin) => plugin(changed), config);
