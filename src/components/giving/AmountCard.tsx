import { type DonationKind, kindRow } from '../../domain/common/kinds';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { IconTile } from '../IconTile';
import { Money } from '../Money';

interface AmountCardProps {
  amount?: number;
  /** The kind of donation: it tells what the amount is. */
  type?: DonationKind;
  /** In place of what the kind says. */
  caption?: string;
}

/** One amount that the donor should know before giving. */
export default function AmountCard({ amount = 0, type, caption }: AmountCardProps) {
  const name = kindRow(type)?.captions.page;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      gap="m"
      padding="m"
      backgroundColor="PrimaryLight"
      borderRadius="card"
    >
      <Box flexShrink={1} gap="ss">
        <Money amount={amount} variant="large_3_SemiBold" color="Primary" />
        <Text variant="bodyRegular">{caption ?? (name && appStrings.addToBasket[name])}</Text>
      </Box>
      <IconTile icon="giveHand" size={48} isRound backgroundColor="White" />
    </Box>
  );
}
