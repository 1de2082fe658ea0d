/*
 * Shows the details of a prepared gift, with a switch that decides whether it goes along and a
 * button that opens the form again. The status lives with the caller: the switch only reports the
 * opposite of what it was given. Switching off keeps the details on screen, dimmed, so the donor
 * can switch back on without filling them in again.
 */
import { useNavigation } from '../../hooks/useNavigation';
import { useUnrecorded } from '../../hooks/useUnrecorded';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { Toggle } from '../form/Toggle';
import { IconButton } from '../IconButton';
import { Heading } from '../page/Heading';
import { Touch } from '../Touch';

interface GiftDetailsProps {
  /**
   * The name under which the gift was prepared; it goes back to the form unchanged, so that
   * editing concerns the same gift.
   */
  donation?: string;
  /**
   * Titles double as React keys, so they must differ from each other.
   */
  giftDetailsArray: readonly { title: string; detail: string }[];
  /** The gift goes with the donation. */
  giftStatus: boolean;
  setGiftStatus: (isOn: boolean) => void;
}

interface RowProps {
  title: string;
  detail: string;
  /**
   * Ends the joining line: the last row draws its dot but no line below, and leaves out the bottom
   * padding.
   */
  isLast: boolean;
}

/** One stop on the line that joins all rows. */
const Row = ({ title, detail, isLast }: RowProps) => (
  <Box flexDirection="row" gap="xs">
    <Box alignItems="center" width={8}>
      <Box width={8} height={8} backgroundColor="Primary" style={{ borderRadius: 4, marginTop: 5 }} />
      {!isLast && <Box flex={1} width={1} backgroundColor="Gray_1" />}
    </Box>
    <Box flex={1} gap="ss" paddingBottom={isLast ? undefined : 'm'}>
      <Text variant="Caption_1_Regular">{title}</Text>
      <Text variant="bodyMeduim">{detail}</Text>
    </Box>
  </Box>
);

/** Who receives the gift, and whether it still is one. */
export function GiftDetails({ donation, giftDetailsArray, giftStatus, setGiftStatus }: GiftDetailsProps) {
  const { navigate } = useNavigation();
  const { DonationGiftDetails } = appStrings.giftStrings;
  useUnrecorded();
  // Editing is possible only while the gift is on; `update: true` sets this way into the form
  // apart from that of `AssignAsGift`. The `Touch` around the `Toggle` handles the press and tells
  // screen readers the state.
  return (
    <Box borderWidth={1} borderColor="Gray_2" padding="m" gap="m" borderRadius="card">
      <Box flexDirection="row" alignItems="center" gap="xs">
        <Heading flex={1}>{DonationGiftDetails}</Heading>
        <IconButton
          icon="edit"
          color={giftStatus ? 'Black' : 'Gray_1'}
          label={appStrings.campain.edit}
          disabled={!giftStatus}
          onPress={() => navigate('Gift', { donation, update: true })}
        />
        <Touch
          accessibilityRole="switch"
          label={DonationGiftDetails}
          aria-checked={giftStatus}
          onPress={() => setGiftStatus(!giftStatus)}
          hitSlop={10}
        >
          <Toggle isOn={giftStatus} />
        </Touch>
      </Box>
      <Box opacity={giftStatus ? 1 : 0.3}>
        {giftDetailsArray.map((row, index) => (
          <Row key={row.title} {...row} isLast={index === giftDetailsArray.length - 1} />
        ))}
      </Box>
    </Box>
  );
}
