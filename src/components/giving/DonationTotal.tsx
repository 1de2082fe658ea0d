import { type ReactNode, useRef } from 'react';
import { money } from '../../localization/money';
import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import { DonateButton } from '../DonateButton';
import { GiftReview } from './GiftReview';
import { RisingSheet } from './RisingSheet';
import { DetailRow, GiveButtons, TotalCard, TotalRow } from './TotalCard';
import type { Donation } from './useDonation';

export interface TotalOptions {
  /** In place of "Total Donation". */
  caption?: string;
  /** Further lines under the total. */
  details?: readonly { title: string; detail: string }[];
  /** The sheet stands there from the start, if there is an amount; else it rises. */
  startsOpen?: boolean;
  /** What can be pulled up from behind the sheet, in place of the gift. */
  panel?: ReactNode;
  /** A press leads to the next page: there is one button in place of the two. */
  leadsOn?: boolean;
}

/**
 * Passes on only a press that asks for the sum that the donor has seen: to press is to leave a field, and that may
 * change the sum under the finger.
 */
function useSeenTotal(total: number) {
  const seen = useRef<number>(undefined);
  return {
    onStartShouldSetResponderCapture() {
      seen.current = total;
      return false;
    },
    asSeen: (press: () => void) => {
      const { current = total } = seen;
      seen.current = undefined;
      if (current === total) press();
    },
  };
}

type DonationTotalProps = TotalOptions & Pick<Donation, 'total' | 'parts' | 'gift' | 'give'>;

/** What is about to be given, and the ways to give it. */
export function DonationTotal({ total, parts, gift, give, ...options }: DonationTotalProps) {
  const { caption = appStrings.addToBasket.totalDonation, details = [], startsOpen, panel, leadsOn } = options;
  const { asSeen, ...touches } = useSeenTotal(total);
  const press = (payNow?: boolean) => asSeen(() => give(payNow));
  return (
    <RisingSheet
      isOpen={total > 0}
      startsOpen={startsOpen}
      panel={panel ?? (gift.form && <GiftReview gift={gift.form} />)}
    >
      <TotalCard>
        <TotalRow title={caption} amount={total} remarks={parts ? [`${parts} X`, money(total / parts)] : undefined} />
        {details.map(row => (
          <DetailRow key={row.title} {...row} />
        ))}
      </TotalCard>
      <Box {...touches}>
        {leadsOn ? (
          <DonateButton
            text={{ title: appStrings.giftStrings.next, textVariant: 'title_3_SemiBold' }}
            onPress={() => press()}
          />
        ) : (
          <GiveButtons onPress={press} />
        )}
      </Box>
    </RisingSheet>
  );
}
