import { appStrings } from '../../localization/strings';
import { webServices } from '../../services/client';

/** Why something didn't load, as far as the last request tells. */
export function whyMissing(): { title: string; text: string; isGone?: boolean } {
  const { kit } = appStrings;
  const title = kit.failedToLoad;
  switch (webServices.contact()) {
    case 'gone':
      return { title: kit.gone, text: kit.goneDesc, isGone: true };
    case 'answered':
      return { title, text: kit.serviceFailed };
    case 'silent':
      return { title, text: kit.unreached };
    case 'untrusted':
      return { title, text: kit.failedToLoadDesc };
  }
}
