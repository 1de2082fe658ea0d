/*
 * Takes one tap on a target through its steps: log it, register the share, close the sheet, then
 * open the app or copy the link. A request that ends as 'left' stops there, without closing or a
 * message.
 */
import { useBusy } from '../../hooks/useBusy';
import { appStrings } from '../../localization/strings';
import { copyText } from '../../platform/clipboard';
import { device } from '../../platform/device';
import { marketing } from '../../platform/marketing';
import { shareWith } from '../../platform/shareWith';
import { wait } from '../../platform/wait';
import { SLIDE } from '../sheet/useInSight';
import { useToast } from '../toast/toastContext';
import type { RegisteredShare, ShareWish } from './shareItem';
import type { ShareTarget } from './targets';
import { shareFailure } from './useShare';
import { useShareRequest } from './useShareRequest';

/** Sends the tracked link of an item to one app, or to the clipboard. */
export function useShareTarget(wish: ShareWish, close: () => void) {
  const request = useShareRequest();
  const { showToast } = useToast();
  const [, run] = useBusy();

  async function handOver({ app }: ShareTarget, { title, trackedLink }: RegisteredShare) {
    if (app) return shareWith(app, title, trackedLink);
    await copyText(trackedLink);
    const { success, urlSuccessfullyCopied } = appStrings.componentsStrings;
    showToast({ type: 'success', title: success, message: urlSuccessfullyCopied });
  }

  async function share(target: ShareTarget): Promise<void> {
    // Logged before the request, so refused shares are counted too. A missing StoryId becomes NaN
    // and is sent as undefined; '42' becomes 42.
    marketing.logEvent('article_content_shared', {
      content_id: Number(wish.item.StoryId) || undefined,
      device_type: device.os,
      share_platform: target.service,
      date: new Date(),
    });
    const shared = await request(wish, target.service);
    if (shared === 'left') return;
    // Comes before the check, so the sheet also closes when the share was refused.
    close();
    if (!shared) return showToast(shareFailure());
    // Not awaited, so run is done before the hand-over starts; that is why it needs its own catch.
    void wait(SLIDE)
      .then(() => handOver(target, shared))
      .catch(() => showToast(shareFailure()));
  }
  return (target: ShareTarget) => run(() => share(target));
}
