import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { sessionRecording } from '../../platform/sessionRecording';
import { TextButton } from '../TextButton';

/** The way to a forgotten user name or password. */
export function CantLogin({ disabled }: { disabled?: boolean }) {
  const { navigate } = useNavigation();
  function recover() {
    sessionRecording.logEvent("can't login BTN");
    navigate('RecoverAccount');
  }
  return (
    <TextButton title={appStrings.authStrings.cantLogin} onPress={recover} disabled={disabled} alignSelf="center" />
  );
}
