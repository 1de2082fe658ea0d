import { StyleSheet } from 'react-native';
import { type AddOnChoice, lowered, raised, toggled } from '../../domain/giving/addOns';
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
  onChange: (choice: AddOnChoice) => void;
  /** An amount can be typed before its row is chosen. */
  isOpen?: boolean;
}

/** One small donation among others: chosen or not, and how much of it. */
export function AddOnItem({ choice, onChange, isOpen = false }: AddOnItemProps) {
  const { addOn, isChosen, amount } = choice;
  const { typed, type, leave } = useTypedAmount(amount, entered => onChange({ ...choice, amount: entered }));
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
          label={`${appStrings.kit.less}: ${addOn.Name}`}
          size={32}
          disabled={!isChosen || amount === addOn.TotalAmount}
          onPress={() => onChange(lowered(choice))}
        />
        <TextInput
          value={typed || String(amount)}
          onChangeText={type}
          onBlur={leave}
          editable={isOpen || isChosen}
          keyboardType="phone-pad"
          maxLength={7}
          accessibilityLabel={`${appStrings.addToBasket.Amount}: ${addOn.Name}`}
          selectTextOnFocus
          style={[styles.amount, isChosen && styles.chosen]}
        />
        <RoundButton
          icon="plus"
          label={`${appStrings.kit.more}: ${addOn.Name}`}
          size={32}
          disabled={!isChosen}
          onPress={() => onChange(raised(choice))}
        />
      </Box>
    </Appearing>
  );
}

const styles = StyleSheet.create({
  amount: {
    width: 68,
    height: 44,
    padding: 0,
    textAlign: 'center',
    fontFamily: fontOf('Meduim'),
    color: Colors.Muted,
  },
  chosen: { color: Colors.Black },
});
