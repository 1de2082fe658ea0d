import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '../../theme/kit';
import { shadows } from '../../theme/shadows';
import { useFoot } from './useFoot';

/** The bar at the lower edge of a page, from which the donor goes on. */
export function FootBar({ style, ...box }: ComponentProps<typeof Box>) {
  const paddingBottom = useFoot(16);
  return (
    <Box
      backgroundColor="White"
      paddingHorizontal="l"
      paddingTop="m"
      borderTopStartRadius="sheet"
      borderTopEndRadius="sheet"
      style={[styles.bar, { paddingBottom }, style]}
      {...box}
    />
  );
}

const styles = StyleSheet.create({ bar: { boxShadow: shadows.sheet } });
