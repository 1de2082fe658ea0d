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
 * how long to wait. It would also keep answers and tokens on its disk, beyond a sign-out. The rest is as in Expo's own.
 */
const requests = `    ExpoFetchCustomExtension.setCustomURLSessionConfigurationProvider {
      let configuration = URLSessionConfiguration.default
      configuration.httpCookieAcceptPolicy = .always
      configuration.timeoutIntervalForRequest = 900
      configuration.urlCache = nil
      return configuration
    }

`;

export const withRequests: ConfigPlugin = config =>
  withAppDelegate(config, appDelegate => {
    change(appDelegate.modResults, /(?<=didFinishLaunchingWithOptions launchOptions: [^{]*\{\n)/, requests);
    return appDelegate;
  });
