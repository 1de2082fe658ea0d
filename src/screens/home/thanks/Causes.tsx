import { StyleSheet } from 'react-native';
import { Country } from '../../../components/cause/Country';
import { placeOf } from '../../../components/cause/card';
import { FundingBar } from '../../../components/cause/FundingBar';
import { PaidOfTotal } from '../../../components/cause/ProgressBarAmount';
import { DonateButton } from '../../../components/DonateButton';
import { Picture } from '../../../components/Picture';
import { Surface, Touch } from '../../../components/Touch';
import { countryIdOf } from '../../../domain/common/item';
import { donationTypes } from '../../../domain/common/kinds';
import { useNavigation } from '../../../hooks/useNavigation';
import { controlName } from '../../../localization/controlName';
import { pick } from '../../../localization/pick';
import { appStrings } from '../../../localization/strings';
import type { DonationItem } from '../../../services/records/catalogue';
import type { ContributedAccount } from '../../../services/records/payment';
import { Colors } from '../../../theme/colors';
import { Box, Text } from '../../../theme/kit';
import { causeOf, deeds } from './thanks';

/** Where a cause helps. The records of this page may name the country in one language only. */
function Place({ cause }: { cause: DonationItem }) {
  const place = placeOf({ ...cause, ContryNameEn: cause.ContryNameEn || cause.ContryNameAr });
  return place ? <Country name={place.name} id={countryIdOf(cause)} isSmall /> : null;
}

function Cause({ cause, speaker }: { cause: DonationItem; speaker?: ContributedAccount }) {
  const { navigate } = useNavigation();
  const title = pick(cause, 'Title') ?? '';
  const { Donate } = appStrings.Recommendation;
  function open() {
    deeds.moreCauses(speaker);
    navigate('DonationDetails', causeOf(cause));
  }
  function give() {
    deeds.moreCauses(speaker);
    navigate('AddToBasket', { DonationType: donationTypes.contributionProject, item: cause });
  }
  return (
    <Surface onPress={open} flexDirection="row" alignItems="center" gap="xs">
      <Picture source={cause.Image} contentFit="cover" transition={150} style={styles.small} />
      <Box flex={1} minHeight={61} justifyContent="center" gap="ss">
        <Touch onPress={open}>
          <Text variant="bodyMeduim" numberOfLines={2}>
            {title}
          </Text>
        </Touch>
        <Text variant="Caption_1_Regular" color="Muted" numberOfLines={1}>
          {cause.TagCategoryTypeName}
        </Text>
        <Place cause={cause} />
      </Box>
      <DonateButton
        dimension={{ height: 44 }}
        withBorder
        text={{ title: Donate }}
        accessibilityLabel={controlName(Donate, title)}
        onPress={give}
        style={{ minWidth: 80 }}
      />
    </Surface>
  );
}

/** A few more causes, and the way to all others. */
export function MoreCauses({ causes, speaker }: { causes: readonly DonationItem[]; speaker?: ContributedAccount }) {
  const { openLink } = useNavigation();
  function showAll() {
    deeds.moreCauses(speaker);
    openLink(speaker?.ViewAllDeepLink);
  }
  return (
    <Box paddingHorizontal="l" gap="m">
      {causes.map(cause => (
        <Cause key={cause.ItemId} cause={cause} speaker={speaker} />
      ))}
      {speaker?.ViewAllDeepLink && (
        <DonateButton withBorder text={{ title: appStrings.Recommendation.ViewALL }} onPress={showAll} />
      )}
    </Box>
  );
}

/** How far a project has come that the donor has given to. */
export function GivenProject({ project }: { project: DonationItem }) {
  const { navigate } = useNavigation();
  const { AmountPaid: paid = 0, TotalCost: total = 0 } = project;
  return (
    <Touch
      width={WIDTH}
      gap="ss"
      onPress={() => {
        deeds.givenProject();
        navigate('DonationDetails', causeOf(project));
      }}
    >
      <Picture source={project.Image} contentFit="cover" transition={150} style={styles.large} />
      <Text variant="title_3_Meduim" numberOfLines={1} marginTop="ss">
        {pick(project, 'Title')}
      </Text>
      <Text variant="Caption_1_Regular" color="Muted">
        {project.TagCategoryTypeName}
      </Text>
      <Place cause={project} />
      <Box marginTop="ss">
        <PaidOfTotal variant="Caption_1_Meduim" paidAmount={paid} totalAmount={total} />
        <FundingBar paid={paid} total={total} height={4} />
      </Box>
    </Touch>
  );
}

const WIDTH = 250;

const styles = StyleSheet.create({
  small: { width: 61, height: 61, borderRadius: 16, backgroundColor: Colors.Gray_3 },
  large: { width: WIDTH, height: 150, borderRadius: 12, backgroundColor: Colors.Gray_3 },
});
