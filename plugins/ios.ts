import { type ConfigPlugin, withAppDelegate, withPodfile } from 'expo/config-plugins';
import { change } from './change';

/** Some packages bring a second iOS part, which the list of absent packages doesn't reach. */
export const withoutPackages: ConfigPlugin<string[]> = (config, absent) =>
  withPodfile(config, podfile => {
    change(podfile.modResults, /use_expo_modules!.*/, `use_expo_modules!(exclude: ${JSON.stringify(absent)})`);
    return podfile;
  });

/** Firebase's own plugin doesn't know this template yet: it warns, and leaves the start out. */
export const withFirebaseStart: ConfigPlugin = config =>
  withAppDelegate(config, appDelegate => {
    const start = '    FirebaseApp.configure()\n';
    change(appDelegate.modResults, /( *FirebaseApp.configure\(\)\n)?(?= *let delegate = ReactNativeDelegate)/, start);
    return appDelegate;
  });

/**
 * By itself an iPhone gives a silent request up after a minute, also one whose bank is still at work: the app tells each
 * how long to wait. The rest is as in Expo's own.
 */
const patience = `    ExpoFetchCustomExtension.setCustomURLSessionConfigurationProvider {
      let configuration = URLSessionConfiguration.default
      configuration.httpCookieAcceptPolicy = .always
      configuration.timeoutIntervalForRequest = 900
      return configuration
    }

`;

export const withPatience: ConfigPlugin = config =>
  withAppDelegate(config, appDelegate => {
    change(appDelegate.modResults, /(?<=didFinishLaunchingWithOptions launchOptions: [^{]*\{\n)/, patience);
    return appDelegate;
  });
