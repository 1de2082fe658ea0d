import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAnnounced } from '../../hooks/useAnnounced';
import { Colors } from '../../theme/colors';
import { Text } from '../../theme/kit';
import { MovingView } from '../motion/MovingView';
import { glide } from '../motion/motion';

const FIELD_HEIGHT = 56;

/** Leaves room for the dots under Arabic letters, which a tighter line cuts off. */
const LABEL_HEIGHT = 22;

const looks = {
  idle: { border: 'Gray_1', label: 'Black' },
  focused: { border: 'PrimaryDark', label: 'PrimaryDark' },
  error: { border: 'Error', label: 'ErrorText' },
} as const;

export type FieldLook = keyof typeof looks;

interface OutlinedBoxProps {
  label?: string;
  /** The label fades in over the upper border. */
  labelShown?: boolean;
  look?: FieldLook;
  /** What is wrong, told under the box. */
  message?: string;
  /** A line under the box that always stands there. */
  note?: string;
  height?: number;
  /** Of the box itself. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The frame of every field of a form: a rounded outline, a label that straddles it, and a message below. */
export function OutlinedBox({
  label,
  labelShown = true,
  look = 'idle',
  message,
  note,
  height = FIELD_HEIGHT,
  style,
  children,
}: OutlinedBoxProps) {
  useAnnounced(message);
  return (
    <View>
      <View style={[styles.box, { height, borderColor: Colors[looks[look].border] }, style]}>{children}</View>
      {label ? <BorderLabel text={label} shown={labelShown} color={looks[look].label} /> : null}
      {message ? (
        <Text variant="Caption_1_Regular" color="ErrorText" marginTop="ss" marginStart="s" accessibilityRole="alert">
          {message}
        </Text>
      ) : null}
      {note ? (
        <Text variant="Caption_1_Regular" marginTop="s" marginHorizontal="s">
          {note}
        </Text>
      ) : null}
    </View>
  );
}

interface BorderLabelProps {
  text: string;
  shown: boolean;
  color: (typeof looks)[FieldLook]['label'];
}

function BorderLabel({ text, shown, color }: BorderLabelProps) {
  const [opacity] = useState(() => new Animated.Value(shown ? 1 : 0));
  useEffect(() => {
    glide(opacity, shown ? 1 : 0, 500, Easing.bezier(0.25, 0.1, 0.25, 1));
  }, [opacity, shown]);
  // The field itself carries the label as its name.
  return (
    <MovingView style={[styles.label, { opacity }]} aria-hidden>
      <Text variant="Caption_1_Regular" lineHeight={LABEL_HEIGHT} color={color} numberOfLines={1}>
        {text}
      </Text>
    </MovingView>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 16,
    backgroundColor: Colors.White,
    overflow: 'hidden',
  },
  label: {
    position: 'absolute',
    top: 1 - LABEL_HEIGHT / 2,
    start: 12,
    maxWidth: '90%',
    paddingHorizontal: 4,
    borderRadius: 16,
    backgroundColor: Colors.White,
    pointerEvents: 'none',
  },
});
