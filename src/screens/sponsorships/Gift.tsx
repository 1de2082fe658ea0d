/*
 * Takes an amount, from a set of usual ones or typed freely, and passes it to PaymentPage as a
 * gift for the persons given. The chosen number lives in the page's choices, while the typed text
 * is kept beside it in the field.
 */
import { useState } from 'react';
import { AmountChoices, usualAmounts } from '../../components/form/AmountChoices';
import { TextField } from '../../components/form/TextField';
import type { Persons } from '../../domain/commitments/sponsorshipPayments';
import { legacyStrings } from '../../localization/legacyStrings';
import { currency } from '../../localization/money';
import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import { countRow } from './countRow';
import { giftAmount } from './giftAmount';
import { PaymentPage } from './PaymentPage';

interface AmountProps {
  amount: number;
  onChange(amount: number): void;
}

/** The field keeps what was typed, whatever amount that means. */
function Amount({ amount, onChange }: AmountProps) {
  // The number alone could not restore the text, for instance when it is NaN.
  const [typed, setTyped] = useState('');
  // Both values change together. Choosing a usual amount empties the field, so an old entry does
  // not stand beside a different amount; typing sets whatever giftAmount makes of the text.
  const set = (text: string, meant: number) => {
    setTyped(text);
    onChange(meant);
  };
  // NaN marks text that gives no valid number and brings up the fault; the initial 0 does not.
  return (
    <Box gap="l">
      <AmountChoices amounts={usualAmounts} chosen={amount} onChoose={chosen => set('', chosen)} />
      <TextField
        label={legacyStrings.otherAmounts}
        value={typed}
        onChange={text => set(text, giftAmount(text))}
        keyboardType="numeric"
        endLabel={currency()}
        note={legacyStrings.amountCannotBeLessThan10QAR}
        fault={Number.isNaN(amount) ? legacyStrings.pleaseTypeAValidNumber : undefined}
      />
    </Box>
  );
}

/** A gift of money for one person, or the same for several. */
export default function Gift({ items }: { items: Persons }) {
  return (
    <PaymentPage
      name="SponsoredGift"
      kind="gift"
      persons={items}
      initial={{ amount: 0 }}
      title={legacyStrings.sponsoredsGift}
      question={appStrings.sponsorships.chooseGift}
      details={() => countRow(items)}
    >
      {({ choices: { amount }, choose }) => <Amount amount={amount} onChange={chosen => choose({ amount: chosen })} />}
    </PaymentPage>
  );
}
