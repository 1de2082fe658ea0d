/*
 * Shows one amount in a tinted card, with the currency beside it and a caption below. The kind of
 * donation picks the caption: its row names a key, and that key is looked up among the basket
 * texts.
 */
import { Icon } from '../../components/Icon';
import { kindRow } from '../../donations/kinds';
import { appStrings } from '../../localization/strings';
import { amountWithCama } from '../../theme/format';
import { Box, Text } from '../../theme/kit';

interface AmountComponentProps {
  amount?: number;
  /** The kind of donation: it tells what the amount is. */
  type?: number;
}

/** One amount that the donor should know before giving. */
export default function AmountComponent({ amount, type }: AmountComponentProps) {
  // Without a matching row the caption is undefined, and the second line stays empty while the
  // amount is still shown.
  const caption = kindRow(type)?.captions.page;
  // The texts may shrink but the icon box keeps its 48 by 48, so a long caption wraps instead of
  // pushing the icon out.
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      gap="m"
      padding="m"
      backgroundColor="PrimaryLight"
      style={{ borderRadius: 16 }}
    >
      <Box flexShrink={1} gap="ss">
        <Text variant="large_3_SemiBold" color="Primary">
          {amountWithCama(amount)} <Text variant="bodyRegular">{appStrings.addToBasket.QAR}</Text>
        </Text>
        <Text variant="bodyRegular">{caption && appStrings.addToBasket[caption]}</Text>
      </Box>
      <Box width={48} height={48} alignItems="center" justifyContent="center" backgroundColor="White" borderRadius="l">
        <Icon name="giveHand" size={28} color="Primary" />
      </Box>
    </Box>
  );
}
