import { NavigationContext } from '@react-navigation/native';
import { type ComponentProps, use } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '../../theme/kit';
import { shadows } from '../../theme/shadows';

/** The bar at the lower edge of a page, from which the donor goes on. */
export function FootBar({ style, ...box }: ComponentProps<typeof Box>) {
  const insets = useSafeAreaInsets();
  // On a tab, the tab bar below keeps clear of the phone's own.
  const bottom = use(NavigationContext)?.getState().type === 'tab' ? 0 : insets.bottom;
  return (
    <Box
      backgroundColor="White"
      paddingHorizontal="l"
      paddingTop="m"
      borderTopStartRadius="sheet"
      borderTopEndRadius="sheet"
      style={[styles.bar, { paddingBottom: Math.max(16, bottom) }, style]}
      {...box}
    />
  );
}

const styles = StyleSheet.create({ bar: { boxShadow: shadows.sheet } });
