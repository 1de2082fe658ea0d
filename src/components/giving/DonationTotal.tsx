import { money } from '../../localization/money';
import { appStrings } from '../../localization/strings';
import { DonateButton } from '../DonateButton';
import { GiftSummary } from './GiftSummary';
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
  /** The donation goes on elsewhere: one button in place of the two. */
  goOn?: () => void;
}

type DonationTotalProps = TotalOptions & Pick<Donation, 'total' | 'parts' | 'gift' | 'give'>;

/** What is about to be given, and the ways to give it. */
export const DonationTotal = ({
  total,
  parts,
  gift,
  give,
  caption = appStrings.addToBasket.totalDonation,
  details = [],
  startsOpen,
  goOn,
}: DonationTotalProps) => (
  <RisingSheet isOpen={total > 0} startsOpen={startsOpen} panel={gift.form && <GiftSummary />}>
    <TotalCard>
      <TotalRow title={caption} amount={total} remarks={parts ? [`${parts} X`, money(total / parts)] : undefined} />
      {details.map(row => (
        <DetailRow key={row.title} {...row} />
      ))}
    </TotalCard>
    {goOn ? (
      <DonateButton text={{ title: appStrings.giftStrings.next, textVariant: 'title_3_SemiBold' }} onPress={goOn} />
    ) : (
      <GiveButtons onPress={give} />
    )}
  </RisingSheet>
);
