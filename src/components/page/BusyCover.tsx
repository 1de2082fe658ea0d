import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '../../theme/kit';
import { LoadingSpinner } from '../motion/LoadingSpinner';
import { BAR_HEIGHT } from './Header';

/** Lies over a page while something runs that the donor has to wait for. The bar stays free: there is always a way back. */
export function BusyCover() {
  const { top } = useSafeAreaInsets();
  return (
    <Box alignItems="center" justifyContent="center" style={[styles.cover, { top: top + BAR_HEIGHT }]}>
      <LoadingSpinner />
    </Box>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 1000, backgroundColor: 'rgba(255,255,255,0.5)' },
});
