import { reportBack } from '../platform/reports';
import { useNavigation } from './useNavigation';

/** Leaves a page by its back button, which is reported under the page's name, where it has one. */
export function useBack(page: string | undefined): () => void {
  const { goBack } = useNavigation();
  return () => {
    if (page) reportBack(page);
    goBack();
  };
}
