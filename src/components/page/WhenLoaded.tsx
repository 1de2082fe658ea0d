import type { ReactNode } from 'react';
import type { Loaded } from '../../hooks/useLoaded';
import { Box } from '../../theme/kit';
import { CauseGone } from '../cause/CauseGone';
import { LoadingSpinner } from '../motion/LoadingSpinner';
import { FailedToLoad, type FailureWords } from './FailedToLoad';
import { Header } from './Header';
import { LightPage } from './LightPage';

interface WhenLoadedProps<Data> {
  page: Loaded<Data>;
  /** Stands where the content will be. */
  waiting?: ReactNode;
  /** What a failure says, where the usual words don't do. */
  failure?: FailureWords;
  /** The way back of a page that is about one thing, and whose bar comes with it. */
  onBack?: () => void;
  children: (data: Data) => ReactNode;
}

const Turning = () => (
  <Box flexGrow={1} alignItems="center" justifyContent="center">
    <LoadingSpinner />
  </Box>
);

/** What has to be loaded before it can be drawn: on its way, failed, or there. */
export function WhenLoaded<Data>({ page, waiting = <Turning />, failure, onBack, children }: WhenLoadedProps<Data>) {
  if (page.state === 'there') return children(page.data);
  if (page.isGone && onBack) return <CauseGone />;
  const content = page.state === 'waiting' ? waiting : <FailedToLoad {...failure} onRetry={page.again} />;
  if (!onBack) return content;
  return (
    <LightPage>
      <Box position="absolute" top={0} start={0} end={0} zIndex={1}>
        <Header onBack={onBack} />
      </Box>
      {content}
    </LightPage>
  );
}
