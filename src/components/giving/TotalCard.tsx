/*
 * Supplies the pieces of a donation's closing summary: a tinted card, the rows that go into it,
 * and the two buttons that end the choice. The card knows nothing of its rows; the page passes
 * them as children, and the card's gap spaces them. Both buttons call the same handler: donating
 * passes true, while the basket button passes nothing, which leaves payNow undefined.
 */
import type { ReactNode } from 'react';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { BUTTON_HEIGHT, DonateButton } from '../DonateButton';
import { Money } from '../Money';
import { AddToBasketButton } from './AddToBasketButton';

export const TotalCard = ({ children }: { children: ReactNode }) => (
  <Box backgroundColor="PrimaryLight" paddingHorizontal="m" paddingVertical="s" gap="ss" borderRadius="card">
    {children}
  </Box>
);

/**
 * The title may shrink and wrap, but the amount may not, so a long title never squeezes the
 * figure. Each remark's text is also its React key, so the remarks of one row must differ.
 */
interface TotalRowProps {
  title: string;
  /**
   * Shown in a polite live region: where these are supported, a screen reader tells a changed
   * total without interrupting itself.
   */
  amount: number;
  /** Small lines beside the title. */
  remarks?: readonly string[];
}

/** What will be given, in figures that nobody overlooks. */
export const TotalRow = ({ title, amount, remarks }: TotalRowProps) => (
  <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s" minHeight={40}>
    <Text variant="bodyMeduim" flexShrink={1}>
      {title}
    </Text>
    {remarks && (
      <Box flexGrow={1} flexShrink={1}>
        {remarks.map(remark => (
          <Text key={remark} variant="Caption_1_Regular">
            {remark}
          </Text>
        ))}
      </Box>
    )}
    <Money amount={amount} variant="large_3_SemiBold" color="Primary" flexShrink={0} aria-live="polite" />
  </Box>
);

/** A further line of the card, in small print. */
export const DetailRow = ({ title, detail }: { title: string; detail: string }) => (
  <Box flexDirection="row" justifyContent="space-between" gap="s">
    <Text variant="Caption_1_Regular" flexShrink={1}>
      {title}
    </Text>
    <Text variant="Caption_1_Meduim">{detail}</Text>
  </Box>
);

/** Pay now, or keep it in the basket. */
export const GiveButtons = ({ onPress }: { onPress: (payNow?: boolean) => void }) => (
  <Box flexDirection="row" gap="s">
    <DonateButton
      style={{ flex: 1 }}
      text={{ title: appStrings.addToBasket.donate, textVariant: 'title_3_SemiBold' }}
      onPress={() => onPress(true)}
    />
    <AddToBasketButton dimension={{ height: BUTTON_HEIGHT, width: 64 }} onPress={() => onPress()} />
  </Box>
);
