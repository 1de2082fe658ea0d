/*
 * Tells in money how far a cause has come, in a compact or a fuller look. Both looks share one
 * `FundingBar` and `PaidOfTotal`; the fuller one adds the percentage, the number of donors and
 * what is outstanding. The look comes from the design context unless the caller overrides it. The
 * small text parts are exported for use without the bar.
 */
import { useDesign } from '../../contexts/DesignContext';
import { designStyleCard } from '../../contexts/design';
import { money } from '../../localization/money';
import { appStrings } from '../../localization/strings';
import { amountWithCama } from '../../theme/format';
import { Box, Text } from '../../theme/kit';
import type { TextVariant } from '../../theme/theme';
import { FundingBar } from './FundingBar';
import { fundedPercent, isFunded } from './funding';

interface Amounts {
  paidAmount: number;
  totalAmount: number;
}

interface ProgressBarAmountProps extends Amounts {
  height: number;
  DonorsCount?: number;
  /** Draws the fuller look, whichever lists have. */
  overRideStyleSelected?: boolean;
}

/**
 * Without a `word` a single space separates the two sums. With "paid" the line reads "2,500 QAR
 * paid of 10,000 QAR", the word bringing its own second space.
 */
interface PaidOfTotalProps extends Amounts {
  variant?: TextVariant;
  /** A word between the amount and its total. */
  word?: string;
}

/** "2,500 QAR of 10,000 QAR" */
export const PaidOfTotal = ({ paidAmount, totalAmount, variant = 'bodyMeduim', word = '' }: PaidOfTotalProps) => (
  <Text variant={variant} flexShrink={1}>
    {money(paidAmount)}
    <Text
      variant={variant}
      color="Muted"
    >{` ${word}${word && ' '}${appStrings.campain.of.trim()} ${money(totalAmount)}`}</Text>
  </Text>
);

/** What is left to give, or that nothing is. */
export const Outstanding = ({ paidAmount, totalAmount }: Amounts) =>
  isFunded(paidAmount, totalAmount) ? (
    <Text variant="Caption_1_Regular" color="Tertiary03_700">
      {appStrings.projects.projectDone}
    </Text>
  ) : (
    <Text variant="Caption_1_Regular" color="Muted">
      {`${money(totalAmount - paidAmount)} ${appStrings.projects.Remaining}`}
    </Text>
  );

/**
 * Splits the donor count from the sums, which go on to `Outstanding`. For 2,500 paid of 10,000
 * that gives 7,500 QAR remaining; a funded cause gets a message instead of a difference.
 */
const Below = ({ DonorsCount, ...amounts }: ProgressBarAmountProps) => {
  // Both strings are trimmed when joined, so the spaces around the number come from the template
  // alone.
  const { from, Giver } = appStrings.campain;
  return (
    <Box flexDirection="row" justifyContent="space-between" gap="s">
      <Text variant="Caption_1_Regular" color="Muted">
        {`${from.trim()} ${amountWithCama(DonorsCount)} ${Giver.trim()}`}
      </Text>
      <Outstanding {...amounts} />
    </Box>
  );
};

/** How much money a cause has got. */
export function ProgressBarAmount(props: ProgressBarAmountProps) {
  const { paidAmount, totalAmount, height, overRideStyleSelected } = props;
  const { design } = useDesign();
  const bar = <FundingBar paid={paidAmount} total={totalAmount} height={height} />;
  // The compact look needs both conditions: no override, and a design other than the card style.
  // An override can therefore only ask for the fuller look, never for the compact one.
  if (!overRideStyleSelected && design !== designStyleCard)
    return (
      <Box>
        <PaidOfTotal {...props} variant="Caption_1_Regular" word={appStrings.campain.paid.trim()} />
        {bar}
      </Box>
    );
  return (
    <Box>
      <Box flexDirection="row" justifyContent="space-between" gap="s">
        <PaidOfTotal {...props} />
        <Text variant="bodyRegular">{fundedPercent(paidAmount, totalAmount)}%</Text>
      </Box>
      {bar}
      <Below {...props} />
    </Box>
  );
}
