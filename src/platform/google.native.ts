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
      // Without a sign-out before it, Android asks no more whose account it is.
      await client.signOut().catch(() => {});
      const { data } = await client.signIn();
      return data?.user;
    }),
  logOut: () => withGoogle(client => void client.signOut().catch(() => {})),
};
