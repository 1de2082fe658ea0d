import { Checkbox } from '../../components/form/Checkbox';
import { Heading } from '../../components/page/Heading';
import { money } from '../../localization/money';
import { appStrings } from '../../localization/strings';
import { sessionRecording } from '../../platform/sessionRecording';
import { Box, Text } from '../../theme/kit';
import { type Choices, yearlyAmount } from './addToBasket';

type Period = Choices['period'];

interface OptionProps {
  isChosen: boolean;
  amount: string;
  /** How the amount came about. */
  sum?: string;
  detail: string;
  onPress: () => void;
}

const Option = ({ isChosen, amount, sum, detail, onPress }: OptionProps) => (
  <Box
    padding="m"
    borderWidth={1}
    borderColor={isChosen ? 'Primary' : 'Gray_2'}
    backgroundColor={isChosen ? 'PrimaryLight' : 'White'}
    borderRadius="card"
  >
    <Checkbox label={`${amount}, ${detail}`} value={isChosen} onChange={onPress}>
      <Box flex={1} gap="ss">
        <Text variant="title_3_SemiBold" color="Primary">
          {amount} {sum && <Text variant="Caption_1_Regular">{sum}</Text>}
        </Text>
        <Text variant="bodyRegular" color="Muted">
          {detail}
        </Text>
      </Box>
    </Checkbox>
  </Box>
);

interface SponsorshipAmountProps {
  /** Of one month. */
  amount?: number;
  period: Period;
  setPeriod: (period: Period) => void;
}

/** How a sponsorship is paid: month by month, or a year at once. */
export function SponsorshipAmount({ amount = 300, period, setPeriod }: SponsorshipAmountProps) {
  const texts = appStrings.addToBasket;
  const choose = (option: NonNullable<Period>) => () => {
    sessionRecording.logEvent('Sponsorship donation option', { option });
    setPeriod(period === option ? undefined : option);
  };
  return (
    <Box gap="xs">
      <Heading>{texts.ChooseDonationOption}</Heading>
      <Option
        isChosen={period === 'monthly'}
        amount={money(amount)}
        detail={`${texts.MonthlyDonation.replace(/ -$/, '')} - ${texts.AutomaticallyDeducted}`}
        onPress={choose('monthly')}
      />
      <Option
        isChosen={period === 'yearly'}
        amount={money(yearlyAmount(amount))}
        sum={` ( ${amount} ${texts.x12} )`}
        detail={`${texts.YearlyDonation} - ${texts.AnnualRenewal}`}
        onPress={choose('yearly')}
      />
    </Box>
  );
}
