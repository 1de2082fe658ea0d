import { BUTTON_HEIGHT, DonateButton } from '../../components/DonateButton';
import { termsPages } from '../../components/form/termsPages';
import { Money } from '../../components/Money';
import { FootBar } from '../../components/page/FootBar';
import { Touch } from '../../components/Touch';
import { type MethodId, methodIds, methodOf } from '../../domain/checkout/methods';
import { useAppSelector } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import { wholeWords } from '../../platform/wholeWords';
import { Box, Text } from '../../theme/kit';
import { PaymentMark } from './PaymentMark';

interface TotalDonationProps {
  /** On the basket: no method yet, and no terms. */
  fromCart: boolean;
  amount: number;
  paymentMethodType?: MethodId;
  /** There is nothing to pay, or no payment can be taken right now. */
  isBlocked?: boolean;
  /** The sum has stood there for long enough: until then a press is meant for something else. */
  isRead?: boolean;
  buttonAction: () => void;
}

interface WalletButtonProps {
  onPress: () => void;
  disabled: boolean;
  takesNoPress: boolean;
}

const WalletButton = ({ onPress, disabled, takesNoPress }: WalletButtonProps) => {
  const { mark } = methodOf(methodIds.wallet, device.os);
  return (
    <Touch
      onPress={onPress}
      disabled={disabled || takesNoPress}
      minHeight={BUTTON_HEIGHT}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap="s"
      borderRadius="m"
      backgroundColor="Black"
      opacity={disabled ? 0.4 : 1}
    >
      <Text variant="bodyMeduim" color="White">
        {appStrings.CartStrings.PayWith}
      </Text>
      <Box role="img" aria-label={mark === 'applePay' ? 'Apple Pay' : 'Google Pay'}>
        <PaymentMark mark={mark} isOnDark />
      </Box>
    </Touch>
  );
};

function Terms() {
  const { navigate } = useNavigation();
  const { addToBasket, CartStrings } = appStrings;
  const open = () => navigate('WebView', { title: CartStrings.termAndCondition, url: termsPages.donation });
  return (
    <Text variant="Caption_1_Regular" textAlign="center" color="Muted" marginTop="xs">
      {addToBasket.byContinue} {addToBasket.agreeToThe.trim()}{' '}
      <Text variant="Caption_1_Regular" textDecorationLine="underline" accessibilityRole="link" onPress={open}>
        {CartStrings.termAndCondition}
      </Text>
    </Text>
  );
}

function PayButton({
  fromCart,
  paymentMethodType,
  isBlocked = false,
  isRead = true,
  buttonAction,
}: Omit<TotalDonationProps, 'amount'>) {
  const { CartStrings } = appStrings;
  const press = { onPress: buttonAction, disabled: isBlocked, takesNoPress: !isRead };
  if (fromCart) return <DonateButton iconForward text={{ title: CartStrings.checkout }} {...press} />;
  if (paymentMethodType === methodIds.wallet) return <WalletButton {...press} />;
  const method = methodOf(paymentMethodType ?? methodIds.debitCard, device.os);
  return <DonateButton iconForward={method.isButtonForward} text={{ title: CartStrings[method.button] }} {...press} />;
}

/** The bar at the foot of the basket and the checkout: the total, and the button that leads on. */
export function TotalDonationWithPaymentButtonComponent({ amount, isBlocked, ...button }: TotalDonationProps) {
  const isPaid = useAppSelector(({ cart }) => cart.payementSuccess);
  return (
    <FootBar>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="m">
        <Box flexShrink={1}>
          <Text variant="Caption_1_Regular">{appStrings.addToBasket.totalDonation}</Text>
          <Money amount={amount} variant="title_1_SemiBold" color="Primary" />
        </Box>
        <Box flex={1} maxWidth={190} style={wholeWords}>
          <PayButton {...button} isBlocked={isBlocked || (isPaid && !button.fromCart)} />
        </Box>
      </Box>
      {!button.fromCart && <Terms />}
    </FootBar>
  );
}
