import { useBusy } from '../../hooks/useBusy';
import { appStrings } from '../../localization/strings';
import { analytics } from '../../platform/analytics';
import { device } from '../../platform/device';
import { share as openShareSheet } from '../../platform/share';
import { wait } from '../../platform/wait';
import type { BarButton } from '../page/Header';
import { Loading } from '../page/Loading';
import { useToast } from '../toast/toastContext';
import { appShareText, type ShareWish } from './shareItem';
import { useShareRequest } from './useShareRequest';

/** What a donor reads when a share fails. */
export const shareFailure = () =>
  ({
    type: 'error',
    title: appStrings.componentsStrings.error,
    message: appStrings.componentsStrings.shareErrorDesc,
  }) as const;

/** Two taps take no longer, nor does the system's own sheet until it covers the button. */
const SECOND_TAP = 500;

/** Shares through the system's own sheet. Two taps are one share. */
export function useShare() {
  const [, run] = useBusy();
  const request = useShareRequest();
  const { showToast } = useToast();

  async function shareOnce(wish: ShareWish): Promise<void> {
    const shared = await Loading.during(request(wish));
    if (shared === 'left') return;
    if (!shared) return showToast(shareFailure());
    try {
      await openShareSheet(`${shared.title} \n ${shared.link}`);
      analytics.logEvent('share', { content_type: shared.link, item_id: shared.title, method: '' });
    } catch {
      showToast(shareFailure());
    }
  }

  return {
    share: (wish: ShareWish) => run(() => Promise.all([shareOnce(wish), wait(SECOND_TAP)])),
    shareApp: () => openShareSheet(appShareText(device.os)).catch(() => undefined),
  };
}

/** Shares what a page is about. */
export function useShareButton(wish: ShareWish): BarButton {
  const { share } = useShare();
  return { icon: 'share', label: appStrings.componentsStrings.share, onPress: () => void share(wish) };
}

/** Shares a link as it stands, of which the charity doesn't learn. */
export const linkButton = (link: string): BarButton => ({
  icon: 'share',
  label: appStrings.componentsStrings.share,
  onPress: () => void openShareSheet(link).catch(() => {}),
});
