import { Icon } from '../../components/Icon';
import { Touch } from '../../components/Touch';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';

/** Tells what campaigns in somebody's honour are. */
export const MirelIntroduction = () => (
  <Box padding="l" gap="s" backgroundColor="White">
    <Box
      width={64}
      height={64}
      alignItems="center"
      justifyContent="center"
      borderRadius="m"
      backgroundColor="Additional_3"
    >
      <Icon name="heart" size={36} color="White" filled />
    </Box>
    <Text variant="title_1_SemiBold" accessibilityRole="header">
      {appStrings.projects.MirelCampaigns}
    </Text>
    <Text variant="bodyRegular">{appStrings.projects.MakeLove}</Text>
    <Text variant="bodyRegular" opacity={0.7}>
      {appStrings.projects.showGratitude}
    </Text>
  </Box>
);

export const PickProjectHeading = () => (
  <Box paddingHorizontal="l" paddingVertical="s" gap="ss" backgroundColor="White">
    <Text variant="title_1_SemiBold" accessibilityRole="header">
      {appStrings.projects.SelectMirelProject}
    </Text>
    <Text variant="bodyRegular">{appStrings.projects.SelectMirelProjectDesc}</Text>
  </Box>
);

export const NewCampaignButton = ({ onPress }: { onPress: () => void }) => (
  <Touch
    label={appStrings.projects.createMirelCampaign}
    onPress={onPress}
    position="absolute"
    bottom={32}
    end={24}
    width={56}
    height={56}
    alignItems="center"
    justifyContent="center"
    borderRadius="m"
    backgroundColor="Primary"
    style={{ boxShadow: '0 4px 12px #B10C5F55' }}
  >
    <Icon name="plus" size={28} color="White" />
  </Touch>
);
