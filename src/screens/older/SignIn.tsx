/*
 * Signs a donor in by name and password, or offers other ways to do so, and then resumes what the
 * guest had wanted. No button starts that last step: the page watches the signed-in state of the
 * store, so the different ways end in the same effect. Where the wish yields a charge, a guest can
 * skip to the checkout instead.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { DonateButton } from '../../components/DonateButton';
import { FormPage } from '../../components/form/FormPage';
import { PasswordField } from '../../components/form/PasswordField';
import { required } from '../../components/form/rules';
import { UsernameField } from '../../components/form/UsernameField';
import { useForm } from '../../components/form/useForm';
import { CantLogin } from '../../components/signIn/CantLogin';
import { QuickSignIn } from '../../components/signIn/QuickSignIn';
import { SocialLogins } from '../../components/signIn/SocialLogins';
import { TextButton } from '../../components/TextButton';
import { olderAccount } from '../../domain/older/account';
import { type GuestWish, goOn, guestCharge } from '../../domain/older/wishes';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useBusy } from '../../hooks/useBusy';
import { useNavigation } from '../../hooks/useNavigation';
import { legacyStrings } from '../../localization/legacyStrings';
import { generalData, isSignedIn } from '../../store/selectors';
import { CHECKOUT } from '../../store/visit';

/** Whoever signs in here, or on a page that this one leads to, goes on to what they wanted. */
export default function SignIn(wish: GuestWish) {
  const dispatch = useAppDispatch();
  const { navigate, replace, goBack } = useNavigation();
  const { HV_Biometric_Login, ThirdpLogin_HV, MaxGuestDonationAmount } = useAppSelector(generalData);
  const isDonor = useAppSelector(isSignedIn);
  // Fixed at the first render, since isDonor changes under the page. Someone already signed in on
  // arrival is not sent on.
  const [wasGuest] = useState(!isDonor);
  const isInFront = useIsFocused();
  // After a sign-in on a page above this one, isDonor turns true while this page is behind, and
  // nothing happens until it is in front again. Without that check goOn would run beneath the
  // other page.
  const isLeaving = isInFront && isDonor && wasGuest;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, whatever else changes
  useEffect(() => {
    // A new wish alone doesn't run this again; only a change of isLeaving does.
    if (isLeaving) void dispatch(goOn(wish));
  }, [isLeaving]);

  // Shared by the quick and the social sign-in, while the form keeps its own busy state. The page
  // shows as busy for either, and also while it is leaving.
  const [isBusy, run] = useBusy();
  const form = useForm({
    initial: { username: '', password: '' },
    rules: { username: required, password: required },
    send: ({ username, password }) => dispatch(olderAccount.submitLogin(username, password)),
  });
  // Without a charge there is no skip button. The checkout replaces this page, so going back from
  // there doesn't lead to it.
  const charge = guestCharge(wish, MaxGuestDonationAmount);
  const texts = legacyStrings;
  return (
    <FormPage
      title={texts.login}
      onBack={goBack}
      end={charge && <TextButton title={texts.skipText} onPress={() => replace(CHECKOUT, charge)} />}
      drawing="signIn"
      isBusy={form.isBusy || isBusy || isLeaving}
      button={{ title: texts.login, onPress: form.send }}
    >
      <UsernameField {...form.field('username')} />
      <PasswordField {...form.field('password')} label={texts.password} />
      <CantLogin />
      {HV_Biometric_Login && <QuickSignIn run={run} />}
      <DonateButton withBorder text={{ title: texts.loginWithMobile }} onPress={() => navigate('MobileLogin')} />
      {ThirdpLogin_HV && <SocialLogins run={run} />}
    </FormPage>
  );
}
