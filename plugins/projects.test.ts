import { execFile } from 'node:child_process';
import { cpSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { beforeAll, expect, test } from 'vitest';
import services from '../phone/services.json';

const expo = (args: string[], settings: object, cwd = '.') =>
  promisify(execFile)('expo', args, { cwd, env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', ...settings } });

const folder = join('dist', 'projects');

/** Generates both projects in a copy: in the project's own folder somebody may be at work on them. */
async function generate(name: string, settings: object) {
  const copy = join(folder, name);
  for (const part of ['app.config.ts', 'package.json', 'plugins', 'react-native.config.js', 'src/assets/app'])
    cpSync(part, join(copy, part), { recursive: true });
  symlinkSync(join(process.cwd(), 'node_modules'), join(copy, 'node_modules'));
  writeFileSync(join(copy, 'google-services.json'), '{}');
  writeFileSync(join(copy, 'GoogleService-Info.plist'), '<plist><dict/></plist>');
  await expo(['prebuild', '--no-install'], { ...settings, BUILD_NUMBER: '7' }, copy);
}

beforeAll(async () => {
  rmSync(folder, { recursive: true, force: true });
  await Promise.all([generate('plain', {}), generate('services', { ...services, EXPO_PUBLIC_ADJUST_EVENTS: 'a=b' })]);
});

const main = 'android/app/src/main';
const manifest = `${main}/AndroidManifest.xml`;
const gradle = 'android/app/build.gradle';
const plist = 'ios/Halvera/Info.plist';
const privacy = 'ios/Halvera/PrivacyInfo.xcprivacy';

const read = (name: string, file: string) => readFileSync(join(folder, name, file), 'utf8');

test.each([
  ['Android takes a second upload', gradle, /versionCode 7\n/],
  ['Apple takes a second upload', plist, /CFBundleVersion<\/key>\s*<string>7</],
  ['a release has a key of its own', gradle, /release \{[^}]*signingConfig signingConfigs\.release/],
  ['Android sends an order once', `${main}/java/org/halvera/app/MainApplication.kt`, /SendOnce\(\)/],
  [
    'Android lets connections go before the service does',
    `${main}/java/org/halvera/app/MainApplication.kt`,
    /import okhttp3\.ConnectionPool\n[\s\S]*\.connectionPool\(ConnectionPool\(5, 4, TimeUnit\.SECONDS\)\)/,
  ],
  [
    'an iPhone hears a bank that takes its time, and keeps no answer on its disk',
    'ios/Halvera/AppDelegate.swift',
    /-> Bool \{\n +ExpoFetchCustomExtension.setCustomURLSessionConfigurationProvider \{[^}]*timeoutIntervalForRequest = 900\n +configuration\.urlCache = nil\n/,
  ],
  ['the site that opens the app opens from it', `${main}/java/org/halvera/app/MainActivity.kt`, /intent\.selector = /],
  ['an old link opens nothing', `${main}/java/org/halvera/app/MainActivity.kt`, /intent\.data = null/],
  ['dialler and mail can be found', manifest, /scheme="tel"[\s\S]*scheme="mailto"/],
  [
    'devices without a camera find the app',
    manifest,
    /uses-feature android:name="android.hardware.camera" [^>]*"false"/,
  ],
  ['the app draws over no other', manifest, /SYSTEM_ALERT_WINDOW" tools:node="remove"/],
  ['without attribution nobody is tracked', manifest, /\.AD_ID" tools:node="remove"/, /\.AD_ID"\/>/],
  ['an iPhone asks for tracking only where somebody tracks', plist, /^(?!.*NSUserTracking)/s, /NSUserTracking/],
  ['the question is no part of the app otherwise', 'ios/Podfile', /exclude: .*expo-tracking-t/, /exclude: \[\]/],
  ['Apple hears of tracking', privacy, /NSPrivacyTracking<\/key>\s*<false/, /NSPrivacyTracking<\/key>\s*<true/],
  ['Apple hears who tracks', privacy, /Domains<\/key>\s*<array\/>/, /Domains<\/key>\s*<array>\s*<string>/],
  ['Apple hears what is collected', privacy, /NSPrivacyCollectedDataTypePurchaseHistory/],
  ['Apple hears of encryption', plist, /ITSAppUsesNonExemptEncryption<\/key>\s*<false/],
])('in both projects, %s', (_what, file, plain, withServices = plain) => {
  expect(read('plain', file)).toMatch(plain);
  expect(read('services', file)).toMatch(withServices);
});

test.each([
  ['Facebook can start', `${main}/res/values/strings.xml`, /facebook_client_token/],
  [
    'notifications have an icon',
    manifest,
    /default_notification_icon" android:resource="@drawable\/notification_icon"/,
  ],
  ['that icon is there', `${main}/res/drawable/notification_icon.xml`, /<vector/],
  ['R8 keeps what is called by its name', 'android/app/proguard-rules.pro', /-keep class com\.adjust/],
  [
    'the part that proves a person is translated, and has the Java that it calls',
    gradle,
    /recaptcha\.pluginManager\.apply\('org\.jetbrains\.kotlin\.android'\)[\s\S]*coreLibraryDesugaringEnabled true/,
  ],
  ['attribution can ask which advertisement it was', gradle, /installreferrer:installreferrer:[\s\S]*ads-identifier:/],
  ['the marketing package knows its partner', gradle, /partner = 'halvera'/],
  ['the marketing package is found', 'android/gradle.properties', /extraMavenRepos=.*useinsider/],
  ['the marketing package has a build file', 'android/settings.gradle', /android\/react-native-insider\.gradle'/],
  [
    'that file asks for nothing that Gradle 9 lacks, and for no advertisements',
    'android/react-native-insider.gradle',
    /^(?!.*(jcenter|play-services-ads)).*com\.useinsider:insider:/s,
  ],
])('with all services, %s', (_what, file, pattern) => {
  expect(read('services', file)).toMatch(pattern);
});

test('each reason to ask a donor for something stands in both languages', () => {
  const asked = [...read('services', plist).matchAll(/<key>(NS\w+UsageDescription)</g)].map(([, name]) => name);
  for (const language of ['en', 'ar']) {
    const texts = read('services', `ios/Halvera/Supporting/${language}.lproj/InfoPlist.strings`);
    expect([...texts.matchAll(/^"(\w+)" = ".+";$/gm)].map(([, name]) => name)).toEqual(asked);
  }
});

test('web pages get neither microphone nor camera', () => {
  const code = 'node_modules/react-native-webview/android/src/main/java/com/reactnativecommunity/webview';
  const asked = /request\.getResources\(\)\) \{\s*if \(!requestedResource.*PROTECTED_MEDIA_ID\)\) continue;/;
  expect(readFileSync(join(code, 'RNCWebChromeClient.java'), 'utf8')).toMatch(asked);
});

test.each([
  [{ EXPO_PUBLIC_FACEBOOK_APP_ID: '1' }, 'FACEBOOK_CLIENT_TOKEN'],
  [{ EXPO_PUBLIC_GATEWAY_MERCHANT: '1', EXPO_PUBLIC_GOOGLE_PAY_MERCHANT: '1' }, 'EXPO_PUBLIC_APPLE_PAY_MERCHANT'],
])('settings that belong together are asked for together: %o', async (settings, missing) => {
  await expect(expo(['config'], settings)).rejects.toThrow(`needs ${missing}`);
});

test('what Xcode and Gradle bundle takes nothing of the stand-in service', async () => {
  const bundle = ['export:embed', '--dev', 'false', '--platform', 'ios', '--bundle-output', join(folder, 'ios.js')];
  await expect(expo(bundle, {})).rejects.toThrow(/lacks: .*EXPO_PUBLIC_GUEST_DONOR_ID/);
});
