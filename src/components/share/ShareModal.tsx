/*
 * Shows a sheet with a heading for a donor or a guest, and below it a sideways row of share
 * targets. A tap on a target goes to useShareTarget, which registers the share, calls onPressClose
 * and then hands the link over. The sheet's visibility belongs to the host, who must turn
 * showModal off when onPressClose is called.
 */
import { ScrollView } from 'react-native';
import { useAppSelector } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings, legacyStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import { isSignedIn } from '../../store/selectors';
import { Box, Text } from '../../theme/kit';
import { Icon } from '../Icon';
import { SlideUpSheet } from '../SlideUpSheet';
import { Touch } from '../Touch';
import type { ShareItem } from './shareItem';
import { type ShareTarget, targetsOn } from './targets';
import { useShareTarget } from './useShareTarget';

export interface ShareModalProps {
  showModal: boolean;
  onPressClose(): void;
  item: ShareItem;
  deeplinkRoute?: string;
  deeplinkParams?: string | number;
}

/** The apps that a link can go to, and the clipboard. */
export function ShareModal({ showModal, onPressClose, ...wish }: ShareModalProps) {
  const isDonor = useAppSelector(isSignedIn);
  // The wish is whatever remains of the props besides showModal and onPressClose, so a prop added
  // to this component ends up in it unless it is taken out by name.
  const shareTo = useShareTarget(wish, onPressClose);
  // Targets are keyed by icon, which must therefore stay unique: the clipboard entry has no name,
  // and it shares the service 'facebook' with the Facebook app.
  return (
    <SlideUpSheet isVisible={showModal} onClose={onPressClose}>
      <Box paddingTop="l" paddingBottom="xl">
        <Box paddingHorizontal="l">{isDonor ? <DonorHeading /> : <GuestHeading onLeave={onPressClose} />}</Box>
        <Box height={1} backgroundColor="Natural_300" marginVertical="m" />
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={{ paddingHorizontal: 16 }}>
          {targetsOn(device.os).map(target => (
            <TargetButton key={target.icon} {...target} onPress={() => shareTo(target)} />
          ))}
        </ScrollView>
      </Box>
    </SlideUpSheet>
  );
}

const DonorHeading = () => (
  <>
    <Text variant="title_2_SemiBold" accessibilityRole="header">
      {appStrings.componentsStrings.share}
    </Text>
    <Text variant="bodyRegular" marginTop="s">
      {appStrings.componentsStrings.trackProgressLoggedIn}
    </Text>
  </>
);

/** Tells a guest of the points that shares earn. */
function GuestHeading({ onLeave }: { onLeave(): void }) {
  const { navigate } = useNavigation();
  const { tavrinInitiative, trackProgressNoLogin, login } = appStrings.componentsStrings;
  // Asks the host to close first and navigates 1000 ms later, which gives the sheet time to go.
  // Nothing cancels the timer, so the login page opens even when this heading has gone by then.
  const logIn = () => {
    onLeave();
    setTimeout(
      () =>
        navigate('LoginMainPage', { skipNavigationFrom: 'shareModal', navigateToCurrentScreenAfterAuthSuccess: true }),
      1000,
    );
  };
  return (
    <Box flexDirection="row" gap="xs" padding="m" borderWidth={1} borderColor="Natural_300" borderRadius="m">
      <Box
        width={36}
        height={36}
        borderRadius="m"
        backgroundColor="Primary_200"
        alignItems="center"
        justifyContent="center"
      >
        <Icon name="star" size={22} color="Primary" />
      </Box>
      <Box flex={1}>
        <Text variant="title_3_SemiBold" accessibilityRole="header">
          {tavrinInitiative}
        </Text>
        <Text variant="bodyRegular" marginTop="ss">
          {trackProgressNoLogin}
        </Text>
        <Touch onPress={logIn} alignSelf="flex-start" paddingVertical="s">
          <Text variant="bodyMeduim" color="Primary">
            {login}
          </Text>
        </Touch>
      </Box>
    </Box>
  );
}

/**
 * The clipboard target comes without a name and takes the localized copy text, which serves as
 * label and caption alike. A radius of 28 is half the side of 56, which makes the box a circle.
 */
const TargetButton = ({ name = legacyStrings.copyLink, icon, color, onPress }: ShareTarget & { onPress(): void }) => (
  <Touch label={name} onPress={onPress} width={80} alignItems="center">
    <Box
      width={56}
      height={56}
      alignItems="center"
      justifyContent="center"
      style={{ borderRadius: 28, backgroundColor: color }}
    >
      <Icon name={icon} size={28} color="White" />
    </Box>
    <Text variant="Caption_1_Regular" textAlign="center" marginTop="s">
      {name}
    </Text>
  </Touch>
);
