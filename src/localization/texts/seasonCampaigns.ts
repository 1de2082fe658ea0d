import type { Texts } from '../texts';

export const seasonCampaigns = {
  boxOpensOn: ['This Box will open on', ' سيتم فتح هذا الصندوق في'],
  boxIsOpen: ['Open', 'مفتوح'],
  comingSoon: ['Coming soon', 'قريبا'],
  donationFinished: ['Donation finished', 'تم إكتمال التبرع'],
  thanks: ['Thank your for your donation', 'شكرا لك على تبرعك'],
  episodes: ['Episodes', 'الحلقات'],
  noEpisodes: ['No episodes yet', 'لا توجد حلقات بعد'],
  noConvoys: ['No convoys at the moment', 'لا توجد قوافل حاليًا'],
} satisfies Texts;
