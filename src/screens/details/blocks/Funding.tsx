import { Block } from '../../../components/Block';
import { ProgressBarAmount } from '../../../components/progress/ProgressBarAmount';
import { ProgressItemAmount } from '../../../components/progress/ProgressItemAmount';
import { isCountedInUnits } from '../../../donations/item';
import type { ProjectItem } from '../../../services/records/catalogue';

/** How far the cause has come: in meals and blankets where it is counted so, else in money. */
export function Funding({ record }: { record: ProjectItem }) {
  const { Amount = 0, RemainingAmount = 0 } = record;
  const progress = { height: 8, totalAmount: Amount, paidAmount: Amount - RemainingAmount };
  return (
    <Block>
      {isCountedInUnits(record) ? (
        <ProgressItemAmount {...record} {...progress} />
      ) : (
        <ProgressBarAmount {...progress} DonorsCount={record.DonorsCount} overRideStyleSelected />
      )}
    </Block>
  );
}
