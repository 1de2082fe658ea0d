import { IconButton } from '../../components/IconButton';
import { IconTile } from '../../components/IconTile';
import { useFoot } from '../../components/page/useFoot';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { shadows } from '../../theme/shadows';

/** Tells what campaigns in somebody's honour are. */
export const MirelIntroduction = () => (
  <Box padding="l" gap="s" backgroundColor="White">
    <IconTile icon="heart" size={64} color="White" filled backgroundColor="Additional_3" />
    <Text variant="title_1_SemiBold" accessibilityRole="header">
      {appStrings.projects.MirelCampaigns}
    </Text>
    <Text variant="bodyRegular">{appStrings.projects.MakeLove}</Text>
    <Text variant="bodyRegular" color="Muted">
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
  <IconButton
    icon="plus"
    size={28}
    color="White"
    label={appStrings.projects.createMirelCampaign}
    onPress={onPress}
    position="absolute"
    bottom={useFoot(32)}
    end={24}
    width={56}
    height={56}
    borderRadius="card"
    backgroundColor="Primary"
    style={{ boxShadow: shadows.floating }}
  />
);
