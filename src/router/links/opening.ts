import { leadsToSignOn, namesDonor, plain, withoutParameters } from '../../domain/common/donorInAddress';
import type { IconOptions } from '../../domain/session/opening';
import { device } from '../../platform/device';
import type { WebServices } from '../../services/webServices';
import type { ParamsOf, RouteName } from '../../store/ports';

/** What a link or a tile leads to: a route, a category's tile by its id, or a further link. Null: that is gone. */
export type Opening =
  | { route: RouteName; params?: object; isLoginRequired?: boolean }
  | { iconId: string | number; options?: IconOptions }
  | { link: string }
  | null
  | undefined;

interface Circumstances {
  api: WebServices;
  isSignedIn: boolean;
  siriLang?: string;
}

/** What a row of the tables does with its link: it may ask the service first. */
export type Rule<Source> = (source: Source, circumstances: Circumstances) => Opening | Promise<Opening>;

export const to = <Name extends RouteName>(route: Name, ...[params]: ParamsOf<Name>) => ({ route, params });

/** Where the attribution service would lead on to: any page at all. */
const isRedirection = (parameter: string) => /^.adj_redirect=/.test(plain(parameter));

/**
 * The web page that a link leads to. Anybody can have made the link: it opens for the donor who is here, and never in
 * another's name, whose card that donor would fill in.
 */
export function webPage(link: string): Opening {
  const url = withoutParameters(link, parameter => namesDonor(parameter) || isRedirection(parameter));
  return namesDonor(url) || leadsToSignOn(url) ? undefined : to('WebView', { url: url.toLowerCase() });
}

export const giftStart = ({ isSignedIn }: Circumstances): Opening =>
  isSignedIn ? to('SendGiftLandingPage') : to('LoginMainPage', { skipNavigationFrom: 'createGift' });

/** The map of cases knows only the country itself. */
export const casesMap = (): Opening =>
  device.timeZone === 'Asia/Qatar' ? to('AssistanceCasesMapViewScreen') : undefined;

export async function campaign(api: WebServices, id: string | undefined): Promise<Opening> {
  const found = await api.GetCampaignsWithDefulats(id);
  if (!found) return undefined;
  return found[0] ? to('Campaigns', { item: found[0] }) : null;
}

/** Opens for a campaign that is gone too: the list says so. */
export async function campaignCauses(api: WebServices, id: string | undefined, start: object): Promise<Opening> {
  const found = await api.GetCampaignsWithDefulats(id);
  return found ? to('CampaignCausesList', { item: found[0], ...start }) : undefined;
}
