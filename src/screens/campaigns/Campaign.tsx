/*
 * Puts together the page of one campaign: picture, bar, scrolling body, foot bar and sheets.
 * useWaysToGive loads the packages and hands out the two ways to a donation; showProducts goes
 * both to the foot bar and, through useBar, to the menu, each with its own event. The scroller ref
 * ties them to the page: DetailPage receives it, and both ways scroll through it before they lead
 * on. When the load says that the campaign is gone, CauseGone takes the place of the whole page.
 */
import { useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { CauseGone } from '../../components/cause/CauseGone';
import { Snowfall } from '../../components/motion/Snowfall';
import { DetailPage } from '../../components/page/DetailPage';
import { PartMissing } from '../../components/page/PartMissing';
import { useBasketButton } from '../../components/page/useBasketButton';
import { deeplinkRoutes } from '../../components/share/shareItem';
import { useShareButton } from '../../components/share/useShare';
import { usePageMenu } from '../../components/sheet/Menu';
import { useSheet } from '../../components/sheet/Sheet';
import { loadPackages } from '../../domain/catalogue/campaigns';
import { useAppDispatch } from '../../hooks/store';
import { useLoaded } from '../../hooks/useLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { pickImage } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import { type RecordingProperties, sessionRecording } from '../../platform/sessionRecording';
import type { CampaignInfo } from '../../services/records/catalogue';
import { ActionBar } from './ActionBar';
import { CampaignBody } from './CampaignBody';
import { CountrySearch } from './CountrySearch';
import { log, pageName, tellVisit } from './campaignReports';
import { Ice } from './Ice';

/** The campaign's packages that can be given at once, if it has any. They are asked for when the page opens. */
function usePackages({ CampaignId }: CampaignInfo) {
  const dispatch = useAppDispatch();
  return useLoaded(() => dispatch(loadPackages(CampaignId)), { ages: true });
}

/** The time in which the page's bar turns white before another page covers it. */
const SCROLL = 200;

type ShowProducts = (event: string, properties: RecordingProperties) => void;

/** The ways from a campaign to a donation. The page first scrolls to its end. */
function useWaysToGive(campaign: CampaignInfo) {
  const { navigate, openLink } = useNavigation();
  const { data: packages, state, isGone, again } = usePackages(campaign);
  // A link of the campaign's own or at least one fast-donation package is enough. An empty list
  // has the length 0 and counts as none.
  const canGiveAtOnce = campaign.LinkUrl || packages?.FastDonationPackages?.length;
  // Null while no scroll view is mounted, hence the optional calls below.
  const scroller = useRef<ScrollViewInstance>(null);
  function showProducts(event: string, properties: RecordingProperties) {
    scroller.current?.scrollToEnd();
    sessionRecording.logEvent(event, properties);
    setTimeout(() => navigate('CampaignCausesList', { item: campaign }), SCROLL);
  }
  function giveAtOnce() {
    scroller.current?.scrollToEnd();
    sessionRecording.logEvent('Campaign Fast Donation BTN');
    // The campaign's own link goes before its packages and opens without the wait. Without a link
    // there is at least one package here, because this function is handed out only if
    // canGiveAtOnce holds.
    if (campaign.LinkUrl) openLink(campaign.LinkUrl);
    else setTimeout(() => navigate('CustomFastDonation', { campaign: packages }), SCROLL);
  }
  // An undefined giveAtOnce leaves the second button out of the foot bar. A failed load offers a
  // retry only while there is no other way to give at once: with a LinkUrl, askForPackages stays
  // undefined and the page shows no notice.
  return {
    isGone,
    scroller,
    showProducts,
    giveAtOnce: canGiveAtOnce ? giveAtOnce : undefined,
    askForPackages: state === 'failed' && !canGiveAtOnce ? again : undefined,
  };
}

/**
 * Builds the buttons of the page's bar. The menu is returned beside them, since it has to be
 * rendered among the page's sheets and not in the bar.
 */
function useBar(campaign: CampaignInfo, name: string | undefined, showProducts: ShowProducts) {
  const { ViewCampaignProduct } = appStrings.campain;
  const report = { pageName: pageName(), itemName: ViewCampaignProduct };
  const products = {
    icon: 'cards',
    text: ViewCampaignProduct,
    // Takes the same way as the foot bar's button, but is reported under another event that names
    // the page and the item.
    onPress: () => showProducts('three_dots_menu_item_click', report),
  } as const;
  const { button, menu } = usePageMenu([products], pageName());
  const share = useShareButton({
    item: campaign,
    deeplinkRoute: deeplinkRoutes.campaign,
    deeplinkParams: campaign.CampaignId,
  });
  return { buttons: [share, useBasketButton(`${pageName()}_${name}`), button], menu };
}

/** One campaign of the charity. */
export default function Campaign({ item }: { item: CampaignInfo }) {
  const { goBack } = useNavigation();
  const countries = useSheet();
  const { isGone, scroller, showProducts, giveAtOnce, askForPackages } = useWaysToGive(item);
  const name = isRTL ? item.ArName : item.EnName;
  const { buttons, menu } = useBar(item, name, showProducts);
  const picture = pickImage(item, 'ImageBannerUrl');
  useScreenFocus(() => tellVisit(item));

  function leave() {
    log('backbutton');
    goBack();
  }
  // Comes after all hooks: isGone can change between renders, and an earlier return would change
  // the number of hooks that React sees.
  if (isGone) return <CauseGone />;
  return (
    <DetailPage
      head="campaign"
      picture={picture}
      drawing={picture && item.EnableTheme && <Snowfall />}
      edge={item.EnableTheme && <Ice />}
      title={name}
      onBack={leave}
      buttons={buttons}
      scroll={scroller}
      foot={<ActionBar onShowProducts={() => showProducts('Campaign product BTN', {})} onFastDonation={giveAtOnce} />}
      sheets={
        <>
          <CountrySearch campaign={item} {...countries.props} />
          {menu}
        </>
      }
    >
      {askForPackages && <PartMissing text={appStrings.campain.packagesMissing} onRetry={askForPackages} />}
      <CampaignBody item={item} onShowCountries={countries.open} />
    </DetailPage>
  );
}
