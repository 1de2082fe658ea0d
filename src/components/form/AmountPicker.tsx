import type { StyleProp, TextStyle } from 'react-native';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { Heading } from '../page/Heading';
import { AmountChoices } from './AmountChoices';
import { AmountField, type AmountFieldProps } from './AmountField';

interface AmountPickerProps extends Pick<AmountFieldProps, 'round'> {
  title?: string;
  subTitle?: string;
  /** Whole riyals; 0 means none. */
  amount: number;
  setAmount(amount: number): void;
  /** The amounts to choose from. */
  data: readonly number[];
  titleStyle?: StyleProp<TextStyle>;
}

export const AmountPicker = ({
  title = '',
  subTitle,
  amount,
  setAmount,
  data,
  titleStyle,
  round,
}: AmountPickerProps) => (
  <Box>
    {title ? <Heading style={titleStyle}>{title}</Heading> : null}
    {subTitle ? (
      <Text variant="bodyRegular" marginTop="ss">
        {subTitle}
      </Text>
    ) : null}
    <Box marginTop="m" marginBottom="l">
      <AmountChoices amounts={data} chosen={amount} onChoose={setAmount} />
    </Box>
    <AmountField label={appStrings.addToBasket.otherAmount} value={amount} onChange={setAmount} round={round} />
  </Box>
);
