import type { Texts } from '../texts';

export const seasonCampaigns = {
  boxOpensOn: ['This Box will open on', ' سيتم فتح هذا الصندوق في'],
  comingSoon: ['Coming soon', 'قريبا'],
  donationFinished: ['Donation finished', 'تم إكتمال التبرع'],
  thanks: ['Thank your for your donation', 'شكرا لك على تبرعك'],
  episodes: ['Episodes', 'الحلقات'],
} satisfies Texts;
