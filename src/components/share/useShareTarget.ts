import { useAppSelector } from '../../hooks/store';
import { useBusy } from '../../hooks/useBusy';
import { appStrings } from '../../localization/strings';
import { copyText } from '../../platform/clipboard';
import { device } from '../../platform/device';
import { marketing } from '../../platform/marketing';
import { shareWith } from '../../platform/shareWith';
import { webServices } from '../../services/client';
import { donorIdOf } from '../../store/selectors';
import { useToast } from '../toast/toastContext';
import { type RegisteredShare, registerShare, type ShareWish } from './shareItem';
import type { ShareTarget } from './targets';
import { shareFailure } from './useShare';

/** The sheet has slid away by then. */
const CLOSING_TIME = 300;

/** Sends the tracked link of an item to one app, or to the clipboard. */
export function useShareTarget(wish: ShareWish, close: () => void) {
  const donorId = useAppSelector(donorIdOf);
  const { showToast } = useToast();
  const [, run] = useBusy();

  async function handOver({ app }: ShareTarget, { title, trackedLink }: RegisteredShare) {
    if (app) return shareWith(app, title, trackedLink);
    await copyText(trackedLink);
    const { success, urlSuccessfullyCopied } = appStrings.componentsStrings;
    showToast({ type: 'success', title: success, message: urlSuccessfullyCopied });
  }

  async function share(target: ShareTarget): Promise<void> {
    marketing.logEvent('article_content_shared', {
      content_id: Number(wish.item.StoryId) || undefined,
      device_type: device.os,
      share_platform: target.service,
      date: new Date(),
    });
    const shared = await registerShare(webServices, donorId, wish, target.service).catch(() => undefined);
    close();
    if (!shared) return showToast(shareFailure());
    setTimeout(() => handOver(target, shared).catch(() => showToast(shareFailure())), CLOSING_TIME);
  }
  return (target: ShareTarget) => run(() => share(target));
}
