/*
 * Shows one add-on as a row: a checkbox, an amount to type, and buttons for less and more. The row
 * keeps no choice of its own. Each act hands a whole new choice to `onChange`, and the row changes
 * only when that comes back as `choice`. Just the text of a half-typed amount lives here, until
 * the field is left.
 */
import { StyleSheet } from 'react-native';
import { type AddOnChoice, lowered, raised, stepOf, toggled } from '../../domain/giving/addOns';
import { controlName } from '../../localization/controlName';
import { currency } from '../../localization/money';
import { appStrings } from '../../localization/strings';
import { Colors } from '../../theme/colors';
import { Box, Text, TextInput } from '../../theme/kit';
import { fontOf } from '../../theme/theme';
import { Checkbox } from '../form/Checkbox';
import { useTypedAmount } from '../form/useTypedAmount';
import { Appearing } from './Appearing';
import { RoundButton } from './RoundButton';

interface AddOnItemProps {
  choice: AddOnChoice;
  /**
   * Gets the whole choice, not only what changed in it.
   */
  onChange: (choice: AddOnChoice) => void;
  /** An amount can be typed before its row is chosen. */
  isOpen?: boolean;
}

/** Beside an amount, for a finger: the currency stands there. */
const ROOM = 20;
/**
 * Width for one character. At least three are reckoned with, so that short amounts don't make the
 * field jump: "50" gives 2 * 20 + 10 * 3 = 70, and "12345" gives 40 + 50 = 90.
 */
const DIGIT = 10;

/** One small donation among others: chosen or not, and how much of it. */
export function AddOnItem({ choice, onChange, isOpen = false }: AddOnItemProps) {
  const { addOn, isChosen, amount } = choice;
  // Typing changes the amount alone; `isChosen` is passed on as it was.
  const { typed, type, leave } = useTypedAmount(amount, entered => onChange({ ...choice, amount: entered }));
  // A text such as "12." must stand as typed although the amount is 12 already, so it goes before
  // the number. The width below is reckoned from this same text, whichever of the two it is.
  const shown = typed || String(amount);
  return (
    <Appearing>
      <Box flexDirection="row" alignItems="center" gap="s" minHeight={56}>
        <Box flex={1}>
          <Checkbox label={addOn.Name} value={isChosen} onChange={() => onChange(toggled(choice))}>
            <Box flexShrink={1}>
              <Text variant="bodyMeduim">{addOn.Name}</Text>
              {addOn.CountryName && (
                <Text variant="Caption_1_Regular" color="Muted">
                  {addOn.CountryName}
                </Text>
              )}
            </Box>
          </Checkbox>
        </Box>
        <RoundButton
          icon="minus"
          label={controlName(appStrings.kit.less, addOn.Name)}
          size={32}
          disabled={!isChosen || amount === stepOf(addOn)}
          onPress={() => onChange(lowered(choice))}
        />
        <Box flexDirection="row" alignItems="center">
          <TextInput
            value={shown}
            onChangeText={type}
            onBlur={leave}
            editable={isOpen || isChosen}
            keyboardType="phone-pad"
            maxLength={7}
            accessibilityLabel={controlName(appStrings.addToBasket.Amount, addOn.Name)}
            selectTextOnFocus
            style={[styles.amount, { width: 2 * ROOM + DIGIT * Math.max(3, shown.length) }, isChosen && styles.chosen]}
          />
          <Box pointerEvents="none" style={styles.currency}>
            <Text variant="Caption_1_Regular" color={isChosen ? 'Black' : 'Muted'}>
              {currency()}
            </Text>
          </Box>
        </Box>
        <RoundButton
          icon="plus"
          label={controlName(appStrings.kit.more, addOn.Name)}
          size={32}
          disabled={!isChosen}
          onPress={() => onChange(raised(choice))}
        />
      </Box>
    </Appearing>
  );
}

/**
 * The currency starts at 4 - 20 = -16, so it lies within the room that the field keeps at its end.
 * There it would catch the finger, were it not for `pointerEvents="none"` on its box. Changing
 * `ROOM` moves both the width and this overlap.
 */
const styles = StyleSheet.create({
  amount: {
    height: 44,
    // As far from one button as the currency is from the other.
    marginStart: -8,
    padding: 0,
    textAlign: 'center',
    fontFamily: fontOf('Meduim'),
    color: Colors.Muted,
  },
  currency: { marginStart: 4 - ROOM, marginEnd: 8 },
  chosen: { color: Colors.Black },
});
