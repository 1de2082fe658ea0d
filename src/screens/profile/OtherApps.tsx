/*
 * Loads the other apps once the screen is up and lists them, each row leading to a page of its
 * own. The loader given to usePages dispatches the fetch and hands on the Data of the reply;
 * ListPage takes the resulting list together with the skeleton, the empty message and the way to
 * draw a row. A pressed row passes its whole record on to SingleApp.
 */
import { StyleSheet } from 'react-native';
import { CardRow, CardRowSkeletons } from '../../components/list/CardRow';
import { ListPage } from '../../components/list/ListPage';
import { Picture } from '../../components/Picture';
import { Header } from '../../components/page/Header';
import { LightPage } from '../../components/page/LightPage';
import { PictureMessage } from '../../components/page/PictureMessage';
import { fetchOtherApps } from '../../domain/account/profile';
import { useAppDispatch } from '../../hooks/store';
import { useNavigation } from '../../hooks/useNavigation';
import { usePages } from '../../hooks/usePages';
import { useScreenVisit } from '../../hooks/useScreenVisit';
import { appStrings } from '../../localization/strings';
import type { OtherApp } from '../../services/records/startUp';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';

/** What else the charity has made for phones. */
export default function OtherApps() {
  const { goBack, navigate } = useNavigation();
  const dispatch = useAppDispatch();
  // A dispatch that resolves to nothing makes the loader resolve to undefined instead of throwing
  // on Data. The loader ignores any page number, so every call asks for the same thing.
  const list = usePages(async () => (await dispatch(fetchOtherApps()))?.Data);
  useScreenVisit('Other Apps');
  return (
    <LightPage backgroundColor="Background">
      <Header onBack={goBack} title={appStrings.donorPages.otherApps} backgroundColor="White" />
      <ListPage
        list={list}
        empty={<PictureMessage drawing="emptyList" title={appStrings.donorPages.noOtherApps} />}
        skeleton={<CardRowSkeletons height={84} />}
        renderRow={app => <AppRow app={app} onPress={() => navigate('SingleApp', { item: app, title: app.AppName })} />}
      />
    </LightPage>
  );
}

/**
 * The row shows the short name, while the page it opens is titled with AppName. The text box takes
 * the width the 60-wide icon leaves, and a longer description is cut after two lines.
 */
const AppRow = ({ app: { AppShortName, Description, ImageURL }, onPress }: { app: OtherApp; onPress(): void }) => (
  <CardRow onPress={onPress} marginHorizontal="l" marginTop="xs">
    <Picture source={ImageURL} style={styles.icon} />
    <Box flex={1} gap="ss">
      <Text variant="title_3_Meduim">{AppShortName}</Text>
      <Text variant="Caption_1_Regular" color="Muted" numberOfLines={2}>
        {Description}
      </Text>
    </Box>
  </CardRow>
);

const styles = StyleSheet.create({
  icon: { width: 60, height: 60, borderRadius: 14, backgroundColor: Colors.Gray_3 },
});
