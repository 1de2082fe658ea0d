import { type ReactNode, useRef } from 'react';
import type { IconName } from '../../assets/icons';
import { DonateButton } from '../../components/DonateButton';
import { RadioRow } from '../../components/form/RadioRow';
import { Icon } from '../../components/Icon';
import { IconTile } from '../../components/IconTile';
import { Looping } from '../../components/motion/Looping';
import { HEARTBEAT, heartbeat, type Loop } from '../../components/motion/loop';
import { Heading } from '../../components/page/Heading';
import { Sheet } from '../../components/sheet/Sheet';
import type { CheckoutVisit } from '../../domain/checkout/checkout';
import { type MethodId, methodOf } from '../../domain/checkout/methods';
import type { CheckoutSheet, CheckoutState, Progress } from '../../domain/checkout/till';
import { useAnnounced } from '../../hooks/useAnnounced';
import { appStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import type { ColorName } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { PaymentMark } from './PaymentMark';

/** The saved card is called by its last digits. */
export function methodName(id: MethodId, savedCard: string | undefined): string {
  const { label } = methodOf(id, device.os);
  return label ? appStrings.CartStrings[label] : `XXXX - ${savedCard}`;
}

interface SheetProps {
  checkout: CheckoutVisit;
  state: CheckoutState;
}

const MethodRow = ({ id, state, onPress }: { id: MethodId; state: CheckoutState; onPress: () => void }) => (
  <RadioRow label={methodName(id, state.savedCard)} isChosen={state.method === id} onPress={onPress}>
    <Box width={48} alignItems="center">
      <PaymentMark mark={methodOf(id, device.os).mark} />
    </Box>
  </RadioRow>
);

const DonationPaymentOptionsModal = ({ checkout, state }: SheetProps) => (
  <Box paddingHorizontal="l" paddingTop="xl" paddingBottom="xl">
    <Heading marginBottom="s">{appStrings.CartStrings.PayWith}</Heading>
    <Box accessibilityRole="radiogroup">
      {checkout.offeredMethods().map(id => (
        <MethodRow key={id} id={id} state={state} onPress={() => checkout.pick(id)} />
      ))}
    </Box>
  </Box>
);

interface ExceptionProps {
  title1: string;
  title2?: string;
  title3: string;
  children: ReactNode;
}

/** Why the chosen method doesn't fit, and what the donor can do. */
const DonationExceptionModal = ({ title1, title2, title3, children }: ExceptionProps) => (
  <Box alignItems="center" paddingHorizontal="l" paddingTop="xl" paddingBottom="xl" gap="m">
    <IconTile icon="warning" size={72} isRound color="Additional_4" backgroundColor="Tertiary04_100" />
    <Text variant="bodyRegular" textAlign="center">
      {title1}
      {title2 && <Text variant="bodyMeduim"> {title2}</Text>}
    </Text>
    <Text variant="title_2_SemiBold" textAlign="center">
      {title3}
    </Text>
    <Box flexDirection="row" alignSelf="stretch" gap="m" marginTop="s">
      {children}
    </Box>
  </Box>
);

const wide = { flex: 1 };

function Recurring({ checkout }: SheetProps) {
  const { CartStrings } = appStrings;
  return (
    <DonationExceptionModal
      title1={CartStrings.youHaveAPeriodicDonationsInCart}
      title2={CartStrings.autoDeductionAvailable}
      title3={CartStrings.changeDonationWay}
    >
      <DonateButton style={wide} withBorder text={{ title: CartStrings.no }} onPress={checkout.payAnyway} />
      <DonateButton style={wide} text={{ title: CartStrings.yes }} onPress={checkout.closeSheet} />
    </DonationExceptionModal>
  );
}

function CashMinimum({ checkout }: SheetProps) {
  const { CartStrings } = appStrings;
  return (
    <DonationExceptionModal
      title1={CartStrings.thisServiceOnlyForQatar}
      title3={CartStrings.kindlyChooseAnotherPayment}
    >
      <DonateButton
        style={wide}
        backgroundStyleColor="#56C596"
        text={{ title: CartStrings.ok }}
        onPress={checkout.closeSheet}
      />
    </DonationExceptionModal>
  );
}

const breath: Loop = { at: [0, 0.5, 1], scale: [1, 1.1, 1] };
const shake: Loop = { at: [0, 0.1, 0.2, 0.3, 0.4, 1], translateX: [0, -6, 6, -4, 0, 0] };

const progress: Record<Progress, { icon: IconName; color: ColorName; loop: Loop; text: () => string }> = {
  paying: { icon: 'heart', color: 'Additional_1', loop: heartbeat, text: () => appStrings.CartStrings.Donating },
  paid: { icon: 'checkCircle', color: 'Success', loop: breath, text: () => appStrings.CartStrings.donationComplete },
  refused: { icon: 'closeCircle', color: 'Error', loop: shake, text: () => appStrings.CartStrings.failedDonation },
  unknown: { icon: 'clock', color: 'Alert', loop: breath, text: () => appStrings.checkout.unsure },
};

function DonationProcessingModal({ state }: SheetProps) {
  const { icon, color, loop, text } = progress[state.progress];
  useAnnounced(text());
  return (
    <Box height={185} alignItems="center" justifyContent="center" gap="m" role="status">
      <Looping loop={loop} duration={HEARTBEAT}>
        <Icon name={icon} color={color} size={64} filled={icon === 'heart'} />
      </Looping>
      <Text variant="title_3_Meduim" color="White" textAlign="center" marginHorizontal="l">
        {text()}
      </Text>
    </Box>
  );
}

const sheets: Record<CheckoutSheet, (props: SheetProps) => ReactNode> = {
  methods: DonationPaymentOptionsModal,
  recurring: Recurring,
  cashMinimum: CashMinimum,
  progress: DonationProcessingModal,
};

/** The sheet that the checkout asks for. On its way out it keeps its content. */
export function CheckoutSheets({ checkout, state }: SheetProps) {
  const last = useRef<CheckoutSheet>('methods');
  if (state.sheet) last.current = state.sheet;
  const Content = sheets[last.current];
  return (
    <Sheet
      label={appStrings.CartStrings.paymentMethod}
      isOpen={Boolean(state.sheet)}
      onClose={checkout.closeSheet}
      style={last.current === 'progress' && { backgroundColor: 'black' }}
    >
      <Content checkout={checkout} state={state} />
    </Sheet>
  );
}
