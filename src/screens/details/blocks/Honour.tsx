import { IconTile } from '../../../components/IconTile';
import { appStrings } from '../../../localization/strings';
import type { ProjectItem } from '../../../services/records/catalogue';
import { Box, Text } from '../../../theme/kit';

/** In whose honour a project is funded, and how long it takes donations. */
export const Honour = ({ InNameOf, MirelExpiryDateCount }: ProjectItem) => (
  <Box
    flexDirection="row"
    alignItems="center"
    paddingStart="l"
    paddingBottom="l"
    borderBottomWidth={1}
    borderColor="LightStrock"
  >
    <IconTile icon="heart" size={56} />
    <Box flex={1} marginHorizontal="m">
      <Text variant="Caption_1_Regular" color="Muted">
        {appStrings.projects.inhonorOf}
      </Text>
      <Text variant="title_3_SemiBold">{InNameOf}</Text>
    </Box>
    {MirelExpiryDateCount !== undefined && (
      <Box
        height={55}
        minWidth={88}
        alignItems="center"
        justifyContent="center"
        paddingHorizontal="m"
        backgroundColor="Tertiary04_500"
        style={{ borderTopStartRadius: 16, borderBottomStartRadius: 16 }}
      >
        <Text variant="title_3_SemiBold" color="White">
          {MirelExpiryDateCount}
        </Text>
        <Text variant="Caption_1_Meduim" color="White">
          {appStrings.CreateMirelStrings.Daysleft}
        </Text>
      </Box>
    )}
  </Box>
);
