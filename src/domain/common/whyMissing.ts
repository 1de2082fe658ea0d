import { appStrings } from '../../localization/strings';
import type { WebServices } from '../../services/webServices';

/** What keeps things from loading, as far as the last request tells. */
export function whyMissing({ contact }: Pick<WebServices, 'contact'>): {
  title: string;
  text: string;
  isSignedOut?: boolean;
} {
  const { kit, checkout } = appStrings;
  const title = kit.failedToLoad;
  switch (contact()) {
    case 'answered':
      return { title, text: kit.serviceFailed };
    case 'silent':
      return { title, text: kit.unreached };
    case 'signedOut':
      return { title: checkout.signedOut, text: kit.signInAgain, isSignedOut: true };
    case 'untrusted':
      return { title, text: kit.failedToLoadDesc };
  }
}
