/*
 * Lets a donor set a count by stepping, typing or leaping to a preset. All three end in the same
 * `setCount`, which writes to the donation's choices, and the new count comes back as a prop to
 * the stepper, the field and the presets. Only typed text takes a detour, through
 * `useTypedAmount`.
 */
import { StyleSheet } from 'react-native';
import { appStrings } from '../../localization/strings';
import { Colors } from '../../theme/colors';
import { Box, TextInput } from '../../theme/kit';
import { fontOf } from '../../theme/theme';
import { Choice } from '../form/Choice';
import { useTypedAmount } from '../form/useTypedAmount';
import { Heading } from '../page/Heading';
import { Appearing } from './Appearing';
import { Stepper } from './Stepper';
import type { Donation } from './useDonation';

/** Counts to leap to. */
const presets = [10, 15, 20, 30] as const;

/**
 * Takes from the donation just the count and the way to change it.
 */
interface CountBlockProps extends Pick<Donation<{ count: number }>, 'choices' | 'choose'> {
  title?: string;
  /** The page around it says what is counted. */
  hidesTitle?: boolean;
}

/** The donor gives so many units. */
export function CountBlock({
  choices: { count },
  choose,
  title = appStrings.addToBasket.SetDonationCount,
  hidesTitle = false,
}: CountBlockProps) {
  const setCount = (chosen: number) => choose({ count: chosen });
  // While `typed` is empty the field falls back to the count: with 15 units and no typed text it
  // reads "15".
  const { typed, type, leave } = useTypedAmount(count, setCount);
  // The presets come at 3 units and go again at 2. They unmount then, so they fade in anew the
  // next time.
  return (
    <Box gap="m">
      {!hidesTitle && <Heading alignSelf="stretch">{title}</Heading>}
      <Stepper count={count} setCount={setCount}>
        <TextInput
          value={typed || String(count)}
          onChangeText={type}
          onBlur={leave}
          keyboardType="numeric"
          // No more than the field can show.
          maxLength={6}
          accessibilityLabel={title}
          selectTextOnFocus
          style={styles.count}
        />
      </Stepper>
      {count > 2 && (
        <Appearing>
          <Box flexDirection="row" gap="s" accessibilityRole="radiogroup">
            {presets.map(preset => (
              <Choice key={preset} text={`X ${preset}`} isChosen={preset === count} onPress={() => setCount(preset)} />
            ))}
          </Box>
        </Appearing>
      )}
    </Box>
  );
}

/**
 * With a fixed width the field stays as wide for one digit as for six, and the buttons beside it
 * don't shift.
 */
const styles = StyleSheet.create({
  count: {
    width: 120,
    height: 56,
    padding: 0,
    textAlign: 'center',
    fontFamily: fontOf('SemiBold'),
    fontSize: 36,
    borderBottomWidth: 1,
    borderColor: Colors.Gray_2,
  },
});
