import { Checkbox } from '../../components/form/Checkbox';
import type { Donation } from '../../components/giving/useDonation';
import { Heading } from '../../components/page/Heading';
import { type Choices, yearlyAmount } from '../../domain/giving/ways/causeDonation';
import { money } from '../../localization/money';
import { appStrings } from '../../localization/strings';
import { isRTL } from '../../platform/layoutDirection';
import { sessionRecording } from '../../platform/sessionRecording';
import { Box, Text } from '../../theme/kit';

/** Figures and their sign run from left to right in Arabic too. */
const startOfSum = isRTL ? '\u200e' : '';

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

/** How a sponsorship is paid: month by month, or a year at once. */
export function SponsorshipAmount({
  choices: { monthlyAmount, period },
  choose,
}: Pick<Donation<Choices>, 'choices' | 'choose'>) {
  const texts = appStrings.addToBasket;
  const press = (option: NonNullable<Choices['period']>) => () => {
    sessionRecording.logEvent('Sponsorship donation option', { option });
    choose({ period: period === option ? undefined : option });
  };
  return (
    <Box gap="xs">
      <Heading>{texts.ChooseDonationOption}</Heading>
      <Option
        isChosen={period === 'monthly'}
        amount={money(monthlyAmount)}
        detail={`${texts.MonthlyDonation.replace(/ -$/, '')} - ${texts.AutomaticallyDeducted}`}
        onPress={press('monthly')}
      />
      <Option
        isChosen={period === 'yearly'}
        amount={money(yearlyAmount(monthlyAmount))}
        sum={` ( ${startOfSum}${monthlyAmount} ${texts.x12} )`}
        detail={`${texts.YearlyDonation} - ${texts.AnnualRenewal}`}
        onPress={press('yearly')}
      />
    </Box>
  );
}
