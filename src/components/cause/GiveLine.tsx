/*
 * Builds the last line of a cause's card: the cost or a progress bar at the start, the button at
 * the end. `amountOf` decides between them, since children are drawn only when it finds no cost.
 * `CompletedLine` is separate, and callers render it instead of `GiveLine` once a cause is
 * complete.
 */
import type { ReactNode } from 'react';
import { controlName } from '../../localization/controlName';
import { appStrings } from '../../localization/strings';
import { wholeWords } from '../../platform/wholeWords';
import type { DonationItem } from '../../services/records/catalogue';
import { Box, Text } from '../../theme/kit';
import { DonateButton } from '../DonateButton';
import { Icon } from '../Icon';
import { amountOf, buttonTitle, titleOf } from './card';

interface GiveLineProps {
  item: DonationItem;
  isCreateMirelCampaign?: boolean;
  /** The smaller form of a compact row. */
  isSmall?: boolean;
  /**
   * Called on a press with nothing passed along, so the caller has to bind the item itself.
   */
  onGive: () => void;
  /** Stands beside the button of a donation without a fixed cost. */
  children?: ReactNode;
}

/** What a donation costs, where that is fixed, and the button that begins it. */
export function GiveLine({ item, isCreateMirelCampaign, isSmall = false, onGive, children }: GiveLineProps) {
  // Undefined when the item has no fixed cost. Caption and advance are each optional: a project of
  // 3,000 QAR may come with "600 QAR in advance" and no caption, a smaller one with a caption
  // alone.
  const cost = amountOf(item, isCreateMirelCampaign);
  const title = isCreateMirelCampaign ? appStrings.projects.createCampaign : buttonTitle(item);
  // The button takes the full width only in the large form without a cost; otherwise it is as wide
  // as its title, but at least 98. Its accessibility label joins the title with the item's name,
  // because many buttons in a list carry the same words.
  return (
    <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="flex-end">
      {!cost && children && (
        <Box flex={1} marginEnd="m">
          {children}
        </Box>
      )}
      {cost && (
        <Box flex={1} marginEnd="s" style={wholeWords}>
          {cost.caption && (
            <Text variant={isSmall ? 'Caption_2_Regular' : 'Caption_1_Regular'} numberOfLines={1} color="Muted">
              {cost.caption}
            </Text>
          )}
          <Text variant={isSmall ? 'bodyMeduim' : 'title_3_SemiBold'} numberOfLines={2}>
            {cost.amount}
          </Text>
          {cost.advance && <Text variant={isSmall ? 'Caption_2_Regular' : 'Caption_1_Regular'}>{cost.advance}</Text>}
        </Box>
      )}
      <DonateButton
        dimension={{ height: 44, width: cost || isSmall ? undefined : '100%' }}
        withBorder={isSmall}
        text={{ title, textVariant: isSmall ? 'Caption_1_Meduim' : 'bodyMeduim' }}
        accessibilityLabel={controlName(title, titleOf(item))}
        onPress={onGive}
        style={{ minWidth: 98, paddingHorizontal: isSmall ? undefined : 8 }}
      />
    </Box>
  );
}

/** Stands in the place of the button once everything is collected. */
export const CompletedLine = ({ isSmall = false }: { isSmall?: boolean }) => (
  <Box
    flexDirection="row"
    alignItems="center"
    gap="s"
    padding={isSmall ? 's' : 'm'}
    backgroundColor="Tertiary03_100"
    borderRadius="m"
  >
    <Icon name="checkCircle" size={isSmall ? 18 : 24} color="Tertiary03_700" />
    <Text variant={isSmall ? 'Caption_1_Regular' : 'bodyMeduim'} color="Tertiary03_700" flex={1}>
      {appStrings.projects.ProjectCompleted}
    </Text>
  </Box>
);
