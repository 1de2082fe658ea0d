import type { ComponentProps } from 'react';
import { isCountedInUnits } from '../../domain/common/item';
import { ProgressBarAmount } from './ProgressBarAmount';
import { ProgressItemAmount } from './ProgressItemAmount';

type Funding = Pick<
  ComponentProps<typeof ProgressBarAmount>,
  'paidAmount' | 'totalAmount' | 'height' | 'overRideStyleSelected'
>;

type UnitFields = Pick<
  ComponentProps<typeof ProgressItemAmount>,
  'DefaultAmount' | 'UnitNameAR' | 'UnitNameEn' | 'UnitIconPath'
>;

interface ProgressProps extends Funding {
  item: UnitFields & { UnitID?: number; DonorsCount?: number };
}

/** How far a cause has come: in meals and blankets where it is counted so, else in money. */
export const Progress = ({ item, ...funding }: ProgressProps) =>
  isCountedInUnits(item) ? (
    <ProgressItemAmount {...item} {...funding} />
  ) : (
    <ProgressBarAmount DonorsCount={item.DonorsCount} {...funding} />
  );
