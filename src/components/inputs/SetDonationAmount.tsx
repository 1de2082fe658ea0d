/*
 * Lets a donor pick a preset amount or type another one. Chips and text field share the single
 * amount that the parent holds: both report through setAmount, and both are drawn from the value
 * that comes back. Typing an amount that equals a preset therefore also marks its chip, and
 * pressing a chip writes its figure into the field.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { Touch } from '../Touch';
import { FlotableImputWithLabel } from './FlotableImputWithLabel';
import { typedAmount } from './typedDigits';

interface SetDonationAmountProps {
  title?: string;
  /**
   * Both 0 and undefined leave the text field empty, so its label shows instead of a zero.
   */
  subTitle?: string;
  /** Whole riyals; 0 means none. */
  amount?: number;
  /**
   * Receives a number from either source: a chip passes its preset, while typed text goes through
   * typedAmount first.
   */
  setAmount(amount: number): void;
  /** The amounts to choose from. */
  data: readonly number[];
  titleStyle?: StyleProp<TextStyle>;
}

export const SetDonationAmount = ({
  title = '',
  subTitle,
  amount,
  setAmount,
  data,
  titleStyle,
}: SetDonationAmountProps) => (
  <Box>
    {title ? (
      <Text variant="title_2_Meduim" accessibilityRole="header" style={titleStyle}>
        {title}
      </Text>
    ) : null}
    {subTitle ? (
      <Text variant="bodyRegular" marginTop="ss">
        {subTitle}
      </Text>
    ) : null}
    <Box
      flexDirection="row"
      justifyContent="space-between"
      marginTop="m"
      marginBottom="l"
      accessibilityRole="radiogroup"
    >
      {data.map(preset => (
        <AmountChip key={preset} amount={preset} chosen={preset === amount} onPress={() => setAmount(preset)} />
      ))}
    </Box>
    <FlotableImputWithLabel
      label={appStrings.addToBasket.otherAmount}
      value={amount ? String(amount) : ''}
      onChangeText={text => setAmount(typedAmount(text))}
      keyboardType="numeric"
      disablePaste
      endLabel={appStrings.projects.QAR}
    />
  </Box>
);

/**
 * The chip holds no state: chosen comes from comparing its preset with the current amount, so at
 * most one of several different presets is marked. The spoken label puts the currency before the
 * figure, which the chip shows alone.
 */
interface AmountChipProps {
  amount: number;
  chosen: boolean;
  onPress(): void;
}

const AmountChip = ({ amount, chosen, onPress }: AmountChipProps) => (
  <Touch
    accessibilityRole="radio"
    label={`${appStrings.projects.QAR.trim()} ${amount}`}
    aria-checked={chosen}
    onPress={onPress}
    width={56}
    height={56}
    alignItems="center"
    justifyContent="center"
    borderWidth={1}
    borderColor="Primary"
    backgroundColor={chosen ? 'Primary' : 'White'}
    style={{ borderRadius: 24 }}
  >
    <Text variant="title_2_Meduim" color={chosen ? 'White' : 'Primary'}>
      {amount}
    </Text>
  </Touch>
);
