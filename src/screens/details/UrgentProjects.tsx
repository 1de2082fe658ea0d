import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '../../components/IconButton';
import { EmptyResults } from '../../components/list/EmptyResults';
import { type Tab, type TabLook, Tabs } from '../../components/list/Tabs';
import { MovingView } from '../../components/motion/MovingView';
import { glide, prefersStillness, useNativeDriver } from '../../components/motion/motion';
import { Picture } from '../../components/Picture';
import { FocusAwareStatusBar } from '../../components/page/FocusAwareStatusBar';
import { Heading } from '../../components/page/Heading';
import { WhenLoaded } from '../../components/page/WhenLoaded';
import { askForHome } from '../../domain/session/homeRequest';
import { useAppDispatch, useAppSelector } from '../../hooks/store';
import { useBack } from '../../hooks/useBack';
import { useLoaded } from '../../hooks/useLoaded';
import { appStrings } from '../../localization/strings';
import { device } from '../../platform/device';
import { isRTL } from '../../platform/layoutDirection';
import { trackScreen } from '../../platform/reports';
import type { UrgentHelpProject } from '../../services/records/startUp';
import { byPlace } from '../../services/withoutNulls';
import { Colors } from '../../theme/colors';
import { Box, Text } from '../../theme/kit';
import { CausePage } from './CausePage';

const tabs = [
  { text: 'TodayProject', name: 'Today Project', comesAfter: 800 },
  { text: 'Hasten', name: 'Hasten', comesAfter: 900 },
  { text: 'UrgentAppeal', name: 'Urgent Appeal', comesAfter: 1000 },
] as const;

const PICTURE = 56;
const STEP = 80;
const towardsEnd = isRTL ? -1 : 1;

/** Goes from 0 to 1 once, so many milliseconds after the screen has opened. */
function useEntrance(delay: number, duration: number): Animated.Value {
  const [progress] = useState(() => new Animated.Value(prefersStillness() ? 1 : 0));
  useEffect(() => {
    const entrance = Animated.timing(progress, { toValue: 1, delay, duration, useNativeDriver });
    entrance.start();
    return () => entrance.stop();
  }, [progress, delay, duration]);
  return progress;
}

const comingDown = (progress: Animated.Value) => ({
  opacity: progress,
  transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [-55, 0] }) }],
});

interface PictureTab extends Tab {
  picture?: string;
  comesAfter: number;
}

function Photo({ tab: { title, picture, comesAfter }, isSelected }: { tab: PictureTab; isSelected: boolean }) {
  return (
    <MovingView style={[styles.tab, comingDown(useEntrance(comesAfter, 100))]}>
      <Picture
        source={picture}
        contentFit="cover"
        style={[styles.picture, isSelected && { borderWidth: 2, transform: [{ scale: 1.1 }] }]}
      />
      <Text variant="Caption_2_Meduim" color="White" textAlign="center" numberOfLines={2} marginTop="s">
        {title}
      </Text>
    </MovingView>
  );
}

const pictures: TabLook<PictureTab> = { Face: Photo, row: { flexGrow: 1, flexShrink: 1 }, tabs: { paddingTop: 4 } };

function CloseButton({ pageName }: { pageName: string }) {
  const close = useBack(pageName);
  return (
    <MovingView style={comingDown(useEntrance(1000, 100))}>
      <IconButton
        icon="close"
        size={20}
        label={appStrings.kit.close}
        onPress={close}
        borderRadius="l"
        backgroundColor="White"
      />
    </MovingView>
  );
}

/** As the page of a cause wants it: these projects are always open to many donors. */
const listingItem = (project: UrgentHelpProject) => ({
  ...project,
  CountryId: project.ContryId,
  IsProject: true,
  IsPrivateProject: false,
});

interface PagesProps {
  projects: readonly [UrgentHelpProject, (typeof tabs)[number]][];
  selected: number;
  /** Follows the selected tab. */
  place: Animated.Value;
}

