/*
 * Shows a beating heart on a white disc beside the words for a fast donation, all inside one touch
 * target. The disc is hidden from screen readers, so only the text names the button. `Looping`
 * repeats the beat over `HEARTBEAT`. Nothing here sets a position: the parent has to place the
 * button over its list.
 */
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { shadows } from '../../theme/shadows';
import { Icon } from '../Icon';
import { Looping } from '../motion/Looping';
import { HEARTBEAT, heartbeat } from '../motion/loop';
import { Touch } from '../Touch';

/** Floats over a list of people in need: the shortest way to give. */
export function FastDonationButton({ onPress }: { onPress: () => void }) {
  return (
    <Touch
      onPress={onPress}
      flexDirection="row"
      alignItems="center"
      padding="ss"
      backgroundColor="Primary"
      borderRadius="card"
      style={{ boxShadow: shadows.floating }}
    >
      <Box
        width={44}
        height={44}
        alignItems="center"
        justifyContent="center"
        borderRadius="m"
        backgroundColor="White"
        aria-hidden
      >
        <Looping loop={heartbeat} duration={HEARTBEAT}>
          <Icon name="heart" size={26} color="Primary" filled />
        </Looping>
      </Box>
      <Text variant="bodyMeduim" color="White" marginHorizontal="xs">
        {appStrings.campain.FastDonation}
      </Text>
    </Touch>
  );
}
