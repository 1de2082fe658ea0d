/*
 * Shows the charity's logo and name at the top of the home page and lets a loaded document change
 * both its look and its behaviour. The two fields act separately: jsonObject may put an animation
 * in place of the still logo, while deepLink makes the area a button.
 */
import { useLoaded } from '../../hooks/useLoaded';
import { useNavigation } from '../../hooks/useNavigation';
import { appStrings } from '../../localization/strings';
import { sessionRecording } from '../../platform/sessionRecording';
import { Text } from '../../theme/kit';
import { Logo } from '../Logo';
import { Touch } from '../Touch';
import { LogoAnimation } from './LogoAnimation';
import { fetchLogoDocument, type LogoDocument } from './logoDocument';

/** The charity's name at the top of the home page, or what stands there for a season. */
export function HeaderLogo() {
  const { openLink } = useNavigation();
  // While loading, or without data, both fields are undefined: the still logo shows, announced as
  // an image, and takes no press.
  const { deepLink, jsonObject }: LogoDocument = useLoaded(fetchLogoDocument).data ?? {};

  function open() {
    sessionRecording.logEvent('HV logo');
    openLink(deepLink);
  }

  return (
    <Touch
      label={appStrings.kit.charity}
      accessibilityRole={deepLink ? 'button' : 'image'}
      disabled={!deepLink}
      onPress={open}
      flexDirection="row"
      alignItems="center"
      gap="s"
      width={150}
      height={44}
      marginStart="s"
    >
      <LogoAnimation source={jsonObject}>
        <Logo size={32} />
        <Text variant="title_1_SemiBold" color="Primary">
          {appStrings.kit.charity}
        </Text>
      </LogoAnimation>
    </Touch>
  );
}
