import { Icon } from '../../components/Icon';
import { Touch } from '../../components/Touch';
import { useAppSelector } from '../../hooks/store';
import { appStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import { generalData } from '../../store/selectors';
import { Box, Text } from '../../theme/kit';
import { type SocialProvider, socialProviders } from './socialProviders';

/** While the app store reviews this version for iPhones, it has no accounts of other providers. */
const useIsInReview = () =>
  useAppSelector(state => {
    const { AppleReviewHV, AppleReviewVersionHV } = generalData(state);
    return device.os === 'ios' && Boolean(AppleReviewHV) && AppleReviewVersionHV === device.version;
  });

const Line = () => <Box flex={1} height={1} backgroundColor="Gray_2" />;

/** Accounts of other providers, as far as this build knows any. */
export function SocialLogins({ onPress }: { onPress(provider: SocialProvider): void }) {
  const isInReview = useIsInReview();
  if (isInReview || socialProviders.length === 0) return null;
  return (
    <Box alignSelf="stretch" alignItems="center" gap="m">
      <Box alignSelf="stretch" flexDirection="row" alignItems="center" gap="xs" paddingHorizontal="xl">
        <Line />
        <Text variant="bodyRegular">{appStrings.authStrings.or}</Text>
        <Line />
      </Box>
      <Box flexDirection="row" gap="m">
        {socialProviders.map(provider => (
          <Touch
            key={provider.name}
            label={provider.name}
            width={64}
            height={56}
            alignItems="center"
            justifyContent="center"
            borderWidth={1}
            borderColor="Gray_2"
            onPress={() => onPress(provider)}
            borderRadius="card"
          >
            <Icon name={provider.icon} size={28} color={provider.color} />
          </Touch>
        ))}
      </Box>
    </Box>
  );
}
