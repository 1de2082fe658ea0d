/*
 * Draws a basket icon as a button in the size that its caller gives, black when it can be pressed
 * and grey when it is disabled.
 */
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import { legacyStrings } from '../../localization/legacyStrings';
import { Icon } from '../Icon';
import { Touch } from '../Touch';

interface AddToBasketButtonProps {
  onPress?: () => void;
  /**
   * The height is a minimum and may grow; the width is taken as it is.
   */
  dimension: { height: DimensionValue; width: DimensionValue };
  disabled?: boolean;
  /**
   * Applied last, so it can override the size.
   */
  style?: StyleProp<ViewStyle>;
}

/** The small button beside "Donate": it only adds the line. */
export const AddToBasketButton = ({
  onPress,
  dimension: { height, width },
  disabled,
  style,
}: AddToBasketButtonProps) => (
  <Touch
    label={legacyStrings.addToBasket}
    onPress={onPress}
    disabled={disabled}
    alignItems="center"
    justifyContent="center"
    backgroundColor={disabled ? 'Gray_1' : 'Black'}
    borderRadius="m"
    style={[{ minHeight: height, width }, style]}
  >
    <Icon name="basket" size={28} color="White" />
  </Touch>
);
