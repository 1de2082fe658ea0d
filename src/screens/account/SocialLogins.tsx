/*
 * Draws the word for "or" between two dividers, and below it a row of buttons, one for each entry
 * in socialProviders. It signs nobody in: the pressed provider goes to the caller through onPress.
 */
import { IconButton } from '../../components/IconButton';
import { Divider } from '../../components/page/Divider';
import { useAppSelector } from '../../hooks/store';
import { appStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import { isInReview } from '../../store/selectors';
import { Box, Text } from '../../theme/kit';
import { type SocialProvider, socialProviders } from './socialProviders';

/** Accounts of other providers, as far as this build knows any. */
export function SocialLogins({ onPress }: { onPress(provider: SocialProvider): void }) {
  // The selector needs the device beside the state, hence the wrapping function. The hook stands
  // before the early return because hooks must run in the same order on every render.
  const isReviewed = useAppSelector(state => isInReview(state, device));
  // Leaves out the dividers too, so no "or" is left standing with nothing after it.
  if (isReviewed || socialProviders.length === 0) return null;
  return (
    <Box alignSelf="stretch" alignItems="center" gap="m">
      <Box alignSelf="stretch" flexDirection="row" alignItems="center" gap="xs" paddingHorizontal="xl">
        <Divider flex={1} />
        <Text variant="bodyRegular">{appStrings.authStrings.or}</Text>
        <Divider flex={1} />
      </Box>
      <Box flexDirection="row" gap="m">
        {socialProviders.map(provider => (
          <IconButton
            key={provider.name}
            icon={provider.icon}
            size={28}
            color={provider.color}
            label={provider.name}
            onPress={() => onPress(provider)}
            width={64}
            height={56}
            borderWidth={1}
            borderColor="Gray_2"
            borderRadius="m"
          />
        ))}
      </Box>
    </Box>
  );
}
