import { useCallback, useEffect, useState } from 'react';
import { findQuickLogin, type QuickLogin, quickLogin } from '../../domain/account/quickLogin';
import { useAppDispatch } from '../../hooks/store';
import { appStrings } from '../../localization/strings';
import { DeviceBiometrics } from '../../platform/biometrics';
import { IconButton } from '../IconButton';
import { useToast } from '../toast/toastContext';

const ways = {
  face: { icon: 'face', text: 'loginByFace' },
  fingerprint: { icon: 'fingerprint', text: 'loginByFingerprint' },
} as const;

interface QuickSignInProps {
  /** Runs one sign-in at a time, and covers the page meanwhile. */
  run(work: () => Promise<unknown>): Promise<void>;
}

/** By face or finger, where the device knows the donor. */
export function QuickSignIn({ run }: QuickSignInProps) {
  const dispatch = useAppDispatch();
  const { showToast } = useToast();
  const [way, setWay] = useState<QuickLogin>();
  const look = useCallback(() => dispatch(findQuickLogin(DeviceBiometrics.getKind)).then(setWay), [dispatch]);
  useEffect(() => void look(), [look]);
  if (!way) return null;

  const showFailure = (error: unknown) =>
    showToast({
      title: appStrings.componentsStrings.error,
      message: error instanceof Error ? error.message : undefined,
      type: 'error',
    });
  const recognise = () => {
    const { scanYour, authenticationRequired } = appStrings.authStrings;
    return (
      DeviceBiometrics.authenticate(scanYour, authenticationRequired)
        .then(() => dispatch(quickLogin()))
        // The device may not know the donor any more.
        .then(look)
        .catch(showFailure)
    );
  };
  const { icon, text } = ways[way];
  return (
    <IconButton
      icon={icon}
      size={36}
      color="Primary"
      label={appStrings.kit[text]}
      onPress={() => void run(recognise)}
      alignSelf="center"
      width={64}
      height={64}
      borderRadius="card"
      backgroundColor="PrimaryLight"
    />
  );
}
