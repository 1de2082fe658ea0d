import { appStrings } from '../../localization/strings';
import type { Device } from '../../platform/device';
import { isRTL } from '../../platform/layoutDirection';
import type { PaidThroughId } from '../../services/records/catalogue';
import type { Id } from '../../services/records/replies';
import type { ShareInfoReply } from '../../services/records/startUp';
import type { WebServices } from '../../services/webServices';
import { settings } from '../../settings';

/** What donors share: a donation, a campaign, a story or a page. */
export interface ShareItem {
  ShareLinkAr?: string | null;
  ShareLinkEn?: string;
  /** Serves both languages, where neither has its own. */
  ShareLink?: string;
  ImageAR?: string;
  ImageEN?: string;
  ArName?: string;
  EnName?: string;
  DefaultAccountTypeId?: number;
  PaidThroughId?: PaidThroughId;
  StoryId?: Id;
}

/** Beginnings of links that open a screen of the app; callers put the id of what is shared behind them. */
export const deeplinkRoutes = {
  receipt: 'halvera://receipt/',
  campaign: 'halvera://campaign/',
  campaignCauses: 'halvera://campaignCauses/',
  Gift: 'halvera://Gift/',
  goodnessfeed: 'halvera://goodnessfeed/',
  assistanceCasesMap: 'halvera://assistanceCasesMap/',
  pageByTabIndex: 'halvera://pageByTabIndex/',
} as const;

export interface ShareWish {
  item: ShareItem;
  deeplinkRoute?: string;
  deeplinkParams?: string | number;
}

export interface RegisteredShare {
  /** In the donor's language. */
  title: string;
  /** The item's own link. */
  link: string;
  /** The link by which the charity counts what the share brought. */
  trackedLink: string;
}

const inLanguage = <Value>(arabic: Value, english: Value): Value => (isRTL ? arabic : english);

/** An empty link counts as one: the item is then shared by its title alone. */
export function linkOf({ ShareLinkAr, ShareLinkEn, ShareLink }: ShareItem): string {
  return inLanguage(ShareLinkAr ?? ShareLinkEn, ShareLinkEn ?? ShareLinkAr) ?? (ShareLink || '');
}

const trackedLinkOf = ({ ShareLink, ShareLinkEn }: ShareInfoReply) => inLanguage(ShareLink, ShareLinkEn);

type ShareService = Pick<WebServices, 'PostItemShareInfo' | 'language'>;

/** Tells the charity of a share, so that the donor earns points by it. Nothing when the service does not take it. */
export async function registerShare(
  api: ShareService,
  donorId: Id | null,
  { item, deeplinkRoute = '', deeplinkParams = '' }: ShareWish,
  serviceName = '',
): Promise<RegisteredShare | undefined> {
  const link = linkOf(item);
  const titles = { TitleAr: item.ArName ?? '', TitleEn: item.EnName ?? '' };
  const reply = await api.PostItemShareInfo({
    DonorId: donorId || 0,
    PaidThroughId: item.PaidThroughId || 0,
    LanguageId: api.language,
    ShareLink: link,
    LinkImageAR: item.ImageAR ?? '',
    LinkImageEN: item.ImageEN ?? '',
    ...titles,
    DescriptionAr: '',
    DescriptionEn: '',
    AccountTypeId: item.DefaultAccountTypeId || 0,
    ServiceName: serviceName,
    DeepLink: `${deeplinkRoute}${deeplinkParams}`,
  });
  if (!reply?.SocialShareLinkInstanceID) return undefined;
  return { title: inLanguage(titles.TitleAr, titles.TitleEn), link, trackedLink: trackedLinkOf(reply) || link };
}

/** Praises the app, with the way to its page in the phone's own store. */
export function appShareText(os: Device['os']): string {
  const { shareAppTitle, shareAppDesc } = appStrings.ProfileStrings;
  const storeLink = `${settings.shortLinksUrl}${os === 'android' ? 'appandroid' : '029354'}`;
  return [shareAppTitle, shareAppDesc, storeLink].join(' \n\n ');
}
