import { type ComponentProps, useState } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { boxOf } from '../theme/kit';

const PressableBox = boxOf<Omit<PressableProps, 'style'> & { style?: StyleProp<ViewStyle> }>(Pressable);

interface TouchProps extends Omit<ComponentProps<typeof PressableBox>, 'accessibilityLabel'> {
  /** What a screen reader says, where the texts inside don't say it all. */
  label?: string;
  /** Of a button that stands for a choice: phones call it selected, browsers pressed. */
  isChosen?: boolean;
  /** How much of it stays visible under the finger. */
  pressedOpacity?: number;
}

/** A box that can be pressed, and shows it in the same moment. */
export function Touch({
  label,
  isChosen,
  pressedOpacity = 0.6,
  disabled,
  style,
  onPressIn,
  onPressOut,
  ...rest
}: TouchProps) {
  const [isPressed, setPressed] = useState(false);
  const press = (event: GestureResponderEvent) => {
    setPressed(true);
    onPressIn?.(event);
  };
  const release = (event: GestureResponderEvent) => {
    setPressed(false);
    onPressOut?.(event);
  };
  return (
    <PressableBox
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      aria-disabled={disabled || undefined}
      accessibilityState={{ selected: isChosen }}
      aria-pressed={isChosen}
      onPressIn={press}
      onPressOut={release}
      style={[style, isPressed && { opacity: pressedOpacity }]}
      {...rest}
    />
  );
}

/** An area with controls of its own, which opens something too: screen readers take the controls, not the area. */
export const Surface = (props: TouchProps) => (
  <Touch accessible={false} accessibilityRole={undefined} tabIndex={-1} pressedOpacity={0.85} {...props} />
);
