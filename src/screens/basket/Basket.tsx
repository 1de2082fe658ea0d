import { type ReactNode, useEffect } from 'react';
import { FlatList } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { basketTotals, idOf } from '../../checkout/basket';
import { FailedToLoad } from '../../components/FailedToLoad';
import { FocusAwareStatusBar } from '../../components/FocusAwareStatusBar';
import { Icon } from '../../components/Icon';
import { Checkbox } from '../../components/inputs/Checkbox';
import { Touch } from '../../components/Touch';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { analytics } from '../../platform/analytics';
import { isRTL } from '../../platform/layoutDirection';
import { sessionRecording } from '../../platform/sessionRecording';
import type { BasketLine } from '../../services/records/basket';
import { amountWithCama } from '../../theme/format';
import { Box, Text } from '../../theme/kit';
import { CartDonationItem } from './CartDonationItem';
import { DashedLine } from './DashedLine';
import { EmptyCart } from './EmptyCart';
import { SpinnerCart } from './SpinnerCart';
import { TotalDonationWithPaymentButtonComponent } from './TotalDonationWithPaymentButtonComponent';
import { useBasket } from './useBasket';

type Basket = ReturnType<typeof useBasket>;

const side = { minWidth: 72, height: 44, justifyContent: 'center' } as const;

function CloseButton() {
  const { current, goBack, navigate } = useNavigation();
  function close() {
    sessionRecording.logEvent('backbutton', { pageName: isRTL ? 'Cart_AR' : 'Cart_EN' });
    // As a tab, the basket has no page beneath it.
    if (current() === 'MainPage') navigate('Main');
    else goBack();
  }
  return (
    <Touch label={appStrings.kit.close} onPress={close} {...side}>
      <Icon name="close" />
    </Touch>
  );
}

const CancelButton = ({ onPress }: { onPress: () => void }) => (
  <Touch onPress={onPress} {...side}>
    <Text variant="bodyMeduim" color="Primary">
      {appStrings.CartStrings.Cancel}
    </Text>
  </Touch>
);

const BinButton = ({ onPress, disabled }: { onPress: () => void; disabled: boolean }) => (
  <Touch
    label={appStrings.checkout.removeSelected}
    onPress={onPress}
    disabled={disabled}
    opacity={disabled ? 0.4 : 1}
    alignItems="flex-end"
    {...side}
  >
    <Icon name="trash" />
  </Touch>
);

function SelectButton({ onPress }: { onPress: () => void }) {
  function begin() {
    sessionRecording.logEvent('cart select BTN');
    onPress();
  }
  return (
    <Touch onPress={begin} alignItems="flex-end" {...side}>
      <Text variant="bodyMeduim">{appStrings.CartStrings.select}</Text>
    </Touch>
  );
}

function Bar({ start = <CloseButton />, end = <Box {...side} /> }: { start?: ReactNode; end?: ReactNode }) {
  const { top } = useSafeAreaInsets();
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      paddingHorizontal="l"
      style={{ marginTop: top }}
    >
      {start}
      <Text variant="title_2_Meduim" accessibilityRole="header">
        {appStrings.CartStrings.Cart}
      </Text>
      {end}
    </Box>
  );
}

const BasketBar = ({ selected, select, cancel, removeSelected }: Basket) =>
  selected ? (
    <Bar
      start={<CancelButton onPress={cancel} />}
      end={<BinButton onPress={removeSelected} disabled={!selected.length} />}
    />
  ) : (
    <Bar end={<SelectButton onPress={select} />} />
  );

function Count({ lines, selected, selectAll }: Basket) {
  const { CartStrings } = appStrings;
  if (!selected)
    return (
      <Text variant="bodyRegular" opacity={0.5} marginHorizontal="l" marginVertical="s">
        {lines.length} {CartStrings.items}
      </Text>
    );
  const count = selected.length
    ? `${selected.length} ${CartStrings.of} ${lines.length} ${CartStrings.itemSelected}`
    : CartStrings.zeroSelected;
  return (
    <Box flexDirection="row" alignItems="center" gap="s" marginHorizontal="l" marginVertical="s">
      <Checkbox label={CartStrings.SelectAll} checked={selected.length === lines.length} onChange={selectAll}>
        <Text variant="bodyMeduim">{CartStrings.SelectAll}</Text>
      </Checkbox>
      <Text opacity={0.5}>|</Text>
      <Text variant="bodyRegular">{count}</Text>
    </Box>
  );
}

const Sum = ({ title, amount }: { title: string; amount: number }) => (
  <Box flexDirection="row" justifyContent="space-between">
    <Text variant="bodyRegular">{title}</Text>
    <Text variant="bodyMeduim">
      {amountWithCama(amount)} <Text variant="Caption_1_Regular">{appStrings.CartStrings.qar}</Text>
    </Text>
  </Box>
);

/** What is paid once and what comes back, where the basket holds both. */
function Sums({ lines }: { lines: readonly BasketLine[] }) {
  const { OneTimePayement, ReccurentAmount } = basketTotals(lines.filter(line => line.IsAvailable));
  if (!ReccurentAmount) return null;
  return (
    <Box margin="l" padding="m" gap="s" borderRadius="m" backgroundColor="Gray_4">
      <Sum title={appStrings.CartStrings.OneTimeDonation} amount={OneTimePayement} />
      <Sum title={appStrings.CartStrings.PeriodicDonation} amount={ReccurentAmount} />
    </Box>
  );
}

function Lines({ basket }: { basket: Basket }) {
  const { lines, inScope, selected, leaving, toggle, remove, drop, pay } = basket;
  return (
    <>
      <FlatList
        data={lines}
        keyExtractor={idOf}
        showsVerticalScrollIndicator={false}
        ItemSeparatorComponent={DashedLine}
        ListHeaderComponent={<Count {...basket} />}
        ListFooterComponent={<Sums lines={inScope} />}
        renderItem={({ item }) => (
          <CartDonationItem
            item={item}
            select={Boolean(selected)}
            isSelected={selected?.includes(item) ?? false}
            isLeaving={leaving.includes(idOf(item))}
            onToggle={() => toggle(item)}
            onRemove={() => remove(item)}
            onDrop={() => drop(item)}
          />
        )}
      />
      <TotalDonationWithPaymentButtonComponent fromCart amount={basketTotals(inScope).amount} buttonAction={pay} />
    </>
  );
}

/** All that the donor is about to give. */
export default function Cart() {
  const basket = useBasket();
  const { lines, isLoading, isUnreachable, load } = basket;
  useScreenVisits('Cart');
  useEffect(() => analytics.logEvent('view_cart'), []);
  const isFilled = !isLoading && lines.length > 0;

  return (
    <Box flex={1} backgroundColor="White">
      <FocusAwareStatusBar barStyle="dark-content" />
      {isFilled ? <BasketBar {...basket} /> : <Bar />}
      {isFilled ? (
        <Lines basket={basket} />
      ) : isLoading ? (
        <SpinnerCart />
      ) : isUnreachable ? (
        <FailedToLoad onRetry={load} />
      ) : (
        <EmptyCart />
      )}
    </Box>
  );
}
