import type { DrawingName } from '../../assets/drawings';
import { Spinner } from '../motion/Spinner';
import { FailedToLoad } from '../page/FailedToLoad';
import { PictureMessage } from '../page/PictureMessage';

interface EmptyPageProps {
  loading?: boolean;
  /** Anything but nothing: the list could not be loaded. */
  error?: unknown;
  onReload(): void;
  image?: DrawingName;
  headText?: string;
  text?: string;
}

/** Stands in place of a list that is on its way, failed, or has no rows. */
export function EmptyPage({ loading = false, error, onReload, image, headText, text }: EmptyPageProps) {
  if (loading) return <Spinner fullScreen />;
  if (error) return <FailedToLoad onRetry={onReload} />;
  return <PictureMessage drawing={image} title={headText} text={text} />;
}
