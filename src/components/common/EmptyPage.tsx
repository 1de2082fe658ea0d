import type { DrawingName } from '../../assets/drawings';
import { FailedToLoad } from '../FailedToLoad';
import { PictureMessage } from '../PictureMessage';
import { Spinner } from './Spinner';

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
