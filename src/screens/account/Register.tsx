/*
 * Lists the ways to join: by user name, by phone number or with a social account. The first two
 * report their type and then open their own route. Social sign-up stays on this page, which shows
 * itself as busy while that work runs. The terms stand below as a link.
 */
import { FormPage } from '../../components/form/FormPage';
import { termsPages } from '../../components/form/termsPages';
import { SocialLogins } from '../../components/signIn/SocialLogins';
import { TextButton } from '../../components/TextButton';
import { useBack } from '../../hooks/useBack';
import { useBusy } from '../../hooks/useBusy';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { attribution } from '../../platform/attribution';
import { Box, Text } from '../../theme/kit';
import { ButtonWithIconTextArrow } from './ButtonWithIconTextArrow';

const NAME = 'Register';

/**
 * The type is sent as an event parameter, not as part of the event's name, so all types are
 * counted under one event.
 */
const reportType = (registrationType: string) =>
  attribution.trackEvent('registrationType', { parameters: { registrationType } });

/** All ways to join. */
export default function Register() {
  const { navigate } = useNavigation();
  const goBack = useBack(NAME);
  // One busy state for the page: SocialLogins starts its work through run, and FormPage shows the
  // result as isBusy.
  const [isBusy, run] = useBusy();
  useScreenVisits(NAME);

  // The event is reported on the press, so it counts donors who chose this way, not those who
  // finished registering.
  function joinByUsername() {
    reportType('byUsername');
    navigate('CompleteDataStep1');
  }
  function joinByPhone() {
    reportType('byMobile');
    navigate('MobileRegister');
  }
  const texts = appStrings.authStrings;
  return (
    <FormPage title={texts.register} onBack={goBack} drawing="register" isBusy={isBusy}>
      <Box gap="m">
        <ButtonWithIconTextArrow icon="profile" title={texts.registerByUsername} onPress={joinByUsername} />
        <ButtonWithIconTextArrow withBorder icon="phone" title={texts.registerByPhoneNumber} onPress={joinByPhone} />
      </Box>
      <SocialLogins run={run} isSignUp />
      <Terms />
    </FormPage>
  );
}

/**
 * Has its own useNavigation, so Register needn't hand anything down.
 */
function Terms() {
  const { navigate } = useNavigation();
  const { agreeToHalvera, termsandCondition } = appStrings.authStrings;
  // The page is shown inside the app by the WebView route, which gets its title and address as
  // params.
  const open = () =>
    navigate('WebView', { title: appStrings.CartStrings.TermsAndConditions, url: termsPages.donation });
  return (
    <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="center">
      <Text variant="Caption_1_Regular">{agreeToHalvera}</Text>
      <TextButton title={termsandCondition} accessibilityRole="link" paddingHorizontal="ss" onPress={open} />
    </Box>
  );
}
