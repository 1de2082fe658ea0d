/*
 * Offers sign-in by face or fingerprint in a sheet. When the screen gains focus the domain is
 * asked for an offer, and what it finds sets the wording and opens the sheet. The sheet shows only
 * while it is open here and enableQuickLogin holds in the store as well. From there the donor
 * either declines, or activates it by being recognised by the device first.
 */
import { useState } from 'react';
import { DonateButton } from '../../components/DonateButton';
import { IconTile } from '../../components/IconTile';
import { Heading } from '../../components/page/Heading';
import { Sheet } from '../../components/sheet/Sheet';
import { TextButton } from '../../components/TextButton';
import { findQuickLoginOffer, keepQuickLogin, type QuickLogin as QuickLoginWay } from '../../domain/account/quickLogin';
import { EnableQuickLoginChanged } from '../../domain/session/session';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useScreenFocus } from '../../hooks/useScreenFocus';
import { appStrings } from '../../localization/strings';
import { DeviceBiometrics } from '../../platform/biometrics';
import { Box, Text } from '../../theme/kit';

/**
 * The text is a key of authStrings, not the wording itself, so the string is looked up at each
 * render.
 */
const ways = {
  face: { icon: 'face', text: 'activateFaceprint' },
  fingerprint: { icon: 'fingerprint', text: 'activateFingerprint' },
} as const;

/** Offers a signed-in donor to sign in by face or finger from now on; who declines is asked again after the next start. */
export function QuickLogin() {
  const dispatch = useAppDispatch();
  const isWanted = useAppSelector(({ auth }) => auth.enableQuickLogin);
  // An offer that finds nothing closes the sheet but leaves this as it was, so the icon and the
  // button don't change while it goes. Before the first offer the fingerprint entry fills in, as
  // the lookup below needs a key.
  const [way, setWay] = useState<QuickLoginWay>();
  const [isOpen, setOpen] = useState(false);
  useScreenFocus(() => {
    void dispatch(findQuickLoginOffer(DeviceBiometrics.getKind)).then(found => {
      if (found) setWay(found);
      setOpen(Boolean(found));
    });
  });

  // Serves the cancel button and the sheet's own onClose alike, so dismissing the sheet is also a
  // refusal.
  function decline() {
    setOpen(false);
    dispatch(EnableQuickLoginChanged());
  }
  // Closes the sheet before the device is asked, then keeps the choice only if the recognition
  // succeeds. A rejection dispatches nothing, not even the refusal, so enableQuickLogin isn't
  // touched and the next focus can bring the offer back.
  function activate() {
    setOpen(false);
    const { scanYour, authenticationRequired } = appStrings.authStrings;
    DeviceBiometrics.authenticate(scanYour, authenticationRequired).then(
      () => dispatch(keepQuickLogin()),
      // Whoever isn't recognised is asked again at the next visit.
      () => {},
    );
  }

  const texts = appStrings.authStrings;
  const { icon, text } = ways[way ?? 'fingerprint'];
  return (
    <Sheet label={texts.enableQuickLogin} isOpen={isOpen && isWanted} onClose={decline}>
      <Box alignItems="center" gap="m" paddingHorizontal="l" paddingTop="xl" paddingBottom="l">
        <IconTile icon={icon} size={72} isRound />
        <Heading textAlign="center">{texts.enableQuickLogin}</Heading>
        <Text variant="bodyRegular" color="Muted" textAlign="center">
          {texts.halveraProvidesQuickAccessToTheDonorToFacilitateEntry}
        </Text>
        <DonateButton text={{ title: texts[text] }} onPress={activate} style={{ alignSelf: 'stretch' }} />
        <TextButton title={texts.cancelPersonalData} onPress={decline} padding="s" />
      </Box>
    </Sheet>
  );
}
