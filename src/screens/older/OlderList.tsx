/*
 * Lays out an older list page: a header with a way back, the caller's children, then the list in
 * the space that is left. It holds no state; list, renderRow and empty pass through to ListPage as
 * they come.
 */
import type { ReactNode } from 'react';
import { CardRowSkeletons } from '../../components/list/CardRow';
import { ListPage, type ListPageProps } from '../../components/list/ListPage';
import { type BarButton, Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { useNavigation } from '../../hooks/useNavigation';
import { Box } from '../../theme/kit';
import type { OlderCause } from './olderCauses';

interface OlderListProps extends Pick<ListPageProps<OlderCause>, 'list' | 'renderRow' | 'empty' | 'lead'> {
  title?: string;
  buttons?: readonly BarButton[];
  /** Between the bar and the list. */
  children?: ReactNode;
}

/** A list of the older pages. */
export function OlderList({ title, buttons, lead = <Box height={16} />, children, ...list }: OlderListProps) {
  const { goBack } = useNavigation();
  // The children stand outside ListPage, so they don't scroll with its rows. A caller's lead
  // replaces the default space of 16.
  return (
    <LightPage backgroundColor="Background">
      <Header backgroundColor="White" onBack={goBack} title={title} buttons={buttons} />
      {children}
      <Box flex={1}>
        <ListPage {...list} lead={lead} skeleton={<CardRowSkeletons height={226} />} />
      </Box>
    </LightPage>
  );
}
