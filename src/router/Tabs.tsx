import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { enableScreens } from 'react-native-screens';
import { draggable } from '../components/toast/Toaster';
import { fetchCode } from '../hooks/useCode';
import { screenOf } from './RouteScreen';
import { type Route, tabs } from './routes';
import { TabBar } from './TabBar';

// Without this, a browser draws, and moves, every tab that has been open beneath the one in front.
if (Platform.OS === 'web') enableScreens();

const Tab = createBottomTabNavigator();

const screens = Object.entries<Route>(tabs).map(([name, [load]]) => (
  <Tab.Screen key={name} name={name}>
    {screenOf(load)}
  </Tab.Screen>
));

const drawBar = (props: BottomTabBarProps) => <TabBar {...props} />;

/** What comes once the first tab stands: gestures, the code that inner pages share, and the texts that many of them show. */
const next = [
  () => fetchCode(draggable),
  () => fetchCode(tabs['All Sections'][0]),
  () => import('../localization/legacyStrings'),
];
const HEAD_START = 2000;

/** The five tabs; each is made when it is first opened, and stays. */
export default function Tabs() {
  useEffect(() => {
    const ahead = setTimeout(() => void Promise.allSettled(next.map(fetch => fetch())), HEAD_START);
    return () => clearTimeout(ahead);
  }, []);
  return (
    <Tab.Navigator screenOptions={{ headerShown: false }} tabBar={drawBar}>
      {screens}
    </Tab.Navigator>
  );
}
