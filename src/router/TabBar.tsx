/*
 * Draws the row of tab buttons and handles their presses. The navigator passes its state; each
 * route in it becomes a button, whose icon, text and badge come from a table keyed by the tab's
 * name. A press is logged, announced to the navigator as an event that listeners can cancel, and
 * only then opens a page, through the app's own navigation instead of the navigator's.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { type ComponentProps, memo } from 'react';
import { StyleSheet } from 'react-native';
import { IconWithBadge, withCount } from '../components/IconWithBadge';
import { Touch } from '../components/Touch';
import { useAppSelector } from '../hooks/store';
import { appStrings } from '../localization/strings';
import { sessionRecording } from '../platform/sessionRecording';
import { Colors } from '../theme/colors';
import { Box, Text } from '../theme/kit';
import { Decorations } from './Decorations';
import { navigation as app } from './navigation';
import type { TabName } from './routes';
import { useReturnAfterLogin } from './useReturnAfterLogin';

type TabIconProps = ComponentProps<typeof IconWithBadge>;

interface Look {
  icon: TabIconProps['icon'];
  text: keyof typeof appStrings.bottomTabBar;
  /**
   * A hook, so that a change of the badge draws this button alone and not the whole bar.
   */
  useBadge?: () => TabIconProps['badge'];
}

/**
 * The inset at the bottom comes on top of this: an inset of 34 makes the bar at least 89 high.
 */
const HEIGHT = 55;

/** The number of donations that wait in the basket or, without one, a dot after something was put into it. */
const useBasketBadge = () => useAppSelector(({ cart }) => cart.cartNumber || cart.showCartFocusIndicator);

/** There is always another story. */
const useStoriesBadge = () => true;

/**
 * Tabs without a badge get a hook as well, so that TabButton calls one in each render, as React's
 * rules for hooks ask.
 */
const useNoBadge = () => false;

/**
 * Typed by TabName, so a new tab doesn't compile until it has an entry here.
 */
const looks: Record<TabName, Look> = {
  Main: { icon: 'home', text: 'Home' },
  'All Sections': { icon: 'sections', text: 'AllSections' },
  CartPage: { icon: 'basket', text: 'Cart', useBadge: useBasketBadge },
  GoodnessFeedPage: { icon: 'heart', text: 'Goodness', useBadge: useStoriesBadge },
  profile: { icon: 'profile', text: 'Profile' },
};

interface TabButtonProps extends Pick<BottomTabBarProps, 'navigation'> {
  /**
   * The navigator's name for the tab; it picks the look, names the tab in the log and is the route
   * to open.
   */
  name: TabName;
  /** Of the tab's route. */
  target: string;
  isFocused: boolean;
}

// Of five buttons, a change of tabs changes two.
const TabButton = memo(({ name, target, isFocused, navigation }: TabButtonProps) => {
  const { icon, text, useBadge = useNoBadge } = looks[name];
  const badge = useBadge();
  const color = isFocused ? 'Primary' : 'Black';
  const label = appStrings.bottomTabBar[text];

  function press() {
    sessionRecording.logEvent('navigation bar click', { navBar: name });
    // Sent for the tab in front, too, so that its listeners hear of a second press although
    // nothing opens then. The target limits the event to listeners of this one route.
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target, canPreventDefault: true });
    // The basket rises over the tabs instead of taking the place of one.
    if (!isFocused && !defaultPrevented) app.navigate(name === 'CartPage' ? 'CartPage1' : name);
  }

  return (
    <Touch
      flex={1}
      alignItems="center"
      justifyContent="center"
      pressedOpacity={1}
      label={withCount(label, badge)}
      accessibilityState={{ selected: isFocused }}
      // Browsers know no selected buttons.
      aria-current={isFocused ? 'page' : undefined}
      onPress={press}
    >
      <Box width={36} height={36} alignItems="center" justifyContent="center">
        <IconWithBadge icon={icon} color={color} isFocused={isFocused} badge={badge} />
      </Box>
      <Text variant="Caption_2_Regular" color={color} numberOfLines={1}>
        {label}
      </Text>
    </Touch>
  );
});

export function TabBar({ state, navigation, insets }: BottomTabBarProps) {
  useReturnAfterLogin();

  return (
    <Box>
      <Decorations />
      <Box
        role="navigation"
        flexDirection="row"
        backgroundColor="White"
        style={[styles.bar, { minHeight: HEIGHT + insets.bottom, paddingBottom: insets.bottom }]}
      >
        {state.routes.map(({ key, name }, index) => (
          <TabButton
            key={key}
            name={name as TabName}
            target={key}
            isFocused={index === state.index}
            navigation={navigation}
          />
        ))}
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({ bar: { borderTopWidth: 1, borderColor: Colors.Gray_2 } });
