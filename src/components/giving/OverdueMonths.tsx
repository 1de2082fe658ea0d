/*
 * Lists the overdue months of one sponsorship in a sheet and lets the donor pay for those they
 * tick. The ticks live in the donation's choices, from which `useDonation` supplies the total; the
 * buttons then call its `give`. Closing runs through one function here, which tells the parent and
 * clears the ticks.
 */
import { useWindowDimensions } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { overdueDonation } from '../../domain/commitments/overdueMonths';
import { useGoneToPay } from '../../hooks/useGoneToPay';
import { legacyStrings } from '../../localization/legacyStrings';
import { money } from '../../localization/money';
import { appStrings } from '../../localization/strings';
import type { LatePayments } from '../../services/records/commitments';
import { roundMoney } from '../../theme/format';
import { Box, Text } from '../../theme/kit';
import { Checkbox } from '../form/Checkbox';
import { BusyCover } from '../page/BusyCover';
import { Heading } from '../page/Heading';
import { Sheet } from '../sheet/Sheet';
import { GiveButtons, TotalCard, TotalRow } from './TotalCard';
import { useDonation } from './useDonation';

interface OverdueMonthsProps {
  /** Of one sponsorship. */
  arrears: LatePayments;
  /**
   * The parent holds this state, so the sheet stays open until `onClose` has changed it.
   */
  isOpen: boolean;
  onClose: () => void;
}

/**
 * Returns a new array and leaves the old one as it was. From A and B, toggling A leaves B;
 * toggling C gives A, B, C, in the order of ticking.
 */
const toggled = (months: readonly string[], month: string) =>
  months.includes(month) ? months.filter(other => other !== month) : [...months, month];

/** The overdue months of a sponsorship, from which the donor chooses. */
export function OverdueMonths({ arrears, isOpen, onClose }: OverdueMonthsProps) {
  // Without a list of months the sheet shows no boxes and an overdue sum of 0.
  const { Amount: price, Sub: months = [] } = arrears;
  // `close` can be passed before its place in the code because function declarations are hoisted.
  // It uses `choose`, so it must not be called before the next line has run.
  const donation = useDonation(overdueDonation(arrears, close));
  const { choices, choose, total, give, isBusy } = donation;
  const { totalOverdue, monthlyPayment } = appStrings.sponsorships;
  // Counts every overdue month, ticked or not: 3 months at 100 make 300.
  const overdue = `${totalOverdue} ${money(roundMoney(price * months.length))}`;

  /** Each opening begins with nothing ticked. */
  function close() {
    onClose();
    choose({ months: [] });
  }
  // A longer list scrolls within a third of the window, which leaves room for the total and the
  // buttons.
  const tallest = useWindowDimensions().height / 3;
  useGoneToPay(close);

  return (
    <Sheet label={overdue} isPartOfPage isOpen={isOpen} onClose={close}>
      <Box paddingHorizontal="l" paddingVertical="l" gap="xs">
        <Heading color="Primary">{overdue}</Heading>
        <Text variant="bodyRegular" color="Muted">
          {monthlyPayment} {money(price)}
        </Text>
        <ScrollView style={{ maxHeight: tallest }}>
          {months.map(({ LateDate: month }) => (
            <Checkbox
              key={month}
              label={month}
              value={choices.months.includes(month)}
              onChange={() => choose({ months: toggled(choices.months, month) })}
              minHeight={48}
            >
              <Text variant="title_3_Regular" marginStart="s">
                {month}
              </Text>
            </Checkbox>
          ))}
        </ScrollView>
        <TotalCard>
          <TotalRow title={legacyStrings.totalAmount} amount={total} />
        </TotalCard>
        <GiveButtons onPress={give} />
      </Box>
      {isBusy && <BusyCover />}
    </Sheet>
  );
}
