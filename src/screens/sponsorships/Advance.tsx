/*
 * Lets the donor choose a number of months and leaves the payment itself to PaymentPage. One
 * person is wrapped in a list, so that single and joint payments take the same path.
 */
import { SelectField } from '../../components/form/SelectField';
import type { Persons } from '../../domain/commitments/sponsorshipPayments';
import { legacyStrings } from '../../localization/legacyStrings';
import type { sponsoredItem } from '../../services/records/commitments';
import { PaymentPage } from './PaymentPage';

/**
 * The caller passes one key or the other; which one is present decides the form of the page.
 */
type AdvanceProps = { sponsoredItem: sponsoredItem } | { sponsoredItemArray: Persons };

const year = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12];

/** Pays months ahead, for one person or for several. */
export default function Advance(props: AdvanceProps) {
  // Goes by the key and not by the length, so a list of one still shows the line with the number
  // of persons.
  const isJoint = 'sponsoredItemArray' in props;
  const persons: Persons = isJoint ? props.sponsoredItemArray : [props.sponsoredItem];
  const { numberOfSponorer, numberOfMonths, chooseNumberOfMonths } = legacyStrings;
  // Months start at 0, which the field receives as undefined, so nothing looks chosen at first.
  return (
    <PaymentPage
      name="sponsorship Pay In Advance"
      kind="advance"
      persons={persons}
      initial={{ months: 0 }}
      title={legacyStrings.prePayment}
      question={legacyStrings.numberOfMnthsAdvancePay}
      details={({ months }) => [
        ...(isJoint ? [{ title: numberOfSponorer, detail: String(persons.length) }] : []),
        { title: numberOfMonths, detail: String(months) },
      ]}
    >
      {({ choices, choose }) => (
        <SelectField
          label={chooseNumberOfMonths}
          choices={year}
          nameOf={String}
          value={choices.months || undefined}
          onChange={months => choose({ months })}
        />
      )}
    </PaymentPage>
  );
}
