import type { Texts } from '../texts';

/** What the app says before it has started, and when it can't. */
export const start = {
  notStarted: ['Halvera could not start', 'تعذّر بدء تشغيل هالفيرا'],
  tryAgain: ['Try again', 'حاول مرة أخرى'],
  notSaved: [
    'Your phone could not keep this choice. The app will ask again at its next start.',
    'تعذّر على هاتفك حفظ هذا الاختيار. سيسألك التطبيق مرة أخرى عند تشغيله.',
  ],
  offline: ['Sorry, there is no Internet connection', 'عفواً، لا يوجد إتصال بالإنترنت'],
  offlineDesc: [
    'You must have an Internet connection to use the application',
    'لا بد من وجود اتصال بالإنترنت حتي تتمكن من استخدام التطبيق',
  ],
  updateNow: ['Update Now', 'تحديث الآن'],
  ok: ['OK', 'حسناً'],
} satisfies Texts;
