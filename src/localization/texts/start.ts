import type { Texts } from '../texts';

/** What the app says before it has started, and when it can't. */
export const start = {
  notStarted: ['Halvera could not start', 'تعذّر بدء تشغيل هالفيرا'],
  tryAgain: ['Try again', 'حاول مرة أخرى'],
  notSaved: ['Your choice could not be saved. Please try again.', 'تعذّر حفظ اختيارك. يرجى المحاولة مرة أخرى.'],
  offline: ['Sorry, there is no Internet connection', 'عفواً، لا يوجد إتصال بالإنترنت'],
  offlineDesc: [
    'You must have an Internet connection to use the application',
    'لا بد من وجود اتصال بالإنترنت حتي تتمكن من استخدام التطبيق',
  ],
  updateNow: ['Update Now', 'تحديث الآن'],
  ok: ['OK', 'حسناً'],
} satisfies Texts;
