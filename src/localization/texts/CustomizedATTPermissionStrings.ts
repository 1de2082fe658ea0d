/*
 * Holds the texts that ask a donor to allow tracking. The 80% is plain text in both languages, so
 * a new figure means two edits.
 */
import type { Texts } from '../texts';

export const CustomizedATTPermissionStrings = {
  title: ['We care about your donation experience', 'لنمنحك تجربة تبرع أفضل'],
  description: [
    'Let us explore your interests to improve your donation experience.',
    'ساعدنا على التعرف على اهتماماتك لنمنحك تجربة تبرع أفضل',
  ],
  donorsAllowTrackingCount: [
    '80% of our users have been provided with a better donation experience.',
    '80%  من مستخدمينا قدمنا لهم تجرب تبرع افضل',
  ],
  next: ['Next', 'التالي'],
} satisfies Texts;
