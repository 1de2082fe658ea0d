import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { BUTTON_HEIGHT, DonateButton } from '../DonateButton';
import { Sheet } from './Sheet';

interface YesNoSheetProps {
  isOpen: boolean;
  onClose: () => void;
  question: string;
  onYes: () => void;
  /** The captions; a button without one isn't there. */
  yesText?: string;
  noText?: string;
  /** It stays until the donor answers, or its page closes it. */
  disableBackDropClose?: boolean;
  /** It follows another question. */
  isFollowUp?: boolean;
}

const shape = { dimension: { height: BUTTON_HEIGHT }, style: { minWidth: 104 } };

/** Lifts the buttons above those of the question before: another tap where that was answered meets nothing. */
const raised = { marginBottom: BUTTON_HEIGHT + 16 };

const stay = () => {};

/** Asks before something is lost. */
export function YesNoSheet({
  isOpen,
  onClose,
  question,
  onYes,
  yesText = appStrings.CartStrings.yes,
  noText = appStrings.CartStrings.no,
  disableBackDropClose = false,
  isFollowUp = false,
}: YesNoSheetProps) {
  const accept = () => {
    onClose();
    onYes();
  };
  return (
    <Sheet label={question} isOpen={isOpen} onClose={disableBackDropClose ? stay : onClose}>
      <Box alignItems="center" gap="l" paddingHorizontal="l" paddingTop="xl" paddingBottom="xxl">
        <Text variant="title_1_Meduim" textAlign="center">
          {question}
        </Text>
        <Box flexDirection="row" gap="xm" style={isFollowUp && raised}>
          {noText && <DonateButton {...shape} withBorder text={{ title: noText }} onPress={onClose} />}
          {yesText && <DonateButton {...shape} text={{ title: yesText }} onPress={accept} />}
        </Box>
      </Box>
    </Sheet>
  );
}
