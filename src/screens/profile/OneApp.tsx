import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { DonateButton } from '../../components/DonateButton';
import { Picture } from '../../components/Picture';
import { Divider } from '../../components/page/Divider';
import { Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { useNavigation } from '../../hooks/useNavigation';
import { legacyStrings } from '../../localization/legacyStrings';
import { device } from '../../platform/device';
import { openApp } from '../../platform/otherApps';
import { trackScreen } from '../../platform/reports';
import type { OtherApp } from '../../services/records/startUp';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { shadows } from '../../theme/shadows';

/** One of the charity's other apps, and the way to it. */
export default function OneApp({ item }: { item: OtherApp; title?: string }) {
  const { goBack, navigate } = useNavigation();
  const { AppName, Description, ImageURL, DeeplinkIOS, DeeplinkAndroid, IOSID, AndroidID, AppStoreURL } = item;
  useEffect(() => trackScreen({ marketing: AppName }), [AppName]);

  function open() {
    if (!DeeplinkIOS && !DeeplinkAndroid) return navigate('WebView', { url: AppStoreURL, title: AppName });
    const link = device.os === 'ios' ? DeeplinkIOS : DeeplinkAndroid;
    openApp(link ?? '', { ios: IOSID, android: AndroidID }).catch(() => {});
  }
  return (
    <LightPage backgroundColor="Background">
      <Header onBack={goBack} title={AppName} backgroundColor="White" />
      <ScrollView contentContainerStyle={{ padding: 24 }}>
        <Box alignItems="center" gap="l" padding="l" borderRadius="card" backgroundColor="White" style={styles.card}>
          <Picture source={ImageURL} contentFit="contain" style={styles.icon} />
          <Divider alignSelf="stretch" />
          <Text variant="bodyRegular" textAlign="center">
            {Description}
          </Text>
          <DonateButton text={{ title: legacyStrings.downloadApp }} onPress={open} style={{ alignSelf: 'stretch' }} />
        </Box>
      </ScrollView>
    </LightPage>
  );
}

const styles = StyleSheet.create({
  card: { boxShadow: shadows.card },
  icon: { width: 128, height: 128, borderRadius: 28, backgroundColor: Colors.Gray_3 },
});
