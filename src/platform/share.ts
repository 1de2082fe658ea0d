import { appStrings } from '../localization/strings';
import { copyText } from './clipboard';
import { showNativeToast } from './nativeToast';
import { report } from './preview';

/** Offers a text in the system's share sheet, and ends with it, whether the donor shared or not. Where a browser has none, the text is copied. */
export async function share(message: string): Promise<void> {
  report('share', 'share', message);
  if (!navigator.share) {
    await copyText(message);
    return showNativeToast(appStrings.kit.linkCopied);
  }
  await navigator.share({ text: message }).catch(ignoreDismissal);
}

function ignoreDismissal(error: Error): void {
  if (error.name !== 'AbortError') throw error;
}
