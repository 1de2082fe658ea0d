/*
 * Lists what one person needs as checkboxes and pays for the ticked ones through PaymentPage. The
 * ticked needs live in the page's choices; each press puts a new list there, from which the
 * checkboxes are drawn again.
 */
import { Checkbox } from '../../components/form/Checkbox';
import { Money } from '../../components/Money';
import { needsOf } from '../../domain/commitments/sponsorshipPayments';
import { legacyStrings } from '../../localization/legacyStrings';
import { money } from '../../localization/money';
import type { SponsorshipNeed, sponsoredItem } from '../../services/records/commitments';
import { Box, Text } from '../../theme/kit';
import { PaymentPage } from './PaymentPage';

/**
 * Compares by NeedsDetailsId and not by object, so a tick holds even if the list is built anew. It
 * takes its arguments one at a time to fit straight into some. Needs that shared an id would be
 * ticked together.
 */
const isSame =
  ({ NeedsDetailsId }: SponsorshipNeed) =>
  (other: SponsorshipNeed) =>
    other.NeedsDetailsId === NeedsDetailsId;

/** In the order of ticking. */
const toggled = (ticked: readonly SponsorshipNeed[], need: SponsorshipNeed) =>
  ticked.some(isSame(need)) ? ticked.filter(other => !isSame(need)(other)) : [...ticked, need];

/**
 * Holds no state of its own. The label joins type and cost into one text, and an empty type is
 * left out along with its comma.
 */
const Need = ({ need, isTicked, onPress }: { need: SponsorshipNeed; isTicked: boolean; onPress: () => void }) => (
  <Box borderBottomWidth={1} borderColor="LightStrock" paddingVertical="m">
    <Checkbox
      label={[need.NeedType, money(need.CostQr)].filter(Boolean).join(', ')}
      value={isTicked}
      onChange={onPress}
    >
      <Box flex={1} gap="ss" marginStart="s">
        <Box flexDirection="row" gap="s">
          <Text variant="title_3_Meduim" flex={1}>
            {need.NeedType}
          </Text>
          <Money amount={need.CostQr} variant="title_3_Meduim" small="Caption_1_Regular" />
        </Box>
        <Text variant="bodyRegular" color="Muted">
          {need.Name}
        </Text>
      </Box>
    </Checkbox>
  </Box>
);

/** Pays for what one person needs besides the monthly help. */
export default function Needs({ sponsoredItem: person }: { sponsoredItem: sponsoredItem }) {
  // Nothing is ticked at first. Ticking A, then B, then A again leaves [B]; a further press on A
  // gives [B, A].
  return (
    <PaymentPage
      name="sponsership Needs"
      kind="needs"
      persons={[person]}
      initial={{ needs: [] }}
      title={legacyStrings.sponsorships}
      question={legacyStrings.selectSposoredNeed}
    >
      {({ choices: { needs }, choose }) => (
        <Box>
          {needsOf(person).map(need => (
            <Need
              key={need.NeedsDetailsId}
              need={need}
              isTicked={needs.some(isSame(need))}
              onPress={() => choose({ needs: toggled(needs, need) })}
            />
          ))}
        </Box>
      )}
    </PaymentPage>
  );
}
