import { Chip } from '../../../components/cause/Chip';
import { Country } from '../../../components/cause/Country';
import { Icon } from '../../../components/Icon';
import { Touch } from '../../../components/Touch';
import {
  type DonationKind,
  donationTypes,
  getAboutProjectType,
  renderProjectTypeHighlight,
} from '../../../domain/common/kinds';
import { useNavigation } from '../../../hooks/useNavigation';
import { appStrings } from '../../../localization/strings';
import type { ProjectItem } from '../../../services/records/catalogue';
import { Box, Text } from '../../../theme/kit';

interface BasicsProps {
  record: ProjectItem;
  kind: DonationKind;
}

function titleOf(record: ProjectItem, kind: DonationKind): string | undefined {
  if (kind === donationTypes.sponsorship) return appStrings.projects.MakeImpact;
  if (kind === donationTypes.assistanceCase) return record.AssistanceCaseNumber;
  return record.AccountName;
}

/** Zakat, kind and category; the kind explains itself when pressed. */
function Chips({ record, kind }: BasicsProps) {
  const { navigate } = useNavigation();
  const { title, backgroundColor, categoryColor } = renderProjectTypeHighlight(kind);
  const explain = () => {
    const about = getAboutProjectType(kind);
    navigate('ProjectTypeDescriptionModal', { title: about.title, description: about.desc });
  };
  return (
    <Box flexDirection="row" flexWrap="wrap" gap="s">
      {record.EnableZakat && (
        <Chip text={appStrings.projects.enableZakaa} color="Nuvelobrand_700" backgroundColor="Nuvelobrand_100" />
      )}
      <Touch onPress={explain} height={44} justifyContent="center" style={{ marginVertical: -10 }}>
        <Chip text={title} backgroundColor={backgroundColor}>
          <Icon name="info" size={14} />
        </Chip>
      </Touch>
      <Chip text={record.TagCategoryTypeName ?? ''} color={categoryColor} backgroundColor="Natural_200" />
    </Box>
  );
}

/** What the donor is looking at, and where it is. */
export function Basics({ record, kind }: BasicsProps) {
  const licence = record.ProductLicenseNumber?.trim();
  const isPerson = kind === donationTypes.sponsorship;
  const country = <Country id={record.CountryId} name={record.CountryName} />;
  return (
    <Box paddingHorizontal="l" gap="xs">
      <Text variant="large_3_SemiBold" accessibilityRole="header">
        {titleOf(record, kind)}
      </Text>
      {licence ? (
        <Text variant="Caption_1_Regular" color="Muted">
          {`${appStrings.projects.LNO}: ${licence}`}
        </Text>
      ) : null}
      {!isPerson && country}
      <Chips record={record} kind={kind} />
      {isPerson && country}
    </Box>
  );
}
