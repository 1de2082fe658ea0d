import { deeplinkRoutes, type ShareWish } from '../../components/share/shareItem';
import { pick } from '../../localization/pick';
import { isRTL } from '../../platform/layoutDirection';
import type { DonationIcon } from '../../services/records/catalogue';
import { settings } from '../../settings';

/*
 * Each campaign page is opened from a tile of the home page, and the same fields of a tile mean something else to each.
 */

/** Ten days, each with a box. */
export const boxCampaignOf = (tile: DonationIcon) => ({
  id: tile.CategoryId ?? 0,
  title: tile.Title ?? '',
  about: tile.Description,
  /** The picture with the campaign's name: one for each language. */
  emblem: isRTL ? tile.Icon : tile.BackgroundImage,
  isProduct: Boolean(tile.IsProduct),
});

/** An evening programme in episodes. */
export const programmeOf = (tile: DonationIcon) => ({
  id: tile.CategoryId ?? 0,
  name: pick(tile, 'CategoryName'),
  about: tile.Description,
  picture: tile.BackgroundImage,
  time: tile.Icon,
  /** Where it is broadcast; the programme is shared under this name. */
  title: tile.Title ?? '',
  isProduct: Boolean(tile.IsProduct),
});

/** Convoys that leave one after the other. */
export const convoyCampaignOf = (tile: DonationIcon) => ({
  id: tile.IsNew ?? 0,
  name: pick(tile, 'CategoryName'),
  about: tile.Description,
  picture: tile.BackgroundImage,
  /** The package of add-ons. */
  addOnId: tile.ItemId ?? null,
});

/** The web site tells of the convoys in Arabic. */
export function shareConvoys(tile: DonationIcon): ShareWish {
  const link = `${settings.siteUrl}ar/qa/programs/${settings.convoysPage}?campaignid=${tile.IsNew}`;
  return {
    item: { ArName: tile.CategoryNameAr, EnName: tile.CategoryNameEn, ShareLink: link },
    deeplinkRoute: link,
  };
}

/** A campaign is shared by a short link of its own, which leads back to its tile. */
export const shareByShortLink = ({ id, title }: { id: number; title: string }, path: string): ShareWish => ({
  item: { ArName: title, EnName: title, ShareLink: settings.shortLinksUrl + path },
  deeplinkRoute: deeplinkRoutes.pageByTabIndex,
  deeplinkParams: id,
});
