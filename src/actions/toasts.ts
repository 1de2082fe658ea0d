import { appStrings } from '../localization/strings';
import type { Services } from '../store/ports';

type Toaster = Pick<Services, 'showToast'>;

/** Tells the donor what went wrong, in the service's words where it has some. */
export const showRefusal = (
  { showToast }: Toaster,
  message?: string,
  title = appStrings.addToBasket.announcementError,
): void => showToast({ title, message, type: 'error' });

/** A single line without a title. */
export const showNotice = ({ showToast }: Toaster, message?: string): void => showToast({ message, type: 'info' });
