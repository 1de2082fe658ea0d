/*
 * Offers two ways to one amount: a row of usual amounts and a field for any other. Both show the
 * `amount` held in the donation's choices and report through the same setter, so a tap on a usual
 * amount also hands the field its new value. The block itself keeps no state.
 */
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { AmountChoices, usualAmounts } from '../form/AmountChoices';
import { AmountField, type AmountFieldProps } from '../form/AmountField';
import { Heading } from '../page/Heading';
import type { Donation } from './useDonation';

interface AmountBlockProps
  extends Pick<Donation<{ amount: number }>, 'choices' | 'choose'>,
    Pick<AmountFieldProps, 'round'> {
  title?: string;
  text?: string;
}

/** The donor sets the amount freely. */
export function AmountBlock({
  choices: { amount },
  choose,
  title = appStrings.addToBasket.SetDonationAmount,
  text,
  round,
}: AmountBlockProps) {
  // Both inputs report a bare number while `choose` takes a set of changes, so 50 becomes `{
  // amount: 50 }`.
  const setAmount = (chosen: number) => choose({ amount: chosen });
  return (
    <Box>
      <Heading>{title}</Heading>
      {text ? (
        <Text variant="bodyRegular" marginTop="ss">
          {text}
        </Text>
      ) : null}
      <Box marginTop="m" marginBottom="l">
        <AmountChoices amounts={usualAmounts} chosen={amount} onChoose={setAmount} />
      </Box>
      <AmountField label={appStrings.addToBasket.otherAmount} value={amount} onChange={setAmount} round={round} />
    </Box>
  );
}
