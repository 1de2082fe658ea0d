import type { FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type ReactNode, useLayoutEffect, useMemo, useRef } from 'react';
import type { Pages } from '../../hooks/pages';
import { Box } from '../../theme/kit';
import { BUTTON_HEIGHT, DonateButton } from '../DonateButton';
import { LoadingSpinner } from '../motion/LoadingSpinner';
import { FailedToLoad } from '../page/FailedToLoad';
import { EmptyResults } from './EmptyResults';
import { VirtualList } from './VirtualList';

export interface ListPageProps<Row> {
  list: Pages<Row>;
  /** Rows are used again as the donor scrolls: what a row must remember is kept by the screen. */
  renderRow: (row: Row) => ReactNode;
  /** Tells apart rows that are built differently. */
  typeOf?: (row: Row) => string | number | undefined;
  /** Stands for the first page while it is on its way. */
  skeleton: ReactElement;
  /** Stands here when there is nothing to list. */
  empty?: ReactElement;
  /** Stands above the rows, whatever becomes of them, and leaves with them. */
  header?: ReactElement;
  /** Follows the header, and stays at the top once it is there. */
  pinned?: ReactElement;
  /** Stands right before the first row, where there is one. */
  lead?: ReactElement;
  /** Free space below the last row, for buttons that float there. */
  endSpace?: number;
  /** Further pages come by a button with this text, not by scrolling. */
  moreText?: string;
}

const PINNED = Symbol('pinned');
const LEAD = Symbol('lead');

const fills = { flexGrow: 1 } as const;

/** A list of anything, page after page; or why there is nothing in it. */
export function ListPage<Row>({
  list,
  renderRow,
  typeOf,
  skeleton,
  header,
  pinned,
  // Between its other parts and what floats at its end, a page has little room.
  empty = <EmptyResults isPart={Boolean(header && pinned)} />,
  lead,
  endSpace = 60,
  moreText,
}: ListPageProps<Row>) {
  const { rows, isFinished, hasFailed, loadMore, reload } = list;
  const isFilled = rows.length > 0;
  const isPinned = Boolean(pinned);
  const isLed = isFilled && Boolean(lead);
  const lines = useMemo(
    () => [...(isPinned ? [PINNED] : []), ...(isLed ? [LEAD] : []), ...rows],
    [isPinned, isLed, rows],
  );
  const scroller = useRef<FlashListRef<Row | symbol>>(null);
  // A list that begins anew begins at its top.
  useLayoutEffect(() => {
    if (!isFilled) scroller.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isFilled]);
  // A failed page waits for the donor, not for the next movement.
  const comesByItself = isFilled && !isFinished && !hasFailed && !moreText;

  return (
    <VirtualList<Row | symbol>
      ref={scroller}
      data={lines}
      renderItem={({ item }) => (item === PINNED ? pinned : item === LEAD ? lead : renderRow(item as Row))}
      // A list that has become shorter asks for rows that are gone.
      getItemType={item => (typeof item === 'symbol' ? item.description : item && typeOf?.(item))}
      stickyHeaderIndices={isPinned ? [0] : undefined}
      onEndReached={comesByItself ? loadMore : undefined}
      onEndReachedThreshold={0.2}
      ListHeaderComponent={header}
      ListFooterComponent={
        isFilled ? (
          <Box style={{ paddingBottom: endSpace }}>{!isFinished && <NextPage {...list} moreText={moreText} />}</Box>
        ) : hasFailed ? (
          <FailedToLoad onRetry={reload} isPart={Boolean(header && pinned)} />
        ) : isFinished ? (
          empty
        ) : (
          skeleton
        )
      }
      contentContainerStyle={fills}
      ListFooterComponentStyle={fills}
    />
  );
}

function NextPage({ isLoading, hasFailed, loadMore, moreText }: Pages<unknown> & { moreText?: string }) {
  if (hasFailed) return <FailedToLoad isPart onRetry={loadMore} />;
  return (
    <Box alignItems="center" padding="l">
      {moreText && !isLoading ? (
        <DonateButton
          dimension={{ height: BUTTON_HEIGHT, width: 200 }}
          withBorder
          text={{ title: moreText }}
          onPress={loadMore}
        />
      ) : (
        <LoadingSpinner size={40} />
      )}
    </Box>
  );
}
