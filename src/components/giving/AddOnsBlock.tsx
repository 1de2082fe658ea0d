/*
 * Shows a donation's add-ons under a heading marked as optional, one row each, and passes every
 * change of a row to `changeAddOn`. The choices themselves are kept by the caller.
 */
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { Chip } from '../cause/Chip';
import { Heading } from '../page/Heading';
import { AddOnItem } from './AddOnItem';
import type { Donation } from './useDonation';

/**
 * Taken from `Donation`, so that its type and these props can't drift apart.
 */
interface AddOnsBlockProps extends Pick<Donation, 'addOns' | 'changeAddOn'> {
  title?: string;
}

/** Nothing where there is nothing to add. */
export function AddOnsBlock({ addOns, changeAddOn, title }: AddOnsBlockProps) {
  const { Donationaddons, AddYourDonation, optional } = appStrings.addToBasket;
  // Leaves out the heading too, which would otherwise stand over an empty list.
  if (addOns.length === 0) return null;
  return (
    <Box gap="xs">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s">
        <Heading flexShrink={1}>{title || Donationaddons}</Heading>
        <Chip text={optional} backgroundColor="Tertiary03_100" color="Tertiary03_700" />
      </Box>
      <Text variant="bodyRegular">{AddYourDonation}</Text>
      {addOns.map(choice => (
        <AddOnItem key={choice.addOn.DonationPackageItemId} choice={choice} onChange={changeAddOn} isOpen />
      ))}
    </Box>
  );
}
