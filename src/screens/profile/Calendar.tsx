import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { IconButton } from '../../components/IconButton';
import { Touch } from '../../components/Touch';
import { monthName, weekdayLetters } from '../../localization/dates';
import { appStrings } from '../../localization/strings';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { type Day, daysOfMonth, type Period, writeDay } from './days';

const DAY_HEIGHT = 44;
/** A month that begins on a Saturday reaches into six weeks: the others keep their place below it. */
const TALLEST = 18 + 6 * DAY_HEIGHT;

interface CalendarProps {
  day: Day;
  /** Marked from its first day to its last. */
  period: Period;
  earliest?: Day;
  latest?: Day;
  onPick(day: Day): void;
}

/** One month, and the way to all others. */
export function Calendar({ day, period, earliest = '', latest = '9', onPick }: CalendarProps) {
  const [shown, setShown] = useState(() => ({ year: Number(day.slice(0, 4)), month: Number(day.slice(5, 7)) - 1 }));
  const { year, month } = shown;
  const move = (months: number) => {
    const all = year * 12 + month + months;
    setShown({ year: Math.floor(all / 12), month: all % 12 });
  };
  const { previousMonth, nextMonth, previousYear, nextYear } = appStrings.donorPages;
  return (
    <Box>
      <Box flexDirection="row">
        <Stepper text={monthName(month)} back={previousMonth} forward={nextMonth} onStep={move} />
        <Stepper text={String(year)} back={previousYear} forward={nextYear} onStep={step => move(12 * step)} />
      </Box>
      <Box flexDirection="row" flexWrap="wrap" alignContent="flex-start" height={TALLEST}>
        {weekdayLetters().map((name, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same seven, and some letters stand for two of them
          <Text key={place} variant="Caption_1_Regular" color="Muted" textAlign="center" style={styles.day}>
            {name}
          </Text>
        ))}
        {daysOfMonth(year, month).map((each, place) =>
          each ? (
            <DayButton
              key={each}
              day={each}
              isEnd={each === period.from || each === period.to}
              isInside={each > period.from && each < period.to}
              isOff={each < earliest || each > latest}
              onPress={() => onPick(each)}
            />
          ) : (
            // biome-ignore lint/suspicious/noArrayIndexKey: free places before the first day
            <Box key={place} style={styles.day} />
          ),
        )}
      </Box>
    </Box>
  );
}

interface StepperProps {
  text: string;
  back: string;
  forward: string;
  onStep(by: 1 | -1): void;
}

const Stepper = ({ text, back, forward, onStep }: StepperProps) => (
  <Box flex={1} flexDirection="row" alignItems="center" justifyContent="space-between">
    <IconButton icon="chevronBack" size={18} label={back} onPress={() => onStep(-1)} />
    <Text variant="bodyMeduim">{text}</Text>
    <IconButton icon="chevronForward" size={18} label={forward} onPress={() => onStep(1)} />
  </Box>
);

interface DayButtonProps {
  day: Day;
  isEnd: boolean;
  isInside: boolean;
  isOff: boolean;
  onPress(): void;
}

const DayButton = ({ day, isEnd, isInside, isOff, onPress }: DayButtonProps) => (
  <Touch
    label={writeDay(day, 'DD/MM/YYYY')}
    isChosen={isEnd}
    disabled={isOff}
    onPress={onPress}
    alignItems="center"
    justifyContent="center"
    height={DAY_HEIGHT}
    style={styles.day}
  >
    <Box style={[styles.mark, isInside && styles.inside, isEnd && styles.end]}>
      <Text
        variant={isEnd ? 'bodyMeduim' : 'bodyRegular'}
        color={isEnd ? 'White' : isOff ? 'Gray_1' : 'Black'}
        textAlign="center"
      >
        {Number(day.slice(8))}
      </Text>
    </Box>
  </Touch>
);

const styles = StyleSheet.create({
  day: { width: `${100 / 7}%` },
  mark: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  inside: { backgroundColor: Colors.Primary_100 },
  end: { backgroundColor: Colors.Primary },
});
