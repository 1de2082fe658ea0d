import { appStrings } from '../localization/strings';
import type { Services } from '../store/ports';

/** Tells the donor what went wrong, in the service's words where it has some. */
export const showRefusal = (
  { showToast }: Pick<Services, 'showToast'>,
  message?: string,
  title = appStrings.addToBasket.announcementError,
): void => showToast({ title, message, type: 'error' });
