import { useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { useUnrecorded } from '../../hooks/useUnrecorded';
import { clipped } from '../../platform/clipped';
import { Colors } from '../../theme/colors';
import { Text, TextInput } from '../../theme/kit';
import { typedDigits } from './typedDigits';

export const CODE_LENGTH = 6;
const places = Array.from({ length: CODE_LENGTH }, (_, place) => place);

interface CodeInputProps {
  /** Its name for screen readers. */
  label: string;
  code: string;
  onChangeCode(code: string): void;
  /** The service refused the code. */
  wrong?: boolean;
}

/** Six boxes for a code sent by SMS or e-mail. One unseen field over them takes the digits. Never recorded. */
export function CodeInput({ label, code, onChangeCode, wrong = false }: CodeInputProps) {
  const input = useRef<TextInputInstance>(null);
  const [focused, setFocused] = useState(false);
  useUnrecorded();
  const current = Math.min(code.length, CODE_LENGTH - 1);

  const change = (text: string) => {
    const digits = typedDigits(text).slice(0, CODE_LENGTH);
    onChangeCode(digits);
    if (digits.length === CODE_LENGTH) input.current?.blur();
  };

  return (
    <View style={styles.row} {...{ dir: 'ltr' }}>
      {places.map(place => (
        <View
          key={place}
          aria-hidden
          style={[styles.box, focused && place === current && styles.current, wrong && styles.wrong]}
        >
          <Text variant="title_1_Meduim" color={wrong ? 'ErrorText' : code[place] ? 'Black' : 'Gray_1'}>
            {code[place] ?? '-'}
          </Text>
        </View>
      ))}
      <TextInput
        ref={input}
        accessibilityLabel={label}
        value={code}
        onChangeText={change}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        keyboardType="number-pad"
        contextMenuHidden
        caretHidden
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', direction: 'ltr', justifyContent: 'center', gap: 8, ...clipped },
  box: {
    width: 44,
    flexShrink: 1,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.Gray_1,
    backgroundColor: Colors.White,
  },
  current: { borderColor: Colors.Primary },
  wrong: { borderColor: Colors.Error },
  // Nearly unseen: iPhones give no touch to what has an opacity of 0.01. Its digits stand beside the boxes: a tap on any
  // of them lies behind the last digit, where the next one comes and the delete key works.
  input: { position: 'absolute', top: 0, bottom: 0, left: -80, right: 0, textAlign: 'left', opacity: 0.02 },
});
