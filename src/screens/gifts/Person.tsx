import type { Recipient } from '../../domain/giving/gifts';
import { leftToRight } from '../../localization/leftToRight';
import { Box, Text } from '../../theme/kit';

interface PersonProps {
  /** Says what the person is to the gift. */
  title: string;
  person: Recipient;
}

/** One side of a gift, by name and phone number. */
export const Person = ({ title, person }: PersonProps) => {
  const { RecieverName, RecieverCountryCode, RecieverMobileNumber } = person;
  return (
    <Box flex={1} gap="ss">
      <Text variant="Caption_1_Regular" color="Muted">
        {title}
      </Text>
      <Text variant="title_3_SemiBold">{RecieverName}</Text>
      <Text variant="bodyRegular">
        {leftToRight(
          [RecieverCountryCode && `+${RecieverCountryCode}`, RecieverMobileNumber].filter(Boolean).join(' '),
        )}
      </Text>
    </Box>
  );
};
