import { TextButton } from '../../components/TextButton';
import { appStrings, legacyStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';

/** The page serves without its figures; they can be asked for again. */
export const FiguresMissing = ({ onRetry }: { onRetry(): void }) => (
  <Box
    flexDirection="row"
    alignItems="center"
    justifyContent="space-between"
    marginHorizontal="l"
    marginTop="m"
    paddingHorizontal="m"
    borderRadius="m"
    backgroundColor="Tertiary04_100"
    accessibilityRole="alert"
  >
    <Text variant="bodyRegular" flex={1}>
      {appStrings.donorPages.figuresMissing}
    </Text>
    <TextButton title={legacyStrings.reload} icon="refresh" onPress={onRetry} />
  </Box>
);
