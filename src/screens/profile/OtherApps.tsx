import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { Icon } from '../../components/Icon';
import { ListPage } from '../../components/list/ListPage';
import { FocusAwareStatusBar } from '../../components/page/FocusAwareStatusBar';
import { Header } from '../../components/page/Header';
import { Skeleton } from '../../components/page/Skeleton';
import { Touch } from '../../components/Touch';
import { fetchOtherApps } from '../../domain/account/profile';
import { useAppDispatch } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { usePages } from '../../hooks/usePages';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import type { OtherApp } from '../../services/records/startUp';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { shadows } from '../../theme/shadows';

/** What else the charity has made for phones. */
export default function OtherApps() {
  const { goBack, navigate } = useNavigation();
  const dispatch = useAppDispatch();
  const list = usePages('', async () => (await dispatch(fetchOtherApps()))?.Data);
  useScreenVisit('Other Apps');
  return (
    <Box flex={1} backgroundColor="Background">
      <FocusAwareStatusBar barStyle="dark-content" />
      <Header onBack={goBack} title={appStrings.donorPages.otherApps} backgroundColor="White" />
      <ListPage
        list={list}
        skeleton={<AppSkeletons />}
        renderRow={app => <AppRow app={app} onPress={() => navigate('SingleApp', { item: app, title: app.AppName })} />}
      />
    </Box>
  );
}

const AppRow = ({ app: { AppShortName, Description, ImageURL }, onPress }: { app: OtherApp; onPress(): void }) => (
  <Touch
    onPress={onPress}
    flexDirection="row"
    alignItems="center"
    gap="xs"
    marginHorizontal="l"
    marginTop="xs"
    padding="xs"
    borderRadius="card"
    backgroundColor="White"
    style={styles.card}
  >
    <Image source={ImageURL} style={styles.icon} accessible={false} />
    <Box flex={1} gap="ss">
      <Text variant="title_3_Meduim">{AppShortName}</Text>
      <Text variant="Caption_1_Regular" color="Muted" numberOfLines={2}>
        {Description}
      </Text>
    </Box>
    <Icon name="chevronForward" size={18} />
  </Touch>
);

const AppSkeletons = () => (
  <Box paddingHorizontal="l" paddingTop="xs" gap="xs">
    {[0, 1, 2].map(place => (
      <Skeleton key={place} height={84} radius={16} />
    ))}
  </Box>
);

const styles = StyleSheet.create({
  card: { boxShadow: shadows.card },
  icon: { width: 60, height: 60, borderRadius: 14, backgroundColor: Colors.Gray_3 },
});
