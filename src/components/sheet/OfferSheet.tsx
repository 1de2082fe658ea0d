import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { BUTTON_HEIGHT, DonateButton } from '../DonateButton';
import { IconButton } from '../IconButton';
import { Heading } from '../page/Heading';
import { Sheet } from './Sheet';

interface OfferSheetProps {
  isOpen: boolean;
  onClose: () => void;
  title: string;
  text: string;
  button?: { title: string; onPress: () => void };
}

/** Explains one thing and offers to go on with it. */
export const OfferSheet = ({ isOpen, onClose, title, text, button }: OfferSheetProps) => (
  <Sheet label={title} isOpen={isOpen} onClose={onClose}>
    <IconButton
      icon="close"
      label={appStrings.kit.close}
      onPress={onClose}
      alignSelf="flex-end"
      marginTop="m"
      marginEnd="m"
    />
    <Box alignItems="center" paddingHorizontal="l" paddingBottom="xl">
      <Heading variant="title_1_SemiBold" textAlign="center" maxWidth={300}>
        {title}
      </Heading>
      <Text variant="bodyRegular" textAlign="center" marginTop="m" marginBottom="l">
        {text}
      </Text>
      {button && (
        <DonateButton
          dimension={{ height: BUTTON_HEIGHT, width: 200 }}
          text={{ title: button.title }}
          onPress={button.onPress}
        />
      )}
    </Box>
  </Sheet>
);
