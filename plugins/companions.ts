/** Which setting is of no use without which others: the service stays off, or the app doesn't even start. */
const companions = {
  EXPO_PUBLIC_ADJUST_TOKEN: ['EXPO_PUBLIC_ADJUST_EVENTS'],
  EXPO_PUBLIC_FACEBOOK_APP_ID: ['FACEBOOK_CLIENT_TOKEN'],
  EXPO_PUBLIC_GATEWAY_MERCHANT: ['EXPO_PUBLIC_GOOGLE_PAY_MERCHANT', 'EXPO_PUBLIC_APPLE_PAY_MERCHANT'],
  EXPO_PUBLIC_GOOGLE_PAY_MERCHANT: ['EXPO_PUBLIC_GATEWAY_MERCHANT'],
  EXPO_PUBLIC_INSIDER_PARTNER: ['EXPO_PUBLIC_INSIDER_APP_GROUP', 'EXPO_PUBLIC_FIREBASE'],
  EXPO_PUBLIC_RECAPTCHA_ANDROID_KEY: ['EXPO_PUBLIC_RECAPTCHA_IOS_KEY'],
  EXPO_PUBLIC_RECAPTCHA_IOS_KEY: ['EXPO_PUBLIC_RECAPTCHA_ANDROID_KEY'],
};

for (const [name, others] of Object.entries(companions)) {
  const missing = others.filter(other => !process.env[other]);
  if (process.env[name] && missing.length > 0) throw new Error(`${name} needs ${missing.join(' and ')} beside it`);
}
