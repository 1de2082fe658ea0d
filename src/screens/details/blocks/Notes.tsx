import type { IconName } from '../../../assets/icons';
import { Icon } from '../../../components/Icon';
import { appStrings } from '../../../localization/strings';
import type { ProjectItem } from '../../../services/records/catalogue';
import type { ColorName } from '../../../theme/colors';
import { Box, Text } from '../../../theme/kit';

const Hint = ({ icon, text, color }: { icon: IconName; text: string; color: ColorName }) => (
  <Box flexDirection="row" alignItems="center" gap="s">
    <Icon name={icon} size={20} color={color} />
    <Text variant="bodyRegular" color={color} flex={1}>
      {text}
    </Text>
  </Box>
);

/** How many of such projects can still be given, and when somebody gave the last. */
export function RemainingUnits({ RemainingNumber, LastDonationDays }: ProjectItem) {
  const { projectsLeft, lastDonationDays, days } = appStrings.donationDetails;
  return (
    <Box paddingHorizontal="l" gap="s">
      {RemainingNumber != null && <Hint icon="bell" color="Primary" text={`${RemainingNumber} ${projectsLeft}`} />}
      {LastDonationDays != null && (
        <Hint icon="calendar" color="Black" text={`${lastDonationDays} ${LastDonationDays} ${days}`} />
      )}
    </Box>
  );
}

const Heading = ({ children }: { children: string }) => (
  <Text variant="title_2_Meduim" accessibilityRole="header">
    {children}
  </Text>
);

export const MoreInformation = ({ MoreInformations }: ProjectItem) => (
  <Box marginHorizontal="l" paddingBottom="l" gap="m" borderBottomWidth={1} borderColor="Natural_300">
    <Heading>{appStrings.projects.moreInfo}</Heading>
    {MoreInformations?.map(({ Title, Detail }) => (
      <Box key={Title} borderStartWidth={2} borderColor="Additional_4" paddingStart="m" gap="ss">
        <Text variant="bodyMeduim">{Title}</Text>
        <Text variant="bodyRegular">{Detail}</Text>
      </Box>
    ))}
  </Box>
);

export const WhatHappensNext = ({ WhatHappensNext: steps }: ProjectItem) => (
  <Box paddingHorizontal="l" gap="m">
    <Heading>{appStrings.projects.whatHappenNext}</Heading>
    {steps?.map(({ Title, Description }) => (
      <Box key={Title} gap="ss">
        <Text variant="bodyMeduim">{Title}</Text>
        <Text variant="bodyRegular">{Description}</Text>
      </Box>
    ))}
  </Box>
);
