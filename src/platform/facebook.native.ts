import { settings } from '../settings';
import type { Facebook, FacebookUser } from './facebook';
import { outsideService } from './outsideService';

type Sdk = typeof import('react-native-fbsdk-next');

const withFacebook = outsideService('Facebook', settings.facebookAppId, (): Sdk => require('react-native-fbsdk-next'));

const fetchUser = ({ GraphRequest, GraphRequestManager }: Sdk) =>
  new Promise<FacebookUser | undefined>(resolve => {
    const request = new GraphRequest('/me', {}, (error, user) =>
      resolve(error ? undefined : (user as unknown as FacebookUser)),
    );
    new GraphRequestManager().addRequest(request).start();
  });

export const facebook: Facebook = {
  start: () =>
    withFacebook(({ Settings }) => {
      Settings.setAppID(settings.facebookAppId ?? '');
      Settings.initializeSDK();
    }),
  logIn: async () =>
    withFacebook(async sdk => {
      const { isCancelled } = await sdk.LoginManager.logInWithPermissions(['public_profile']);
      return isCancelled ? undefined : fetchUser(sdk);
    }),
  logOut: () => withFacebook(({ LoginManager }) => LoginManager.logOut()),
};
