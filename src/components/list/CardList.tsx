import { type ComponentType, type ReactElement, useCallback, useMemo } from 'react';
import { useDesign } from '../../contexts/DesignContext';
import { designStyleCard } from '../../contexts/design';
import { appStrings, legacyStrings } from '../../localization/strings';
import type { DonationItem } from '../../services/records/catalogue';
import { Box, Text } from '../../theme/kit';
import { CauseCard, type CauseProps } from '../cause/CauseCard';
import { CauseRow } from '../cause/CauseRow';
import { type CardPurpose, useCardActions } from '../cause/useCardActions';
import { BUTTON_HEIGHT, DonateButton } from '../DonateButton';
import { LoadingSpinner } from '../motion/LoadingSpinner';
import { FailedToLoad } from '../page/FailedToLoad';
import { CardPlaceholders } from './CardSkeletons';
import { EmptyResults } from './EmptyResults';
import { VirtualList } from './VirtualList';

interface CardListProps extends CardPurpose {
  items: readonly DonationItem[];
  /** A page is on its way. */
  isLoading: boolean;
  /** No further page exists. */
  isFinished: boolean;
  /** The last page did not come. */
  hasFailed?: boolean;
  /** How many match in all; 0 is not told. */
  total?: number;
  onLoadMore: () => void;
  /** Asks for the first page again. */
  onRetry: () => void;
  /** What stands here when nothing matches. */
  empty?: ReactElement;
  /** Stands above the cards and leaves with them. */
  header?: ReactElement;
  /** Follows the header, and stays at the top once it is there. */
  pinned?: ReactElement;
  /** Free space below the last card, for buttons that float there. */
  endSpace?: number;
}

/** Causes as cards or as compact rows, page after page; or why there are none. */
export function CardList({ empty = <EmptyResults />, ...list }: CardListProps) {
  const { items, isLoading, isFinished, hasFailed, header, pinned, onRetry } = list;
  const { design } = useDesign();
  if (items.length > 0) return <Cards {...list} />;
  const isOnItsWay = isLoading && !isFinished;
  return (
    <>
      {header}
      {pinned}
      {isOnItsWay && <CardPlaceholders design={design} />}
      {!isOnItsWay && (hasFailed ? <FailedToLoad onRetry={onRetry} /> : empty)}
    </>
  );
}

/** Two rows may stand before the cards. */
type Row = 'pinned' | 'count' | DonationItem;

interface Look {
  Cause: ComponentType<CauseProps>;
  space: number;
  inset?: 'l';
}

const cards: Look = { Cause: CauseCard, space: 16, inset: 'l' };
const compactRows: Look = { Cause: CauseRow, space: 2 };

function Cards({
  items,
  isFinished,
  hasFailed,
  total = 0,
  onLoadMore,
  header,
  pinned,
  endSpace = 60,
  isCreateMirelCampaign,
  onChoosePayment,
}: Omit<CardListProps, 'empty'>) {
  const actions = useCardActions({ isCreateMirelCampaign, onChoosePayment });
  const { design } = useDesign();
  const { Cause, space, inset } = design === designStyleCard ? cards : compactRows;
  const isPinned = Boolean(pinned);
  const rows = useMemo(() => [...(isPinned ? ['pinned' as const] : []), 'count' as const, ...items], [isPinned, items]);

  const renderItem = useCallback(
    ({ item: row }: { item: Row }) => {
      if (row === 'pinned') return pinned;
      if (row === 'count') return <Count total={total} />;
      return (
        <Box paddingHorizontal={inset} style={{ paddingBottom: space }}>
          <Cause item={row} actions={actions} isCreateMirelCampaign={isCreateMirelCampaign} />
        </Box>
      );
    },
    [Cause, inset, space, pinned, total, actions, isCreateMirelCampaign],
  );
  return (
    <VirtualList<Row>
      key={design}
      data={rows}
      renderItem={renderItem}
      getItemType={row => (typeof row === 'string' ? row : row.PaidThroughId)}
      stickyHeaderIndices={isPinned ? [0] : undefined}
      // A failed page waits for the donor, not for the next movement.
      onEndReached={isFinished || hasFailed ? undefined : onLoadMore}
      onEndReachedThreshold={0.2}
      ListHeaderComponent={header}
      ListFooterComponent={
        <Box style={{ paddingBottom: endSpace }}>
          {!isFinished && <NextPage hasFailed={hasFailed} onRetry={onLoadMore} />}
        </Box>
      }
    />
  );
}

const Count = ({ total }: { total: number }) => (
  <Box flexDirection="row" justifyContent="flex-end" paddingHorizontal="l" paddingTop="m" paddingBottom="s">
    {total > 0 && (
      <>
        <Text variant="bodyMeduim">{total}</Text>
        <Text variant="bodyRegular">{` ${appStrings.projects.result}`}</Text>
      </>
    )}
  </Box>
);

const NextPage = ({ hasFailed, onRetry }: { hasFailed?: boolean; onRetry: () => void }) => (
  <Box alignItems="center" padding="l">
    {hasFailed ? (
      <>
        <Text variant="bodyRegular" textAlign="center" marginBottom="s">
          {appStrings.kit.failedToLoadDesc}
        </Text>
        <DonateButton
          dimension={{ height: BUTTON_HEIGHT, width: 200 }}
          withBorder
          text={{ title: legacyStrings.reload }}
          onPress={onRetry}
        />
      </>
    ) : (
      <LoadingSpinner size={40} />
    )}
  </Box>
);
