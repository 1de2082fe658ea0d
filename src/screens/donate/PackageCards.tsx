/*
 * Shows a campaign's first packages side by side, followed by a card for composing one's own. Each
 * card has two targets: its upper part opens the details, and its button acts at once. For a ready
 * package the button hands it to onGive, while on the donor's own card both targets lead to the
 * details page in its custom mode.
 */
import { StyleSheet } from 'react-native';
import { DonateButton } from '../../components/DonateButton';
import { Icon } from '../../components/Icon';
import { Heading } from '../../components/page/Heading';
import { SideScroll } from '../../components/SideScroll';
import { Touch } from '../../components/Touch';
import { priceOf, unitsOf } from '../../domain/giving/ways/packages';
import { useNavigation } from '../../hooks/useNavigation';
import { controlName } from '../../localization/controlName';
import { currency } from '../../localization/money';
import { appStrings } from '../../localization/strings';
import { sessionRecording } from '../../platform/sessionRecording';
import type { CampaignFastDonation, FastDonationPackage } from '../../services/records/catalogue';
import { amountWithCama } from '../../theme/format';
import { Box, Text } from '../../theme/kit';

/** How many ready-made packages have room beside the donor's own. */
const READY = 2;

/**
 * Knows nothing of packages, so that the ready ones and the donor's own can share one look.
 */
interface CardProps {
  title: string;
  /**
   * Text as well as a number, because the donor's own card has no price yet and shows "--".
   */
  amount: string | number;
  button: string;
  isOutlined?: boolean;
  /**
   * For the title and price; the button has onPress. They are separate because looking at a
   * package must not give it.
   */
  onOpen: () => void;
  onPress: () => void;
}

/**
 * The button stands beside the touchable part and not inside it, so a press on it can't open the
 * details too. Its spoken name includes the title, as several cards carry the same button text.
 */
const Card = ({ title, amount, button, isOutlined, onOpen, onPress }: CardProps) => (
  <Box width={196} padding="m" gap="m" borderWidth={1} borderColor="Gray_2" borderRadius="card">
    <Touch onPress={onOpen} flexGrow={1} gap="ss">
      <Box flexDirection="row" gap="s" flexGrow={1}>
        <Text variant="title_3_Meduim" flex={1}>
          {title}
        </Text>
        <Icon name="chevronForward" size={20} />
      </Box>
      <Text variant="title_1_SemiBold" color="Primary">
        {amount} <Text variant="bodyRegular">{currency()}</Text>
      </Text>
    </Touch>
    <DonateButton
      withBorder={isOutlined}
      text={{ title: button }}
      accessibilityLabel={controlName(button, title)}
      onPress={onPress}
    />
  </Box>
);

interface PackageCardsProps {
  campaign: CampaignFastDonation;
  /**
   * Gets the whole package. The giving itself is up to the parent; nothing here navigates after
   * it.
   */
  onGive: (whole: FastDonationPackage) => void;
}

/** The campaign's ready-made packages, each given with one press, and the donor's own. */
export function PackageCards({ campaign, onGive }: PackageCardsProps) {
  const { navigate } = useNavigation();
  const { campain } = appStrings;
  // A campaign without packages leaves only the donor's own card.
  const packages = campaign.FastDonationPackages ?? [];
  // Called by the buttons alone, so opening the details doesn't count as choosing a package.
  const report = (packageName: string, amount: number | string) =>
    sessionRecording.logEvent('Campaign Donation packages', { packageName, amount });
  // Does nothing without a package, since the details page can't do without its list.
  const open = (list: FastDonationPackage | undefined, customPackage: boolean) =>
    list && navigate('DonationPackageDetails', { list, customPackage, campaign });
  // The first package supplies the items to choose from. With no packages there is nothing to
  // compose, and the press has no effect.
  const compose = () => open(packages[0], true);
  return (
    <Box gap="m">
      <Heading>{campain.DonationPackage}</Heading>
      <SideScroll style={styles.edgeToEdge} contentContainerStyle={styles.row}>
        {packages.slice(0, READY).map(each => (
          <Card
            key={each.Title}
            title={each.Title}
            amount={amountWithCama(priceOf(unitsOf(each)))}
            button={campain.DonateNow}
            onOpen={() => open(each, false)}
            onPress={() => {
              // Reports the package's own TotalAmount, or 0 when it has none, whereas the price on
              // the card is worked out from its units.
              report(each.Title, each.TotalAmount ?? 0);
              onGive(each);
            }}
          />
        ))}
        <Card
          title={campain.CustomDonation}
          amount="--"
          button={campain.Custom}
          isOutlined
          onOpen={compose}
          onPress={() => {
            // Sends the word in place of a sum, which isn't known before the donor has chosen.
            report('custom', 'custom');
            compose();
          }}
        />
      </SideScroll>
    </Box>
  );
}

/**
 * The margin of -24 lets the cards scroll out to the edges, and the padding of 24 puts the first
 * card back in line with the heading.
 */
const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -24 },
  row: { paddingHorizontal: 24, gap: 12 },
});
