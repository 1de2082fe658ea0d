import type { Texts } from '../texts';

/** What the home tab says beside the words of the service. */
export const home = {
  search: ['Search', 'البحث'],
  notifications: ['Notifications', 'الإشعارات'],
  currentCampaigns: ['Current Campaigns', 'الحملات الحالية'],
  new: ['New', 'جديد'],
  /** Goes before a campaign's number. */
  license: ['L', 'L'],
} satisfies Texts;
