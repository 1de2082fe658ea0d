import { useEffect, useRef } from 'react';
import { Animated, type ScrollViewInstance } from 'react-native';
import { Snowfall } from '../../components/motion/Snowfall';
import { CollapsingBar } from '../../components/page/CollapsingBar';
import { FocusAwareStatusBar } from '../../components/page/FocusAwareStatusBar';
import { StretchingPicture } from '../../components/page/StretchingPicture';
import { headerShapes } from '../../components/page/scrollHeader';
import { useScrollOffset } from '../../components/page/useScroll';
import { deeplinkRoutes } from '../../components/share/shareItem';
import { useShare } from '../../components/share/useShare';
import { useBottomModal } from '../../components/sheet/BottomModal';
import { MenuInsideModal } from '../../components/sheet/MenuInsideModal';
import { fetchFastDonationCompaignDetails } from '../../domain/catalogue/campaigns';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { pickImage } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import { type RecordingProperties, sessionRecording } from '../../platform/sessionRecording';
import type { CampaignInfo } from '../../services/records/catalogue';
import { Box } from '../../theme/kit';
import { ActionBar } from './ActionBar';
import { CampaignBody } from './CampaignBody';
import { CountrySearch } from './CountrySearch';
import { log, pageName, tellVisit } from './campaignReports';

/** Whether the campaign has packages that can be given at once. They are asked for when the page opens. */
function useHasPackages({ CampaignId }: CampaignInfo): boolean {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(fetchFastDonationCompaignDetails(CampaignId)), [dispatch, CampaignId]);
  return useAppSelector(({ fastDonationCompaignDetails }) =>
    Boolean(fastDonationCompaignDetails.FastDonationPackages?.length),
  );
}

/** The time in which the page's bar turns white before another page covers it. */
const SCROLL = 200;

/** The ways from a campaign to a donation. The page first scrolls to its end. */
function useWaysToGive(campaign: CampaignInfo) {
  const { navigate, openLink } = useNavigation();
  const hasPackages = useHasPackages(campaign);
  const scroller = useRef<ScrollViewInstance>(null);
  function showProducts(event: string, properties: RecordingProperties) {
    scroller.current?.scrollToEnd();
    sessionRecording.logEvent(event, properties);
    setTimeout(() => navigate('CampaignCausesList', { item: campaign }), SCROLL);
  }
  function giveAtOnce() {
    scroller.current?.scrollToEnd();
    sessionRecording.logEvent('Campaign Fast Donation BTN');
    if (campaign.LinkUrl) openLink(campaign.LinkUrl);
    else setTimeout(() => navigate('CustomFastDonation'), SCROLL);
  }
  return { scroller, showProducts, giveAtOnce: campaign.LinkUrl || hasPackages ? giveAtOnce : undefined };
}

function useBarButtons(campaign: CampaignInfo, name: string | undefined, showMenu: () => void) {
  const { navigate } = useNavigation();
  const { share } = useShare();
  const basketCount = useAppSelector(({ cart }) => cart.cartNumber);
  return [
    {
      icon: 'share',
      label: appStrings.componentsStrings.share,
      onPress: () =>
        void share({ item: campaign, deeplinkRoute: deeplinkRoutes.campaign, deeplinkParams: campaign.CampaignId }),
    },
    {
      icon: 'basket',
      label: appStrings.bottomTabBar.Cart,
      number: basketCount,
      onPress: () => {
        sessionRecording.logEvent('cart_icon_click', { pageName: `${pageName()}_${name}` });
        navigate('CartPage1');
      },
    },
    {
      icon: 'more',
      label: appStrings.kit.menu,
      onPress: () => {
        showMenu();
        log('three_dots_menu');
      },
    },
  ] as const;
}

function Page({ item }: { item: CampaignInfo }) {
  const { goBack } = useNavigation();
  const { y, onScroll } = useScrollOffset();
  const countrySheet = useBottomModal();
  const menuSheet = useBottomModal();
  const { scroller, showProducts, giveAtOnce } = useWaysToGive(item);
  const name = isRTL ? item.ArName : item.EnName;
  const buttons = useBarButtons(item, name, menuSheet.show);
  useScreenFocus(() => tellVisit(item));

  const { ViewCampaignProduct } = appStrings.campain;
  const inMenu = (itemName: string) => ({ pageName: pageName(), itemName });
  return (
    <Box flex={1} backgroundColor="White">
      <FocusAwareStatusBar barStyle="light-content" />
      <StretchingPicture y={y} shape={headerShapes.campaign} image={pickImage(item, 'ImageBannerUrl')}>
        {item.EnableTheme && <Snowfall />}
      </StretchingPicture>
      <Animated.ScrollView
        ref={scroller}
        onScroll={onScroll}
        scrollEventThrottle={1}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1 }}
      >
        <CampaignBody item={item} onShowCountries={countrySheet.show} />
      </Animated.ScrollView>
      <ActionBar onShowProducts={() => showProducts('Campaign product BTN', {})} onFastDonation={giveAtOnce} />
      <CollapsingBar
        y={y}
        shape={headerShapes.campaign}
        title={name}
        buttons={buttons}
        onBack={() => {
          log('backbutton');
          goBack();
        }}
      />
      <CountrySearch campaign={item} modalProps={countrySheet.modalProps} />
      <MenuInsideModal
        modalProps={menuSheet.modalProps}
        dismiss={menuSheet.dismiss}
        menuDetailsList={[
          {
            menuIcon: 'cards',
            menuTitle: ViewCampaignProduct,
            onPress: () => showProducts('three_dots_menu_item_click', inMenu(ViewCampaignProduct)),
          },
        ]}
        showGoHomeButton
        uxCamTrackingParams={inMenu(appStrings.componentsStrings.goToHomePage)}
      />
    </Box>
  );
}

/** One campaign of the charity. The open page may be given another one: that is a page of its own. */
export default function Campaign({ item }: { item: CampaignInfo }) {
  return <Page key={item.CampaignId} item={item} />;
}
