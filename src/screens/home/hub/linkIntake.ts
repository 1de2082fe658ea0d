import { AdsCheckBack } from '../../../domain/session/home';
import type { LinkOptions } from '../../../domain/session/opening';
import { attribution } from '../../../platform/attribution';
import { takeFirstLink } from '../../../platform/firstLink';
import { subscribeLinks } from '../../../platform/links';
import { act } from '../../../store/run';
import { voiceLanguage } from './voiceLanguage';

export type OpenLink = (link: string | null | undefined, options?: LinkOptions) => void;

/** Opens whatever link a source has, after the time that its screen needs. */
export type TakeLink = (link: unknown, delay?: number) => void;

export const linkTaker =
  (open: OpenLink): TakeLink =>
  (link, delay = 0) => {
    if (typeof link !== 'string' || !link) return;
    const follow = () => open(link, { siriLang: voiceLanguage() });
    if (delay) setTimeout(follow, delay);
    else follow();
  };

/** The link that started the app, and those that arrive while it runs. */
export async function takeAppLinks(take: TakeLink): Promise<void> {
  subscribeLinks(take);
  const first = await takeFirstLink();
  if (!first) return;
  attribution.openedLink(first);
  take(first, 200);
}

/** The advert that the donor has tapped before the tabs were there. */
export const takeAdvertLink = act(({ dispatch, getState }, take: TakeLink) => {
  const { adsCheckBack, newAdsPopUpData } = getState().main;
  if (adsCheckBack !== '1') return;
  dispatch(AdsCheckBack(null));
  take(newAdsPopUpData?.Url, 200);
});
