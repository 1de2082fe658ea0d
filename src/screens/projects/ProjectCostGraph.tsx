/*
 * Sets two amounts at opposite ends of a row, with a funding bar below or above them. It holds no
 * state and works out everything from the two amounts.
 */
import { FundingBar } from '../../components/cause/FundingBar';
import { Money } from '../../components/Money';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';

interface ProjectCostGraphProps {
  paid: number;
  remaining: number;
  /** The bar stands over the texts, not under them. */
  textIsBottom?: boolean;
  hideTextTitle?: boolean;
  /** Of the part that isn't paid. */
  unpaidBG?: string;
}

/** What has been paid for a project, and in red what is still owed. */
export const ProjectCostGraph = ({
  paid,
  remaining,
  textIsBottom = false,
  hideTextTitle = false,
  unpaidBG,
}: ProjectCostGraphProps) => {
  // The order is the order on screen: paid at the start, remaining at the end. A remaining amount
  // of 0 is black like the paid one. The const assertion keeps the colours and alignments as exact
  // names, which the theme's props can check.
  const { paidAmount, remainingAmount } = appStrings.ownProjects;
  const ends = [
    { title: paidAmount, amount: paid, color: 'Black', alignItems: 'flex-start' },
    { title: remainingAmount, amount: remaining, color: remaining > 0 ? 'Primary' : 'Black', alignItems: 'flex-end' },
  ] as const;
  // The bar wants a total, which is made from the two parts: 300 paid and 100 remaining give 400.
  return (
    <Box flexDirection={textIsBottom ? 'column-reverse' : 'column'}>
      <Box flexDirection="row" justifyContent="space-between" gap="s">
        {ends.map(({ title, amount, color, alignItems }) => (
          <Box key={title} alignItems={alignItems}>
            {!hideTextTitle && (
              <Text variant="Caption_1_Regular" color={color}>
                {title}
              </Text>
            )}
            <Money amount={amount} color={color} variant="title_3_Meduim" small="Caption_1_Regular" />
          </Box>
        ))}
      </Box>
      <FundingBar paid={paid} total={paid + remaining} height={10} color="Secondary" ground={unpaidBG} />
    </Box>
  );
};
