import { Divider } from '../../components/page/Divider';
import type { Part } from '../../domain/giving/ways/packages';
import { currency } from '../../localization/money';
import { appStrings } from '../../localization/strings';
import { amountWithCama } from '../../theme/format';
import { Box, Text } from '../../theme/kit';

const PartRow = ({ item, amount }: Part) => (
  <Box gap="ss">
    <Box flexDirection="row" justifyContent="space-between" gap="m">
      <Text variant="title_3_Meduim" flex={1}>
        {item.AccountName}
      </Text>
      <Text variant="title_3_SemiBold" color="Primary">
        {typeof amount === 'string' ? amount : amountWithCama(amount)} <Text variant="bodyRegular">{currency()}</Text>
      </Text>
    </Box>
    <Text variant="bodyRegular" color="Muted">
      {item.CountryName}
    </Text>
  </Box>
);

/** Where a donation goes, and how much of it. */
export const PackageParts = ({ parts }: { parts: readonly Part[] }) => (
  <Box gap="m">
    {parts.map(part => (
      <PartRow key={part.item.$id} {...part} />
    ))}
  </Box>
);

/** Where a donation goes, on a panel behind the total. */
export const PartsPanel = ({ parts }: { parts: readonly Part[] }) => (
  <Box paddingHorizontal="l" paddingBottom="l" gap="l">
    <Text variant="title_1_SemiBold" accessibilityRole="header">
      {appStrings.campain.DonationDetails}
    </Text>
    <Divider backgroundColor="Black" />
    <PackageParts parts={parts} />
  </Box>
);
