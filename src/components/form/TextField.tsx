import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInputProps, type ViewStyle } from 'react-native';
import { isRTL } from '../../platform/layoutDirection';
import { Box, Text, TextInput } from '../../theme/kit';
import { type FieldLook, OutlinedBox } from './OutlinedBox';
import type { Field } from './useForm';

type Replaced = 'style' | 'placeholder' | 'onChange' | 'onChangeText' | 'onSubmitEditing' | keyof Field<string>;

export interface TextFieldProps extends Field<string>, Omit<TextInputProps, Replaced> {
  label: string;
  /** A line that always stands under the field. */
  note?: string;
  height?: number;
  /** Nothing can be pasted into the field or copied out of it. */
  disablePaste?: boolean;
  /** A short text at the end of the box, such as a currency. */
  endLabel?: string;
  /** Stands at the end of the box, such as a button. */
  children?: ReactNode;
  /** Of the box. */
  style?: StyleProp<ViewStyle>;
}

/** The text field of all forms. Its label stands inside until the donor comes to write there. */
export function TextField({
  label,
  value,
  onChange,
  onLeave,
  fault,
  returnKeyType,
  onSubmit,
  note,
  height,
  disablePaste,
  endLabel,
  children,
  style,
  multiline,
  textAlign,
  onFocus,
  onBlur,
  ...input
}: TextFieldProps) {
  const [focused, setFocused] = useState(false);
  const [entered, setEntered] = useState(false);
  const labelShown = entered || value !== '';
  const look: FieldLook = fault ? 'error' : focused ? 'focused' : 'idle';

  return (
    <OutlinedBox
      label={label}
      labelShown={labelShown}
      look={look}
      message={fault === true ? undefined : fault}
      note={note}
      height={height}
      style={style}
    >
      {!labelShown && (
        // Not the input's own placeholder: browsers cut the lower parts of Arabic letters off there.
        <Text
          variant="title_3_Regular"
          numberOfLines={2}
          style={[styles.hint, multiline && styles.multilineHint]}
          aria-hidden
        >
          {label}
        </Text>
      )}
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
          onBlur?.(event);
          // A form that follows its fields marks an empty one, and its label stays above the message.
          if (onLeave) onLeave();
          else setEntered(false);
        }}
        value={value}
        onChangeText={onChange}
        multiline={multiline}
        // Where several lines are written, the return key begins the next one.
        {...(!multiline && {
          returnKeyType,
          onSubmitEditing: onSubmit,
          // The keyboard stays for the next field.
          submitBehavior: returnKeyType === 'next' ? 'submit' : undefined,
        })}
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
    alignSelf: 'stretch',
    paddingHorizontal: 16,
  },
  hint: { position: 'absolute', start: 16, end: 16, opacity: 0.5, pointerEvents: 'none' },
  multilineHint: { top: 16 },
  // Without it, the letters of Arabic lines touch each other.
  multiline: { paddingVertical: 16, textAlignVertical: 'top', lineHeight: isRTL ? 28 : undefined },
});
