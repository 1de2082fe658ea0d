/*
 * Draws a basket icon in a pressable box whose size the caller has to give; disabling it turns the
 * ground from black to gray.
 */
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import { legacyStrings } from '../localization/strings';
import { Icon } from './Icon';
import { Touch } from './Touch';

interface AddToBasketButtonProps {
  onPress?: () => void;
  /**
   * Applied after the fixed corner radius and before `style`, so a height or width in `style` wins
   * over this one.
   */
  dimension: { height: DimensionValue; width: DimensionValue };
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The small button beside "Donate": it only adds the line. */
export const AddToBasketButton = ({ onPress, dimension, disabled, style }: AddToBasketButtonProps) => (
  <Touch
    label={legacyStrings.addToBasket}
    onPress={onPress}
    disabled={disabled}
    pressedOpacity={0}
    alignItems="center"
    justifyContent="center"
    backgroundColor={disabled ? 'Gray_1' : 'Black'}
    style={[{ borderRadius: 16 }, dimension, style]}
  >
    <Icon name="basket" size={32} color="White" />
  </Touch>
);
