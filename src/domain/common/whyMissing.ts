import type { DrawingName } from '../../assets/drawings';
import { appStrings } from '../../localization/strings';
import type { WebServices } from '../../services/webServices';

/** What keeps things from loading, as far as the last request tells. */
export function whyMissing({ contact }: Pick<WebServices, 'contact'>): {
  title: string;
  text: string;
  drawing: DrawingName;
  isSignedOut?: boolean;
} {
  const { kit, checkout } = appStrings;
  const title = kit.failedToLoad;
  switch (contact()) {
    case 'answered':
      return { title, text: kit.serviceFailed, drawing: 'ourFault' };
    case 'silent':
      return { title, text: kit.unreached, drawing: 'offline' };
    case 'signedOut':
      return { title: checkout.signedOut, text: kit.signInAgain, drawing: 'signIn', isSignedOut: true };
    case 'untrusted':
      return { title, text: kit.failedToLoadDesc, drawing: 'offline' };
  }
}
