import { reportBack } from '../platform/reports';
import { useNavigation } from './useNavigation';

/** Leaves a page by its back button, which is reported under the page's name. */
export function useBack(page: string): () => void {
  const { goBack } = useNavigation();
  return () => {
    reportBack(page);
    goBack();
  };
}
