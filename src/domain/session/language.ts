import { type Language, setLanguage } from '../../localization/texts';
import { allowRTL, forceRTL, markRTL } from '../../platform/layoutDirection';
import { act } from '../../store/run';

/** From its next start on, the app speaks this language and runs in its direction. */
export const keepLanguage = act(async ({ storage }, language: Language) => {
  const isArabic = language === 'ar';
  forceRTL(isArabic);
  if (!isArabic) allowRTL(false);
  await storage.set('language', language);
});

/** Texts and screens change at once; the layout follows at the next start, so the caller restarts the app. */
export const switchLanguage = act(async ({ dispatch }, language: Language) => {
  markRTL(language === 'ar');
  setLanguage(language);
  await dispatch(keepLanguage(language));
});
