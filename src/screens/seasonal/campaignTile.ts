import { pick } from '../../localization/pick';
import { isRTL } from '../../platform/layoutDirection';
import type { DonationIcon } from '../../services/records/catalogue';
import { settings } from '../../settings';

/*
 * A campaign's page is opened from its tile on the home page, and the same field of a tile means something else to each.
 */

const seasonOf = (tile: DonationIcon) => ({
  id: tile.CategoryId ?? 0,
  title: tile.Title ?? '',
  about: tile.Description,
  isProduct: Boolean(tile.IsProduct),
});

/** Ten days, each with a box. */
export const boxCampaignOf = (tile: DonationIcon) => ({
  ...seasonOf(tile),
  /** The picture with the campaign's name: one for each language. */
  emblem: isRTL ? tile.Icon : tile.BackgroundImage,
});

/** An evening programme in episodes. Its title tells where it is broadcast. */
export const programmeOf = (tile: DonationIcon) => ({
  ...seasonOf(tile),
  name: pick(tile, 'CategoryName'),
  picture: tile.BackgroundImage,
  time: tile.Icon,
});

/** Convoys that leave one after the other. */
export const convoyCampaignOf = (tile: DonationIcon) => ({
  id: tile.IsNew ?? 0,
  name: pick(tile, 'CategoryName'),
  about: tile.Description,
  picture: tile.BackgroundImage,
  /** The package of add-ons. */
  addOnId: tile.ItemId,
  /** The web site tells of the convoys in Arabic. */
  link: `${settings.siteUrl}ar/qa/programs/${settings.convoysPage}?campaignid=${tile.IsNew}`,
});
