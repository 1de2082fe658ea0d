import type { IconName } from '../../assets/icons';
import { IconButton } from '../IconButton';

interface RoundButtonProps {
  icon: IconName;
  label: string;
  size: number;
  disabled?: boolean;
  onPress: () => void;
}

/** More or less of something. */
export const RoundButton = ({ icon, label, size, disabled, onPress }: RoundButtonProps) => (
  <IconButton
    icon={icon}
    size={size / 2}
    color={disabled ? 'Gray_1' : 'Black'}
    label={label}
    onPress={onPress}
    disabled={disabled}
    width={size}
    height={size}
    borderWidth={1}
    borderColor={disabled ? 'Gray_1' : 'Black'}
    hitSlop={6}
    style={{ borderRadius: size / 2 }}
  />
);
