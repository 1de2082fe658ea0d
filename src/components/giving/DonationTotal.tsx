import { canPayByInstalments, lowestAdvance } from '../../domain/giving/instalments';
import { useNavigation } from '../../hooks/useNavigation';
import { money } from '../../localization/money';
import { appStrings } from '../../localization/strings';
import { DonateButton } from '../DonateButton';
import { GiftSummary } from './GiftSummary';
import { RisingSheet } from './RisingSheet';
import { DetailRow, GiveButtons, TotalCard, TotalRow } from './TotalCard';

interface DonnationDetailsModalProps {
  /** In QAR; 0 closes the sheet. */
  amount: number;
  /** A gift is prepared: its details can be pulled up. */
  withDetails?: boolean;
  /** The sheet rises even if there is an amount from the start. */
  initialHide?: boolean;
  /** The total is so many times the same sum. */
  showMultipleOf?: { show: boolean; multipleOf: number };
  /** True to pay at once. */
  addProductToBasket?: (payNow?: boolean) => void;
  /** Goes on to the gift form, in place of the two buttons. */
  fromGift?: boolean;
  onPressDonate?: () => void;
  /** Tells how little a large project takes to begin. */
  privateProject?: boolean;
  customStrings?: string;
}

/** What is about to be given, and the ways to give it. */
export function DonationTotal({
  amount,
  withDetails = false,
  initialHide = false,
  showMultipleOf,
  addProductToBasket = () => {},
  fromGift = false,
  onPressDonate,
  privateProject = false,
  customStrings,
}: DonnationDetailsModalProps) {
  const { navigate } = useNavigation();
  const { addToBasket, giftStrings, InstallemntStrings } = appStrings;
  const hasAdvance = privateProject && canPayByInstalments(amount);
  const parts = showMultipleOf?.show ? showMultipleOf.multipleOf : 0;

  function goOn() {
    onPressDonate?.();
    navigate('Gift');
  }

  return (
    <RisingSheet isOpen={amount !== 0} startsOpen={!initialHide} panel={withDetails && <GiftSummary />}>
      <TotalCard>
        <TotalRow
          title={customStrings ?? addToBasket.totalDonation}
          amount={amount}
          remarks={parts ? [`${parts} X`, money(amount / parts)] : undefined}
        />
        {hasAdvance && <DetailRow title={InstallemntStrings.payementAtLeast} detail={money(lowestAdvance(amount))} />}
      </TotalCard>
      {fromGift ? (
        <DonateButton text={{ title: giftStrings.next, textVariant: 'title_3_SemiBold' }} onPress={goOn} />
      ) : (
        <GiveButtons onPress={addProductToBasket} />
      )}
    </RisingSheet>
  );
}
