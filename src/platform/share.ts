import { copyText } from './clipboard';
import { report } from './preview';

/** Offers a text in the system's share sheet, and ends with it, whether the donor shared or not. */
export async function share(message: string): Promise<void> {
  report('share', 'share', message);
  if (!navigator.share) return copyText(message);
  await navigator.share({ text: message }).catch(ignoreDismissal);
}

function ignoreDismissal(error: Error): void {
  if (error.name !== 'AbortError') throw error;
}
