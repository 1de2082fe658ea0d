/*
 * Draws a round portrait in layers: a grey disc, a profile icon and the photograph on top. The
 * lower layers show wherever there is no picture, so no state has to follow its loading. The whole
 * is hidden from screen readers, so whoever uses it must give the name as text.
 */
import { StyleSheet } from 'react-native';
import { Icon } from '../../components/Icon';
import { Picture } from '../../components/Picture';
import { Box } from '../../theme/kit';

interface PortraitProps {
  /** Address of the photograph. */
  image?: string;
  /**
   * Side of the square. Half of it rounds the corners and sizes the icon: 108 gives 54 for both.
   */
  size: number;
  /** Something waits for the donor. */
  isWaiting?: boolean;
}

/** The face of somebody whom the donor sponsors. */
export const Portrait = ({ image, size, isWaiting = false }: PortraitProps) => (
  <Box width={size} height={size} alignItems="center" justifyContent="center" aria-hidden>
    <Box backgroundColor="Gray_3" style={[StyleSheet.absoluteFill, { borderRadius: size / 2 }]} />
    <Icon name="profile" size={size / 2} color="Gray_1" />
    <Picture
      source={image}
      recyclingKey={image}
      contentFit="cover"
      transition={150}
      style={[StyleSheet.absoluteFill, { borderRadius: size / 2 }]}
    />
    {isWaiting && (
      <Box style={styles.mark} backgroundColor="Primary" borderColor="White">
        <Icon name="bell" size={13} color="White" />
      </Box>
    )}
  </Box>
);

/**
 * A radius of 11 is half of 22, which makes the mark round. `end` follows the reading direction,
 * where `right` would not.
 */
const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    top: -4,
    end: -4,
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 11,
  },
});
