import { analytics } from './analytics';
import { isRTL } from './layoutDirection';
import { marketing } from './marketing';
import { sessionRecording } from './sessionRecording';

/** The names under which the services know a screen. `{language}` in a name becomes "AR" or "EN", `{code}` "ar" or "en"; no name, no report. */
export interface ScreenNames {
  recording?: string;
  analytics?: string;
  marketing?: string;
}

/** As most screens are known: the language is told to session recording only. */
export const sameName = (name: string): Required<ScreenNames> => ({
  recording: `${name}_{language}`,
  analytics: name,
  marketing: name,
});

export const inLanguage = (name: string): string =>
  name.replace('{language}', isRTL ? 'AR' : 'EN').replace('{code}', isRTL ? 'ar' : 'en');

/** Reports that the donor leaves a page by its own back button. */
export const reportBack = (page: string): void =>
  sessionRecording.logEvent('backbutton', { pageName: inLanguage(`${page}_{language}`) });

/** Reports that the main button of a page does its work; the button is named as the donor reads it. */
export const reportAction = (page: string, action: string): void =>
  sessionRecording.logEvent('custom_call_to_action', { pageName: inLanguage(`${page}_{language}`), action });

/** Reports the visit of a screen to session recording, analytics and marketing. */
export function trackScreen(screen: string | ScreenNames): void {
  const names: ScreenNames = typeof screen === 'string' ? sameName(screen) : screen;
  if (names.recording) sessionRecording.tagScreen(inLanguage(names.recording));
  if (names.analytics) analytics.logScreenView(inLanguage(names.analytics));
  if (names.marketing) marketing.logEvent('visit_page', { page_name: inLanguage(names.marketing) });
}
