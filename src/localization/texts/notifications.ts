import type { Texts } from '../texts';

export const notifications = {
  none: ['You have no notifications', 'لا يوجد لديك إشعارات'],
  markAll: ['Mark all as read', 'اشر عليها بانها قرات'],
  more: ['Load more', ' تحميل المزيد'],
  summaryFailed: ["What waits in your account didn't load.", 'تعذّر تحميل ما ينتظرك في حسابك.'],
} satisfies Texts;
