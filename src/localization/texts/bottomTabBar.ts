/*
 * Holds the names of the five tabs; no unread texts are merged under them.
 */
import type { Texts } from '../texts';

export const bottomTabBar = {
  Home: ['Home', 'الرئيسية'],
  AllSections: ['All Sections', 'مجالات التبرع'],
  Cart: ['Cart', 'صندوق التبرع'],
  Goodness: ['Goodness', 'فيلان'],
  Profile: ['Profile', 'الملف الشخصي'],
} satisfies Texts;
