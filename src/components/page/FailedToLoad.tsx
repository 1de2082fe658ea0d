import { appStrings, legacyStrings } from '../../localization/strings';
import { PictureMessage } from './PictureMessage';

export interface FailureWords {
  title?: string;
  text?: string;
  /** The rest of the page is there: no picture is needed. */
  isPart?: boolean;
}

interface FailedToLoadProps extends FailureWords {
  onRetry: () => void;
  /** The second try is on its way. */
  isRetrying?: boolean;
}

/** Stands where a page or a list could not be loaded, and loads it again. */
export const FailedToLoad = ({
  onRetry,
  isRetrying,
  isPart = false,
  title = appStrings.kit.failedToLoad,
  text = appStrings.kit.failedToLoadDesc,
}: FailedToLoadProps) => (
  <PictureMessage
    drawing={isPart ? undefined : 'failedToLoad'}
    title={title}
    text={text}
    button={{ title: legacyStrings.reload, onPress: onRetry, loading: isRetrying }}
  />
);
