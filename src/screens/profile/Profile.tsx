/*
 * Draws the profile page as layers that follow one scroll position. The animated value y is shared
 * by the scroll, the picture behind it, the header and the collapsing bar, which is what keeps
 * them in step. The state of the profile chooses what stands below the header: a skeleton while
 * waiting, otherwise the menu, with a retry notice above it after a failure. The menu reads the
 * store for itself and turns it into sections, along with the actions they may call.
 */
import { useMemo, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FormScroll } from '../../components/form/FormScroll';
import { CollapsingBar } from '../../components/page/CollapsingBar';
import { heads } from '../../components/page/heads';
import { LightPage } from '../../components/page/LightPage';
import { PartMissing } from '../../components/page/PartMissing';
import { StretchingPicture } from '../../components/page/StretchingPicture';
import { useShare } from '../../components/share/useShare';
import { openAnnualReport } from '../../domain/account/profile';
import { userLogout } from '../../domain/session/session';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useBusy } from '../../hooks/useBusy';
import { useNavigation } from '../../hooks/useNavigation';
import { useProfile } from '../../hooks/useProfile';
import { appStrings } from '../../localization/strings';
import { rateApp } from '../../platform/storeVersion';
import { isSignedIn } from '../../store/selectors';
import { Box } from '../../theme/kit';
import { theme } from '../../theme/theme';
import { Dawn } from './Dawn';
import { MenuList } from './MenuList';
import { ProfileHeader } from './ProfileHeader';
import { ProfileSkeleton } from './ProfileSkeleton';
import { profileMenu } from './profileMenu';
import { QuickLogin } from './QuickLogin';
import { useProfileVisits } from './useProfileVisits';

/** The donor's own place: who they are, what they have running, and the way to all of it. */
export default function Profile() {
  const { top } = useSafeAreaInsets();
  const { navigate } = useNavigation();
  // Made in a state initialiser so that one value lasts as long as the screen. A new one on each
  // render would reset the position and cut the layers off from the scroll.
  const [y] = useState(() => new Animated.Value(0));
  const { profile, state, reload } = useProfile();
  const onScrollBeginDrag = useProfileVisits();
  // The head grows by the top inset: a height of 200 with an inset of 47 would give 247.
  // ProfileHeader adds the same inset to the same height, so the two must change together. The
  // memo keeps the object the same until the inset changes.
  const head = useMemo(() => ({ ...heads.profile, height: heads.profile.height + top }), [top]);
  // The badge is a plain yes or no: a count of 3 shows it, while 0, a missing count or a missing
  // profile doesn't.
  const settings = {
    icon: 'settings',
    label: appStrings.ProfileStrings.Settings,
    badge: (profile?.settingsBadgeCount ?? 0) > 0,
    onPress: () => navigate('Settings'),
  } as const;

  return (
    <LightPage>
      <StretchingPicture y={y} head={head}>
        <Box flex={1} overflow="hidden" style={styles.ground}>
          <Dawn />
        </Box>
      </StretchingPicture>
      <FormScroll y={y} showsVerticalScrollIndicator={false} footer={16} onScrollBeginDrag={onScrollBeginDrag}>
        <ProfileHeader y={y} />
        {state === 'failed' && <PartMissing text={appStrings.donorPages.figuresMissing} onRetry={reload} />}
        {state === 'waiting' ? <ProfileSkeleton /> : <Menu />}
      </FormScroll>
      <CollapsingBar y={y} head={head} title={appStrings.ProfileStrings.Profile} buttons={[settings]} ink="Black" />
      <QuickLogin />
    </LightPage>
  );
}

function Menu() {
  const dispatch = useAppDispatch();
  const { shareApp } = useShare();
  const isDonor = useAppSelector(isSignedIn);
  // A guest gets null even if a profile is still in the store, so that the menu isn't built from a
  // donor's record once nobody is signed in.
  const profile = useAppSelector(state => (isDonor ? state.profile.profileItem : null));
  const [, run] = useBusy();
  // The report and the sign-out go through run, while rating and sharing are called directly. A
  // failed rating is swallowed, since otherwise it would end as an unhandled rejection. Each
  // action returns nothing, so the menu can't wait for one.
  const sections = profileMenu(profile, isDonor, {
    openAnnualReport: () => void run(() => dispatch(openAnnualReport())),
    rateApp: () => void rateApp().catch(() => {}),
    shareApp: () => void shareApp(),
    signOut: () => void run(() => dispatch(userLogout())),
  });
  return <MenuList sections={sections} />;
}

const styles = StyleSheet.create({
  ground: { borderBottomStartRadius: theme.borderRadii.sheet, borderBottomEndRadius: theme.borderRadii.sheet },
});
