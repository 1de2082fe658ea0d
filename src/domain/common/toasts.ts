import { appStrings } from '../../localization/strings';
import type { Services } from '../../store/ports';
import type { Run } from '../../store/run';
import { whyMissing } from './whyMissing';

/** Tells the donor what went wrong, in the service's words where it has some. */
export const showRefusal = (
  { showToast }: Pick<Services, 'showToast'>,
  message?: string,
  title = appStrings.addToBasket.announcementError,
): void => showToast({ title, message, type: 'error' });

/** Tells the donor that nobody knows yet what became of their wish: neither a yes nor a no. */
export const showUnsure = ({ showToast }: Pick<Services, 'showToast'>, message: string): void =>
  showToast({ type: 'warning', message });

interface Reply {
  Message?: string;
  ErrorMessage?: string;
}

/** Tells the donor that something was not done: in the service's words, or why no answer came. */
export function showFailure(run: Pick<Run, 'showToast' | 'api'>, reply: Reply | undefined): void {
  const otherwise = reply ? appStrings.addToBasket.anErrorOcuured : whyMissing(run.api).text;
  showRefusal(run, reply?.Message || reply?.ErrorMessage || otherwise);
}

/** Tells the donor what went well, with a word of thanks above. */
export const showThanks = ({ showToast }: Pick<Services, 'showToast'>, message?: string): void =>
  showToast({ title: appStrings.addToBasket.announcement, message, type: 'success' });

/** A short text in the system's own toast, in the middle of the screen. */
export const tell = ({ showNativeToast }: Pick<Services, 'showNativeToast'>, text?: string, long = false): void => {
  if (text) showNativeToast(text, { long, centred: true });
};
