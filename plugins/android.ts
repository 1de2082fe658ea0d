import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import {
  type ConfigPlugin,
  withAndroidManifest,
  withAppBuildGradle,
  withDangerousMod,
  withMainActivity,
  withMainApplication,
  withSettingsGradle,
} from 'expo/config-plugins';
import { change } from './change';

/** What R8 must keep, as the services' own pages ask: their code finds these classes by name. */
export const kept: Record<string, string[]> = {
  'react-native-adjust': [
    '-keep class com.adjust.sdk.** { *; }',
    '-keep class com.android.installreferrer.** { *; }',
    '-keep class com.google.android.gms.ads.identifier.** { *; }',
    '-keep class com.google.android.gms.common.ConnectionResult { int SUCCESS; }',
  ],
  'react-native-insider': ['-keep class com.useinsider.** { *; }', '-keep class org.openudid.** { *; }'],
  'react-native-ux-cam': ['-keep class com.uxcam.** { *; }', '-dontwarn com.uxcam.**'],
};

/** Writes a file into the generated project. */
const withFile: ConfigPlugin<{ path: string; text: () => string }> = (config, { path, text }) =>
  withDangerousMod(config, [
    'android',
    generated => {
      const file = join(generated.modRequest.platformProjectRoot, path);
      mkdirSync(dirname(file), { recursive: true });
      writeFileSync(file, text());
      return generated;
    },
  ]);

const read = (name: string) => readFileSync(join(__dirname, name), 'utf8');

/**
 * React Native and Expo make all their clients of this one. It has what theirs has, but for the cache on the disk: they
 * can't share one, and the app asks for fresh answers only. An idle connection goes before the service closes it, after
 * five seconds: a request that met a closed one would be lost, for it may not go out again.
 */
const client = `    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder()
        .connectionPool(ConnectionPool(5, 4, TimeUnit.SECONDS))
        .addNetworkInterceptor(SendOnce())
        .build()
    }
`;

const clientImports = `import com.facebook.react.modules.network.OkHttpClientProvider
import java.util.concurrent.TimeUnit
import okhttp3.ConnectionPool
`;

export const withSendOnce: ConfigPlugin = config =>
  withMainApplication(
    withFile(config, { path: 'app/src/main/java/org/halvera/app/SendOnce.kt', text: () => read('SendOnce.kt') }),
    application => {
      const { modResults } = application;
      change(modResults, /(?=import com.facebook.react.defaults)/, clientImports);
      change(modResults, /(?<=super.onCreate\(\)\n)/, client);
      return application;
    },
  );

/** A web address that is no app's own finds the browser. */
const openOutside = `  override fun startActivity(intent: Intent) {
    if (intent.resolveActivity(packageManager)?.packageName == packageName && intent.scheme == "https") {
      intent.selector = Intent(Intent.ACTION_VIEW, Uri.fromParts("https", "", null)).addCategory(Intent.CATEGORY_BROWSABLE)
    }
    super.startActivity(intent)
  }

`;

/** Without a page to look at yet, the app asks for the newest link as soon as it can. */
const takeNewLink = `  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`;

/** For a window that it makes anew, and from the list of recent apps, Android hands the old link over again. */
const dropOldLink = `    if (savedInstanceState != null || (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) {
      intent.data = null
    }
`;

/**
 * The web site's links open this app, each of them once. Those that it opens itself, to pay for one, are meant for the
 * browser.
 */
