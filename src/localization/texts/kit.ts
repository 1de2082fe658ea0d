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
  previousPicture: ['Previous picture', 'الصورة السابقة'],
  nextPicture: ['Next picture', 'الصورة التالية'],
  linkCopied: ['Link copied', 'تم نسخ الرابط'],
  endOfList: ['finished', 'إنتهى'],
  failedToLoad: ["This page didn't load", 'تعذّر تحميل هذه الصفحة'],
  failedToLoadDesc: [
    'Check your internet connection and your phone’s clock, then try again.',
    'تحقق من اتصالك بالإنترنت ومن ساعة هاتفك، ثم حاول مرة أخرى.',
  ],
  reload: ['Reload', 'إعادة تحميل'],
  codeSent: ['The code has been sent', 'تم إرسال الرمز'],
  done: ['Done', 'تم'],
  /** Of a need, such as one of a good password. */
  met: ['Met', 'مستوفى'],
  notMet: ['Not met', 'غير مستوفى'],
  goOn: ['Tap here to go on.', 'اضغط هنا للمتابعة.'],
  added: ['Added to your basket', 'أُضيف إلى سلتك'],
  goPay: ['Tap here to pay.', 'اضغط هنا للدفع.'],
  unreached: ['Check your internet connection, then try again.', 'تحقق من اتصالك بالإنترنت، ثم حاول مرة أخرى.'],
  serviceFailed: [
    'Something went wrong on our side. Please try again in a little while.',
    'حدث خلل لدينا، وليس في اتصالك. يرجى المحاولة مرة أخرى بعد قليل.',
  ],
  gone: ['This is no longer there', 'لم يعد هذا متاحًا'],
  goneDesc: [
    'It may be complete by now. There is plenty of good to do from the home page.',
    'ربما اكتمل. أبواب الخير كثيرة في الصفحة الرئيسية.',
  ],
  signInAgain: ['Sign in again to go on.', 'سجّل الدخول مرة أخرى للمتابعة.'],
  tapToSignIn: ['Tap here to sign in again.', 'اضغط هنا لتسجيل الدخول مرة أخرى.'],
  signedIn: ['You are signed in', 'تم تسجيل دخولك'],
  noCaptcha: [
    'No code was sent: we couldn’t make sure that you are not a robot. Please try again.',
    'لم يُرسل الكود: تعذّر التأكد من أنك لست برنامجًا آليًا. يرجى المحاولة مرة أخرى.',
  ],
  codeUsed: [
    'This code counts only once. Please have a new one sent.',
    'يُستخدم هذا الكود مرة واحدة فقط. يرجى طلب كود جديد.',
  ],
  noAccountYet: ['No account has this number yet', 'لا يوجد حساب بهذا الرقم بعد'],
  mayHaveAccount: [
    'No answer came. Your account may be there already: press again, and you will be signed in.',
    'لم يصل رد. قد يكون حسابك قد أُنشئ بالفعل: اضغط مرة أخرى لتسجيل الدخول.',
  ],
  mayHaveJoined: [
    'No answer came. Your account may be there already: have a new code sent, and it will sign you in.',
    'لم يصل رد. قد يكون حسابك قد أُنشئ بالفعل: اطلب كودًا جديدًا لتسجيل الدخول.',
  ],
  mayBeSent: [
    'No answer came. Your new sign-in details may be on their way: look at your messages before you ask again.',
    'لم يصل رد. قد تكون بيانات الدخول الجديدة في طريقها إليك: راجع رسائلك قبل أن تطلبها مرة أخرى.',
  ],
  quickLoginOver: [
    'Your quick login has expired. Please sign in another way.',
    'انتهت صلاحية الدخول السريع. يرجى تسجيل الدخول بطريقة أخرى.',
  ],
  notRecognised: [
    'You were not signed in. Try again, or sign in another way.',
    'لم يتم تسجيل دخولك. حاول مرة أخرى، أو سجّل الدخول بطريقة أخرى.',
  ],
  facebookSilent: [
    'Facebook didn’t tell us who you are. Please sign in another way.',
    'لم يخبرنا فيسبوك من أنت. يرجى تسجيل الدخول بطريقة أخرى.',
  ],
  showAsList: ['Show as a list', 'عرض كقائمة'],
  showAsCards: ['Show as cards', 'عرض كبطاقات'],
  showPassword: ['Show the password', 'إظهار كلمة المرور'],
  hidePassword: ['Hide the password', 'إخفاء كلمة المرور'],
  fromLibrary: ['Choose from library', 'اختيار من الصور'],
  fromCamera: ['Take a picture', 'التقاط صورة'],
  noPicture: [
    'We couldn’t get this picture. Please try again, or choose another one.',
    'تعذّر الحصول على هذه الصورة. حاول مرة أخرى أو اختر صورة أخرى.',
  ],
  loginByFace: ['Login by face', 'الدخول ببصمة الوجه'],
  loginByFingerprint: ['Login by fingerprint', 'الدخول ببصمة الإصبع'],
} satisfies Texts;
