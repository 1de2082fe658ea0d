import { signInWithProvider } from '../../domain/account/socialSignIn';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { appStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import { isInReview } from '../../store/selectors';
import { Box } from '../../theme/kit';
import { IconButton } from '../IconButton';
import { WordDivider } from '../page/Divider';
import { type SocialProvider, socialProviders } from './socialProviders';

interface SocialLoginsProps {
  /** Runs one sign-in at a time, and covers the page meanwhile. */
  run(work: () => Promise<unknown>): Promise<void>;
  /** The donor came to register. */
  isSignUp?: boolean;
  /** Hears of the provider that the donor chose, whatever comes of it. */
  onChoose?(method: string): void;
}

/** Accounts of other providers, as far as this build knows any. */
export function SocialLogins({ run, isSignUp = false, onChoose }: SocialLoginsProps) {
  const dispatch = useAppDispatch();
  const isReviewed = useAppSelector(state => isInReview(state, device));
  if (isReviewed || socialProviders.length === 0) return null;
  const logInWith = ({ method, logIn, showFailure }: SocialProvider) =>
    run(async () => {
      onChoose?.(method);
      const account = await logIn().catch(error => showFailure?.(error));
      if (account) await dispatch(signInWithProvider(account, isSignUp));
    });
  return (
    <Box alignSelf="stretch" alignItems="center" gap="m">
      <WordDivider word={appStrings.authStrings.or} paddingHorizontal="xl" />
      <Box flexDirection="row" gap="m">
        {socialProviders.map(provider => (
          <IconButton
            key={provider.name}
            icon={provider.icon}
            size={28}
            color={provider.color}
            label={provider.name}
            onPress={() => void logInWith(provider)}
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
