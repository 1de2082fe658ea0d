/*
 * Lays out one cause as a pressable list row and routes its presses to the list's `actions`.
 * Helpers from `./card` read the record, and their answers decide which parts appear. The row and
 * its title both call `actions.open`, while the button calls `actions.give` with 'list' as the
 * place it came from.
 */
import { memo } from 'react';
import { donationTypes } from '../../domain/common/kinds';
import { Box, Text } from '../../theme/kit';
import { Surface, Touch } from '../Touch';
import { HonourBadge, PersonLine, Tags } from './CardParts';
import type { CauseProps } from './CauseCard';
import { Country } from './Country';
import { amountOf, fundingOf, hasProgress, isComplete, kindOf, placeOf, titleOf } from './card';
import { CompletedLine, GiveLine } from './GiveLine';
import { Progress } from './Progress';

/** A cause as a compact row of a list. */
export const CauseRow = memo(function CauseRow({ item, actions, isCreateMirelCampaign }: CauseProps) {
  const place = placeOf(item);
  // False for a cause without progress and undefined when a sum is missing; either way no bar is
  // built below.
  const funding = hasProgress(item) && fundingOf(item);
  const progress = funding && <Progress item={item} {...funding} height={4} />;
  // GiveLine draws its children only when there is no cost, and a completed row has no GiveLine at
  // all. In both cases the bar needs a line of its own above.
  const isProgressAbove = isComplete(item) || amountOf(item) !== undefined;
  const open = () => actions.open(item);
  return (
    <Surface onPress={open} backgroundColor="White" paddingHorizontal="l" paddingVertical="m" gap="s">
      <Box flexDirection="row" alignItems="flex-start" justifyContent="space-between" gap="m">
        <Touch label={titleOf(item)} onPress={open} flex={1}>
          <Text variant="bodyMeduim" numberOfLines={2}>
            {titleOf(item)}
          </Text>
        </Touch>
        {place && (
          <Box maxWidth="40%">
            <Country {...place} isSmall />
          </Box>
        )}
      </Box>
      {kindOf(item) === donationTypes.sponsorship && <PersonLine item={item} isSmall />}
      <Tags item={item} />
      {item.IsMirel && <HonourBadge name={item.InNameOf} />}
      {isProgressAbove && progress}
      {isComplete(item) ? (
        <CompletedLine isSmall />
      ) : (
        <GiveLine
          item={item}
          isCreateMirelCampaign={isCreateMirelCampaign}
          isSmall
          onGive={() => actions.give(item, 'list')}
        >
          {progress}
        </GiveLine>
      )}
    </Surface>
  );
});
