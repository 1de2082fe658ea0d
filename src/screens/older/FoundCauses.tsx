/*
 * Runs a search for causes by the ids it is given and lists what comes back, each with buttons to
 * give, to share and to look closer. A guest who wants to share is sent to sign in first: the
 * cause waits in a ref and is shared on the way back. The filters of the search serve the request
 * and also the record that goes along with a gift.
 */
import { useRef } from 'react';
import { EmptyResults } from '../../components/list/EmptyResults';
import { useShare } from '../../components/share/useShare';
import { useAppSelector } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { usePages } from '../../hooks/usePages';
import { useScreenReturn } from '../../hooks/useScreenFocus';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import { webServices } from '../../services/client';
import { isSignedIn } from '../../store/selectors';
import { Text } from '../../theme/kit';
import { BarButton, CauseWithBar, shared } from './CauseWithBar';
import { OlderList } from './OlderList';
import {
  type CauseSearch,
  filtersOf,
  foundFigures,
  isSponsorship,
  type OlderCause,
  quickRecord,
  recordedSearch,
} from './olderCauses';

interface FoundCausesProps extends CauseSearch {
  title?: string;
}

/** What a search of the older pages has found. */
export default function FoundCauses({ title, ...search }: FoundCausesProps) {
  const { navigate } = useNavigation();
  const { share } = useShare();
  const isDonor = useAppSelector(isSignedIn);
  // One tuple feeds both the request and recordedSearch, so the two can't differ. For typeId 2 and
  // countryId 101 it is 0, 2, 0, 0, 0, 101, 0, 0.
  const filters = filtersOf(search);
  const list = usePages<OlderCause>(() => webServices.GetDonorDonationListSearchNew(...filters));

  /** What a guest wants to share: shares earn a donor points. */
  const wanted = useRef<OlderCause>(undefined);
  const shareCause = (cause: OlderCause) => void share({ item: shared(cause) });
  // The ref is cleared on a return whether or not the guest has signed in. If it were kept, a
  // cause given up long ago would be shared at some later return.
  useScreenReturn(() => {
    if (wanted.current && isDonor) shareCause(wanted.current);
    wanted.current = undefined;
  });
  function signInToShare(category: OlderCause) {
    // Set before leaving, as the return handler reads it; a ref outlives renders without causing
    // one.
    wanted.current = category;
    navigate('Login', { category });
  }

  const texts = appStrings.older;
  return (
    <OlderList
      title={title}
      list={list}
      lead={
        <Text variant="bodyRegular" color="Muted" margin="l">
          {texts.found.replace('{0}', String(list.rows.length))}
        </Text>
      }
      empty={<EmptyResults title={texts.noneFound} desc="" />}
      renderRow={cause => {
        const open = () => navigate('DonationDetails', { item: cause });
        // The record takes the type that was searched for, not the cause's own: with typeId 2 it
        // asks for a fifth of the cost.
        const give = () =>
          navigate('FastDonationModal', {
            item: quickRecord(cause, search.typeId),
            screen: 'SearchResult',
            searchQuery: recordedSearch(filters, webServices.language),
          });
        return (
          <CauseWithBar cause={cause} figures={foundFigures(cause)} onOpen={open}>
            <BarButton
              icon="giveHand"
              title={isSponsorship(cause) ? texts.sponsorNow : legacyStrings.donateNow}
              cause={cause}
              onPress={give}
            />
            <BarButton
              icon="share"
              title={legacyStrings.share}
              cause={cause}
              onPress={() => (isDonor ? shareCause(cause) : signInToShare(cause))}
            />
            <BarButton icon="list" title={legacyStrings.details} cause={cause} onPress={open} />
          </CauseWithBar>
        );
      }}
    />
  );
}
