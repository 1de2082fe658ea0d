/*
 * Shows a bar at the foot of a campaign's page with a button for its products and, if a handler
 * for it is given, a second one for a fast donation. Nothing is rendered until a timer of
 * HEAD_START milliseconds has run; its callback then mounts the bar and starts one animated value
 * on its way from 0 to 1. That value drives both the opacity and the upward shift, so the two stay
 * in step.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { BUTTON_HEIGHT, DonateButton } from '../../components/DonateButton';
import { Icon } from '../../components/Icon';
import { Looping } from '../../components/motion/Looping';
import { HEARTBEAT, heartbeat } from '../../components/motion/loop';
import { MovingView } from '../../components/motion/MovingView';
import { glide } from '../../components/motion/motion';
import { FootBar } from '../../components/page/FootBar';
import { Touch } from '../../components/Touch';
import { appStrings } from '../../localization/strings';
import { Colors } from '../../theme/colors';
import { Text } from '../../theme/kit';

/** Donors see the campaign before it asks them for something. */
const HEAD_START = 2000;

const FastDonation = ({ onPress }: { onPress: () => void }) => (
  <Touch style={styles.fast} onPress={onPress}>
    <Looping loop={heartbeat} duration={HEARTBEAT} style={styles.heart}>
      <Icon name="heart" size={22} color="Primary" filled />
    </Looping>
    <Text variant="bodyMeduim" color="Primary" numberOfLines={1}>
      {appStrings.campain.FastDonation}
    </Text>
  </Touch>
);

interface ActionBarProps {
  onShowProducts: () => void;
  /** Without it the campaign has nothing to give to at once. */
  onFastDonation?: () => void;
}

/** The two ways of giving to a campaign. */
export function ActionBar({ onShowProducts, onFastDonation }: ActionBarProps) {
  const [isVisible, setVisible] = useState(false);
  // Made by an initializer and kept in state, so that one value lives through all renders; a new
  // one would restart the effect.
  const [entrance] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const timer = setTimeout(() => {
      setVisible(true);
      glide(entrance, 1, 350);
    }, HEAD_START);
    // A bar that is unmounted within the wait stops its timer, so the callback never runs for it.
    return () => clearTimeout(timer);
  }, [entrance]);
  // Stands after the hooks, as React needs them in the same order on every render.
  if (!isVisible) return null;
  // At 0 the bar lies 60 points below its place, at 0.5 it is 30 below, at 1 it has arrived.
  const translateY = entrance.interpolate({ inputRange: [0, 1], outputRange: [60, 0] });
  return (
    <MovingView style={{ opacity: entrance, transform: [{ translateY }] }}>
      <FootBar flexDirection="row" gap="s">
        <DonateButton
          text={{ title: appStrings.campain.CampaignProduct }}
          accessibilityLabel={appStrings.campain.CampainProduct}
          onPress={onShowProducts}
          style={{ flex: 1 }}
        />
        {onFastDonation && <FastDonation onPress={onFastDonation} />}
      </FootBar>
    </MovingView>
  );
}

const styles = StyleSheet.create({
  fast: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    height: BUTTON_HEIGHT,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.Primary,
  },
  heart: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
});
