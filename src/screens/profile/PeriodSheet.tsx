/*
 * Lets the donor choose both ends of a period in a sheet with a single calendar. The period itself
 * belongs to the caller: each picked day goes out through onChange and comes back as a prop, and
 * onDone tells that the choice is finished. The only state held here is which of the two ends the
 * calendar is setting.
 */
import { useState } from 'react';
import { DonateButton } from '../../components/DonateButton';
import { Icon } from '../../components/Icon';
import { Heading } from '../../components/page/Heading';
import { Sheet } from '../../components/sheet/Sheet';
import { Touch } from '../../components/Touch';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { Calendar } from './Calendar';
import { type Day, type Period, writeDay } from './days';

interface PeriodSheetProps {
  isOpen: boolean;
  onClose(): void;
  period: Period;
  /**
   * Gets the full period on each picked day, long before onDone, so a caller that loads data
   * should not do it here.
   */
  onChange(period: Period): void;
  /** The period is to be shown. */
  onDone(): void;
}

/** Asks from which day to which. */
export const PeriodSheet = ({ isOpen, onClose, ...choice }: PeriodSheetProps) => (
  <Sheet label={appStrings.donorPages.choosePeriod} isOpen={isOpen} onClose={onClose}>
    <PeriodChoice {...choice} />
  </Sheet>
);

function PeriodChoice({ period, onChange, onDone }: Omit<PeriodSheetProps, 'isOpen' | 'onClose'>) {
  // Serves as the calendar's key as well: switching ends mounts a new calendar, which starts from
  // the other day and keeps nothing of the former one.
  const [end, setEnd] = useState<keyof Period>('from');
  const { choosePeriod, from, to, done } = appStrings.donorPages;
  // Each end bounds the other, so that the period can't be turned round. With 5 March to 20 March,
  // the start is given 20 March as its latest day, and the end 5 March as its earliest.
  const limits = end === 'from' ? { latest: period.to } : { earliest: period.from };
  return (
    <Box padding="l" gap="m">
      <Heading textAlign="center">{choosePeriod}</Heading>
      <Box flexDirection="row" gap="xs">
        <EndOfPeriod label={from} day={period.from} isChosen={end === 'from'} onPress={() => setEnd('from')} />
        <EndOfPeriod label={to} day={period.to} isChosen={end === 'to'} onPress={() => setEnd('to')} />
      </Box>
      <Calendar
        key={end}
        day={period[end]}
        period={period}
        {...limits}
        onPick={day => onChange({ ...period, [end]: day })}
      />
      <DonateButton text={{ title: done }} onPress={onDone} />
    </Box>
  );
}

interface EndOfPeriodProps {
  label: string;
  day: Day;
  isChosen: boolean;
  onPress(): void;
}

/**
 * Both ends stand side by side in equal widths; the coloured border shows which of them the
 * calendar will change.
 */
const EndOfPeriod = ({ label, day, isChosen, onPress }: EndOfPeriodProps) => {
  const text = writeDay(day, 'DD-MM-YYYY');
  return (
    <Touch
      flex={1}
      isChosen={isChosen}
      onPress={onPress}
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      paddingHorizontal="xs"
      paddingVertical="s"
      borderWidth={1}
      borderRadius="m"
      borderColor={isChosen ? 'Primary' : 'Gray_2'}
    >
      <Box>
        <Text variant="Caption_1_Regular" color="Muted">
          {label}
        </Text>
        <Text variant="bodyMeduim">{text}</Text>
      </Box>
      <Icon name="calendar" size={20} color="Primary" />
    </Touch>
  );
};
