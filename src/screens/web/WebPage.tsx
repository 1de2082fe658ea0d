import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Spinner } from '../../components/common/Spinner';
import { FailedToLoad } from '../../components/FailedToLoad';
import { FocusAwareStatusBar } from '../../components/FocusAwareStatusBar';
import { Icon } from '../../components/Icon';
import { PictureMessage } from '../../components/PictureMessage';
import { ShareModal } from '../../components/share/ShareModal';
import { Touch } from '../../components/Touch';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings, legacyStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import { sessionRecording } from '../../platform/sessionRecording';
import { WebFrame } from '../../platform/WebFrame';
import { windowSize } from '../../platform/windowSize';
import { Box, Text } from '../../theme/kit';
import { HistoryButtons } from './HistoryButtons';
import { PageMenu } from './PageMenu';
import { headingOf, webAddress } from './pageAddress';
import { type PageActions, usePage } from './usePage';

interface WebPageProps {
  url?: string;
  title?: string;
}

/** A web page inside the app. */
export default function WebPage({ url, title }: WebPageProps) {
  const address = webAddress(url);
  useFocusEffect(
    useCallback(() => {
      sessionRecording.pause();
      return () => sessionRecording.resume();
    }, []),
  );
  return (
    <Box flex={1} backgroundColor="White">
      <FocusAwareStatusBar barStyle="dark-content" />
      {address ? (
        <Browser key={address} asked={address} title={title || headingOf(address)} />
      ) : (
        <>
          <PageHeader title={title ?? ''} />
          <PictureMessage drawing="failedToLoad" title={appStrings.kit.failedToLoad} />
        </>
      )}
    </Box>
  );
}

function Browser({ asked, title }: { asked: string; title: string }) {
  const { address, actions, frame, isLoading, hasFailed, isSharing, endSharing } = usePage(asked);
  const item = { EnName: 'Halvera', ArName: 'هالفيرا', ShareLinkEn: address, ShareLinkAr: address };
  return (
    <>
      <PageHeader title={title} actions={actions} />
      <Box flex={1}>
        {frame && <WebFrame {...frame} title={title} />}
        {hasFailed && (
          <Box backgroundColor="White" style={StyleSheet.absoluteFill}>
            <FailedToLoad onRetry={actions.refresh} />
          </Box>
        )}
        {isLoading && <Spinner style={styles.spinner} />}
      </Box>
      {device.os === 'ios' && <BottomBar actions={actions} />}
      <ShareModal showModal={isSharing} onPressClose={endSharing} item={item} />
    </>
  );
}

function PageHeader({ title, actions }: { title: string; actions?: PageActions }) {
  const { top } = useSafeAreaInsets();
  const { goBack } = useNavigation();
  const [isMenuOpen, setMenuOpen] = useState(false);
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      paddingHorizontal="s"
      borderBottomWidth={1}
      borderColor="Natural_300"
      style={{ height: 50 + top, paddingTop: top }}
    >
      <Touch label={appStrings.kit.close} onPress={goBack} {...target}>
        <Icon name="close" />
      </Touch>
      <Text variant="title_3_Meduim" flex={1} marginHorizontal="s" numberOfLines={1} accessibilityRole="header">
        {title}
      </Text>
      {actions && device.os === 'android' && (
        <>
          <Touch label={appStrings.kit.menu} onPress={() => setMenuOpen(true)} {...target}>
            <Icon name="more" />
          </Touch>
          <PageMenu isOpen={isMenuOpen} onClose={() => setMenuOpen(false)} actions={actions} />
        </>
      )}
    </Box>
  );
}

/** On iPhones the page's buttons stand at hand. */
function BottomBar({ actions }: { actions: PageActions }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      paddingHorizontal="m"
      borderTopWidth={1}
      borderColor="Natural_300"
      style={{ paddingBottom: bottom }}
    >
      <HistoryButtons actions={actions} />
      <Touch label={legacyStrings.share} onPress={actions.share} {...target}>
        <Icon name="share" />
      </Touch>
      <Touch label={legacyStrings.refresh} onPress={actions.refresh} {...target}>
        <Icon name="refresh" />
      </Touch>
    </Box>
  );
}

const target = { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  spinner: { position: 'absolute', start: 0, end: 0, top: windowSize.height * 0.4, pointerEvents: 'none' },
});
