/*
 * Chooses what the foot of a cause's page offers and where a press leads. A closed cause shows
 * only that it is completed; otherwise there is a button, with the price beside it when the kind
 * has one. The kind's row in `kindRow` supplies the caption and says whether an amount belongs in
 * the bar. Each press is logged first, then hands the record and its list row to the next screen,
 * or lets the page ask about payment.
 */
import { isCountedInUnits, unitNameOf } from '../../domain/common/item';
import {
  DonateAmount,
  type DonationKind,
  donationTypes,
  isClosed,
  kindRow,
  ReturnCategory,
} from '../../domain/common/kinds';
import { canPayByInstalments } from '../../domain/giving/instalments';
import { useNavigation } from '../../hooks/useNavigation';
import { money } from '../../localization/money';
import { appStrings } from '../../localization/strings';
import { sessionRecording } from '../../platform/sessionRecording';
import type { ProjectItem } from '../../services/records/catalogue';
import { Box, Text } from '../../theme/kit';
import { DonateButton } from '../DonateButton';
import { Money } from '../Money';
import { FootBar } from '../page/FootBar';
import { Touch } from '../Touch';
import { CompletedLine } from './GiveLine';

interface DonateBarProps {
  kind: DonationKind;
  record: ProjectItem;
  /** The row of the list that the page was opened from. */
  listingItem?: object;
  MotivatorID?: number;
  /** The page was opened to choose a project for a new campaign in somebody's honour. */
  isCreateMirelCampaign?: boolean;
  /** Asks how a large private project shall be paid. */
  onChoosePayment?: () => void;
}

/**
 * Gives the words above the price, or undefined for a kind without a caption for the bar. General
 * donations counted in units also name the unit: "Amount" with the unit "Meal" becomes "Amount /
 * Meal".
 */
function captionOf(kind: DonationKind, record: ProjectItem): string | undefined {
  const key = kindRow(kind)?.captions.bar;
  if (!key) return undefined;
  const caption = appStrings.projects[key];
  const isByUnit = kind === donationTypes.generalWithAmount && isCountedInUnits(record);
  return isByUnit ? `${caption} / ${unitNameOf(record)}` : caption;
}

/**
 * Pressing the sum opens the instalments directly, without going through the question that the
 * main button may ask.
 */
const LowestInstalment = ({ amount, onPress }: { amount: number | undefined; onPress: () => void }) => (
  <Touch onPress={onPress} marginTop="ss" minHeight={44}>
    <Text variant="bodyMeduim" textDecorationLine="underline">
      {money(amount)}
    </Text>
    <Text variant="Caption_1_Regular">{appStrings.projects.LowestAdvanceInstallment}</Text>
  </Touch>
);

/** The bar at the lower edge of a cause's page, from which donors give. */
export function DonateBar({
  kind,
  record,
  listingItem,
  MotivatorID,
  isCreateMirelCampaign = false,
  onChoosePayment,
}: DonateBarProps) {
  const { navigate } = useNavigation();
  const { projects } = appStrings;
  // Undefined for a kind without a row, which then counts as having no amount: the bar shows the
  // button alone. An amount of 0 leads to the same layout.
  const hasAmount = kindRow(kind)?.barHasAmount;
  const amount = hasAmount ? DonateAmount(record, kind) : undefined;
  const caption = captionOf(kind, record);
  // Both conditions must hold, so other kinds are never offered instalments here, however high
  // their amount.
  const isLarge = kind === donationTypes.privateProject && canPayByInstalments(amount);

  const openDonation = () =>
    navigate('AddToBasket', { DonationType: kind, MotivatorID, itemDetails: record, listingItem });

  function donate() {
    const category = ReturnCategory(kind);
    sessionRecording.logEvent('Project details Donate BTN', category ? { category } : undefined);
    // The page is asked only if it passed `onChoosePayment`; without that handler a large project
    // goes to the basket like any other cause.
    if (isLarge && onChoosePayment) onChoosePayment();
    else openDonation();
  }
  function createCampaign() {
    sessionRecording.logEvent('Project details Create a campaign BTN');
    navigate('CreateMirel', { item: record, listingItem });
  }
  function openInstalments() {
    sessionRecording.logEvent('Project details Installment BTN');
    navigate('Installement', { listingItem, project: record });
  }

  // A campaign needs a kind with an amount in the bar. Other kinds keep the ordinary donation
  // button even when the page was opened to create a campaign.
  const [title, onPress] =
    hasAmount && isCreateMirelCampaign ? [projects.createCampaign, createCampaign] : [projects.donateNow, donate];
  const button = <DonateButton style={{ minWidth: 150 }} text={{ title }} onPress={onPress} />;
  return (
    <FootBar>
      {isClosed(kind, record.RemainingAmount) ? (
        <CompletedLine />
      ) : amount ? (
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="m">
          <Box flexShrink={1}>
            {caption && <Text variant="Caption_1_Regular">{caption}</Text>}
            <Money variant="title_1_SemiBold" color="Primary" amount={amount} />
            {isLarge && !isCreateMirelCampaign && (
              <LowestInstalment amount={record.ApprovedCostPerPiece} onPress={openInstalments} />
            )}
          </Box>
          {button}
        </Box>
      ) : (
        button
      )}
    </FootBar>
  );
}
