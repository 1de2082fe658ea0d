import { StyleSheet } from 'react-native';
import { Box } from '../../theme/kit';
import { LoadingSpinner } from '../motion/LoadingSpinner';

/** Lies over a page while something runs that the donor has to wait for. */
export const BusyCover = () => (
  <Box alignItems="center" justifyContent="center" style={styles.cover}>
    <LoadingSpinner />
  </Box>
);

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 1000, backgroundColor: 'rgba(255,255,255,0.5)' },
});
