/*
 * Lays up to four pictures from the store over the top edge of whatever contains it: three in a
 * row, one in the middle below. The layer lets touches through and is hidden from screen readers.
 */
import { StyleSheet } from 'react-native';
import { SvgSupportedImage } from '../components/SvgSupportedImage';
import { useAppSelector } from '../hooks/store';
import { isRTL } from '../platform/layoutDirection';
import { Box } from '../theme/kit';

const mirrored = { transform: [{ scaleX: -1 }] };

/** The pictures of a season, that stand on the tab bar. They are drawn for Arabic, and turn around in English. */
export function Decorations() {
  const pictures = useAppSelector(({ globalData }) => globalData.MobileHomeImage);
  const { RightImagePath, CenterImagePath, LeftImagePath, BottomImagePath } = pictures ?? {};
  // The start of a row is on the right in Arabic, so the right picture comes first. In English it
  // stands on the left and each picture is flipped, which makes the whole row a mirror image.
  const slots = { start: RightImagePath, middle: CenterImagePath, end: LeftImagePath };
  return (
    <Box pointerEvents="none" style={styles.place} aria-hidden>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" height={50}>
        {Object.entries(slots).map(([slot, picture]) => (
          <Box key={slot} width={80} height={50}>
            {picture && <SvgSupportedImage source={picture} style={[styles.picture, !isRTL && mirrored]} />}
          </Box>
        ))}
      </Box>
      {BottomImagePath && <SvgSupportedImage source={BottomImagePath} style={styles.bottom} />}
    </Box>
  );
}

/**
 * `bottom: '100%'` puts the layer just above its parent; the bottom picture hangs 10 points over
 * that edge.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: '100%', start: 0, end: 0, zIndex: 1000 },
  picture: { width: '100%', height: '100%' },
  bottom: { position: 'absolute', bottom: -10, alignSelf: 'center', width: 80, height: 50 },
});
