import { useState } from 'react';
import { whyMissing } from '../../domain/common/whyMissing';
import { appStrings } from '../../localization/strings';
import { webServices } from '../../services/client';
import { PictureMessage } from './PictureMessage';

export interface FailureWords {
  title?: string;
  text?: string;
  /** The rest of the page is there: no picture is needed, and no heading. */
  isPart?: boolean;
}

export interface FailedToLoadProps extends FailureWords {
  onRetry: () => void;
}

/** Stands where a page or a list could not be loaded, says why, and loads it again. */
export function FailedToLoad({ onRetry, isPart = false, ...own }: FailedToLoadProps) {
  const [why] = useState(() => whyMissing(webServices));
  return (
    <PictureMessage
      drawing={isPart ? undefined : 'failedToLoad'}
      title={isPart ? undefined : why.title}
      text={why.text}
      {...own}
      button={{ title: appStrings.kit.reload, onPress: onRetry }}
    />
  );
}
