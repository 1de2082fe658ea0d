import { type Language, setLanguage } from '../../localization/strings';
import { allowRTL, forceRTL, markRTL } from '../../platform/layoutDirection';
import { act } from '../../store/run';

/** Texts and screens change at once; the layout follows at the next start, so the caller restarts the app. */
export const switchLanguage = act(async ({ storage }, language: Language) => {
  const isArabic = language === 'ar';
  forceRTL(isArabic);
  markRTL(isArabic);
  if (!isArabic) allowRTL(false);
  setLanguage(language);
  await storage.set('language', language);
});
