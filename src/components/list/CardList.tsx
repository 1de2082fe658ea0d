/*
 * Draws a list of causes in the design that the donor has chosen, as cards or as compact rows. The
 * design picks a Look, which names the component for a cause and the spacing around it; ListPage
 * does the listing and gets the rest of the props unchanged. One set of card actions is made here
 * and shared by all rows.
 */
import { type ComponentType, memo } from 'react';
import { useDesign } from '../../contexts/DesignContext';
import { designStyleCard } from '../../contexts/design';
import { appStrings } from '../../localization/strings';
import type { DonationItem } from '../../services/records/catalogue';
import { Box, Text } from '../../theme/kit';
import { CauseCard, type CauseProps } from '../cause/CauseCard';
import { CauseRow } from '../cause/CauseRow';
import { type CardPurpose, useCardActions } from '../cause/useCardActions';
import { CardPlaceholders } from './CardSkeletons';
import { ListPage, type ListPageProps } from './ListPage';

export interface CardListProps
  extends CardPurpose,
    Pick<ListPageProps<DonationItem>, 'list' | 'empty' | 'header' | 'pinned' | 'endSpace'> {
  /** How many match in all; 0 is not told. */
  total?: number;
}

/**
 * What differs between the two designs. Without an inset a row gets no side padding and reaches
 * the edges of the list.
 */
interface Look {
  Cause: ComponentType<CauseProps>;
  space: number;
  inset?: 'l';
}

const cards: Look = { Cause: CauseCard, space: 16, inset: 'l' };
const compactRows: Look = { Cause: CauseRow, space: 2 };

/** Causes as cards or as compact rows. They stay as they are while something opens over them. */
export const CardList = memo(
  ({ total = 0, isCreateMirelCampaign, onChoosePayment, campaign, ...page }: CardListProps) => {
    const actions = useCardActions({ isCreateMirelCampaign, onChoosePayment, campaign });
    // Read from context, so a change of design redraws the list even though memo sees the same
    // props.
    const { design } = useDesign();
    const { Cause, space, inset } = design === designStyleCard ? cards : compactRows;
    // The design is the key, so switching it mounts a new ListPage instead of reusing one whose
    // rows had other heights. Each row's PaidThroughId serves as its type.
    return (
      <ListPage
        key={design}
        {...page}
        renderRow={cause => (
          <Box paddingHorizontal={inset} style={{ paddingBottom: space }}>
            <Cause item={cause} actions={actions} isCreateMirelCampaign={isCreateMirelCampaign} />
          </Box>
        )}
        typeOf={cause => cause.PaidThroughId}
        skeleton={<CardPlaceholders design={design} />}
        lead={<Count total={total} />}
      />
    );
  },
);

/**
 * A total of 0 hides the words but keeps the padded box, so some space always remains above the
 * first cause.
 */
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
