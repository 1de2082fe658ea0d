/*
 * Shows the start advert with a bar that fills while time runs, then resets navigation to
 * 'MainPage'. The page ends by the timer, by a tap on the advert, or by the close button, which is
 * there only when firstTimeAd is false. A tap also leaves a mark in the store, which
 * takeAdvertLink reads once the home tab's hub begins.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { MovingView } from '../../components/motion/MovingView';
import { useNativeDriver } from '../../components/motion/motion';
import { AdsCheckBack } from '../../domain/session/home';
import { useAppDispatch } from '../../hooks/store';
import { useBackKey } from '../../hooks/useBackKey';
import { useNavigation } from '../../hooks/useNavigation';
import { hideLaunchScreen } from '../../platform/launchScreen';
import { isRTL } from '../../platform/layoutDirection';
import { inLanguage } from '../../platform/reports';
import { sessionRecording } from '../../platform/sessionRecording';
import { Colors } from '../../theme/colors';
import { AdvertPage } from './AdvertPage';

/**
 * Milliseconds that the full bar stays in view: a Duration of 5 fills it in 5000 and leaves at
 * 5300. Without a Duration the page goes after 300.
 */
const LINGER = 300;

/** Fills from the start side in so many milliseconds. */
function TimeBar({ duration }: { duration: number }) {
  const width = useWindowDimensions().width - 48;
  // Made once and kept in state, so that a new render doesn't send the bar back to its beginning.
  const [gone] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const filling = Animated.timing(gone, { toValue: 1, duration, easing: Easing.linear, useNativeDriver });
    filling.start();
    return () => filling.stop();
  }, [gone, duration]);
  // The bar keeps its full width and slides in from outside the track, which clips it. In a window
  // 390 wide it moves from -342 to 0, or from 342 to 0 where text runs from right to left.
  const translateX = gone.interpolate({ inputRange: [0, 1], outputRange: [isRTL ? width : -width, 0] });
  return (
    <View style={[styles.track, { width }]}>
      <MovingView style={[styles.filled, { transform: [{ translateX }] }]} />
    </View>
  );
}

interface StartAdvertProps {
  firstTimeAd: boolean;
  /** In seconds. */
  Duration?: number;
  MobileImageFullUrl: string;
}

/** The advert between the launch picture and the tabs. A donor who sees it for the first time can't skip it. */
export default function StartAdvert({ firstTimeAd, Duration = 0, MobileImageFullUrl }: StartAdvertProps) {
  const dispatch = useAppDispatch();
  const { reset } = useNavigation();
  const duration = Duration * 1000;

  useEffect(hideLaunchScreen, []);
  // The back key doesn't skip it.
  useBackKey(true, () => {});
  useEffect(() => {
    const end = setTimeout(() => reset('MainPage'), duration + LINGER);
    // Whoever left by a tap must not be reset to 'MainPage' a second time.
    return () => clearTimeout(end);
  }, [duration, reset]);

  const leave = (event: string) => {
    sessionRecording.logEvent(event, { pageName: inLanguage('AdsSplashPage_{language}') });
    reset('MainPage');
  };
  function follow() {
    // Has to come before the reset: takeAdvertLink follows the advert only if it finds '1' there.
    dispatch(AdsCheckBack('1'));
    leave('Donatebutton');
  }
  return (
    <AdvertPage
      picture={MobileImageFullUrl}
      onFollow={follow}
      onClose={firstTimeAd ? undefined : () => leave('backbutton')}
    >
      <TimeBar duration={duration} />
    </AdvertPage>
  );
}

const styles = StyleSheet.create({
  track: { height: 3, marginHorizontal: 24, overflow: 'hidden', backgroundColor: Colors.White },
  filled: { height: 3, backgroundColor: Colors.Primary },
});
