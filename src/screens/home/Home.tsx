import { useCallback, useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { RefreshControl } from '../../components/list/RefreshControl';
import { FailedToLoad } from '../../components/page/FailedToLoad';
import { FocusAwareStatusBar } from '../../components/page/FocusAwareStatusBar';
import { TrendBar } from '../../components/page/TrendBar';
import { GetHVAppHomePageInfo } from '../../domain/session/home';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { fetchCode, readyCode } from '../../hooks/useCode';
import { appStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import { showNativeToast } from '../../platform/nativeToast';
import { Box } from '../../theme/kit';
import { CampaignBanner } from './CampaignBanner';
import { HomeHeader } from './HomeHeader';
import { useHub, usePopUpAdvert, useVoiceTip } from './hub/useHub';
import { SectionsSkeleton } from './SectionsSkeleton';
import { ThemeSelector } from './sections/ThemeSelector';
import { isTabList } from './sectionTabs';
import { useHomeVisits } from './useHomeVisits';
import { VoiceTip } from './VoiceTip';

/** The start has asked for the home data. When it isn't there by now, that request may be lost: ask again. */
const SECOND_TRY = 3000;
const LONGEST_WAIT = 10_000;

function useReload() {
  const dispatch = useAppDispatch();
  const [isReloading, setReloading] = useState(false);
  const reload = useCallback(async () => {
    setReloading(true);
    await dispatch(GetHVAppHomePageInfo()).catch(() => {});
    setReloading(false);
  }, [dispatch]);
  return { isReloading, reload };
}

/** Whether the donor has waited in vain for the first home data. */
function useWaitsInVain(isWaiting: boolean): boolean {
  const dispatch = useAppDispatch();
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const giveUp = () => setLate(true);
    const timers = [
      setTimeout(() => dispatch(GetHVAppHomePageInfo()).then(giveUp, giveUp), SECOND_TRY),
      setTimeout(giveUp, LONGEST_WAIT),
    ];
    return () => timers.forEach(clearTimeout);
  }, [isWaiting, dispatch]);
  return isWaiting && isLate;
}

function Sections({ setModalVisible }: { setModalVisible: (isVisible: boolean) => void }) {
  const mainList = useAppSelector(({ main }) => main.mainList);
  const sections = useMemo(() => mainList.filter(section => !isTabList(section)), [mainList]);
  if (mainList.length === 0) return <SectionsSkeleton />;
  return <ThemeSelector themeData={sections} setModalVisible={setModalVisible} />;
}

const countrySheet = () => import('./CountrySheet');

/** The sheet of all countries, whose code comes when a donor first asks for it. */
function useCountrySheet() {
  const [isOpen, setOpen] = useState(false);
  const CountrySheet = readyCode(countrySheet);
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

export default function Home() {
  useHub();
  usePopUpAdvert();
  const hasVoiceTip = useVoiceTip();
  const { isReloading, reload } = useReload();
  const isLate = useWaitsInVain(useAppSelector(({ main }) => main.mainList.length === 0));
  const onScroll = useHomeVisits();
  const { setModalVisible, countrySheet } = useCountrySheet();
  return (
    <Box flex={1} backgroundColor="White">
      <FocusAwareStatusBar barStyle="dark-content" />
      <HomeHeader />
      <ScrollView
        onScroll={onScroll}
        scrollEventThrottle={100}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl refreshing={isReloading} onRefresh={reload} />}
      >
        {device.os === 'ios' && hasVoiceTip && <VoiceTip />}
        {isLate ? (
          <FailedToLoad onRetry={reload} isRetrying={isReloading} />
        ) : (
          <>
            <TrendBar />
            <CampaignBanner />
            <Sections setModalVisible={setModalVisible} />
          </>
        )}
      </ScrollView>
      {countrySheet}
    </Box>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingTop: 12, paddingBottom: 40, gap: 32 } });
