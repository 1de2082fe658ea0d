import { isRTL } from '../../platform/layoutDirection';
import { settings } from '../../settings';

const page = (path: string): string => `${settings.siteUrl}${isRTL ? 'ar' : 'en'}/qa/${path}`;

/** Where the charity's web site says what the donor agrees to. */
export const termsPages = {
  donation: page('donorprofile/donationtermsandconditions'),
  mirel: page('donorprofile/mireltermsandconditions'),
  general: page('home/terms-and-conditions'),
};
