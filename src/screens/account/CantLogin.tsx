/*
 * Shows a centred text link that opens account recovery, and greys it while it is disabled.
 */
import { Touch } from '../../components/Touch';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { sessionRecording } from '../../platform/sessionRecording';
import { Text } from '../../theme/kit';

/** The way to a forgotten user name or password. */
export function CantLogin({ disabled }: { disabled?: boolean }) {
  const { navigate } = useNavigation();
  // The press is logged before the page changes, so its event comes ahead of what the recovery
  // page may log.
  function recover() {
    sessionRecording.logEvent("can't login BTN");
    navigate('RecoverAccount');
  }
  return (
    <Touch onPress={recover} disabled={disabled} alignSelf="center" padding="xs" marginTop="s">
      <Text variant="bodyMeduim" color={disabled ? 'Gray_1' : 'Primary'}>
        {appStrings.authStrings.cantLogin}
      </Text>
    </Touch>
  );
}
