/*
 * Keeps the typed code in local state, while the verdict on it lives in the auth part of the
 * store. The button checks the length and then dispatches the check made from the flow's params; a
 * refusal is read back from the store and becomes the fault text, until the next edit or the loss
 * of focus resets it. Checking and resending share one busy flag. The countdown comes from the
 * resend hook, and its seconds are drawn by a small component of their own.
 */
import { type ReactNode, useState, useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';
import { CODE_LENGTH, CodeInput } from '../../components/form/CodeInput';
import { FormPage } from '../../components/form/FormPage';
import { TextButton } from '../../components/TextButton';
import { useToast } from '../../components/toast/toastContext';
import type { Countdown } from '../../contexts/countdown';
import { loginPropChanged, resetOtpVerification } from '../../domain/session/session';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useAnnounced } from '../../hooks/useAnnounced';
import { useBusy } from '../../hooks/useBusy';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { Box, Text } from '../../theme/kit';
import { checkCode, type OtpAuthParams } from './codeChecks';
import { useResend } from './useResend';

interface CodePageProps {
  /**
   * With a headerTitle in here, that goes into the header and heading moves into the page; without
   * one, heading is the header's title and is not repeated below.
   */
  params: OtpAuthParams;
  heading: string;
  /** Where the code went. */
  text: ReactNode;
  /** Asks whether it has arrived. */
  question: string;
  button: string;
}

/** Takes a code of six digits; what a right one does is up to the flow that asked for it. */
export function CodePage({ params, heading, text, question, button }: CodePageProps) {
  const dispatch = useAppDispatch();
  const { goBack } = useNavigation();
  const { showToast } = useToast();
  const [code, setCode] = useState('');
  const { otpVerificationFailed: isWrong, otpFailure } = useAppSelector(({ auth }) => auth);
  const [isBusy, run] = useBusy();
  // Until isSent holds, the page gets a single space for its text, so it does not say that a code
  // went out.
  const { countdown, resend, isSent } = useResend(params);
  useScreenVisit('Verify Otp');

  // What is wrong with this code says nothing of the next page's.
  useScreenFocus(() => () => void dispatch(resetOtpVerification()));

  const texts = appStrings.componentsStrings;
  // isWrong decides whether there is a fault; otpFailure only words it, and null or undefined
  // falls back to the general text.
  const fault = isWrong && (otpFailure ?? texts.codeIsNotCorrect);
  useAnnounced(fault);

  // The first edit after a refusal resets the verdict; later ones dispatch nothing, as isWrong is
  // false by then.
  function change(typed: string) {
    setCode(typed);
    if (isWrong) dispatch(resetOtpVerification());
  }
  function verify() {
    // Any other length, an empty code included, ends in a toast: no check is dispatched, and the
    // keyboard is not dismissed.
    if (code.length !== CODE_LENGTH)
      return showToast({
        title: appStrings.addToBasket.announcementError,
        message: texts.codeMustBe6Digits,
        type: 'error',
      });
    Keyboard.dismiss();
    void run(() => dispatch(checkCode(params, code)));
  }
  function leave() {
    // Read at the moment of leaving, because this component does not subscribe to the countdown
    // and has no current number from a render.
    dispatch(loginPropChanged('ResendCodeTimer', countdown.left()));
    goBack();
  }

  return (
    <FormPage
      title={params.headerTitle || heading}
      onBack={leave}
      drawing="phoneCode"
      heading={params.headerTitle ? heading : undefined}
      text={isSent ? text : ' '}
      isBusy={isBusy}
      button={{ title: button, onPress: verify }}
    >
      <Box marginTop="s">
        <CodeInput label={texts.enterTheCode} code={code} onChangeCode={change} wrong={isWrong} />
        {fault && (
          <Text variant="bodyRegular" color="ErrorText" textAlign="center" marginTop="xs" accessibilityRole="alert">
            {fault}
          </Text>
        )}
        <Text variant="bodyRegular" textAlign="center" marginTop="l">
          {question}
        </Text>
        <Resend countdown={countdown} onPress={() => void run(resend)} />
      </Box>
    </FormPage>
  );
}

/** Draws the seconds without the page around it. */
function Resend({ countdown, onPress }: { countdown: Countdown; onPress(): void }) {
  // React compares the results of left and renders this row again only when the number differs.
  // Both functions are passed without their object, so they must work without `this`.
  const secondsLeft = useSyncExternalStore(countdown.subscribe, countdown.left);
  const { resendNewCode, resendCode } = appStrings.componentsStrings;
  // At 1 the button is still disabled with the number beside it; at 0 it is enabled, its title
  // changes and the number goes.
  const isWaiting = secondsLeft > 0;
  return (
    <Box flexDirection="row" justifyContent="center" alignItems="center" gap="s">
      <TextButton title={isWaiting ? resendNewCode : resendCode} onPress={onPress} disabled={isWaiting} />
      {isWaiting && (
        <Text variant="bodyMeduim" style={{ fontVariant: ['tabular-nums'] }}>
          {secondsLeft}
        </Text>
      )}
    </Box>
  );
}
