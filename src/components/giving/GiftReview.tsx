/*
 * Lays out a filled-in gift form as text in two sections, first the receiver and then the sender.
 * It only reads the form it is given and offers no way to change it.
 */
import { appStrings } from '../../localization/strings';
import type { GiftForm } from '../../store/slices/gift';
import { Box, Text } from '../../theme/kit';
import { Divider } from '../page/Divider';
import { phoneOf } from './giftRows';

/**
 * Row names serve as keys, so they must be distinct within a section. The pairs are readonly to
 * admit the message row, which is built with `as const`.
 */
const Section = ({ title, rows }: { title: string; rows: (readonly [title: string, detail: string])[] }) => (
  <Box gap="m">
    <Text variant="title_3_SemiBold" color="Primary" accessibilityRole="header">
      {title}
    </Text>
    {rows.map(([name, detail]) => (
      <Box key={name} gap="ss">
        <Text variant="Caption_1_Regular">{name}</Text>
        <Text variant="title_3_Meduim">{detail}</Text>
      </Box>
    ))}
  </Box>
);

/** The whole gift form, to be read once more before it is sent. */
export function GiftReview({ gift }: { gift: GiftForm }) {
  const { addToBasket } = appStrings;
  // An empty message adds no row: the spread of `[]` leaves the receiver with name and phone
  // alone. Each phone is put together by `phoneOf` from its country code and number.
  return (
    <Box paddingHorizontal="l" paddingBottom="l" gap="l">
      <Text variant="title_1_SemiBold" accessibilityRole="header">
        {addToBasket.giftDetails}
      </Text>
      <Divider backgroundColor="Black" />
      <Section
        title={addToBasket.giftReceiverInformation}
        rows={[
          [addToBasket.RecipientName, gift.RecieverName],
          [addToBasket.RecipientPhone, phoneOf(gift.RecieverCountryCode, gift.RecieverMobileNumber)],
          ...(gift.Message ? [[addToBasket.yourMessageToHim, gift.Message] as const] : []),
        ]}
      />
      <Section
        title={addToBasket.giftSenderInformation.trim()}
        rows={[
          [addToBasket.senderInfo, gift.DonorName],
          [addToBasket.senderPhone, phoneOf(gift.DonorCountryCode, gift.DonorMobileNumber)],
        ]}
      />
    </Box>
  );
}
