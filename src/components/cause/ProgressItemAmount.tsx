/*
 * Tells how far a cause has come in units, while the bar itself still runs on money. The unit's
 * name and optional icon stand at the start, and the count of paid and needed units at the end.
 * The card look adds a line with the units that remain. The bar's colour is fixed here, so unlike
 * a money bar it doesn't change when everything has come in.
 */
import { useDesign } from '../../contexts/DesignContext';
import { designStyleCard } from '../../contexts/design';
import { unitNameOf } from '../../domain/common/item';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { Picture } from '../Picture';
import { FundingBar } from './FundingBar';
import { fundedUnits } from './funding';

interface ProgressItemAmountProps {
  paidAmount: number;
  totalAmount: number;
  height: number;
  /** Price of one unit; units are only counted when there is one. */
  DefaultAmount?: number;
  UnitNameAR?: string;
  UnitNameEn?: string;
  UnitIconPath?: string;
  /** Draws the fuller look, whichever lists have. */
  overRideStyleSelected?: boolean;
}

/** How many units of an item have been paid: wells, bags, sewing machines. */
export function ProgressItemAmount(item: ProgressItemAmountProps) {
  const { paidAmount, totalAmount, height, DefaultAmount, UnitIconPath, overRideStyleSelected } = item;
  const { design } = useDesign();
  // The caller can force the card look; otherwise the design chosen for lists decides.
  const isCard = overRideStyleSelected || design === designStyleCard;
  const unit = unitNameOf(item);
  // Without a price, or with a price of 0, there is nothing to count by: the numbers and the
  // remaining line are left out, and only the name and the bar show. The look is passed on as
  // well, since the counting takes it into account.
  const units = DefaultAmount ? fundedUnits(paidAmount, totalAmount, DefaultAmount, isCard) : undefined;
  const variant = isCard ? 'Caption_1_Meduim' : 'Caption_1_Regular';
  return (
    <Box>
      <Box flexDirection="row" alignItems="center" gap="s">
        {UnitIconPath && <Picture source={UnitIconPath} contentFit="contain" style={{ width: 20, height: 20 }} />}
        <Text variant={variant} flex={1} numberOfLines={1}>
          {unit}
        </Text>
        {units && (
          <Text variant={variant} color="Secondary_500">
            {units.paid}
            <Text variant={variant} color="Muted">{` / ${units.needed}`}</Text>
          </Text>
        )}
      </Box>
      <FundingBar paid={paidAmount} total={totalAmount} height={height} color="Secondary_500" />
      {units && isCard && (
        <Text
          variant="Caption_1_Regular"
          color="Muted"
        >{`${units.remaining} ${unit} ${appStrings.projects.Remaining}`}</Text>
      )}
    </Box>
  );
}
