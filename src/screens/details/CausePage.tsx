import { CauseGone } from '../../components/cause/CauseGone';
import { CauseSkeleton } from '../../components/cause/CauseSkeleton';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { DonationType } from '../../domain/common/kinds';
import { useNavigation } from '../../hooks/useNavigation';
import type { Id } from '../../services/records/replies';
import type { ListingItem } from './cause';
import { LoadedCause } from './LoadedCause';
import { useCause } from './useCause';

interface CausePageProps {
  item: ListingItem;
  campaignId?: Id;
  isCreateMirelCampaign?: boolean;
  /** Inside another screen, which has its own way back. */
  isEmbedded?: boolean;
}

/** The page of one cause: waiting, not found, or there. */
export function CausePage({ item, campaignId, isEmbedded = false, ...purpose }: CausePageProps) {
  const { goBack } = useNavigation();
  const cause = useCause(item, campaignId);
  return (
    <WhenLoaded page={cause} waiting={<CauseSkeleton />} onBack={isEmbedded ? undefined : goBack}>
      {record => {
        const kind = DonationType(record, item.IsPrivateProject);
        // The charity doesn't know it any more, or it is nothing that can be given to.
        if (!kind) return <CauseGone />;
        return <LoadedCause record={record} kind={kind} item={item} isEmbedded={isEmbedded} {...purpose} />;
      }}
    </WhenLoaded>
  );
}
