import { type ReactNode, type Ref, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInputInstance, type TextInputProps, type ViewStyle } from 'react-native';
import { isRTL } from '../../platform/layoutDirection';
import { Box, Text, TextInput } from '../../theme/kit';
import { type FieldLook, OutlinedBox } from './OutlinedBox';

export interface TextFieldProps extends Omit<TextInputProps, 'style' | 'placeholder'> {
  label?: string;
  /** A message, or only a flag; counts once the field was `touched`. */
  error?: string | boolean;
  touched?: boolean;
  height?: number;
  /** Nothing can be pasted into the field or copied out of it. */
  disablePaste?: boolean;
  /** A short text at the end of the box, such as a currency. */
  endLabel?: string;
  /** Stands at the end of the box, such as a button. */
  children?: ReactNode;
  /** Of the box. */
  style?: StyleProp<ViewStyle>;
  ref?: Ref<TextInputInstance>;
}

/** The text field of all forms. Its label stands inside until the donor comes to write there. */
export function TextField({
  label,
  error,
  touched,
  height,
  disablePaste,
  endLabel,
  children,
  style,
  value,
  multiline,
  textAlign,
  onFocus,
  onBlur,
  ...input
}: TextFieldProps) {
  const [focused, setFocused] = useState(false);
  const [entered, setEntered] = useState(false);
  const wrong = Boolean(error && touched);
  const labelShown = entered || Boolean(value);
  const look: FieldLook = wrong ? 'error' : focused ? 'focused' : 'idle';

  return (
    <OutlinedBox
      label={label}
      labelShown={labelShown}
      look={look}
      message={wrong && typeof error === 'string' ? error : undefined}
      height={height}
      style={style}
    >
      {label && !labelShown ? (
        // Not the input's own placeholder: browsers cut the lower parts of Arabic letters off there.
        <Text
          variant="title_3_Regular"
          numberOfLines={1}
          style={[styles.hint, multiline && styles.multilineHint]}
          aria-hidden
        >
          {label}
        </Text>
      ) : null}
      <TextInput
        accessibilityLabel={label}
        {...input}
        onFocus={event => {
          setFocused(true);
          setEntered(true);
          onFocus?.(event);
        }}
        onBlur={event => {
          setFocused(false);
          // A form that follows its fields marks an empty one, and its label stays above the message.
          if (onBlur) onBlur(event);
          else setEntered(false);
        }}
        value={value}
        multiline={multiline}
        selectionColor="gray"
        contextMenuHidden={disablePaste}
        style={[styles.input, textAlign && { textAlign }, multiline && styles.multiline]}
      />
      {endLabel || children ? (
        <Box flexDirection="row" alignItems="center" marginEnd="m" gap="s">
          {endLabel ? <Text variant="title_3_Regular">{endLabel.trim()}</Text> : null}
          {children}
        </Box>
      ) : null}
    </OutlinedBox>
  );
}

const styles = StyleSheet.create({
  input: {
    flex: 1,
    height: '100%',
    paddingHorizontal: 16,
    lineHeight: isRTL ? 28 : undefined,
  },
  hint: { position: 'absolute', start: 16, end: 16, opacity: 0.5, pointerEvents: 'none' },
  multilineHint: { top: 16 },
  multiline: { paddingVertical: 16, textAlignVertical: 'top' },
});
