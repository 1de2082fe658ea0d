import { appStrings } from '../../localization/strings';
import { amountWithCama } from '../../theme/format';
import { Box, Text } from '../../theme/kit';

interface InvoiceListProps {
  amount?: number;
  paymentType?: string;
  description?: string;
}

const Label = ({ text }: { text: string }) => (
  <Text variant="Caption_1_Regular" color="Muted">
    {text}
  </Text>
);

/** One line of a receipt. */
export const InvoiceList = ({ amount, paymentType, description }: InvoiceListProps) => (
  <Box padding="m" borderRadius="card" borderWidth={1} borderColor="LightStrock" backgroundColor="Gray_4" gap="ss">
    <Box flexDirection="row" justifyContent="space-between" alignItems="center">
      <Label text={appStrings.CartStrings.paymentType} />
      <Text variant="title_3_SemiBold" color="Primary">
        {amountWithCama(amount)} {appStrings.CartStrings.qr}
      </Text>
    </Box>
    <Text variant="bodyMeduim">{paymentType}</Text>
    <Box marginTop="s">
      <Label text={appStrings.CartStrings.description} />
    </Box>
    <Text variant="bodyMeduim">{description}</Text>
  </Box>
);
