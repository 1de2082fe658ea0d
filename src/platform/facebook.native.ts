import { appStrings } from '../localization/strings';
import { settings } from '../settings';
import type { Facebook, FacebookUser } from './facebook';
import { outsideService } from './outsideService';

type Sdk = typeof import('react-native-fbsdk-next');

const withFacebook = outsideService('Facebook', settings.facebookAppId, (): Sdk => require('react-native-fbsdk-next'));

const askFacebook = ({ GraphRequest, GraphRequestManager }: Sdk) =>
  new Promise<FacebookUser | undefined>(resolve => {
    const request = new GraphRequest('/me', {}, (error, user) =>
      resolve(error ? undefined : (user as unknown as FacebookUser)),
    );
    new GraphRequestManager().addRequest(request).start();
  });

/** An iPhone on which the donor refuses to be tracked gets no token to ask with: the login itself says who they are. */
async function findUser(sdk: Sdk): Promise<FacebookUser | undefined> {
  if (await sdk.AccessToken.getCurrentAccessToken()) return askFacebook(sdk);
  const { userID, name } = (await sdk.Profile.getCurrentProfile()) ?? {};
  if (!userID) throw new Error(appStrings.kit.facebookSilent);
  return { id: userID, name: name ?? '' };
}

export const facebook: Facebook = {
  start: () =>
    withFacebook(({ Settings }) => {
      Settings.setAppID(settings.facebookAppId ?? '');
      Settings.initializeSDK();
    }),
  logIn: async () =>
    withFacebook(async sdk => {
      const { isCancelled } = await sdk.LoginManager.logInWithPermissions(['public_profile']);
      return isCancelled ? undefined : findUser(sdk);
    }),
  logOut: () => withFacebook(({ LoginManager }) => LoginManager.logOut()),
};
