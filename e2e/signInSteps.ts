/*
 * Builds the steps of a sign-in from two gestures, press and fill, and so depends on nothing else
 * of the device. signIn and askForCode both start where the ways to sign in are offered, and
 * enterCode goes on from where askForCode ends.
 */
import { appStrings } from '../src/localization/strings';

interface Hand {
  press(name: string): Promise<unknown>;
  fill(label: string, text: string): Promise<unknown>;
}

/** How a donor signs in, in a browser or on a phone. */
export const signInSteps = ({ press, fill }: Hand) => ({
  async signIn(userName = 'amal', password = 'Amal-2024!') {
    const { authStrings } = appStrings;
    await press(authStrings.loginByUsername);
    await fill(authStrings.username, userName);
    await fill(authStrings.password, password);
    await press(authStrings.login);
  },
  async askForCode(phone: string) {
    const { authStrings } = appStrings;
    await press(authStrings.loginByPhoneNumber);
    await fill(`${authStrings.phoneNumber} *`, phone);
    await press(authStrings.sendVerificationCode);
  },
  async enterCode(code = '123456') {
    await fill(appStrings.componentsStrings.enterTheCode, code);
    await press(appStrings.authStrings.verify);
  },
});
