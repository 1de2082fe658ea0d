const { loadProjectEnv } = require('@expo/env');

loadProjectEnv(__dirname, { silent: true });

/** The packages of outside services, each with the settings of which one brings it into the native projects. */
const keys = {
  '@react-native-firebase/app': 'EXPO_PUBLIC_FIREBASE',
  '@react-native-firebase/analytics': 'EXPO_PUBLIC_FIREBASE',
  '@react-native-firebase/messaging': 'EXPO_PUBLIC_FIREBASE',
  '@react-native-google-signin/google-signin': 'EXPO_PUBLIC_GOOGLE_CLIENT_ID',
  '@google-cloud/recaptcha-enterprise-react-native': [
    'EXPO_PUBLIC_RECAPTCHA_ANDROID_KEY',
    'EXPO_PUBLIC_RECAPTCHA_IOS_KEY',
  ],
  '@rnw-community/react-native-payments': ['EXPO_PUBLIC_APPLE_PAY_MERCHANT', 'EXPO_PUBLIC_GATEWAY_MERCHANT'],
  'expo-tracking-transparency': 'EXPO_PUBLIC_ADJUST_TOKEN',
  'react-native-adjust': 'EXPO_PUBLIC_ADJUST_TOKEN',
  'react-native-fbsdk-next': 'EXPO_PUBLIC_FACEBOOK_APP_ID',
  'react-native-insider': 'EXPO_PUBLIC_INSIDER_PARTNER',
  'react-native-onesignal': 'EXPO_PUBLIC_ONESIGNAL_APP_ID',
  'react-native-ux-cam': 'EXPO_PUBLIC_UXCAM_KEY',
};

const absent = Object.keys(keys).filter(name => ![keys[name]].flat().some(key => process.env[key]));

module.exports = {
  dependencies: Object.fromEntries(absent.map(name => [name, { platforms: { android: null, ios: null } }])),
};
