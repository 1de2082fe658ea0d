import type { IconName } from '../../assets/icons';
import { appStrings } from '../../localization/strings';
import { sessionRecording } from '../../platform/sessionRecording';
import { Box, Text } from '../../theme/kit';
import { IconTile } from '../IconTile';
import { Sheet } from '../sheet/Sheet';
import { Touch } from '../Touch';

interface ChoiceProps {
  icon: IconName;
  title: string;
  onPress: () => void;
}

const Choice = ({ icon, title, onPress }: ChoiceProps) => (
  <Touch
    label={title}
    onPress={onPress}
    flexDirection="row"
    alignItems="center"
    padding="m"
    gap="m"
    borderWidth={1}
    borderColor="Gray_2"
    borderRadius="card"
  >
    <IconTile icon={icon} size={48} />
    <Box flex={1} gap="ss">
      <Text variant="bodyMeduim">{title}</Text>
      <Text variant="Caption_1_Regular">{appStrings.projects.SponsorThisProject}</Text>
    </Box>
  </Touch>
);

interface PaymentChoiceProps {
  isOpen: boolean;
  onClose: () => void;
  onPayInFull: () => void;
  onPayByInstalments: () => void;
}

/** Asks how a large private project shall be paid. */
export function PaymentChoice({ isOpen, onClose, onPayInFull, onPayByInstalments }: PaymentChoiceProps) {
  const { DonateFullAmountNow, DonateInstallments } = appStrings.projects;
  const choose = (title: string, open: () => void) => () => {
    sessionRecording.logEvent('Sponsor project BTN popup', { ButtonName: title });
    open();
    onClose();
  };
  return (
    <Sheet isPartOfPage isOpen={isOpen} onClose={onClose}>
      <Box gap="xs" paddingHorizontal="l" paddingTop="xl" paddingBottom="xl">
        <Choice icon="profile" title={DonateFullAmountNow} onPress={choose(DonateFullAmountNow, onPayInFull)} />
        <Choice icon="calendar" title={DonateInstallments} onPress={choose(DonateInstallments, onPayByInstalments)} />
      </Box>
    </Sheet>
  );
}
