import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { sessionRecording } from '../../platform/sessionRecording';
import type { RouteName } from '../../store/ports';
import { TextButton } from '../TextButton';

/** The way to a forgotten user name or password. */
export function CantLogin({ disabled }: { disabled?: boolean }) {
  const { navigate } = useNavigation();
  function recover() {
    sessionRecording.logEvent("can't login BTN");
    // On top: below a link's page, an earlier sign-in may have been left there.
    navigate<RouteName>('RecoverAccount', {});
  }
  return (
    <TextButton title={appStrings.authStrings.cantLogin} onPress={recover} disabled={disabled} alignSelf="center" />
  );
}
