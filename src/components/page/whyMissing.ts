import { appStrings } from '../../localization/strings';
import { webServices } from '../../services/client';

/** What keeps things from loading, as far as the last request tells. */
export function whyMissing(): { title: string; text: string } {
  const { kit } = appStrings;
  const title = kit.failedToLoad;
  switch (webServices.contact()) {
    case 'answered':
      return { title, text: kit.serviceFailed };
    case 'silent':
      return { title, text: kit.unreached };
    case 'untrusted':
      return { title, text: kit.failedToLoadDesc };
  }
}
