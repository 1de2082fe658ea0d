import { Divider } from '../../components/page/Divider';
import { money } from '../../localization/money';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';

export interface CollectedAmounts {
  OneTimePayement?: number;
  ReccurentAmount?: number;
  MonthlyPayement?: number;
  WeeklyPayement?: number;
  EvryFridayPayement?: number;
  DailyPayement?: number;
}

const Row = ({ title, amount = 0, isPart = false }: { title: string; amount?: number; isPart?: boolean }) => (
  <Box flexDirection="row" justifyContent="space-between" gap="s">
    <Text variant={isPart ? 'bodyRegular' : 'title_3_Meduim'} flexShrink={1}>
      {title}
    </Text>
    <Text variant={isPart ? 'bodyRegular' : 'title_3_Meduim'}>{money(amount)}</Text>
  </Box>
);

const Question = ({ title, answer }: { title: string; answer: string }) => (
  <Box gap="ss">
    <Text variant="bodyMeduim">{title}</Text>
    <Text variant="bodyRegular">{answer}</Text>
  </Box>
);

/** What the collector comes for, by how often it is given. A guest comes without the parts: they give once. */
export function CollectedDetails({ amount, ...amounts }: CollectedAmounts & { amount: number }) {
  const texts = appStrings.CartStrings;
  const parts = [
    [texts.EveryMonth, amounts.MonthlyPayement],
    [texts.EveryWeek, amounts.WeeklyPayement],
    [texts.EveryFriday, amounts.EvryFridayPayement],
    [texts.EveryDay, amounts.DailyPayement],
  ] as const;
  return (
    <Box paddingHorizontal="l" paddingBottom="l" gap="m">
      <Text variant="title_1_SemiBold" accessibilityRole="header">
        {texts.DonationDetails}
      </Text>
      <Divider backgroundColor="Black" />
      <Row title={texts.OneTimeDonation} amount={amounts.OneTimePayement ?? amount - (amounts.ReccurentAmount ?? 0)} />
      <Divider />
      <Row title={texts.PeriodicDonation} amount={amounts.ReccurentAmount} />
      {parts.map(([title, amount]) => (amount ? <Row key={title} title={title} amount={amount} isPart /> : null))}
      <Divider />
      <Question title={texts.WhatIsOneTimeDonation} answer={texts.WhatIsOneTimeDonationDescription} />
      <Question title={texts.WhatIsPeriodicDonation} answer={texts.WhatIsPeriodicDonationDescription} />
    </Box>
  );
}
