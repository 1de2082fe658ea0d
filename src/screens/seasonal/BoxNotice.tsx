/*
 * Decides what a campaign box's state is and words it, for the sheet and for screen readers. A
 * single table turns the service's code into a state, and everything else reads it: the check
 * whether a box is open, its spoken name and the sheet's message. A state with a message is one
 * that the page explains instead of following a link.
 */
import type { ReactNode } from 'react';
import { IconButton } from '../../components/IconButton';
import { IconTile } from '../../components/IconTile';
import { Sheet } from '../../components/sheet/Sheet';
import { pick } from '../../localization/pick';
import { appStrings } from '../../localization/strings';
import type { DonationIcon } from '../../services/records/catalogue';
import { Box, Text } from '../../theme/kit';

const opensLater = (name?: string) => (
  <>
    <IconTile icon="clock" size={94} isRound backgroundColor="Tertiary04_100" color="Tertiary04_700" marginBottom="m" />
    <Text variant="title_2_Meduim">{appStrings.seasonCampaigns.boxOpensOn.trim()}</Text>
    <Text variant="title_3_Light">{name}</Text>
    <Text variant="title_3_SemiBold" color="Tertiary04_700" marginTop="s">
      {appStrings.seasonCampaigns.comingSoon}
    </Text>
  </>
);

const isOver = (name?: string) => (
  <>
    <IconTile icon="check" size={94} isRound backgroundColor="Success" color="White" marginBottom="m" />
    <Text variant="title_3_Light">{name}</Text>
    <Text variant="large_3_SemiBold" color="Tertiary03_700">
      {appStrings.seasonCampaigns.donationFinished}
    </Text>
    <Text variant="Caption_1_Regular">{appStrings.seasonCampaigns.thanks}</Text>
  </>
);

interface BoxState {
  /** For who doesn't see it in the box's picture. */
  name: keyof typeof appStrings.seasonCampaigns;
  /** Why a tap has no link to follow. */
  tell?: (name?: string) => ReactNode;
}

/** By the service's `PopupType`: whether a day has come is never read from the phone's own calendar. */
const states: Partial<Record<number, BoxState>> = {
  50: { name: 'boxIsOpen' },
  51: { name: 'boxIsOpen' },
  52: { name: 'comingSoon', tell: opensLater },
  53: { name: 'donationFinished', tell: isOver },
};

/**
 * No box and a box without a code both look up 0, which the table doesn't hold, so the result is
 * undefined, as for any unlisted code.
 */
const stateOf = (box: DonationIcon | undefined) => states[box?.PopupType ?? 0];

/**
 * An unlisted code counts as not open, so its link isn't followed.
 */
export const isOpen = (box: DonationIcon): boolean => stateOf(box)?.name === 'boxIsOpen';

/**
 * A box named "Day 3" with code 52 gives "Day 3: " and the coming-soon text. An absent name or
 * state is dropped together with the colon.
 */
export function spokenName(box: DonationIcon): string {
  const state = stateOf(box);
  return [pick(box, 'CategoryName'), state && appStrings.seasonCampaigns[state.name]].filter(Boolean).join(': ');
}

interface BoxNoticeProps {
  box: DonationIcon | undefined;
  isOpen: boolean;
  onClose: () => void;
}

/**
 * `isOpen` isn't taken out by name: it reaches the sheet through the rest props, and the function
 * of that name stays usable here.
 */
export function BoxNotice({ box, onClose, ...sheet }: BoxNoticeProps) {
  const name = box && pick(box, 'CategoryName');
  return (
    <Sheet label={name ?? ''} onClose={onClose} style={{ height: 354 }} {...sheet}>
      <IconButton icon="close" label={appStrings.kit.close} onPress={onClose} margin="m" />
      <Box flex={1} alignItems="center" justifyContent="center" gap="s" paddingHorizontal="l" paddingBottom="xxl">
        {stateOf(box)?.tell?.(name)}
      </Box>
    </Sheet>
  );
}
