import { appStrings, legacyStrings } from '../../localization/strings';
import { PictureMessage } from './PictureMessage';

interface FailedToLoadProps {
  onRetry: () => void;
  /** The second try is on its way. */
  isRetrying?: boolean;
  title?: string;
  text?: string;
}

/** Stands where a page or a list could not be loaded, and loads it again. */
export const FailedToLoad = ({
  onRetry,
  isRetrying,
  title = appStrings.kit.failedToLoad,
  text = appStrings.kit.failedToLoadDesc,
}: FailedToLoadProps) => (
  <PictureMessage
    drawing="failedToLoad"
    title={title}
    text={text}
    button={{ title: legacyStrings.reload, onPress: onRetry, loading: isRetrying }}
  />
);