export const withLinks: ConfigPlugin = config =>
  withMainActivity(config, activity => {
    const { modResults } = activity;
    change(modResults, /(?=import android.os.Build\n)/, 'import android.content.Intent\nimport android.net.Uri\n');
    change(modResults, /(?<=class MainActivity : ReactActivity\(\) \{\n)/, openOutside + takeNewLink);
    change(modResults, /(?<=override fun onCreate\(savedInstanceState: Bundle\?\) \{\n)/, dropOldLink);
    return activity;
  });

const unneeded = ['camera', 'microphone', 'location'];

/** Whoever asks for permission to use a part needs it, says the store, and hides the app from devices without one. */
export const withFewerNeeds: ConfigPlugin = config =>
  withAndroidManifest(config, generated => {
    generated.modResults.manifest['uses-feature'] = unneeded.map(part => ({
      $: { 'android:name': `android.hardware.${part}`, 'android:required': 'false' },
    }));
    return generated;
  });

/** What a release is signed with is told when it is built, and stands in no file. */
const releaseKey = `
        release {
            storeFile file(System.getenv('ANDROID_KEYSTORE') ?: 'release.keystore')
            storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
            keyAlias System.getenv('ANDROID_KEY_ALIAS')
            keyPassword System.getenv('ANDROID_KEY_PASSWORD')
        }`;

export const withReleaseKey: ConfigPlugin = config =>
  withAppBuildGradle(config, gradle => {
    change(gradle.modResults, /(?<=release \{[^}]*signingConfigs\.)debug/, 'release');
    change(gradle.modResults, /(?<=signingConfigs \{)/, releaseKey);
    return gradle;
  });

/** What packages leave to the app's own build. */
const leftOut: Record<string, string> = {
  // Without these it can't tell which advertisement a donor came from.
  'react-native-adjust': `
dependencies {
    implementation 'com.android.installreferrer:installreferrer:2.2'
    implementation 'com.google.android.gms:play-services-ads-identifier:18.0.1'
}
`,
  // It is written in Kotlin, which this project doesn't translate unasked, and calls what older phones' Java lacks.
  '@google-cloud/recaptcha-enterprise-react-native': `
def recaptcha = project(':google-cloud_recaptcha-enterprise-react-native')
recaptcha.pluginManager.withPlugin('com.android.library') {
    recaptcha.pluginManager.apply('org.jetbrains.kotlin.android')
}
android {
    compileOptions {
        coreLibraryDesugaringEnabled true
    }
}
dependencies {
    coreLibraryDesugaring 'com.android.tools:desugar_jdk_libs:2.1.3'
}
`,
};

export const withLeftOut: ConfigPlugin<(name: string) => boolean> = (config, has) =>
  withAppBuildGradle(config, gradle => {
    const missing = Object.keys(leftOut).filter(has);
    gradle.modResults.contents += missing.map(name => leftOut[name]).join('');
    return gradle;
  });

/** Both push services look for the icon by a name of their own. */
export const withNotificationIcon: ConfigPlugin = config =>
  ['notification_icon', 'ic_stat_onesignal_default'].reduce(
    (changed, name) =>
      withFile(changed, { path: `app/src/main/res/drawable/${name}.xml`, text: () => read('notification_icon.xml') }),
    config,
  );

const MARKETING = 'react-native-insider';

/** Where the marketing service's own code is. */
export const marketingRepositories = ['https://mobile.useinsider.com', 'https://mobilesdk.useinsider.com/android'];

/**
 * The marketing package's build file asks for build tools from a place that Gradle has forgotten: the project has its
 * own. It also asks for advertisements, which end an app that shows none.
 */
export const withMarketing: ConfigPlugin = config => {
  const file = { path: `${MARKETING}.gradle`, text: marketingBuild };
  const withBuildFile = withSettingsGradle(withFile(config, file), settings => {
    settings.modResults.contents += `\nproject(':${MARKETING}').buildFileName = '../../../android/${file.path}'\n`;
    return settings;
  });
  return withAppBuildGradle(withBuildFile, gradle => {
    change(
      gradle.modResults,
      /(?<=defaultConfig \{\n)/,
      `        manifestPlaceholders.partner = '${process.env.EXPO_PUBLIC_INSIDER_PARTNER}'\n`,
    );
    return gradle;
  });
};

function marketingBuild(): string {
  const build = { contents: readFileSync(require.resolve(`${MARKETING}/android/build.gradle`), 'utf8') };
  change(build, /^buildscript \{[\s\S]*?^\}\n/m, '');
  change(build, /^.*play-services-ads:.*\n/m, '');
  return build.contents;
}
