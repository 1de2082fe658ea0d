/*
 * Offers two periods of overdue months as radio buttons and hands the choice to PaymentPage. The
 * same table of periods feeds the buttons and the line beside the total, so the two can't
 * disagree.
 */
import { RadioRow } from '../../components/form/RadioRow';
import { ALL_MONTHS, LAST_MONTH, type Persons } from '../../domain/commitments/sponsorshipPayments';
import { legacyStrings } from '../../localization/legacyStrings';
import { appStrings } from '../../localization/strings';
import { Box } from '../../theme/kit';
import { countRow } from './countRow';
import { PaymentPage } from './PaymentPage';

/**
 * Here text and brief are keys into the sponsorship strings, not words to show. The const
 * assertion keeps them literal, which lets texts[text] and texts[brief] be checked by type.
 */
const periods = [
  { months: ALL_MONTHS, text: 'allMonths', brief: 'forAllMonths' },
  { months: LAST_MONTH, text: 'lastMonth', brief: 'forLastMonth' },
] as const;

/** Pays the overdue months of one person or of several. */
export default function Arrears({ items }: { items: Persons }) {
  const texts = appStrings.sponsorships;
  // All months are chosen from the start, so one button is already marked, and the filter in
  // details finds the line for it.
  return (
    <PaymentPage
      name="Sponsorship Late Payement"
      kind="arrears"
      persons={items}
      initial={{ months: ALL_MONTHS }}
      title={legacyStrings.motaakheratKafalat}
      question={texts.chooseArrears}
      details={({ months }) => [
        ...countRow(items),
        ...periods
          .filter(period => period.months === months)
          .map(({ brief }) => ({ title: texts.arrearsFor, detail: texts[brief] })),
      ]}
    >
      {({ choices, choose }) => (
        <Box accessibilityRole="radiogroup">
          {periods.map(({ months, text }) => (
            <RadioRow
              key={text}
              label={texts[text]}
              isChosen={choices.months === months}
              onPress={() => choose({ months })}
            />
          ))}
        </Box>
      )}
    </PaymentPage>
  );
}
