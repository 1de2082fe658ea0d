/*
 * Offers the same choice of share targets as ShareModal, built on Sheet. The part that waits for a
 * share is a component of its own inside the sheet, so its hooks live and end with the sheet's
 * content, not with the host. Closing goes through onClose, called by the sheet, by the guest's
 * way to the login page, or by useShareTarget once a share is answered.
 */
import { useAppSelector } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import { isSignedIn } from '../../store/selectors';
import { Box, Text } from '../../theme/kit';
import { IconTile } from '../IconTile';
import { Divider } from '../page/Divider';
import { Heading } from '../page/Heading';
import { SideScroll } from '../SideScroll';
import { Sheet } from '../sheet/Sheet';
import { TextButton } from '../TextButton';
import { Touch } from '../Touch';
import type { ShareWish } from './shareItem';
import { type ShareTarget, targetsOn } from './targets';
import { useShareTarget } from './useShareTarget';

interface ShareSheetProps extends ShareWish {
  isOpen: boolean;
  onClose(): void;
}

/** The apps that a link can go to, and the clipboard. */
export function ShareSheet({ isOpen, onClose, ...wish }: ShareSheetProps) {
  const isDonor = useAppSelector(isSignedIn);
  return (
    <Sheet label={legacyStrings.share} isOpen={isOpen} onClose={onClose}>
      <Box paddingTop="xl" paddingBottom="xl">
        <Box paddingHorizontal="l">{isDonor ? <DonorHeading /> : <GuestHeading onLeave={onClose} />}</Box>
        <Divider marginVertical="m" />
        <Targets wish={wish} onClose={onClose} />
      </Box>
    </Sheet>
  );
}

/** Goes with the sheet: whoever closes it waits for no share any more. */
function Targets({ wish, onClose }: { wish: ShareWish; onClose(): void }) {
  // Called here and not in ShareSheet, so that unmounting settles a pending request as 'left', and
  // nothing is opened afterwards. A share already answered is not stopped by its own closing of
  // the sheet: its promise is settled, and the hand-over runs on without this component.
  const shareTo = useShareTarget(wish, onClose);
  // Android gets all seven targets; elsewhere Messenger, Snapchat and Linkedin drop out, which
  // leaves four.
  return (
    <SideScroll contentContainerStyle={{ paddingHorizontal: 12 }}>
      {targetsOn(device.os).map(target => (
        <TargetButton key={target.icon} {...target} onPress={() => shareTo(target)} />
      ))}
    </SideScroll>
  );
}

const DonorHeading = () => (
  <>
    <Heading>{appStrings.componentsStrings.share}</Heading>
    <Text variant="bodyRegular" marginTop="s">
      {appStrings.componentsStrings.trackProgressLoggedIn}
    </Text>
  </>
);

/** Tells a guest of the points that shares earn. */
function GuestHeading({ onLeave }: { onLeave(): void }) {
  const { navigate } = useNavigation();
  const { tavrinInitiative, trackProgressNoLogin, login } = appStrings.componentsStrings;
  const logIn = () => {
    onLeave();
    // The timer doesn't depend on this heading, which may be unmounted as soon as onLeave closes
    // the sheet. The parameters equal those of ShareModal, so the login page can't tell the two
    // hosts apart by them.
    setTimeout(
      () =>
        navigate('LoginMainPage', { skipNavigationFrom: 'shareModal', navigateToCurrentScreenAfterAuthSuccess: true }),
      1000,
    );
  };
  return (
    <Box flexDirection="row" gap="xs" padding="m" borderWidth={1} borderColor="LightStrock" borderRadius="card">
      <IconTile icon="star" size={48} />
      <Box flex={1}>
        <Text variant="title_3_SemiBold" accessibilityRole="header">
          {tavrinInitiative}
        </Text>
        <Text variant="bodyRegular" marginTop="ss">
          {trackProgressNoLogin}
        </Text>
        <TextButton title={login} onPress={logIn} alignSelf="flex-start" />
      </Box>
    </Box>
  );
}

/**
 * The default applies to the clipboard target, the one entry without a name.
 */
const TargetButton = ({ name = legacyStrings.copyLink, icon, color, onPress }: ShareTarget & { onPress(): void }) => (
  <Touch label={name} onPress={onPress} width={80} alignItems="center">
    <IconTile icon={icon} size={56} isRound color="White" style={{ backgroundColor: color }} />
    <Text variant="Caption_1_Regular" textAlign="center" marginTop="s">
      {name}
    </Text>
  </Touch>
);
