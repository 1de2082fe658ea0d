import type { StyleProp, TextStyle } from 'react-native';
import { money } from '../../localization/money';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { Heading } from '../page/Heading';
import { AmountField } from './AmountField';
import { Choice } from './Choice';

interface SetDonationAmountProps {
  title?: string;
  subTitle?: string;
  /** Whole riyals; 0 means none. */
  amount: number;
  setAmount(amount: number): void;
  /** The amounts to choose from. */
  data: readonly number[];
  titleStyle?: StyleProp<TextStyle>;
}

export const AmountPicker = ({ title = '', subTitle, amount, setAmount, data, titleStyle }: SetDonationAmountProps) => (
  <Box>
    {title ? <Heading style={titleStyle}>{title}</Heading> : null}
    {subTitle ? (
      <Text variant="bodyRegular" marginTop="ss">
        {subTitle}
      </Text>
    ) : null}
    <Box flexDirection="row" gap="s" marginTop="m" marginBottom="l" accessibilityRole="radiogroup">
      {data.map(preset => (
        <Choice
          key={preset}
          label={money(preset)}
          text={String(preset)}
          isChosen={preset === amount}
          onPress={() => setAmount(preset)}
        />
      ))}
    </Box>
    <AmountField label={appStrings.addToBasket.otherAmount} value={amount} onChange={setAmount} />
  </Box>
);
