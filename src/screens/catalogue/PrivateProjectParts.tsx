import { BUTTON_HEIGHT, DonateButton } from '../../components/DonateButton';
import { Drawing } from '../../components/Drawing';
import { IconTile } from '../../components/IconTile';
import { Heading } from '../../components/page/Heading';
import { Sheet, type useSheet } from '../../components/sheet/Sheet';
import { Touch } from '../../components/Touch';
import { appStrings } from '../../localization/strings';
import type { DonationIcon } from '../../services/records/catalogue';
import { amountWithCama } from '../../theme/format';
import { Box, Text } from '../../theme/kit';
import { shadows } from '../../theme/shadows';

const priceFrom = ({ MinimumAmount }: DonationIcon) => {
  const { startForm, QAR } = appStrings.projects;
  return `${startForm} ${amountWithCama(MinimumAmount)} ${QAR}`.trim();
};

const inviteTitle = ({ IsHaveMirel }: DonationIcon): string =>
  IsHaveMirel ? appStrings.projects.createProjectOrCampaign : appStrings.projects.SponsorProject;

interface PrivateCategoryProps {
  category: DonationIcon;
  onPress: () => void;
}

/** Floats over shared projects: a donor may also fund a whole one. */
export const CreateProjectButton = ({ category, onPress }: PrivateCategoryProps) => (
  <Touch
    onPress={onPress}
    flexDirection="row"
    alignItems="center"
    minHeight={54}
    paddingHorizontal="m"
    paddingVertical="s"
    gap="xs"
    backgroundColor="Primary"
    borderRadius="card"
    style={{ boxShadow: shadows.floating }}
  >
    <IconTile icon="plus" size={32} isRound backgroundColor="White" />
    <Box flexShrink={1}>
      <Text variant="bodyMeduim" color="White">
        {inviteTitle(category)}
      </Text>
      <Text variant="Caption_1_Regular" color="White">
        {category.IsHaveMirel ? appStrings.projects.createProjectinhonor.trim() : priceFrom(category)}
      </Text>
    </Box>
  </Touch>
);

/** Stands in place of a list without shared projects, and invites the donor to fund one alone. */
export function EmptyContributionProject({ category, onPress }: PrivateCategoryProps) {
  const texts = appStrings.projects;
  const [heading, body] = category.IsHaveMirel
    ? [texts.CancreateProjectOrCampaign, texts.CancreateProjectOrCampaignDesc]
    : [texts.CancreateProject, texts.CancreateProjectDesc];
  return (
    <Box flex={1} alignItems="center" justifyContent="space-evenly" padding="l" backgroundColor="White">
      <Box alignItems="center">
        <Drawing name="emptyBox" />
        <Text variant="title_3_Regular" textAlign="center" marginTop="m">
          {texts.NoContribution}
        </Text>
      </Box>
      <Box alignItems="center" gap="m">
        <Text variant="large_3_SemiBold" textAlign="center">
          {heading}
        </Text>
        <Text variant="bodyRegular" textAlign="center">
          {body}
        </Text>
        <DonateButton
          dimension={{ height: BUTTON_HEIGHT, width: '100%' }}
          text={{ title: inviteTitle(category) }}
          onPress={onPress}
        />
      </Box>
    </Box>
  );
}

interface CreateProjectSheetProps {
  sheet: ReturnType<typeof useSheet>;
  category: DonationIcon;
  onChoose: (choice: 'SponsorProject' | 'createFundraising') => void;
}

/** A whole project, or a campaign that raises its cost. */
export function CreateProjectSheet({ sheet, category, onChoose }: CreateProjectSheetProps) {
  const texts = appStrings.projects;
  const choose = (choice: Parameters<typeof onChoose>[0]) => {
    onChoose(choice);
    sheet.close();
  };
  const button = {
    minHeight: 56,
    marginTop: 'm',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 'm',
  } as const;
  return (
    <Sheet label={texts.createProjectOrCampaign} isPartOfPage {...sheet.props}>
      <Box paddingHorizontal="l" paddingVertical="xl">
        <Heading textAlign="center">{texts.createProjectOrCampaign}</Heading>
        <Text variant="bodyRegular" textAlign="center" marginVertical="s">
          {texts.createProjectinhonor.trim()}
        </Text>
        <Touch {...button} backgroundColor="Primary" onPress={() => choose('SponsorProject')}>
          <Text variant="bodyMeduim" color="White">
            {texts.SponsorProject}
          </Text>
          <Text variant="Caption_1_Regular" color="White">
            {priceFrom(category)}
          </Text>
        </Touch>
        <Touch {...button} borderWidth={1} borderColor="Primary" onPress={() => choose('createFundraising')}>
          <Text variant="bodyMeduim" color="Primary">
            {texts.createFundraising.trim()}
          </Text>
        </Touch>
      </Box>
    </Sheet>
  );
}
