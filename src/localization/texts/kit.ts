import type { Texts } from '../texts';

/** What the shared components say: names of controls without a text, and the page that didn't load. */
export const kit = {
  charity: ['Halvera', 'هالفيرا'],
  back: ['Back', 'رجوع'],
  close: ['Close', 'إغلاق'],
  loading: ['Loading', 'جارٍ التحميل'],
  menu: ['More options', 'خيارات أخرى'],
  clear: ['Clear', 'مسح'],
  less: ['Less', 'إنقاص'],
  more: ['More', 'زيادة'],
  /** There is more than what is shown. */
  others: ['More', 'أكثر'],
  voiceSearch: ['Search by voice', 'البحث بالصوت'],
  forward: ['Forward', 'إلى الأمام'],
  linkCopied: ['Link copied', 'تم نسخ الرابط'],
  endOfList: ['finished', 'إنتهى'],
  failedToLoad: ["This page didn't load", 'تعذّر تحميل هذه الصفحة'],
  failedToLoadDesc: ['Check your internet connection, then try again.', 'تحقق من اتصالك بالإنترنت، ثم حاول مرة أخرى.'],
  done: ['Done', 'تم'],
  goOn: ['Tap here to go on.', 'اضغط هنا للمتابعة.'],
  causeGone: ['This cause is no longer there', 'لم يعد هذا التبرع متاحًا'],
  causeGoneDesc: [
    'It may be complete by now. There is plenty of good to do from the home page.',
    'ربما اكتمل. أبواب الخير كثيرة في الصفحة الرئيسية.',
  ],
  signedIn: ['You are signed in', 'تم تسجيل دخولك'],
  mayHaveAccount: [
    'No answer came. Your account may be there already: try to sign in first.',
    'لم يصل رد. قد يكون حسابك قد أُنشئ بالفعل: جرّب تسجيل الدخول أولًا.',
  ],
  showAsList: ['Show as a list', 'عرض كقائمة'],
  showAsCards: ['Show as cards', 'عرض كبطاقات'],
  showPassword: ['Show the password', 'إظهار كلمة المرور'],
  hidePassword: ['Hide the password', 'إخفاء كلمة المرور'],
  fromLibrary: ['Choose from library', 'اختيار من الصور'],
  fromCamera: ['Take a picture', 'التقاط صورة'],
  loginByFace: ['Login by face', 'الدخول ببصمة الوجه'],
  loginByFingerprint: ['Login by fingerprint', 'الدخول ببصمة الإصبع'],
} satisfies Texts;
