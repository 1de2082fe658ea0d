import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { BUTTON_HEIGHT, DonateButton } from '../DonateButton';
import { Sheet } from './Sheet';

interface YesNoSheetProps {
  isOpen: boolean;
  onClose: () => void;
  question: string;
  onYes: () => void;
}

const shape = { height: BUTTON_HEIGHT, width: 104 };

/** Asks before something is lost. */
export function YesNoSheet({ isOpen, onClose, question, onYes }: YesNoSheetProps) {
  const { yes, no } = appStrings.CartStrings;
  const accept = () => {
    onClose();
    onYes();
  };
  return (
    <Sheet label={question} isOpen={isOpen} onClose={onClose}>
      <Box alignItems="center" gap="l" paddingHorizontal="l" paddingTop="xl" paddingBottom="xxl">
        <Text variant="title_1_Meduim" textAlign="center">
          {question}
        </Text>
        <Box flexDirection="row" gap="xm">
          <DonateButton dimension={shape} withBorder text={{ title: no }} onPress={onClose} />
          <DonateButton dimension={shape} text={{ title: yes }} onPress={accept} />
        </Box>
      </Box>
    </Sheet>
  );
}
