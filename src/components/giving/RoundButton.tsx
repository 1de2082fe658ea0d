/*
 * Draws a round outlined icon button whose shape follows from size alone: the corner radius and
 * the icon are both half of it, so a size of 48 gives a radius of 24 and an icon of 24.
 */
import type { IconName } from '../../assets/icons';
import { Box } from '../../theme/kit';
import { Icon } from '../Icon';
import { targetAround } from '../IconButton';
import { Touch } from '../Touch';

interface RoundButtonProps {
  icon: IconName;
  label: string;
  size: number;
  disabled?: boolean;
  onPress: () => void;
}

/** More or less of something. */
export const RoundButton = ({ icon, label, size, disabled, onPress }: RoundButtonProps) => {
  // Border and icon share this one colour, so a disabled button turns grey as a whole.
  const ink = disabled ? 'Gray_1' : 'Black';
  return (
    <Touch {...targetAround(size)} label={label} disabled={disabled} onPress={onPress}>
      <Box
        width={size}
        height={size}
        alignItems="center"
        justifyContent="center"
        borderWidth={1}
        borderColor={ink}
        style={{ borderRadius: size / 2 }}
      >
        <Icon name={icon} size={size / 2} color={ink} />
      </Box>
    </Touch>
  );
};
