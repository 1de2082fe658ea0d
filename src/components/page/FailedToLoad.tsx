import type { DrawingName } from '../../assets/drawings';
import { useFailure } from '../../hooks/useFailure';
import { PictureMessage } from './PictureMessage';

export interface FailureWords {
  title?: string;
  text?: string;
  drawing?: DrawingName;
  /** The rest of the page is there: no picture is needed, and no heading. */
  isPart?: boolean;
}

export interface FailedToLoadProps extends FailureWords {
  onRetry: () => void;
}

/** Stands where a page or a list could not be loaded, says why, and loads it again. */
export function FailedToLoad({ onRetry, isPart = false, ...own }: FailedToLoadProps) {
  const { title, text, drawing, button, isSignedOut } = useFailure(onRetry);
  return (
    <PictureMessage
      drawing={isPart ? undefined : drawing}
      title={isPart ? undefined : title}
      text={text}
      {...(!isSignedOut && own)}
      button={button}
      isNews
    />
  );
}
