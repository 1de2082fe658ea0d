import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Pressable, StyleSheet } from 'react-native';
import type { IconName } from '../assets/icons';
import { Icon } from '../components/Icon';
import { useAppSelector } from '../hooks/store';
import { appStrings } from '../localization/strings';
import { sessionRecording } from '../platform/sessionRecording';
import { Colors } from '../theme/colors';
import { Box, Text } from '../theme/kit';
import { navigation as app } from './navigation';
import type { TabName } from './routes';

const looks: Record<TabName, { icon: IconName; text: keyof typeof appStrings.bottomTabBar }> = {
  Main: { icon: 'home', text: 'Home' },
  'All Sections': { icon: 'sections', text: 'AllSections' },
  CartPage: { icon: 'basket', text: 'Cart' },
  GoodnessFeedPage: { icon: 'heart', text: 'Goodness' },
  profile: { icon: 'profile', text: 'Profile' },
};

export function TabBar({ state, navigation, insets }: BottomTabBarProps) {
  const count = useAppSelector(({ cart }) => cart.cartNumber);

  function press(name: TabName, key: string, isFocused: boolean) {
    sessionRecording.logEvent('navigation bar click', { navBar: name });
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    // The basket rises over the tabs instead of taking the place of one.
    if (!isFocused && !defaultPrevented) app.navigate(name === 'CartPage' ? 'CartPage1' : name);
  }

  return (
    <Box flexDirection="row" backgroundColor="White" style={[styles.bar, { paddingBottom: insets.bottom }]}>
      {state.routes.map(({ key, name }, index) => {
        const { icon, text } = looks[name as TabName];
        const isFocused = index === state.index;
        return (
          <Pressable
            key={key}
            role="tab"
            accessibilityLabel={appStrings.bottomTabBar[text]}
            aria-selected={isFocused}
            style={styles.tab}
            onPress={() => press(name as TabName, key, isFocused)}
          >
            <Icon name={icon} color={isFocused ? 'Primary' : 'Black'} />
            <Text variant="Caption_2_Regular" color={isFocused ? 'Primary' : 'Black'}>
              {appStrings.bottomTabBar[text]}
            </Text>
            {name === 'CartPage' && count > 0 && <Text variant="Caption_2_Meduim">{count}</Text>}
          </Pressable>
        );
      })}
    </Box>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: 55, borderTopWidth: 1, borderColor: Colors.Gray_2 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
