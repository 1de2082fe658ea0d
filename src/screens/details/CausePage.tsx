import { CauseSkeleton } from '../../components/cause/CauseSkeleton';
import { ResultPage } from '../../components/page/ResultPage';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import type { Id } from '../../services/records/replies';
import type { ListingItem } from './cause';
import { LoadedCause } from './LoadedCause';
import { useCause } from './useCause';

interface CausePageProps {
  item: ListingItem;
  campaignId?: Id | null;
  isCreateMirelCampaign?: boolean;
  /** Inside another screen, which has its own way back. */
  isEmbedded?: boolean;
}

function Gone() {
  const { navigate, goBack } = useNavigation();
  const { kit, CartStrings } = appStrings;
  return (
    <ResultPage
      drawing="noResults"
      title={kit.causeGone}
      text={kit.causeGoneDesc}
      buttons={[
        { title: CartStrings.homePage, onPress: () => navigate('MainPage') },
        { title: kit.back, onPress: goBack },
      ]}
    />
  );
}

/** The page of one cause: waiting, not found, or there. */
export function CausePage({ item, campaignId, isEmbedded = false, ...purpose }: CausePageProps) {
  const { goBack } = useNavigation();
  const cause = useCause(item, campaignId);
  return (
    <WhenLoaded page={cause} waiting={<CauseSkeleton />} onBack={isEmbedded ? undefined : goBack}>
      {found =>
        found === 'gone' ? <Gone /> : <LoadedCause {...found} item={item} isEmbedded={isEmbedded} {...purpose} />
      }
    </WhenLoaded>
  );
}
