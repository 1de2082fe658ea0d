import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';

/** By which a request for a collection is known. */
export const OrderNumber = ({ id }: { id: number }) => (
  <Box
    alignSelf="stretch"
    alignItems="center"
    gap="ss"
    marginTop="l"
    padding="m"
    borderRadius="card"
    backgroundColor="Additional_3_Light"
  >
    <Text variant="bodyRegular">{appStrings.CartStrings.yourOrderNo}</Text>
    <Text variant="title_1_Meduim">{id}</Text>
  </Box>
);
