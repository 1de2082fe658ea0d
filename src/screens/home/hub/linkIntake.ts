import { namesDonor, withoutParameters } from '../../../domain/common/donorInAddress';
import { AdsCheckBack } from '../../../domain/session/home';
import type { LinkOptions } from '../../../domain/session/opening';
import { attribution } from '../../../platform/attribution';
import { openLinksWith, takeLink } from '../../../platform/incomingLinks';
import { act } from '../../../store/run';
import { voiceLanguage } from './voiceLanguage';

type OpenLink = (link: string, options: LinkOptions) => void;

/** Attribution learns what has led to the app, and never a donor's credential. */
function reportOpening(link: string): void {
  const address = withoutParameters(link, namesDonor);
  if (!namesDonor(address)) attribution.openedLink(address);
}

/** From now on, links and messages open their pages over the tabs. */
export const openIncomingLinks = (open: OpenLink) =>
  openLinksWith(({ link, isFirst }) => {
    if (isFirst) reportOpening(link);
    open(link, { siriLang: voiceLanguage() });
  });

/** The advert that the donor has tapped before the tabs were there. */
export const takeAdvertLink = act(({ dispatch, getState }) => {
  const { adsCheckBack, newAdsPopUpData } = getState().main;
  if (adsCheckBack !== '1') return;
  dispatch(AdsCheckBack(null));
  takeLink(newAdsPopUpData?.Url);
});
