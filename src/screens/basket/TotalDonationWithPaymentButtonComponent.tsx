import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type MethodId, methodIds, methodOf } from '../../checkout/methods';
import { DonateButton } from '../../components/DonateButton';
import { termsPages } from '../../components/inputs/termsPages';
import { Touch } from '../../components/Touch';
import { useAppSelector } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import { amountWithCama } from '../../theme/format';
import { Box, Text } from '../../theme/kit';
import { PaymentMark } from './PaymentMark';

interface TotalDonationProps {
  /** On the basket: no method yet, and no terms. */
  fromCart: boolean;
  amount: number;
  paymentMethodType?: MethodId;
  /** The checkout can't take a payment right now. */
  isBlocked?: boolean;
  buttonAction: () => void;
}

const WalletButton = ({ onPress, disabled }: { onPress: () => void; disabled: boolean }) => {
  const { mark } = methodOf(methodIds.wallet, device.os);
  const label = `${appStrings.CartStrings.PayWith} ${mark === 'applePay' ? 'Apple Pay' : 'Google Pay'}`;
  return (
    <Touch
      label={label}
      onPress={onPress}
      disabled={disabled}
      height={56}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap="s"
      backgroundColor="Black"
      opacity={disabled ? 0.4 : 1}
      style={{ borderRadius: 16 }}
    >
      <Text variant="bodyMeduim" color="White">
        {appStrings.CartStrings.PayWith}
      </Text>
      <PaymentMark mark={mark} isOnDark />
    </Touch>
  );
};

function Terms() {
  const { navigate } = useNavigation();
  const { addToBasket, CartStrings } = appStrings;
  const open = () => navigate('WebView', { title: CartStrings.termAndCondition, url: termsPages.donation });
  return (
    <Text variant="Caption_1_Regular" textAlign="center" marginTop="m" style={{ color: '#6E6B6E' }}>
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
  buttonAction,
}: Omit<TotalDonationProps, 'amount'>) {
  const { CartStrings } = appStrings;
  if (fromCart)
    return (
      <DonateButton
        dimension={{ height: 48 }}
        style={{ borderRadius: 16 }}
        iconForward
        text={{ title: CartStrings.checkout, textStyle: { textTransform: 'uppercase' } }}
        onPress={buttonAction}
      />
    );
  if (paymentMethodType === methodIds.wallet) return <WalletButton onPress={buttonAction} disabled={isBlocked} />;
  const method = methodOf(paymentMethodType ?? methodIds.debitCard, device.os);
  return (
    <DonateButton
      dimension={{ height: 56 }}
      style={{ borderRadius: 16 }}
      iconForward={method.isButtonForward}
      text={{ title: CartStrings[method.button] }}
      onPress={buttonAction}
      disabled={isBlocked}
    />
  );
}

const Holder = ({ children }: { children: ReactNode }) => (
  <Box flex={1} maxWidth={190}>
    {children}
  </Box>
);

/** The bar at the foot of the basket and the checkout: the total, and the button that leads on. */
export function TotalDonationWithPaymentButtonComponent({ amount, isBlocked, ...button }: TotalDonationProps) {
  const { bottom } = useSafeAreaInsets();
  const isPaid = useAppSelector(({ cart }) => cart.payementSuccess);
  const { addToBasket } = appStrings;
  return (
    <Box
      backgroundColor="SecondaryLight"
      paddingHorizontal="l"
      paddingTop="m"
      style={{ paddingBottom: Math.max(16, bottom), borderTopStartRadius: 24, borderTopEndRadius: 24 }}
    >
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="m">
        <Box flexShrink={1}>
          <Text variant="title_1_Meduim">
            {amountWithCama(amount)} <Text variant="title_3_Light">{addToBasket.QAR}</Text>
          </Text>
          <Text variant="Caption_1_Regular">{addToBasket.totalDonation}</Text>
        </Box>
        <Holder>
          <PayButton {...button} isBlocked={isBlocked || isPaid} />
        </Holder>
      </Box>
      {!button.fromCart && <Terms />}
    </Box>
  );
}
