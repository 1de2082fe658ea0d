/*
 * Offers sign-in by user name, phone number, quick sign-in or social account, a link to
 * registration and, at times, a skip button. The two main buttons report their method and then
 * navigate, while quick and social sign-in get the page's busy runner and so share its cover. A
 * hook works out the skip from the route's params, the basket, the guest maximum and the page
 * below. An ended session shows the button regardless of that answer and changes what it does.
 */
import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Drawing } from '../../components/Drawing';
import { BusyCover } from '../../components/page/BusyCover';
import { Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { QuickSignIn } from '../../components/signIn/QuickSignIn';
import { SocialLogins } from '../../components/signIn/SocialLogins';
import { TextButton } from '../../components/TextButton';
import { startAsAnother } from '../../domain/session/session';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useBusy } from '../../hooks/useBusy';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { useScreenVisits } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { attribution } from '../../platform/attribution';
import { sessionRecording } from '../../platform/sessionRecording';
import { generalData, hasSessionEnded } from '../../store/selectors';
import { Box, Text } from '../../theme/kit';
import { ButtonWithIconTextArrow } from './ButtonWithIconTextArrow';
import { type LoginMainPageParams, offersSkip } from './loginHub';

const NAME = 'Login & Register';

/**
 * Recording and attribution get the same method under different keys. The social logins report
 * through here too, by onChoose.
 */
function reportMethod(method: string) {
  sessionRecording.logEvent('LoggedIn', { LoginMethod: method });
  attribution.trackEvent('loginMethod', { parameters: { signupMethod: method } });
}

/**
 * Whether a guest may go on without signing in; asked anew whenever the hub comes to the front, and when the service
 * tells what guests may pay.
 */
function useSkip(params: LoginMainPageParams): boolean {
  // Undefined outside a navigator, hence the optional chaining: no page below is known then, and a
  // new maximum decides nothing.
  const navigation = useContext(NavigationContext);
  const lines = useAppSelector(({ cart }) => cart.dataSelected);
  const maximum = useAppSelector(state => generalData(state).MaxGuestDonationAmount);
  const [isOffered, setOffered] = useState(false);
  // An effect event sees the params, basket and maximum of the latest render without being a
  // dependency. A change in the basket alone therefore does not decide anew.
  const decide = useEffectEvent(() => {
    // The route under the top one: for A, B, Login it is B, and for Login alone it is undefined.
    // It is the page below this one only while this one is on top, so the decision waits for
    // focus.
    const below = navigation?.getState()?.routes.at(-2)?.name;
    setOffered(wasOffered => offersSkip({ params, maximum, lines, below, wasOffered }));
  });
  useScreenFocus(decide);
  useEffect(() => {
    // The maximum can arrive after the page came to the front. Without focus it is passed over,
    // since coming to the front decides again with the latest value.
    if (maximum !== undefined && navigation?.isFocused()) decide();
  }, [maximum, navigation]);
  return isOffered;
}

/** All ways to sign in, and the way past it for guests who may. */
export default function Login(params: LoginMainPageParams) {
  // leave is the plain step back that a skip uses; the close button takes the one from useBack,
  // which is given the page's name.
  const { navigate, goBack: leave } = useNavigation();
  const goBack = useBack(NAME);
  const isSkipOffered = useSkip(params);
  const dispatch = useAppDispatch();
  const isOthers = useAppSelector(hasSessionEnded);
  const [isBusy, run] = useBusy();
  useScreenVisits(NAME);
  const texts = appStrings.authStrings;

  // The order counts: an ended session comes first even when there are ids to pay for, and only a
  // guest with ids reaches the payment page.
  function skip() {
    sessionRecording.logEvent('Login skip BTN', {});
    // What is open belongs to the donor whose session has ended.
    if (isOthers) return void dispatch(startAsAnother());
    // Without anything to pay yet, a guest goes on where they were.
    if (!params.ids) return leave();
    navigate('ChoosePayementMethod', { amount: params.amount, ids: params.ids, checkBoxCredit: false });
  }
  // Returns the handler for a button. The same string is the reported method and the route, so
  // renaming a route here also changes what is reported.
  const openWay = (method: 'UserNameLogin' | 'MobileLogin') => () => {
    reportMethod(method);
    navigate(method);
  };

  return (
    <LightPage>
      <Header
        onClose={goBack}
        title={texts.login}
        end={(isSkipOffered || isOthers) && <TextButton title={texts.skip} onPress={skip} paddingHorizontal="s" />}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Drawing name="signIn" width={184} />
        <QuickSignIn run={run} />
        <Box alignSelf="stretch" gap="m">
          <ButtonWithIconTextArrow icon="profile" title={texts.loginByUsername} onPress={openWay('UserNameLogin')} />
          <ButtonWithIconTextArrow
            withBorder
            icon="phone"
            title={texts.loginByPhoneNumber}
            onPress={openWay('MobileLogin')}
          />
        </Box>
        <SocialLogins run={run} onChoose={reportMethod} />
        <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="center">
          <Text variant="bodyRegular">{texts.dontHaveAccount}</Text>
          <TextButton title={texts.registerNow} paddingHorizontal="s" onPress={() => navigate('RegisterMainPage')} />
        </Box>
      </ScrollView>
      {isBusy && <BusyCover />}
    </LightPage>
  );
}

const styles = StyleSheet.create({
  /** As on the pages that it leads to: the drawing stays where it is. */
  content: { alignItems: 'center', gap: 24, paddingHorizontal: 24, paddingTop: 16, paddingBottom: 40 },
});
