/*
 * Holds the English and Arabic texts for changing an email address and for the verification
 * message that follows.
 */
import type { Texts } from '../texts';

/**
 * `satisfies` checks that each entry is a pair and still keeps the exact keys, from which the type
 * of `appStrings` is derived. `strings.ts` lays these over the unread texts of the same section.
 */
export const ChangeEmailStrings = {
  changeEmailGuide1: [
    'When changing your email the new one will be your default email. And all our message will send to the new one.',
    'عند تغيير بريدك الإلكتروني، سيكون البريد الإلكتروني الجديد هو بريدك الإلكتروني الافتراضي. وسوف نرسل كل رسالتنا إلى الجديد.',
  ],
  changeEmailGuide2: [
    'Don’t share your login information with any one to avoid losing your account.',
    'لا تشارك معلومات تسجيل الدخول الخاصة بك مع أي شخص لتجنب فقدان حسابك',
  ],
  changeEmailTitle: ['Change email', 'تغيير الايميل'],
  changeEmailButton: ['Change e-mail address', 'تأكيد'],
  verificationEmailSent: ['A verification email has been sent', 'تم إرسال رسالة التحقق'],
  verificationEmailWasSentTo: ['Verification email has been sent to', 'تم إرسال رسالة التحقق إلى'],
  dontFindEmailInYourInbox: [
    'If you don’t find the email in your inbox, check the junk folder.',
    'إذا لم تجد البريد الإلكتروني في بريدك الوارد، فتحقق من البريد في المجلدات الأخرى.',
  ],
  ok: ['Ok', 'نعم'],
  email: ['Email', 'البريد الإلكتروني'],
} satisfies Texts;
