/*
 * Lets a donor set a count with two round buttons, a number field or a row of presets. The count
 * belongs to the parent: each input works out a whole new count and passes it to `setCount`, and
 * nothing changes on screen until the parent hands it back as `Count`.
 */
import { StyleSheet } from 'react-native';
import { appStrings } from '../../localization/strings';
import { Colors } from '../../theme/colors';
import { Box, TextInput } from '../../theme/kit';
import { fontOf } from '../../theme/theme';
import { Choice } from '../form/Choice';
import { typedAmount } from '../form/typedDigits';
import { Heading } from '../page/Heading';
import { Appearing } from './Appearing';
import { RoundButton } from './RoundButton';

/** Counts to leap to. */
export const DonationCountPresets = [10, 15, 20, 30] as const;

interface SetDonationAccountProps {
  Count: number;
  /**
   * Receives the new count, not the difference: a press on minus at 4 passes 3.
   */
  setCount: (count: number) => void;
  /**
   * The numbers also serve as React keys, so none may occur twice. A preset is marked as chosen
   * when it equals `Count`.
   */
  data?: readonly number[];
  hideTitle?: boolean;
  /** In place of the usual title. */
  setTite?: string | null;
}

/** How many units the donor gives. */
export function CountPicker({
  Count,
  setCount,
  data = DonationCountPresets,
  hideTitle = false,
  setTite,
}: SetDonationAccountProps) {
  // With `||`, null and an empty string also lead to the usual title; a default in the parameters
  // would catch undefined alone. The field uses this title as its label even when the heading is
  // hidden.
  const title = setTite || appStrings.addToBasket.SetDonationCount;
  // Minus is disabled at 0, which keeps the buttons from stepping below it from there.
  return (
    <Box gap="m">
      {!hideTitle && <Heading alignSelf="stretch">{title}</Heading>}
      <Box flexDirection="row" alignItems="center" justifyContent="center" gap="l">
        <RoundButton
          icon="minus"
          label={appStrings.kit.less}
          size={48}
          disabled={Count === 0}
          onPress={() => setCount(Count - 1)}
        />
        <TextInput
          value={String(Count)}
          onChangeText={text => setCount(typedAmount(text))}
          keyboardType="numeric"
          // No more than the field can show.
          maxLength={6}
          accessibilityLabel={title}
          selectTextOnFocus
          style={styles.count}
        />
        <RoundButton icon="plus" label={appStrings.kit.more} size={48} onPress={() => setCount(Count + 1)} />
      </Box>
      {Count > 2 && (
        <Appearing>
          <Box flexDirection="row" gap="s" accessibilityRole="radiogroup">
            {data.map(count => (
              <Choice key={count} text={`X ${count}`} isChosen={count === Count} onPress={() => setCount(count)} />
            ))}
          </Box>
        </Appearing>
      )}
    </Box>
  );
}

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
