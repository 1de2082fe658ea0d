import { money } from '../../localization/money';
import { Box } from '../../theme/kit';
import { Choice } from './Choice';

/** Amounts that many donors give. */
export const usualAmounts = [10, 50, 100, 500] as const;

interface AmountChoicesProps {
  amounts: readonly number[];
  chosen: number;
  onChoose(amount: number): void;
}

/** A few amounts side by side. */
export const AmountChoices = ({ amounts, chosen, onChoose }: AmountChoicesProps) => (
  <Box flexDirection="row" gap="s" accessibilityRole="radiogroup">
    {amounts.map(amount => (
      <Choice
        key={amount}
        label={money(amount)}
        text={String(amount)}
        isChosen={amount === chosen}
        onPress={() => onChoose(amount)}
      />
    ))}
  </Box>
);
