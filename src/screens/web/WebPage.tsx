/*
 * Shows a web address under a header, or a failure picture when the address can't be loaded as a
 * web page. WebPage checks the address, and Browser gets the state and the actions from `usePage`
 * and hands them to the frame, the bars and the share sheet. The same actions stand in a bottom
 * bar on iOS and in the header's menu on Android.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { IconButton } from '../../components/IconButton';
import { LoadingSpinner } from '../../components/motion/LoadingSpinner';
import { AboveKeyboard } from '../../components/page/AboveKeyboard';
import { FailedToLoad } from '../../components/page/FailedToLoad';
import { BarTitle, Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { PictureMessage } from '../../components/page/PictureMessage';
import { useFoot } from '../../components/page/useFoot';
import { ShareSheet } from '../../components/share/ShareSheet';
import { useNavigation } from '../../hooks/useNavigation';
import { useUnrecorded } from '../../hooks/useUnrecorded';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import { WebFrame } from '../../platform/WebFrame';
import { Box } from '../../theme/kit';
import { HistoryButtons } from './HistoryButtons';
import { PageMenu } from './PageMenu';
import { headingOf, webAddress } from './pageAddress';
import { type PageActions, usePage } from './usePage';

interface WebPageProps {
  /**
   * Missing, malformed or not http(s): the screen then shows the failure picture and starts no
   * browser.
   */
  url?: string;
  /**
   * When it is missing or empty, the address without its query heads the page instead.
   */
  title?: string;
}

/** A web page inside the app. */
export default function WebPage({ url, title }: WebPageProps) {
  const address = webAddress(url);
  useUnrecorded();
  return (
    <LightPage style={{ paddingBottom: useFoot() }}>
      <AboveKeyboard isWeb>
        {address ? (
          <Browser asked={address} title={title || headingOf(address)} />
        ) : (
          <>
            <PageHeader title={title ?? ''} />
            <PictureMessage drawing="ourFault" title={appStrings.kit.failedToLoad} />
          </>
        )}
      </AboveKeyboard>
    </LightPage>
  );
}

/**
 * A component of its own because `usePage` is a hook and can't be called conditionally: here it
 * runs just for an address that `webAddress` has accepted, which `headingOf` needs, as it throws
 * on one that can't be parsed.
 */
function Browser({ asked, title }: { asked: string; title: string }) {
  // `frame` is undefined until the page is prepared; `isLoading` starts out true, so the spinner
  // fills that gap.
  const { address, actions, frame, isLoading, hasFailed, isSharing, endSharing } = usePage(asked);
  // The link in both languages is the address from `usePage`, which has the credential taken out,
  // and not `frame.address`, which may carry it.
  const item = { EnName: 'Halvera', ArName: 'هالفيرا', ShareLinkEn: address, ShareLinkAr: address };
  // On failure the white cover lies over the frame, which stays mounted, so that a retry can still
  // reload it through its ref. The spinner lets touches through to what is under it.
  return (
    <>
      <PageHeader title={title} actions={actions} />
      <Box flex={1}>
        {frame && <WebFrame {...frame} title={title} />}
        {hasFailed && (
          <Box backgroundColor="White" style={StyleSheet.absoluteFill}>
            <FailedToLoad onRetry={actions.refresh} text={appStrings.kit.unreached} drawing="offline" />
          </Box>
        )}
        {isLoading && (
          <Box pointerEvents="none" alignItems="center" justifyContent="center" style={StyleSheet.absoluteFill}>
            <LoadingSpinner />
          </Box>
        )}
      </Box>
      {device.os === 'ios' && <BottomBar actions={actions} />}
      <ShareSheet isOpen={isSharing} onClose={endSharing} item={item} />
    </>
  );
}

function PageHeader({ title, actions }: { title: string; actions?: PageActions }) {
  // This leaves the screen, unlike `actions.goBack`, which steps back in the history of the web
  // page.
  const { goBack } = useNavigation();
  const [isMenuOpen, setMenuOpen] = useState(false);
  // Without actions, as for an address that can't be shown, the header has no menu on either
  // system.
  const hasMenu = actions && device.os === 'android';
  return (
    <Header
      borderBottomWidth={1}
      borderColor="LightStrock"
      onClose={goBack}
      buttons={hasMenu ? [{ icon: 'more', label: appStrings.kit.menu, onPress: () => setMenuOpen(true) }] : []}
      end={hasMenu && <PageMenu isOpen={isMenuOpen} onClose={() => setMenuOpen(false)} actions={actions} />}
    >
      <BarTitle variant="title_3_Meduim">{title}</BarTitle>
    </Header>
  );
}

/** On iPhones the page's buttons stand at hand. */
const BottomBar = ({ actions }: { actions: PageActions }) => (
  <Box
    flexDirection="row"
    alignItems="center"
    justifyContent="space-between"
    paddingHorizontal="m"
    borderTopWidth={1}
    borderColor="LightStrock"
  >
    <HistoryButtons actions={actions} />
    <IconButton icon="share" label={legacyStrings.share} onPress={actions.share} />
    <IconButton icon="refresh" label={legacyStrings.refresh} onPress={actions.refresh} />
  </Box>
);
