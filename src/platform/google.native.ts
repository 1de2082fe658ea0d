import { settings } from '../settings';
import type { Google } from './google';
import { outsideService } from './outsideService';

type Sdk = typeof import('@react-native-google-signin/google-signin');

const withGoogle = outsideService('Google sign-in', settings.googleClientId, () => {
  const { GoogleSignin }: Sdk = require('@react-native-google-signin/google-signin');
  GoogleSignin.configure({ iosClientId: settings.googleClientId });
  return GoogleSignin;
});

export const google: Google = {
  logIn: async () =>
    withGoogle(async client => {
      await client.hasPlayServices();
      // Else Android asks no more whose account it is, once one was chosen.
      await client.signOut().catch(() => {});
      const { data } = await client.signIn();
      return data?.user;
    }),
  logOut: () => withGoogle(client => void client.signOut().catch(() => {})),
};
