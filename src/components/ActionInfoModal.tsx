/*
 * Draws a controlled sheet with a close icon, a centred title and description, and one button
 * below them. It keeps no state: the parent decides through `showModal` whether the sheet is
 * visible, and presses only call back to it.
 */
import { appStrings } from '../localization/strings';
import { Box, Text } from '../theme/kit';
import { Icon } from './Icon';
import { SlideUpSheet } from './SlideUpSheet';
import { Touch } from './Touch';

interface ActionInfoModalProps {
  showModal: boolean;
  title: string;
  description: string;
  /**
   * Runs both for the close icon and for the sheet's own `onClose`, so the parent has to turn
   * `showModal` false here.
   */
  onPressClose: () => void;
  /**
   * A press only runs `onPress`; hiding the sheet afterwards is left to the parent. While this is
   * absent the button takes no press.
   */
  proceedButton?: { text: string; onPress: () => void };
}

/** A sheet that explains one thing and offers to go on with it. */
export const ActionInfoModal = ({
  showModal,
  title,
  description,
  onPressClose,
  proceedButton,
}: ActionInfoModalProps) => (
  <SlideUpSheet isVisible={showModal} onClose={onPressClose}>
    <Touch label={appStrings.kit.close} onPress={onPressClose} alignSelf="flex-end" marginTop="m" marginEnd="m">
      <Box width={36} height={36} borderRadius="l" alignItems="center" justifyContent="center" backgroundColor="Gray_3">
        <Icon name="close" size={20} />
      </Box>
    </Touch>
    <Box alignItems="center" paddingHorizontal="l" style={{ paddingBottom: 67 }}>
      <Text variant="title_1_SemiBold" textAlign="center" maxWidth={300} marginTop="l">
        {title}
      </Text>
      <Text variant="bodyRegular" textAlign="center" marginTop="xm">
        {description}
      </Text>
      <Touch
        onPress={proceedButton?.onPress}
        disabled={!proceedButton}
        backgroundColor="Additional_3"
        borderRadius="m"
        paddingHorizontal="xl"
        paddingVertical="m"
        marginTop="xl"
      >
        <Text variant="bodyMeduim" color="White">
          {proceedButton?.text}
        </Text>
      </Touch>
    </Box>
  </SlideUpSheet>
);
