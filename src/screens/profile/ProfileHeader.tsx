/*
 * Shows a portrait beside a greeting, or beside an invitation when nobody is signed in. The auth
 * part of the store gives the name and number used at sign-in, the profile part the photo and
 * another number, and y drives the fading. Portrait and text are chosen separately: the text asks
 * only for a signed-in donor, the portrait for a DonorId as well. Until there is one, the portrait
 * is an icon that leads to the sign-in page, as the invitation does.
 */
import type { Animated } from 'react-native';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '../../components/Icon';
import { MovingView } from '../../components/motion/MovingView';
import { Picture } from '../../components/Picture';
import { BAR_HEIGHT } from '../../components/page/Header';
import { heads } from '../../components/page/heads';
import { Touch } from '../../components/Touch';
import { useAppSelector } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { leftToRight } from '../../localization/leftToRight';
import { appStrings } from '../../localization/strings';
import { isSignedIn } from '../../store/selectors';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';

const [from, to] = heads.profile.fade;

/** Who is here; a guest is asked in. It leaves with the page, and fades on its way. */
export function ProfileHeader({ y }: { y: Animated.Value }) {
  // Added to both the height and the top padding, so the room left for the content is the same
  // with any inset, and it begins below the bar.
  const { top } = useSafeAreaInsets();
  const { navigate } = useNavigation();
  const isDonor = useAppSelector(isSignedIn);
  // The greeting takes the first of these that isn't empty: fullname, the profile's number, this
  // mobile. An empty string counts as missing, because the choice is made with || and not with ??.
  // Only a number goes through leftToRight; a name is shown as it is.
  const { fullname, mobile } = useAppSelector(({ auth }) => auth);
  const profile = useAppSelector(state => state.profile.profileItem);
  const signIn = () => navigate('LoginMainPage', { skipNavigationFrom: 'profile' });

  // Opaque up to the first bound, gone from the second on, and even in between: with bounds of 40
  // and 120, a scroll of 80 gives 0.5. Without the clamp, pulling the page down would push the
  // opacity above 1, and scrolling on would take it below 0.
  const opacity = y.interpolate({ inputRange: [from, to], outputRange: [1, 0], extrapolate: 'clamp' });
  return (
    <MovingView style={[styles.header, { height: heads.profile.height + top, paddingTop: BAR_HEIGHT + top, opacity }]}>
      {isDonor && profile?.DonorId ? (
        <Portrait address={profile.DonorPhotoPath} />
      ) : (
        <Touch onPress={signIn} label={appStrings.ProfileStrings.Signin}>
          <Portrait />
        </Touch>
      )}
      {isDonor ? (
        <Greeting name={fullname || leftToRight(profile?.Mobile || mobile || '')} />
      ) : (
        <Invitation onPress={signIn} />
      )}
    </MovingView>
  );
}

/**
 * No address, or an empty one, gives the icon. The picture fills the whole frame, and the hidden
 * overflow is what cuts it to the rounded corners.
 */
const Portrait = ({ address }: { address?: string }) => (
  <Box
    width={66}
    height={76}
    alignItems="center"
    justifyContent="center"
    backgroundColor="White"
    overflow="hidden"
    style={styles.frame}
  >
    {address ? (
      <Picture source={address} contentFit="cover" transition={150} style={StyleSheet.absoluteFill} />
    ) : (
      <Icon name="profile" size={34} color="Primary" />
    )}
  </Box>
);

/**
 * Who has joined by phone alone is known by the number. Two texts: a long name in another script than the greeting would
 * lose its beginning.
 */
const Greeting = ({ name }: { name: string }) => (
  <Box flex={1} flexDirection="row" gap="ss">
    <Text variant="title_1_SemiBold">{appStrings.ProfileStrings.Hi.trim()}</Text>
    <Text variant="title_1_SemiBold" numberOfLines={1} flexShrink={1}>
      {name}
    </Text>
  </Box>
);

const Invitation = ({ onPress }: { onPress(): void }) => (
  <Touch flex={1} justifyContent="center" onPress={onPress}>
    <Box flexDirection="row" alignItems="center" gap="ss">
      <Text variant="title_1_SemiBold">{appStrings.ProfileStrings.Signin}</Text>
      <Icon name="chevronForward" size={20} />
    </Box>
    <Text variant="bodyRegular" marginTop="ss">
      {appStrings.ProfileStrings.Signindetails}
    </Text>
  </Touch>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 24, paddingBottom: 36 },
  frame: { borderWidth: 4, borderColor: Colors.White, borderRadius: 20 },
});
