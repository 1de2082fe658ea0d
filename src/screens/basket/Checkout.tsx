import { ScrollView } from 'react-native';
import { Choice } from '../../components/form/Choice';
import { Appearing } from '../../components/giving/Appearing';
import { BusyCover } from '../../components/page/BusyCover';
import { Divider } from '../../components/page/Divider';
import { Header } from '../../components/page/Header';
import { Heading } from '../../components/page/Heading';
import { LightPage } from '../../components/page/LightPage';
import { PartMissing } from '../../components/page/PartMissing';
import { PictureMessage } from '../../components/page/PictureMessage';
import { TextButton } from '../../components/TextButton';
import { Touch } from '../../components/Touch';
import { type CheckoutVisit, sumToPay } from '../../domain/checkout/checkout';
import { methodOf } from '../../domain/checkout/methods';
import { supportAmounts } from '../../domain/checkout/support';
import type { CheckoutParams, CheckoutState, Notice } from '../../domain/checkout/till';
import { isSigningIn } from '../../domain/session/signInPages';
import { useBack } from '../../hooks/useBack';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { money } from '../../localization/money';
import { appStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import type { BasketLine } from '../../services/records/basket';
import { Box, Text } from '../../theme/kit';
import { Accordion } from './Accordion';
import { CheckoutSheets, methodName } from './CheckoutSheets';
import { PaymentMark } from './PaymentMark';
import { PaymentWebView } from './PaymentWebView';
import { TotalDonationWithPaymentButtonComponent } from './TotalDonationWithPaymentButtonComponent';
import { useCheckout } from './useCheckout';

const NAME = 'Choose Payement Method';

interface PartProps {
  checkout: CheckoutVisit;
  state: CheckoutState;
}

const Band = () => <Box height={8} backgroundColor="Gray_4" marginVertical="l" />;

/** What is paid once and what comes back, where that is known; with the lines behind it when they are. */
function Summary({ params, state }: { params: CheckoutParams; state: CheckoutState }) {
  const { OneTimeDonation, PeriodicDonation } = appStrings.CartStrings;
  const { fromCart = false, dataCart = [], OneTimePayement = 0, ReccurentAmount = 0 } = params;
  if (!fromCart && !ReccurentAmount) {
    const title = state.isCardOnly ? PeriodicDonation : OneTimeDonation;
    return <Accordion title={title} value={{ total: state.amount, dataCart }} fromCart={false} />;
  }
  const isOnce = (line: BasketLine) => !Number(line.DonationPeriodTypeId);
  const once = { total: OneTimePayement, dataCart: dataCart.filter(isOnce) };
  const periodic = { total: ReccurentAmount, dataCart: dataCart.filter(line => !isOnce(line)) };
  return (
    <>
      <Accordion title={OneTimeDonation} value={once} fromCart={fromCart} />
      <Divider />
      <Accordion title={PeriodicDonation} value={periodic} fromCart={fromCart} />
    </>
  );
}

const Support = ({ checkout, state }: PartProps) => (
  <Box paddingHorizontal="l" gap="s">
    <Heading>{appStrings.CartStrings.DonateToImproveApp}</Heading>
    <Text variant="bodyRegular">{appStrings.CartStrings.DonateToImproveAppDesc}</Text>
    <Box flexDirection="row" flexWrap="wrap" gap="s" marginTop="s">
      {supportAmounts.map(amount => (
        <Choice
          key={amount}
          isToggle
          textVariant="bodyMeduim"
          text={money(amount)}
          isChosen={state.support === amount}
          onPress={() => checkout.toggleSupport(amount)}
        />
      ))}
    </Box>
  </Box>
);

function Method({ checkout, state: { method, savedCard } }: PartProps) {
  const { CartStrings } = appStrings;
  const name = method === undefined ? '' : methodName(method, savedCard);
  return (
    <Box paddingHorizontal="l" gap="s">
      <Heading>{CartStrings.paymentMethod}</Heading>
      <Touch onPress={checkout.chooseMethod} flexDirection="row" alignItems="center" gap="m" minHeight={52}>
        {method !== undefined && <PaymentMark mark={methodOf(method, device.os).mark} />}
        <Text variant="bodyMeduim" flex={1}>
          {name}
        </Text>
        <Text variant="bodyMeduim" color="Primary" textDecorationLine="underline">
          {CartStrings.change}
        </Text>
      </Touch>
    </Box>
  );
}

/** Why there is nothing to pay here, and where the donor goes on. */
function NothingToPay({ notice, checkout, state }: PartProps & { notice: Notice }) {
  const { goBack, navigate, remove } = useNavigation();
  const { checkout: texts, CartStrings, authStrings } = appStrings;
  /** Mostly it lies below; between, a guest has passed the sign-in. */
  function openBasket() {
    remove(isSigningIn);
    goBack();
    navigate('CartPage1');
  }
  const lookAgain = { title: texts.lookAgain, onPress: checkout.check, loading: state.isLooking };
  const looks = {
    unsure: { drawing: 'receiptPending', button: lookAgain },
    outside: { drawing: 'receiptPending', button: lookAgain },
    signedOut: { drawing: 'signIn', button: { title: authStrings.login, onPress: checkout.signIn } },
    changed: { drawing: 'emptyBasket', button: { title: texts.lookOver, onPress: openBasket } },
    gone: { drawing: 'emptyBasket', button: { title: CartStrings.homePage, onPress: () => navigate('Main') } },
  } as const;
  return (
    <PictureMessage {...looks[notice]} title={texts[notice]} text={texts[`${notice}Text`]} isNews>
      {notice === 'outside' && <TextButton title={texts.notPaid} onPress={checkout.notPaid} marginTop="m" />}
    </PictureMessage>
  );
}

/** What is paid, and how. */
function Order({ params, checkout, state, isRead }: PartProps & { params: CheckoutParams; isRead: boolean }) {
  const total = sumToPay(state);
  return (
    <>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingVertical: 16 }}>
        <Box paddingHorizontal="l">
          <Heading>{appStrings.CartStrings.DonationDetails}</Heading>
          <Summary params={params} state={state} />
        </Box>
        <Band />
        <Support checkout={checkout} state={state} />
        <Band />
        <Method checkout={checkout} state={state} />
        {state.isCardMissing && <PartMissing text={appStrings.checkout.cardMissing} onRetry={checkout.suggestAgain} />}
      </ScrollView>
      {total > 0 && (
        <Appearing>
          <TotalDonationWithPaymentButtonComponent
            fromCart={false}
            amount={total}
            paymentMethodType={state.method}
            isBlocked={state.phase !== 'open'}
            isRead={isRead}
            buttonAction={checkout.pay}
          />
        </Appearing>
      )}
    </>
  );
}

/** Where every donation is paid. */
export default function Checkout(params: CheckoutParams) {
  const { checkout, state, isBusy, isRead } = useCheckout(params);
  const back = useBack(NAME);
  useScreenVisits(NAME);
  const { phase } = state;

  return (
    <LightPage>
      <Header onBack={back} title={appStrings.CartStrings.checkout} />
      {phase === 'open' || phase === 'paying' || phase === 'paid' ? (
        <Order params={params} checkout={checkout} state={state} isRead={isRead} />
      ) : (
        <NothingToPay notice={phase} checkout={checkout} state={state} />
      )}
      {isBusy && <BusyCover />}
      <CheckoutSheets checkout={checkout} state={state} />
      <PaymentWebView page={state.cardPage} />
    </LightPage>
  );
}
