/*
 * Lays out a sheet with a title, a description and, if asked for, one button to go on. It keeps no
 * state: the close icon and the sheet's own closing both call onPressClose, and the host has to
 * answer by turning showModal off.
 */
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { BUTTON_HEIGHT, DonateButton } from '../DonateButton';
import { IconButton } from '../IconButton';
import { SlideUpSheet } from './SlideUpSheet';

interface ActionInfoModalProps {
  showModal: boolean;
  title: string;
  description: string;
  onPressClose: () => void;
  /**
   * Left out, the sheet only informs. A press calls onPress and nothing else, so a host that wants
   * the sheet gone has to close it there.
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
    <IconButton
      icon="close"
      label={appStrings.kit.close}
      onPress={onPressClose}
      alignSelf="flex-end"
      marginTop="m"
      marginEnd="m"
    />
    <Box alignItems="center" paddingHorizontal="l" paddingBottom="xl">
      <Text variant="title_1_SemiBold" textAlign="center" maxWidth={300} accessibilityRole="header">
        {title}
      </Text>
      <Text variant="bodyRegular" textAlign="center" marginTop="m" marginBottom="l">
        {description}
      </Text>
      {proceedButton && (
        <DonateButton
          dimension={{ height: BUTTON_HEIGHT, width: 200 }}
          text={{ title: proceedButton.text }}
          onPress={proceedButton.onPress}
        />
      )}
    </Box>
  </SlideUpSheet>
);
