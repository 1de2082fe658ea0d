import { CauseSkeleton } from '../../components/cause/CauseSkeleton';
import { FailedToLoad } from '../../components/page/FailedToLoad';
import { Header } from '../../components/page/Header';
import { DonationType } from '../../domain/common/kinds';
import { useNavigation } from '../../hooks/useNavigation';
import type { Id } from '../../services/records/replies';
import { Box } from '../../theme/kit';
import { type ListingItem, requestFor } from './cause';
import { LoadedCause } from './LoadedCause';
import { useCause } from './useCause';

interface CausePageProps {
  item: ListingItem;
  campaignId?: Id | null;
  isCreateMirelCampaign?: boolean;
  /** Inside another screen, which has its own way back. */
  isEmbedded?: boolean;
}

/** The page of one cause: waiting, not found, or there. */
export function CausePage({ item, campaignId, isCreateMirelCampaign = false, isEmbedded = false }: CausePageProps) {
  const { goBack } = useNavigation();
  const { record, isLoading, load } = useCause(requestFor(item, campaignId));
  const kind = DonationType(record, item.IsPrivateProject);
  if (record && kind) {
    return (
      <LoadedCause
        record={record}
        kind={kind}
        item={item}
        isCreateMirelCampaign={isCreateMirelCampaign}
        isEmbedded={isEmbedded}
      />
    );
  }
  return (
    <Box flex={1} backgroundColor="White">
      {!isEmbedded && (
        <Box position="absolute" top={0} start={0} end={0} zIndex={1}>
          <Header left={{ icon: 'arrowBack', onPress: goBack }} />
        </Box>
      )}
      {isLoading ? <CauseSkeleton /> : <FailedToLoad onRetry={load} />}
    </Box>
  );
}
