import { useNavigation } from '../../hooks/useNavigation';
import { inLanguage } from '../../platform/reports';
import { sessionRecording } from '../../platform/sessionRecording';

export const reportBack = (screen: string): void =>
  sessionRecording.logEvent('backbutton', { pageName: inLanguage(`${screen}_{language}`) });

/** Leaves a page by its back button, which is reported under the page's name. */
export function useBack(screen: string): () => void {
  const { goBack } = useNavigation();
  return () => {
    reportBack(screen);
    goBack();
  };
}
