import { type ReactNode, useEffect } from 'react';
import { Checkbox } from '../../components/form/Checkbox';
import { IconButton } from '../../components/IconButton';
import { VirtualList } from '../../components/list/VirtualList';
import { Money } from '../../components/Money';
import { FailedToLoad } from '../../components/page/FailedToLoad';
import { Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { TextButton } from '../../components/TextButton';
import { basketTotals } from '../../domain/checkout/basketLines';
import { canBePaid, idOf } from '../../domain/giving/basket';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import { analytics } from '../../platform/analytics';
import { reportBack } from '../../platform/reports';
import { sessionRecording } from '../../platform/sessionRecording';
import type { BasketLine } from '../../services/records/basket';
import { Box, Text } from '../../theme/kit';
import { CartDonationItem } from './CartDonationItem';
import { DashedLine } from './DashedLine';
import { EmptyCart } from './EmptyCart';
import { SpinnerCart } from './SpinnerCart';
import { TotalDonationWithPaymentButtonComponent } from './TotalDonationWithPaymentButtonComponent';
import { useBasket } from './useBasket';

type BasketState = ReturnType<typeof useBasket>;

function CloseButton() {
  const { current, goBack, navigate } = useNavigation();
  function close() {
    reportBack('Cart');
    // As a tab, the basket has no page beneath it.
    if (current()?.name === 'MainPage') navigate('Main');
    else goBack();
  }
  return <IconButton icon="close" label={appStrings.kit.close} onPress={close} />;
}

function SelectButton({ onPress }: { onPress: () => void }) {
  function begin() {
    sessionRecording.logEvent('cart select BTN');
    onPress();
  }
  return <TextButton title={legacyStrings.select} color="Black" onPress={begin} {...inBar} />;
}

const inBar = { paddingHorizontal: 's' } as const;

const Bar = ({ start = <CloseButton />, end }: { start?: ReactNode; end?: ReactNode }) => (
  <Header side={72} start={start} title={appStrings.CartStrings.Cart} end={end} />
);

const BasketBar = ({ selected, select, cancel, removeSelected }: BasketState) =>
  selected ? (
    <Bar
      start={<TextButton title={appStrings.CartStrings.Cancel} onPress={cancel} {...inBar} />}
      end={
        <IconButton
          icon="trash"
          label={appStrings.checkout.removeSelected}
          onPress={removeSelected}
          disabled={!selected.length}
          color={selected.length ? 'Black' : 'Gray_1'}
        />
      }
    />
  ) : (
    <Bar end={<SelectButton onPress={select} />} />
  );

/** As high in both modes: the lines below stay where they are. */
const countRow = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 's',
  minHeight: 44,
  marginHorizontal: 'l',
} as const;

function Count({ lines, selected, selectAll }: BasketState) {
  const { CartStrings } = appStrings;
  if (!selected)
    return (
      <Box {...countRow}>
        <Text variant="bodyRegular" color="Muted">
          {lines.length} {CartStrings.items}
        </Text>
      </Box>
    );
  const count = selected.length
    ? `${selected.length} ${CartStrings.of} ${lines.length} ${CartStrings.itemSelected}`
    : CartStrings.zeroSelected;
  return (
    <Box {...countRow}>
      <Checkbox label={CartStrings.SelectAll} value={selected.length === lines.length} onChange={selectAll}>
        <Text variant="bodyMeduim">{CartStrings.SelectAll}</Text>
      </Checkbox>
      <Text color="Muted">|</Text>
      <Text variant="bodyRegular">{count}</Text>
    </Box>
  );
}

const Sum = ({ title, amount }: { title: string; amount: number }) => (
  <Box flexDirection="row" justifyContent="space-between">
    <Text variant="bodyRegular">{title}</Text>
    <Money amount={amount} variant="bodyMeduim" small="Caption_1_Regular" />
  </Box>
);

/** What is paid once and what comes back, where the basket holds both. */
function Sums({ lines }: { lines: readonly BasketLine[] }) {
  const { OneTimePayement, ReccurentAmount } = basketTotals(lines.filter(line => line.IsAvailable));
  if (!ReccurentAmount) return null;
  return (
    <Box margin="l" padding="m" gap="s" borderRadius="card" backgroundColor="Gray_4">
      <Sum title={appStrings.CartStrings.OneTimeDonation} amount={OneTimePayement} />
      <Sum title={appStrings.CartStrings.PeriodicDonation} amount={ReccurentAmount} />
    </Box>
  );
}

function Lines({ basket }: { basket: BasketState }) {
  const { lines, inScope, selected, leaving, toggle, remove, drop, pay } = basket;
  return (
    <>
      <VirtualList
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
            onToggle={toggle}
            onRemove={remove}
            onDrop={drop}
          />
        )}
      />
      <TotalDonationWithPaymentButtonComponent
        fromCart
        amount={basketTotals(inScope).amount}
        isBlocked={!inScope.some(canBePaid)}
        buttonAction={pay}
      />
    </>
  );
}

/** All that the donor is about to give. */
export default function Basket() {
  const basket = useBasket();
  const { lines, isLoading, isUnreachable, load } = basket;
  useScreenVisits('Cart');
  useEffect(() => analytics.logEvent('view_cart'), []);
  const isFilled = !isLoading && lines.length > 0;

  return (
    <LightPage>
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
    </LightPage>
  );
}
