/*
 * Offers two ways to pay in a sheet and reports which was chosen. The parent owns `isOpen` and
 * both destinations; this component only logs, opens and closes.
 */
import { appStrings } from '../../localization/strings';
import { sessionRecording } from '../../platform/sessionRecording';
import { Box } from '../../theme/kit';
import { Sheet } from '../sheet/Sheet';
import { WayCard } from '../WayCard';

interface PaymentChoiceProps {
  isOpen: boolean;
  onClose: () => void;
  onPayInFull: () => void;
  onPayByInstalments: () => void;
}

/** Asks how a large private project shall be paid. */
export function PaymentChoice({ isOpen, onClose, onPayInFull, onPayByInstalments }: PaymentChoiceProps) {
  const { DonateFullAmountNow, DonateInstallments, SponsorThisProject: text } = appStrings.projects;
  // Returns the press handler for one card. It logs the card's title as displayed, so the logged
  // name follows the language in use. The chosen way opens before the sheet is told to close.
  const choose = (title: string, open: () => void) => () => {
    sessionRecording.logEvent('Sponsor project BTN popup', { ButtonName: title });
    open();
    onClose();
  };
  return (
    <Sheet label={text} isPartOfPage isOpen={isOpen} onClose={onClose}>
      <Box gap="xs" paddingHorizontal="l" paddingTop="xl" paddingBottom="xl">
        <WayCard
          icon="profile"
          title={DonateFullAmountNow}
          text={text}
          onPress={choose(DonateFullAmountNow, onPayInFull)}
        />
        <WayCard
          icon="calendar"
          title={DonateInstallments}
          text={text}
          onPress={choose(DonateInstallments, onPayByInstalments)}
        />
      </Box>
    </Sheet>
  );
}
