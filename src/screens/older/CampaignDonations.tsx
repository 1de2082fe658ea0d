/*
 * Lists the causes that the service gives for one campaign, and sends each gift on to the page
 * that suits its cause. The figures, the instalment button and the quick record of a row go by the
 * cause's own TypeId, not by one type for the whole list. Above the rows stands a button that
 * gives to the campaign as a whole.
 */
import { DonateButton } from '../../components/DonateButton';
import { fetchCampaignCausesCategories, fetchFastDonationCompaignDetails } from '../../domain/catalogue/campaigns';
import { DonationType } from '../../domain/common/kinds';
import { useAppDispatch } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { usePages } from '../../hooks/usePages';
import { legacyStrings } from '../../localization/legacyStrings';
import type { CampaignInfo } from '../../services/records/catalogue';
import { Box } from '../../theme/kit';
import { CauseWithBar, GivingButtons } from './CauseWithBar';
import { OlderList } from './OlderList';
import { campaignFigures, hasInstalments, isFixed, isGeneral, type OlderCause, quickRecord } from './olderCauses';

/** The causes of a campaign, each with all that can be done for it. */
export default function CampaignDonations({ item: campaign }: { item: CampaignInfo }) {
  const { CampaignId, LinkUrl } = campaign;
  const dispatch = useAppDispatch();
  const { navigate, openLink } = useNavigation();
  const list = usePages<OlderCause>(() => dispatch(fetchCampaignCausesCategories(CampaignId)));

  function give(item: OlderCause) {
    // Only a general cause with neither a fixed nor a default price goes to the basket page. With
    // a DefaultPrice of 0 it goes there; with 75 it goes to the quick modal, whose record then
    // carries 75 as FixedPrice.
    const isOpen = isGeneral(item) && !isFixed(item) && !item.DefaultPrice;
    if (isOpen) navigate('AddToBasket', { DonationType: DonationType(item), item });
    else navigate('FastDonationModal', { item: quickRecord(item, item.TypeId, CampaignId), isCampaign: true });
  }
  function giveAtOnce() {
    if (LinkUrl) return openLink(LinkUrl);
    // Not awaited: the page opens at once, while the answer may still be on its way. A campaign
    // with a link gets neither this request nor the page.
    dispatch(fetchFastDonationCompaignDetails(CampaignId));
    navigate('CustomFastDonation');
  }
  return (
    <OlderList
      title={legacyStrings.campaignDonations}
      list={list}
      renderRow={cause => (
        <CauseWithBar
          cause={cause}
          figures={campaignFigures(cause)}
          onOpen={() => (isFixed(cause) ? give(cause) : navigate('DonationDetails', { item: cause, CampaignId }))}
        >
          <GivingButtons
            cause={cause}
            hasInstalments={hasInstalments(cause, cause.TypeId)}
            onGive={() => give(cause)}
          />
        </CauseWithBar>
      )}
    >
      <Box paddingHorizontal="l" paddingVertical="s" backgroundColor="White">
        <DonateButton withBorder text={{ title: legacyStrings.fastDonation }} onPress={giveAtOnce} />
      </Box>
    </OlderList>
  );
}
