import { AmountField } from '../../components/form/AmountField';
import { Checkbox } from '../../components/form/Checkbox';
import { RadioRow } from '../../components/form/RadioRow';
import { TextField } from '../../components/form/TextField';
import { AmountBlock } from '../../components/giving/AmountBlock';
import AmountCard from '../../components/giving/AmountCard';
import { CountBlock } from '../../components/giving/CountBlock';
import { DonationPage } from '../../components/giving/DonationPage';
import { type Donation, useDonation } from '../../components/giving/useDonation';
import { Header } from '../../components/page/Header';
import { yearlyAmount } from '../../domain/giving/ways/causeDonation';
import {
  asLeft,
  asTyped,
  furnishingOf,
  isFounded,
  type QuickChoices,
  type QuickItem,
  type QuickOrigin,
  quickItemDonation,
  unitOf,
  wayOf,
} from '../../domain/giving/ways/quickItem';
import { useNavigation } from '../../hooks/useNavigation';
import { legacyStrings } from '../../localization/legacyStrings';
import { money } from '../../localization/money';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { headline, isOpen, noteOf } from './headline';

interface QuickDonationProps extends QuickOrigin {
  item: QuickItem;
  /** The project exists: what it still needs is told, not what it costs. */
  nonEditable?: boolean;
  isCampaign?: boolean;
}

interface BlockProps {
  item: QuickItem;
  donation: Donation<QuickChoices>;
}

const Periods = ({ item, donation: { choices, choose } }: BlockProps) => {
  const monthly = unitOf(item);
  const options = [
    ['monthly', monthly, legacyStrings.monthlyDeducted],
    ['yearly', yearlyAmount(monthly), legacyStrings.annuallyDeducted],
  ] as const;
  return (
    <Box accessibilityRole="radiogroup">
      {options.map(([period, amount, detail]) => (
        <RadioRow
          key={period}
          label={`${money(amount)} - ${detail}`}
          isChosen={choices.period === period}
          onPress={() => choose({ period })}
        />
      ))}
    </Box>
  );
};

/** An amount that doesn't suit the item changes at once, or when the donor has done with it. */
const FreeAmount = ({ item, donation: { choices, choose, field } }: BlockProps) => (
  <AmountField
    {...field('amount')}
    label={appStrings.giving.qatariRiyal}
    round={Math.ceil}
    onChange={amount => choose({ amount: asTyped(item, amount) })}
    onLeave={() => choose({ amount: asLeft(item, choices.amount) })}
  />
);

const setters = {
  period: Periods,
  units: ({ donation }: BlockProps) => <CountBlock {...donation} title={legacyStrings.number} />,
  free: FreeAmount,
};

const Furnishing = ({ item, donation: { choices, choose } }: BlockProps) => {
  const cost = money(furnishingOf(item));
  return (
    <Checkbox
      label={`${legacyStrings.addFurnishingCost} ${cost}`}
      value={choices.hasFurnishing}
      onChange={hasFurnishing => choose({ hasFurnishing })}
    >
      <Text variant="bodyRegular" flexShrink={1}>
        {legacyStrings.addFurnishingCost} <Text variant="bodyMeduim">{cost}</Text>
      </Text>
    </Checkbox>
  );
};

/** The short way to give to one item of a list. */
export default function QuickDonation({ item, nonEditable, ...origin }: QuickDonationProps) {
  const { goBack } = useNavigation();
  const donation = useDonation(quickItemDonation(item, origin));
  const Setter = setters[wayOf(item)];
  const note = noteOf(item);
  return (
    <DonationPage
      donation={donation}
      header={<Header onBack={goBack} title={legacyStrings.fastDonation} />}
      total={{ caption: legacyStrings.totalAmount }}
    >
      {isOpen(item) ? (
        <AmountBlock {...donation} title={legacyStrings.chooseDonationAmount} round={Math.ceil} />
      ) : (
        <>
          <AmountCard {...headline(item, nonEditable)} />
          {note && <Text variant="bodyRegular">{note}</Text>}
          <Setter item={item} donation={donation} />
        </>
      )}
      {furnishingOf(item) > 0 && <Furnishing item={item} donation={donation} />}
      {isFounded(item) && (
        <Box gap="l">
          <TextField {...donation.field('inNameOf')} label={appStrings.giving.inNameOf} />
          <TextField {...donation.field('projectName')} label={appStrings.giving.projectName} />
        </Box>
      )}
    </DonationPage>
  );
}