/** One page for each project, side by side. Only the selected one holds its cause. */
function Pages({ projects, selected, place }: PagesProps) {
  const { width } = useWindowDimensions();
  const translateX = Animated.multiply(place, -width * towardsEnd);
  return (
    <MovingView style={[styles.pages, { width: width * projects.length, transform: [{ translateX }] }]}>
      {projects.map(([project, tab], index) => (
        <Box key={tab.name} style={{ width }} aria-hidden={index !== selected}>
          <Box paddingHorizontal="l" paddingVertical="m" borderBottomWidth={1} borderColor="LightStrock">
            <Heading>{appStrings.UrgentProject[tab.text]}</Heading>
          </Box>
          {index === selected && <CausePage item={listingItem(project)} campaignId={project.CampaignId} isEmbedded />}
        </Box>
      ))}
    </MovingView>
  );
}

/** The projects come with what every start asks for: a link or a quick tap may be here before them. */
function useStart() {
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector(({ globalData }) => globalData.isKnown);
  return useLoaded(async () => isKnown || dispatch(askForHome()));
}

/** The most urgent projects of the day, over the page from which they were opened. */
export default function UrgentProjects() {
  // Its place tells why a project is urgent.
  const projects = byPlace(
    useAppSelector(({ globalData }) => globalData.urgentProjects),
    tabs,
  );
  const start = useStart();
  const [selected, setSelected] = useState(0);
  const [place] = useState(() => new Animated.Value(0));
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const { name } = projects[selected]?.[1] ?? tabs[0];
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) trackScreen(name);
  }, [isFocused, name]);

  const select = (index: number) => {
    setSelected(index);
    glide(place, index, 300);
  };
  // Android's windows reach below the status bar, and the names of the tabs stand lower by as much.
  const sheetHeight = height - (device.os === 'ios' ? 185 : 140 + top);
  const rising = useEntrance(500, 300).interpolate({ inputRange: [0, 1], outputRange: [sheetHeight + 10, 0] });
  return (
    <Box flex={1} style={{ backgroundColor: 'rgba(18, 18, 18, 0.8)', paddingTop: top + 16 }}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <Box flexDirection="row" paddingStart="xs" paddingEnd="l">
        <Tabs
          tabs={projects.map(([project, { text, comesAfter }], id) => ({
            id,
            title: appStrings.UrgentProject[text],
            picture: project.Image,
            comesAfter,
          }))}
          selected={selected}
          onSelect={({ id }) => select(id)}
          look={pictures}
        />
        <CloseButton pageName={name} />
      </Box>
      <MovingView style={[styles.sheet, { height: sheetHeight, transform: [{ translateY: rising }] }]}>
        <MovingView
          style={[styles.pointer, { transform: [{ translateX: Animated.multiply(place, STEP * towardsEnd) }] }]}
        />
        <Box flex={1} overflow="hidden" backgroundColor="White" style={styles.rounded}>
          <WhenLoaded page={start}>
            {() =>
              projects.length > 0 ? <Pages projects={projects} selected={selected} place={place} /> : <EmptyResults />
            }
          </WhenLoaded>
        </Box>
      </MovingView>
    </Box>
  );
}

const styles = StyleSheet.create({
  tab: { width: STEP, alignItems: 'center' },
  picture: {
    width: PICTURE,
    height: PICTURE,
    borderRadius: PICTURE / 2,
    borderWidth: 1,
    borderColor: Colors.White,
  },
  sheet: { position: 'absolute', bottom: 0, start: 0, end: 0 },
  rounded: { borderTopStartRadius: 24, borderTopEndRadius: 24 },
  pages: { flex: 1, flexDirection: 'row' },
  // A triangle, made of the borders of an empty box.
  pointer: {
    position: 'absolute',
    top: -10,
    start: 44,
    borderStartWidth: 8,
    borderEndWidth: 8,
    borderBottomWidth: 10,
    borderStartColor: 'transparent',
    borderEndColor: 'transparent',
    borderBottomColor: Colors.White,
  },
});
