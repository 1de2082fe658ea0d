/*
 * Draws the home tab: the header at once, then the scrolling page with campaigns and themed
 * sections. Content joins the loaded sections with what the store holds to decide between the
 * page, a skeleton and a failure notice. The sheet of countries sits beside the scroll view, and a
 * section can open it through setModalVisible.
 */
import { useCallback, useMemo, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { RefreshControl } from '../../components/list/RefreshControl';
import { FailedToLoad } from '../../components/page/FailedToLoad';
import { LightPage } from '../../components/page/LightPage';
import { TrendBar } from '../../components/page/TrendBar';
import { useAppSelector } from '../../hooks/store';
import { fetchCode, readyCode } from '../../hooks/useCode';
import { useIsSeen } from '../../hooks/useIsSeen';
import { appStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import { showNativeToast } from '../../platform/nativeToast';
import { CampaignBanner } from './CampaignBanner';
import { HomeHeader } from './HomeHeader';
import { useHub, usePopUpAdvert, useVoiceTip } from './hub/useHub';
import { SectionsSkeleton } from './SectionsSkeleton';
import { ThemeSelector } from './sections/ThemeSelector';
import { isTabList } from './sectionTabs';
import { useHomePage } from './useHomePage';
import { useHomeVisits } from './useHomeVisits';
import { VoiceTip } from './VoiceTip';

/**
 * Kept outside the component, so that readyCode and fetchCode are given the very same function at
 * every drawing.
 */
const countrySheet = () => import('./CountrySheet');

/** The sheet of all countries, whose code comes when a donor first asks for it. */
function useCountrySheet() {
  const [isOpen, setOpen] = useState(false);
  // Empty until the code is here, and then no sheet is drawn at all.
  const CountrySheet = readyCode(countrySheet);
  // The state changes only after the code has come; that change redraws the hook, which can then
  // find the component. If the code can't be fetched, a toast says so and the state stays as it
  // was. The empty list keeps this one function for the sections across drawings.
  const setModalVisible = useCallback((isVisible: boolean) => {
    fetchCode(countrySheet).then(
      () => setOpen(isVisible),
      () => showNativeToast(appStrings.kit.failedToLoad),
    );
  }, []);
  return {
    setModalVisible,
    countrySheet: CountrySheet && <CountrySheet isOpen={isOpen} onClose={() => setOpen(false)} />,
  };
}

function Content() {
  const hasVoiceTip = useVoiceTip();
  const page = useHomePage();
  // Stays undefined while there is no data, which is how the page below tells "still loading" from
  // "nothing there".
  const sections = useMemo(() => page.data?.filter(section => !isTabList(section)), [page.data]);
  const hasMore = useAppSelector(
    ({ main, globalData }) => main.campaignsList.length > 0 || globalData.suggestedLinks.length > 0,
  );
  // A failed load always counts as missing. An empty list does so only without campaigns and
  // links; undefined sections don't, as undefined === 0 is false, and the skeleton shows.
  const isMissing = page.state === 'failed' || (sections?.length === 0 && !hasMore);
  const onScroll = useHomeVisits();
  const { setModalVisible, countrySheet } = useCountrySheet();
  return (
    <>
      <ScrollView
        onScroll={onScroll}
        scrollEventThrottle={100}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, isMissing && styles.failed]}
        refreshControl={<RefreshControl refreshing={page.isRefreshing} onRefresh={page.again} />}
      >
        {device.os === 'ios' && hasVoiceTip && <VoiceTip />}
        {isMissing ? (
          <FailedToLoad onRetry={page.again} />
        ) : (
          <>
            <TrendBar />
            <CampaignBanner />
            {sections ? <ThemeSelector themeData={sections} setModalVisible={setModalVisible} /> : <SectionsSkeleton />}
          </>
        )}
      </ScrollView>
      {countrySheet}
    </>
  );
}

export default function Home() {
  useHub();
  usePopUpAdvert();
  // The bars come first, and their page a moment later.
  const hasBars = useIsSeen();
  return (
    <LightPage>
      <HomeHeader />
      {hasBars && <Content />}
    </LightPage>
  );
}

/**
 * When loading failed, the content grows to the full height, which gives the notice the whole
 * page.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 12, paddingBottom: 40, gap: 32 },
  failed: { flexGrow: 1 },
});
