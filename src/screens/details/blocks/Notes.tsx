/*
 * Draws the short notes on a cause's page: what is left to give, further information, and the
 * steps that follow a donation. Each block is handed the record's fields as props and picks out
 * its own. `sectionsOf` leaves out the two titled lists when they are empty, so they have no empty
 * state of their own.
 */
import type { IconName } from '../../../assets/icons';
import { Icon } from '../../../components/Icon';
import { Block } from '../../../components/page/Block';
import { appStrings } from '../../../localization/strings';
import type { ProjectItem } from '../../../services/records/catalogue';
import type { ColorName } from '../../../theme/colors';
import { Box, Text } from '../../../theme/kit';

/**
 * The icon and the text take one colour, which keeps a hint readable as a single line. The text
 * fills the remaining width and wraps beside the icon.
 */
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
  // Both figures are compared with undefined and not tested for truth, so a 0 is still told: a
  // RemainingNumber of 0 gives "0" followed by the caption.
  const { projectsLeft, lastDonationDays, days } = appStrings.donationDetails;
  return (
    <Box paddingHorizontal="l" gap="s">
      {RemainingNumber !== undefined && (
        <Hint icon="bell" color="Primary" text={`${RemainingNumber} ${projectsLeft}`} />
      )}
      {LastDonationDays !== undefined && (
        <Hint icon="calendar" color="Black" text={`${lastDonationDays} ${LastDonationDays} ${days}`} />
      )}
    </Box>
  );
}

/**
 * Title serves as the key, so two entries of one record should not share a title.
 */
export const MoreInformation = ({ MoreInformations }: ProjectItem) => (
  <Block title={appStrings.projects.moreInfo}>
    <Box gap="m">
      {MoreInformations?.map(({ Title, Detail }) => (
        <Box key={Title} borderStartWidth={2} borderColor="Additional_4" paddingStart="m" gap="ss">
          <Text variant="bodyMeduim">{Title}</Text>
          <Text variant="bodyRegular">{Detail}</Text>
        </Box>
      ))}
    </Box>
  </Block>
);

/**
 * The field has the same name as this component, so it is renamed to `steps` to keep the two apart
 * inside the function.
 */
export const WhatHappensNext = ({ WhatHappensNext: steps }: ProjectItem) => (
  <Block title={appStrings.projects.whatHappenNext}>
    <Box gap="m">
      {steps?.map(({ Title, Description }) => (
        <Box key={Title} gap="ss">
          <Text variant="bodyMeduim">{Title}</Text>
          <Text variant="bodyRegular">{Description}</Text>
        </Box>
      ))}
    </Box>
  </Block>
);
