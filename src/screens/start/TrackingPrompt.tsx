/*
 * Explains the tracking question on a page of its own, and puts the question once the donor
 * presses the button. What follows depends on `restartNeeded`: a restart of the app, or a return
 * to the screen before, which must then exist.
 */
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BUTTON_HEIGHT, DonateButton } from '../../components/DonateButton';
import { useNavigation } from '../../hooks/useNavigation';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import { restart } from '../../platform/restart';
import { storage } from '../../platform/storage';
import { requestTracking } from '../../platform/tracking';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { InterestsPicture, QuestionPicture } from './TrackingPictures';

/** Says why the app asks, before the system does. After the choice of a language, the app restarts into it. */
export default function TrackingPrompt({ restartNeeded = false }: { restartNeeded?: boolean }) {
  const { top, bottom } = useSafeAreaInsets();
  const { goBack } = useNavigation();
  const texts = appStrings.CustomizedATTPermissionStrings;
  useScreenVisit('customATTPermission');
  // Written when the page opens, not when it is answered, so the note is there even if the app is
  // closed first. It is kept as the text "true" or "false", and a failed write doesn't hold up the
  // page.
  useEffect(() => void storage.set('isAttShownBeforeHome', String(restartNeeded)).catch(() => {}), [restartNeeded]);

  async function ask() {
    // The answer itself isn't used here. A request that fails counts as answered, or the donor
    // would be stuck on this page. The restart waits for it, since it would otherwise cut the
    // question short.
    await requestTracking().catch(() => {});
    if (restartNeeded) await restart();
    else goBack();
  }

  return (
    <ScrollView
      style={{ backgroundColor: Colors.Additional_1_Light }}
      contentContainerStyle={{
        flexGrow: 1,
        alignItems: 'center',
        justifyContent: 'center',
        padding: 24,
        paddingTop: top + 24,
        paddingBottom: bottom + 24,
      }}
    >
      <Text variant="large_3_SemiBold" textAlign="center" role="heading">
        {texts.title}
      </Text>
      <Text variant="title_3_Regular" textAlign="center" marginTop="xs" marginBottom="l">
        {texts.description}
      </Text>
      <InterestsPicture />
      <Box height={16} />
      <QuestionPicture />
      <Text variant="bodyRegular" textAlign="center" marginTop="m" marginBottom="l">
        {texts.donorsAllowTrackingCount}
      </Text>
      <DonateButton dimension={{ height: BUTTON_HEIGHT, width: 200 }} text={{ title: texts.next }} onPress={ask} />
    </ScrollView>
  );
}
